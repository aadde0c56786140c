import { listOf, recordOf, type Shape, shownName, shownText, text } from '../../core/shapes';
import { isRecord } from '../../core/textMap';
import type {
  BidAwardDetail,
  ContractDetail,
  RelatedTendersPage,
  TenderDetail,
} from './detailRecords';
import { type ListRecord, RECORD_FIELDS } from './listRecords';
import { sharedNames } from './recordParts';

const sentRecord = recordOf(RECORD_FIELDS);
const withShownNames = recordOf(sharedNames(shownName));

/** Every screen reads the names as people do; what the server is asked about them names them its way. */
const anyRecord: Shape<ListRecord> = (value) => {
  const record = sentRecord(value);
  const read = withShownNames(record);
  if (!record || read === record) return record;
  const { location, secondaryLocations, purchaserName, purchaser, sectorNames, sectors } = record;
  return {
    ...record,
    ...read,
    namesAsSent: {
      location,
      secondaryLocations,
      purchaserName,
      purchaser,
      sectorNames,
      sectors,
    },
  };
};

/** The account's own contracts list their places: the work is at the first. */
const withOnePlace = (record: unknown): unknown => {
  if (!isRecord(record) || !Array.isArray(record.location)) return record;
  const [location, ...others] = record.location;
  return { ...record, location, ...(others.length > 0 && { secondaryLocations: others }) };
};

/**
 * A tender may name its result beside itself, and a contract its tender. The app tells the kinds
 * apart by their ids, so a record that says what it is keeps none that would make it another.
 */
const withOwnIds = (record: ListRecord): ListRecord => {
  const { bidAwardId, contractId, ...tender } = record;
  switch (record.tenderEntity) {
    case 'TENDER_LISTING':
    case 'GLOBAL_TENDER':
      return tender;
    case 'TENDER_RESULT':
    case 'GLOBAL_TENDER_RESULT':
      return { ...tender, bidAwardId };
    case 'CONTRACT':
      return { ...tender, contractId };
    default:
      return record;
  }
};

/** Every record that reaches the app passes through here. */
export const listRecord: Shape<ListRecord> = (value) => {
  const record = anyRecord(withOnePlace(value));
  return record && withOwnIds(record);
};

/** A full record is of the kind that was asked for, whatever its reply says about its ids. */
const fullRecord =
  <Detail extends ListRecord>(ids: (record: ListRecord) => Detail): Shape<Detail> =>
  (value) => {
    const record = anyRecord(withOnePlace(value));
    return record && ids(record);
  };

export const tenderDetail = (id: string): Shape<TenderDetail> =>
  fullRecord(({ bidAwardId, contractId, tenderId = id, ...record }) => ({ ...record, tenderId }));

export const bidAwardDetail = (id: string): Shape<BidAwardDetail> =>
  fullRecord(({ bidAwardId = id, contractId, ...record }) => ({ ...record, bidAwardId }));

export const contractDetail = (id: string): Shape<ContractDetail> =>
  fullRecord(({ bidAwardId, contractId = id, ...record }) => ({ ...record, contractId }));

export const relatedTendersPage: Shape<RelatedTendersPage> = recordOf({
  tenderPage: recordOf({ content: listOf(listRecord) }),
  sectionText: shownText,
  config: text,
});
