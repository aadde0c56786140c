/*
 * Chooses the buttons at the foot of a record's page by the kind of record and by what the user
 * has already answered. A tender gets download and follow; a contract gets download and, until it
 * is answered, interest. The chat button is drawn in each case and is told when it stands alone.
 */
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { answerContract } from '../contracts/answers/answerContract';
import { useContractAnswers } from '../contracts/answers/contractAnswers';
import { DownloadRing } from '../documents/DownloadRing';
import { useAllDocuments } from '../documents/useAllDocuments';
import { follow, type ItemPlace } from '../lists/rows/itemActions';
import { useIsFollowed } from '../lists/rows/useIsFollowed';
import { ChatButton } from '../support/ChatButton';
import { checkIfDocumentsAvailable, isContract } from '../tenders/records/recordHelpers';
import { ActionFoot } from '../ui/ActionFoot';
import { BarButton } from '../ui/buttons/BarButton';

const DownloadAll = ({ item, index, ...place }: ItemPlace) => {
  // Both buttons below share one press, so the hook behind it has to tell starting from stopping
  // by its own phase.
  const { phase, file, press } = useAllDocuments({ record: item, tenderIndex: index, ...place });
  // Without a phase to show, no button takes up room in the bar.
  if (phase === 'none') return null;
  return phase === 'running' ? (
    <BarButton onPress={press} progress={<DownloadRing file={file} />} text="Stop" />
  ) : (
    <BarButton
      icon="DownloadIcon"
      isBusy={phase === 'starting'}
      onPress={press}
      text="Download All"
    />
  );
};

const Follow = (place: ItemPlace) => {
  const isLoggedIn = useSelector(getIsLoggedIn);
  const isFollowed = useIsFollowed(place.item, place.tenderMode);
  const toggle = () => follow(place, !isFollowed);
  // Signed out, the button calls the same follow as the others; only its icon and text differ.
  if (!isLoggedIn) return <BarButton icon="SignIn" isFilled onPress={toggle} text="Sign In" />;
  return (
    <BarButton
      icon={isFollowed ? 'Heart3' : 'Heart4'}
      isFilled={!isFollowed}
      onPress={toggle}
      text={isFollowed ? 'Unfollow Tender' : 'Follow Tender'}
    />
  );
};

const Interest = ({ item }: Pick<ItemPlace, 'item'>) => {
  const isLoggedIn = useSelector(getIsLoggedIn);
  return (
    <BarButton
      icon={isLoggedIn ? undefined : 'SignIn'}
      isFilled
      onPress={() => answerContract({ item, isInterest: true })}
      text={isLoggedIn ? 'Submit Interest' : 'Sign In'}
    />
  );
};

interface Props extends ItemPlace {
  /** The page is being scrolled. */
  readonly isAway: boolean;
  /** The record's actions stand here, not in its head. */
  readonly hasActions: boolean;
}

/** The main actions at the foot of a record's page. They make room while it is scrolled. */
export const DetailActionFloatingBar = ({ isAway, hasActions, ...place }: Props) => {
  const isOfContract = isContract(place.item);
  const { isOwn, isInterested } = useContractAnswers(place.item);
  // Contracts only: for a tender this is false whatever the answers hook says.
  const isAnswered = isOfContract && (isOwn || isInterested);
  // An answered contract without documents has nothing left to offer, so hasActions true still
  // gives isEmpty true and only the chat remains. With documents isEmpty is false: the download
  // stays, while Interest is dropped because isAnswered is true.
  const isEmpty = !hasActions || (isAnswered && !checkIfDocumentsAvailable(place.item));
  return (
    <ActionFoot isAway={isAway}>
      {!isEmpty && <DownloadAll {...place} />}
      {!isEmpty && !isOfContract && <Follow {...place} />}
      {!isEmpty && isOfContract && !isAnswered && <Interest item={place.item} />}
      <ChatButton isAlone={isEmpty} />
    </ActionFoot>
  );
};
