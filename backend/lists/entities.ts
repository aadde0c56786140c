import type { Context } from 'hono';
import {
  TENDER_ENTITY,
  type TenderEntityKey,
  type TenderMode,
} from '../../App/tenders/tenderModes';
import { refuse } from '../replies';

/** The kinds of record that share their addresses. */
export const TENDERS = ['TENDER_LISTING', 'GLOBAL_TENDER'] as const;
export const RESULTS = ['TENDER_RESULT', 'GLOBAL_TENDER_RESULT'] as const;
export const CONTRACTS = ['CONTRACT'] as const;

/** Each kind of record with the app's mode for it; contracts have two modes, the first counts. */
const MODES = new Map<string, { readonly entity: TenderEntityKey; readonly mode: TenderMode }>();
for (const { apiKey, name } of Object.values(TENDER_ENTITY()))
  if (!MODES.has(apiKey)) MODES.set(apiKey, { entity: apiKey, mode: name });

export const readEntity = (name: unknown) =>
  MODES.get(String(name)) ??
  refuse(400, `"tenderEntity" must be one of ${[...MODES.keys()].join(', ')}.`);

/** The kind of record that a request's address names; Indian tenders when it names none. */
export const entityOf = (c: Context): TenderEntityKey =>
  readEntity(c.req.query('tenderEntity') ?? 'TENDER_LISTING').entity;
