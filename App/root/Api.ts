/*
 * Merges the endpoint groups into one flat object over a single client. The client's own functions
 * are spread first and the groups after them, so if two share a name, the later one wins without a
 * warning: names have to be unique across the groups.
 */
import { accountEndpoints } from '../accounts/accountEndpoints';
import { contractEndpoints } from '../contracts/contractEndpoints';
import { type ApiClient, createClient } from '../core/api/client';
import { documentEndpoints } from '../documents/documentEndpoints';
import { notificationEndpoints } from '../notifications/notificationEndpoints';
import { preferenceEndpoints } from '../preferences/preferenceEndpoints';
import { profileEndpoints } from '../profile/profileEndpoints';
import { supportEndpoints } from '../support/supportEndpoints';
import { searchEndpoints } from '../tenders/searchEndpoints';
import { monitorReply } from './replyMonitor';

/** The backend: one function for each of its operations, over one client. */
export const apiOver = (client: ApiClient) => ({
  ...client,
  ...searchEndpoints(client),
  ...accountEndpoints(client),
  ...profileEndpoints(client),
  ...preferenceEndpoints(client),
  ...notificationEndpoints(client),
  ...contractEndpoints(client),
  ...documentEndpoints(client),
  ...supportEndpoints(client),
});

/**
 * Derived from the value, so a function added to a group is part of the type without being
 * declared again.
 */
export type Api = ReturnType<typeof apiOver>;

/**
 * The only place here where the reply monitor is attached; `apiOver` takes a client as it is.
 */
export const create = (baseURL?: string, headers?: Readonly<Record<string, string>>): Api =>
  apiOver(createClient({ baseURL, headers, monitor: monitorReply }));
