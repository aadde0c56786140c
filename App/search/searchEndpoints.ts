/*
 * Merges three groups of endpoints, all built on the same client, into one object; where names
 * clash, the later spread wins.
 */
import type { ApiClient } from '../core/api/client';
import { itemEndpoints } from './itemEndpoints';
import { listEndpoints } from './listEndpoints';
import { savedFilterEndpoints } from './savedFilterEndpoints';

export const searchEndpoints = (client: ApiClient) => ({
  ...listEndpoints(client),
  ...savedFilterEndpoints(client),
  ...itemEndpoints(client),
});

export type SearchEndpoints = ReturnType<typeof searchEndpoints>;
