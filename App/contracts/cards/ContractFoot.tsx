import { CardDownload } from '../../lists/rows/CardDownload';
import { FootBox } from '../../lists/rows/FootBox';
import { FootButton } from '../../lists/rows/FootButton';
import type { ItemPlace } from '../../lists/rows/itemActions';
import { answerContract } from '../answers/answerContract';
import { useContractAnswers } from '../answers/contractAnswers';

/** What other businesses can do with a contract from its card. */
export const ContractFoot = (place: ItemPlace) => {
  const { item } = place;
  const { isOwn, isInterested, canCall } = useContractAnswers(item);
  const open = isOwn ? 'off' : 'filled';
  return (
    <FootBox>
      <CardDownload
        {...place}
        isPlain
        text={(item.documentCount ?? 0) > 1 ? 'Download All' : 'Download'}
      />
      <FootButton
        icon="PhoneCallNew"
        onPress={() => answerContract({ item, isInterest: false })}
        text="Contact"
        tone={canCall ? 'plain' : 'off'}
      />
      <FootButton
        isDisabled={isInterested}
        isWide
        onPress={() => answerContract({ item, isInterest: true })}
        text={isInterested ? 'Interest Submitted' : 'Submit Interest'}
        tone={isInterested ? 'done' : open}
      />
    </FootBox>
  );
};
