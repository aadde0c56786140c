import type { Served } from '../e2e/support/local';

const rules = ({ port }: Served, init: RequestInit): Promise<Response> =>
  fetch(`http://127.0.0.1:${port}/_control`, init);

/** Changes how the backend answers, as its README tells. */
export const control = (backend: Served, rule: object): Promise<Response> =>
  rules(backend, { method: 'POST', body: JSON.stringify(rule) });

export const endControl = (backend: Served): Promise<Response> =>
  rules(backend, { method: 'DELETE' });
