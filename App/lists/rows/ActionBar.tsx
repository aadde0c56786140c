/*
 * Draws the row of actions for one tender or result. `ActionBar` takes out the props that are its
 * own and hands the rest on as `place`, which the email, follow and download actions share.
 * Whether an email is being sent and whether there are notes is read from the store, so the bar
 * follows changes made elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { isNoted } from '../../tenders/items/accountMarks';
import { shareTender } from '../../tenders/items/sharing';
import type { ListRecord } from '../../tenders/records/listRecords';
import { isIndianTendersMode, isResultsMode } from '../../tenders/tenderModes';
import { Spinner } from '../../ui/states/Spinner';
import type { EmailModalTitle } from '../email/emailModalTitles';
import { BarAction } from './BarAction';
import { BarDownload } from './BarDownload';
import { emailItem, follow, type ItemPlace } from './itemActions';
import { useIsFollowed } from './useIsFollowed';

/**
 * A component of its own, so that `useIsFollowed` runs only while the button is drawn; a hook
 * can't be called under a condition inside `ActionBar`. A press asks for the opposite of what is
 * shown.
 */
const FollowAction = (place: ItemPlace) => {
  const isFollowed = useIsFollowed(place.item, place.tenderMode);
  return (
    <BarAction
      color={isFollowed ? Colors.secondaryBlue : undefined}
      icon={isFollowed ? 'Heart2' : 'Heart3'}
      onPress={() => follow(place, !isFollowed)}
      title={isFollowed ? 'Unfollow' : 'Follow'}
    />
  );
};

interface Props extends ItemPlace {
  /** The bar at the foot of the page follows and downloads. */
  readonly hasFloatingBar: boolean;
  /** Opens the notes; a page without any leaves it out. */
  readonly notesAction?: (item: ListRecord) => void;
  /** Asks for an e-mail address, or for its verification, in `EmailModal`. */
  readonly onEmailTender: (ask: { readonly title: EmailModalTitle }) => void;
}

/** What can be done with the tender or result on a page of its own. */
export const ActionBar = ({ hasFloatingBar, notesAction, onEmailTender, ...place }: Props) => {
  const { item, tenderMode } = place;
  // A result goes by its `bidAwardId`, a tender by its `tenderId`. The sending state is looked up
  // under this id, so it must be the one that the sending is recorded under.
  const mailId = (isResultsMode(tenderMode) ? item.bidAwardId : item.tenderId) ?? '';
  // Kept per record: an email on its way for another one doesn't make this button busy. No entry
  // counts as not sending.
  const isEmailing = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.isEmailingTender, mailId) ?? false,
  );
  const hasNotes = useSelector((state: AppState) => isNoted(state, item));
  // Notes need both a `notesAction` and an Indian tenders mode. With a floating bar, follow and
  // download are left out here, as that bar offers them already.
  return (
    <View style={styles.bar}>
      {notesAction && isIndianTendersMode(tenderMode) && (
        <BarAction
          color={hasNotes ? Colors.primaryGreen : undefined}
          icon="Edit"
          onPress={() => notesAction(item)}
          title="Notes"
        />
      )}
      <BarAction
        icon="Email"
        isBusy={isEmailing}
        onPress={() => emailItem(place, onEmailTender)}
        title="Email"
      >
        {isEmailing ? <Spinner accessibilityLabel="Sending the email" size={24} /> : undefined}
      </BarAction>
      <BarAction
        icon="Share"
        onPress={() => void shareTender(item, tenderMode, place.index)}
        title="Share"
      />
      {!hasFloatingBar && <FollowAction {...place} />}
      {!hasFloatingBar && <BarDownload {...place} />}
    </View>
  );
};

/**
 * The bar holds between two and five actions, so the space is shared out evenly instead of giving
 * each a fixed width.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: Metrics.smallMargin,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
  },
});
