import { listOf, recordOf, type Shape, text } from '../../core/shapes';
import { isRecord } from '../../core/textMap';
import type {
  BidAwardDetail,
  ContractDetail,
  RelatedTendersPage,
  TenderDetail,
} from './detailRecords';
import { type ListRecord, RECORD_FIELDS } from './listRecords';

const anyRecord = recordOf(RECORD_FIELDS);

/** The account's own contracts list their places: the work is at the first. */
const withOnePlace = (record: unknown): unknown => {
  if (!isRecord(record) || !Array.isArray(record.location)) return record;
  const [location, ...others] = record.location;
  return { ...record, location, ...(others.length > 0 && { secondaryLocations: others }) };
};

/** Every record that reaches the app passes through here. */
export const listRecord: Shape<ListRecord> = (record) => anyRecord(withOnePlace(record));

/**
 * A full record is of the kind that was asked for, whatever its reply says about its ids: pages
 * tell the kinds apart by them.
 */
const fullRecord =
  <Detail extends ListRecord>(ids: (record: ListRecord) => Detail): Shape<Detail> =>
  (value) => {
    const record = listRecord(value);
    return record && ids(record);
  };

export const tenderDetail: Shape<TenderDetail> = fullRecord(
  ({ bidAwardId, contractId, ...record }) => record,
);

export const bidAwardDetail = (id: string): Shape<BidAwardDetail> =>
  fullRecord(({ bidAwardId = id, contractId, ...record }) => ({ ...record, bidAwardId }));

export const contractDetail = (id: string): Shape<ContractDetail> =>
  fullRecord(({ bidAwardId, contractId = id, ...record }) => ({ ...record, contractId }));

export const relatedTendersPage: Shape<RelatedTendersPage> = recordOf({
  tenderPage: recordOf({ content: listOf(listRecord) }),
  sectionText: text,
  config: text,
});
