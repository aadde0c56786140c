import { type ComponentType, lazy } from 'react';

/** A component whose code comes when it is first drawn. */
export const later = (load: () => Promise<ComponentType>) =>
  lazy(async () => ({ default: await load() }));
