/*
 * Draws the card of one preference kind: its values as chips or, without any, an icon with a text,
 * and links to edit or reset it. Editing and removing a single value are left to the parent
 * through callbacks, while a reset is confirmed and dispatched here. The values come in as a prop,
 * but the busy state is read from the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { UserPreference } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { showAlert } from '../../platform/views/alert';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { TextLink } from '../../ui/buttons/TextLink';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { Icon } from '../../ui/Icon';
import { Loader } from '../../ui/states/Loader';
import { TitledCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import { FollowedChips } from '../FollowedChips';
import { PREFERENCES } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { type CARDS, chipsOf, isBlank } from './preferenceCards';

interface Props {
  readonly card: (typeof CARDS)[number];
  readonly preference: UserPreference;
  readonly onEdit: () => void;
  readonly onRemove: (name: string) => void;
}

/** One kind of preference, with the ways to change it. */
export const PreferenceCard = ({ card, preference, onEdit, onRemove }: Props) => {
  const { kind, icon, noData } = card;
  const { title, key, eventKey } = kind;
  // Looked up by the kind's key, so a reset marks its own card as busy and not the others.
  const isResetting = useSelector(
    ({ preferences }: AppState) => preferences.resettingPreference[key],
  );
  const states = useSelector(({ preferences }: AppState) => preferences.statesList);
  const chips = chipsOf(kind, preference, states);
  // Decides the links alone: Reset is offered only where something is set, and the other link
  // reads +Add or Edit. The body of the card goes by the number of chips instead.
  const blank = isBlank(kind, preference);

  // Runs under the same `ofPerson(PREFERENCES)` key as the clearing of all preferences. The press
  // handler's promise is awaited by nobody here, so without the catch a failed reset would end as
  // an unhandled rejection.
  const reset = () =>
    // The worker tells of a failure.
    whileSaved(ofPerson(PREFERENCES), () =>
      asyncDispatch(PreferencesActions.resetPreference(key, eventKey)),
    ).catch(() => {});
  // Nothing is dispatched until the destructive button is pressed; Cancel has no handler.
  const askToReset = () =>
    showAlert('Preferences', `Are you sure you want to reset ${title} preferences.`, [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Reset',
        style: 'destructive',
        onPress: reset,
      },
    ]);

  // The loader comes after the card and so is drawn over it; the card stays mounted, and its chips
  // show through the 60% white.
  return (
    <View aria-busy={isResetting}>
      <TitledCard
        aside={
          <View style={styles.actions}>
            {!blank && <TextLink label={`Reset ${title}`} onPress={askToReset} text="Reset" />}
            <TextLink
              label={`${blank ? 'Add' : 'Edit'} ${title}`}
              onPress={onEdit}
              text={blank ? '+Add' : 'Edit'}
            />
          </View>
        }
        title={title}
      >
        {chips.length > 0 ? (
          <FollowedChips chips={chips} onRemove={onRemove} />
        ) : (
          <View style={styles.empty}>
            <Icon name={icon} width={48} />
            <Text style={styles.noData}>{noData}</Text>
          </View>
        )}
      </TitledCard>
      {isResetting && <Loader containerStyle={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 20 },
  empty: { alignItems: 'center', gap: 10, paddingVertical: 8 },
  noData: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.subText,
  },
  loader: { top: 0, left: 0, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
