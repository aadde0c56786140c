/*
 * Turns the id part of a record's address into the route of the detail screen, with a stub that
 * holds only the entity and the one id field its mode calls for.
 */
import { decodePart, type LinkQuery } from '../core/linkQuery';
import type { Route } from '../navigation/routes';
import type { ListRecord } from '../tenders/records/listRecords';
import {
  apiKeyOf,
  isAnyContractMode,
  isResultsMode,
  type TenderMode,
} from '../tenders/tenderModes';

/** What a link tells of a record. Its entity says in which mode it is read. */
const stubOf = (tenderMode: TenderMode, id: string): ListRecord => {
  const tenderEntity = apiKeyOf(tenderMode);
  if (isResultsMode(tenderMode)) return { tenderEntity, bidAwardId: id };
  // A contract id is put in capitals, ab12 becoming AB12, while other ids keep their case.
  return isAnyContractMode(tenderMode)
    ? { tenderEntity, contractId: id.toUpperCase() }
    : { tenderEntity, tenderId: id };
};

export const readRecord = (tenderMode: TenderMode, itemId: string, query: LinkQuery): Route => ({
  name: 'Detail',
  params: { tender: stubOf(tenderMode, decodePart(itemId)), index: 0, tenderMode, query },
});
