import type { Person } from './openForPerson';

/** Sends a message to the apps of the person. */
export const push = async (person: Person, data: object): Promise<void> => {
  const message = { method: 'POST', body: JSON.stringify({ data }) };
  const send = async () => (await (await person.ask('/_push', message)).json()).data.apps;
  // The app tells its address once it is idle.
  while ((await send()) === 0) await new Promise((resolve) => setTimeout(resolve, 200));
};
