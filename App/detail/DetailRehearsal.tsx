import type { ListRecord } from '../tenders/records/listRecords';
import { DetailBody } from './DetailBody';

/** One entry in each list, so that everything has been drawn which a record may hold. */
const SAMPLE: ListRecord = {
  purchaserName: '-',
  // Too long to be shown at once.
  tenderDescription: '-'.repeat(200),
  tenderDetails: '-',
  typeOfContract: 'WORKS',
  sectorNames: ['-'],
  location: { district: '-', state: '-' },
  viewCount: 1,
  updatedFields: ['value'],
  purchaserEmails: ['-'],
  packageSummaries: [{ tenderId: '-' }],
  documents: [{ name: '-' }],
  boqItems: [{ itemDescription: '-' }],
  tenderChangeTimelineList: [{ title: '-', description: '-' }],
};

const ignore = (): void => {};

/** The page of a tender as it is drawn before one has been opened. */
export const DetailRehearsal = () => (
  <DetailBody
    isAtNotes={false}
    isComplete
    isLoading
    isRefreshing={false}
    onRefresh={ignore}
    record={SAMPLE}
    tenderIndex={0}
    tenderMode="ALL_TENDERS"
  />
);
