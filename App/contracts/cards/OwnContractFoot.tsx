/*
 * Offers an owner the actions that the status of the contract allows. The flags of ownStatus
 * decide: without canEdit there is no foot at all, with it there is editing, and isOut adds
 * sharing and, where a handler is given, the responses.
 */
import { FootBox } from '../../lists/rows/FootBox';
import { FootButton } from '../../lists/rows/FootButton';
import { shareOwnContract } from '../../tenders/items/sharing';
import type { ListRecord } from '../../tenders/records/listRecords';
import { Spinner } from '../../ui/states/Spinner';
import { useSeenContract } from '../seenContracts';
import { ownStatus } from './contractTexts';
import { useEditContract } from './useEditContract';

const MOST_RESPONSES = 999;

const responses = ({ responseCount }: ListRecord): string => {
  // A missing count and a count of 0 read the same, without brackets.
  if (!responseCount) return 'View Responses';
  // 999 is still written out as (999), while 1000 becomes (1000+).
  const count = responseCount > MOST_RESPONSES ? '1000+' : responseCount;
  return `View Responses (${count})`;
};

interface Props {
  readonly item: ListRecord;
  /** Leads to the responses; left out where they are on the screen. */
  readonly onResponses?: () => void;
}

/** What the owner of a contract can do with it, by how far it has come. */
export const OwnContractFoot = ({ item, onResponses }: Props) => {
  // This hook and the next stand before the early return, since React needs them called at each
  // render, even for a contract that gets no buttons.
  useSeenContract(item.contractId);
  const { isFetching, edit } = useEditContract(item.contractId);
  const status = ownStatus(item);
  // An unknown status gives undefined and ends here too.
  if (!status?.canEdit) return null;
  return (
    <FootBox>
      <FootButton
        isBusy={isFetching}
        onPress={() => void edit()}
        progress={isFetching && <Spinner accessibilityLabel="Loading the contract" size={17} />}
        text="Edit Contract"
      />
      {status.isOut && (
        <FootButton icon="WhatsAppLogo" onPress={() => shareOwnContract(item)} text="Share" />
      )}
      {status.isOut && onResponses && (
        <FootButton isWide onPress={onResponses} text={responses(item)} tone="filled" />
      )}
    </FootBox>
  );
};
