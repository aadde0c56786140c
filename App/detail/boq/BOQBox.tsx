/*
 * Picks one of three views for the bill: a notice without full access, a pointer to the documents
 * when there are no lines, or the rows with a bid calculator below them. The rows and the
 * calculator get the same mode and currency.
 */
import { LOGIN_MESSAGE_BOQ } from '../../core/Constants';
import { getCurrency } from '../../tenders/filters/amounts/amountTexts';
import { checkIfDocumentsAvailable } from '../../tenders/records/recordHelpers';
import { NoneText } from '../../ui/text/NoneText';
import { BoxLink } from '../frame/BoxLink';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { GrowingRows } from '../frame/GrowingRows';
import { HideDetailField } from '../frame/HideDetailField';
import { BidEstimate } from './BidEstimate';
import { BoqBoxRow } from './BoqBoxRow';

const TITLE = 'BOQ Items';

/** The bill of quantities of a tender, and what a bid comes to. */
export const BOQBox = ({ record, tenderMode, access, page }: BoxProps) => {
  const { boqItems = [] } = record;
  // Access is tested before the length, so a reader without full access gets the same notice
  // whether or not the bill has lines.
  if (access !== 'full') return <HideDetailField message={LOGIN_MESSAGE_BOQ} title={TITLE} />;
  if (boqItems.length === 0) {
    return (
      <DetailBox title={TITLE}>
        {checkIfDocumentsAvailable(record) ? (
          <BoxLink onPress={page.showDocuments} text="Refer Document" />
        ) : (
          <NoneText>NA</NoneText>
        )}
      </DetailBox>
    );
  }
  // Spread into separate props below: passed as one object, it would be new on each render and
  // defeat the memo of BoqBoxRow.
  const money = { tenderMode, currency: getCurrency(record) };
  return (
    <DetailBox title={TITLE}>
      <GrowingRows
        items={boqItems}
        row={(item, place) => <BoqBoxRow item={item} key={place} {...money} />}
      />
      <BidEstimate lines={boqItems} {...money} />
    </DetailBox>
  );
};
