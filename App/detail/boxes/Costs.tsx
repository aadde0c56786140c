/*
 * Shows the cost facts of a record, or a locked box under the same title when access is 'walled'.
 * Signed-out visitors see the facts too.
 */
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { HideDetailField } from '../frame/HideDetailField';
import { costFacts } from './costFacts';

const TITLE = 'Costs';

export const Costs = ({ record, tenderMode, access, page }: BoxProps) =>
  access === 'walled' ? (
    <HideDetailField title={TITLE} />
  ) : (
    <DetailBox title={TITLE}>
      <Facts facts={costFacts(record, tenderMode, page)} />
    </DetailBox>
  );
