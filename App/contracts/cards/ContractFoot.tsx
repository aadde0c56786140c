/*
 * Builds the buttons below a contract on its card and on its page. Each button reads the user's
 * earlier answers from the store through useContractAnswers and hands a press to answerContract
 * with the kind of answer. An answer that reaches the store therefore changes the buttons wherever
 * the contract is shown.
 */
import { CardDownload } from '../../lists/rows/CardDownload';
import { FootBox } from '../../lists/rows/FootBox';
import { FootButton } from '../../lists/rows/FootButton';
import type { ItemPlace } from '../../lists/rows/itemActions';
import { answerContract } from '../answers/answerContract';
import { useContractAnswers } from '../answers/contractAnswers';

const Contact = ({ item }: Pick<ItemPlace, 'item'>) => {
  // False for the user's own contract, after a call was asked for, and where the owner takes none;
  // each of these gives the tone off.
  const { canCall } = useContractAnswers(item);
  return (
    <FootButton
      icon="PhoneCallNew"
      onPress={() => answerContract({ item, isInterest: false })}
      text="Contact"
      tone={canCall ? 'plain' : 'off'}
    />
  );
};

const Interest = ({ item }: Pick<ItemPlace, 'item'>) => {
  const { isOwn, isInterested } = useContractAnswers(item);
  // Counts only until an interest is there. After that the tone is done, whatever this holds.
  const open = isOwn ? 'off' : 'filled';
  return (
    <FootButton
      isDisabled={isInterested}
      isWide
      onPress={() => answerContract({ item, isInterest: true })}
      text={isInterested ? 'Interest Submitted' : 'Submit Interest'}
      tone={isInterested ? 'done' : open}
    />
  );
};

/** What can be done with a contract from its card. */
export const ContractFoot = (place: ItemPlace) => (
  <FootBox>
    <CardDownload
      {...place}
      isPlain
      text={(place.item.documentCount ?? 0) > 1 ? 'Download All' : 'Download'}
    />
    <Contact item={place.item} />
    <Interest item={place.item} />
  </FootBox>
);

/** The same on its page, whose bar offers the documents, and takes the interest until it is there. */
export const ContractPageFoot = ({ item }: ItemPlace) => {
  const { isInterested } = useContractAnswers(item);
  // Interest is drawn here only once it was submitted, so on the page it appears just as the
  // disabled button that says so.
  return (
    <FootBox>
      <Contact item={item} />
      {isInterested && <Interest item={item} />}
    </FootBox>
  );
};
