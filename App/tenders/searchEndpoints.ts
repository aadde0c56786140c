/*
 * Merges the list, saved-filter and item calls into one object over a single client; a later
 * spread wins a shared name.
 */
import type { ApiClient } from '../core/api/client';
import { savedFilterEndpoints } from './filters/savedFilterEndpoints';
import { itemEndpoints } from './items/itemEndpoints';
import { listEndpoints } from './lists/listEndpoints';

export const searchEndpoints = (client: ApiClient) => ({
  ...listEndpoints(client),
  ...savedFilterEndpoints(client),
  ...itemEndpoints(client),
});

export type SearchEndpoints = ReturnType<typeof searchEndpoints>;
