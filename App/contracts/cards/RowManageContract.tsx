import { memo } from 'react';
import { openRecord } from '../../lists/openRecord';
import { ItemCard } from '../../lists/rows/ItemCard';
import type { ItemPlace } from '../../lists/rows/itemActions';
import type { RowProps } from '../../lists/rows/rowProps';
import { getStartOfDayTimestamp } from '../../tenders/filters/dayTimes';
import type { ListRecord } from '../../tenders/records/listRecords';
import { ownContractTexts } from './contractTexts';
import { OwnContractFoot } from './OwnContractFoot';

const ListedFoot = ({ item, index }: ItemPlace) => (
  <OwnContractFoot item={item} onResponses={() => openRecord(item, index)} />
);

/** The card of one of the user's own contracts in their list. */
export const RowManageContract = memo((props: RowProps) => (
  <ItemCard {...props} foot={ListedFoot} texts={ownContractTexts(props.item, props.today)} />
));

interface Props {
  readonly item: ListRecord;
  /** The contract was just published, and is only to be looked at. */
  readonly isAddContractPage?: boolean;
}

/** The same card where it stands alone. */
export const OwnContractCard = ({ item, isAddContractPage = false }: Props) => {
  const today = getStartOfDayTimestamp();
  const texts = ownContractTexts(item, today);
  return (
    <ItemCard
      foot={OwnContractFoot}
      index={0}
      item={item}
      showActionBar={!isAddContractPage}
      tenderMode="MANAGE_CONTRACTS"
      // Its owner has just written the company's name, not the one under which it bids.
      texts={
        isAddContractPage ? { ...texts, purchaser: item.companyName || texts.purchaser } : texts
      }
      today={today}
    />
  );
};
