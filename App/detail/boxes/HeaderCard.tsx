import { getPurchaserName } from '../../search/records/recordHelpers';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { detailFacts } from './detailFacts';

/** What the record is about, at the head of its page. */
export const HeaderCard = ({ record, tenderMode }: BoxProps) => (
  <DetailBox title={getPurchaserName(record) || record.contractorName || ''}>
    <Facts facts={detailFacts(record, tenderMode)} />
  </DetailBox>
);
