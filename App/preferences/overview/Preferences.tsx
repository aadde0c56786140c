/*
 * Draws the screen on which people see, edit and cross out what their account follows. The cards
 * get the stored record less the crossed-out chips from usePreferenceEdits, so a removal shows at
 * once but is sent only when Apply is pressed. Editing goes two ways: the two amounts open a modal
 * on top of the screen, the other kinds navigate to screens of their own. A pull fetches the
 * record again and drops the pending removals; the fetch that is timed after mounting leaves them
 * to the hook.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions, { isFetchingPrefsSelector } from '../../accounts/loginSlice';
import { useRequest } from '../../core/useRequest';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { ClearFoot } from '../../ui/ClearFoot';
import { FootBar } from '../../ui/FootBar';
import { useFootInset } from '../../ui/footInset';
import { RefreshControl } from '../../ui/states/RefreshControl';
import { Text } from '../../ui/text/Text';
import { PREFERENCES_MAP, type PreferenceKind } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { PreferencesModal } from '../range/PreferencesModal';
import { recordPreferenceStep } from '../recordPreferenceStep';
import { WithPreference } from '../WithPreference';
import { PreferenceCard } from './PreferenceCard';
import { CARDS } from './preferenceCards';
import { usePreferenceEdits } from './usePreferenceEdits';

/** The screen has come in by then. */
const OPEN_AFTER_MS = 700;
/**
 * Both delays count from mounting, so this fetch starts 300 ms after an editor that was asked for
 * has opened.
 */
const REFRESH_AFTER_MS = 1000;

const { TENDER_AMOUNT, EMD } = PREFERENCES_MAP;
type RangeKind = typeof TENDER_AMOUNT | typeof EMD;

/** The editors that a link or banner may ask for. */
const ACTIONS = new Map<string | undefined, RangeKind>([
  ['VALUE', TENDER_AMOUNT],
  ['EMD', EMD],
]);

/**
 * Holds no entry for 'value' and 'emd', which edit handles before it looks here. A new kind needs
 * either an entry or a branch there.
 */
const EDITORS = {
  location: 'PreferenceStates',
  authorities: 'PreferenceAuthorities',
  keyword: 'Keywords',
} as const;

/** Opens the editor that the screen was opened for, unless the user has gone on by then. */
const useAskedEditor = (open: (kind: RangeKind) => void) => {
  // The parameters are missing when the screen is opened plainly; the lookup then finds no kind
  // and nothing opens.
  const { params } = useRoute<RouteProp<RootParams, 'Preferences'>>();
  const isFocused = useIsFocused();
  // Reads the newest parameters, focus and callback when the timer fires, not when it was set. A
  // user who has moved to another screen within the delay therefore gets no modal.
  const openAsked = useEffectEvent(() => {
    const kind = ACTIONS.get(params?.action);
    if (kind && isFocused) open(kind);
  });
  // A link to the screen while it is open brings new parameters.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    // New parameters within the delay cancel the earlier timer, so two quick links open the editor
    // of the last one.
    const timer = setTimeout(openAsked, OPEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [params]);
};

const useRefresh = (onPull: () => void) => {
  const dispatch = useDispatch();
  const [isPulled, setIsPulled] = useState(false);
  const isFetching = useSelector(isFetchingPrefsSelector);
  // Setting state while rendering makes React start over with false, so the spinner isn't drawn
  // once more for a fetch that has ended.
  if (isPulled && !isFetching) setIsPulled(false);
  const fetch = useCallback(() => {
    dispatch(LoginActions.fetchPrefs());
  }, [dispatch]);
  useEffect(() => {
    const timer = setTimeout(fetch, REFRESH_AFTER_MS);
    return () => clearTimeout(timer);
  }, [fetch]);
  return {
    // Nobody waits for the refresh that follows the opening.
    refreshing: isPulled,
    onRefresh: () => {
      // Dispatched before the flag is set, since a render that finds isPulled without a running
      // fetch takes the flag back.
      fetch();
      setIsPulled(true);
      onPull();
    },
  };
};

const Overview = () => {
  const { edited, isChanged, isApplying, remove, apply, forget } = usePreferenceEdits();
  const inset = useFootInset();
  const [range, setRange] = useState<RangeKind>();
  const openRange = (kind: RangeKind) => {
    // An editor that is open stays: with EMD open, a link that asks for VALUE doesn't replace it.
    // The step is recorded all the same.
    setRange((open) => open ?? kind);
    recordPreferenceStep('Initiated', kind.eventKey);
  };
  useAskedEditor(openRange);
  // Their list knows how people write the states, which are kept by their codes.
  useRequest(PreferencesActions.getStatesList);

  const edit = (kind: PreferenceKind) => {
    if (kind.key === 'value' || kind.key === 'emd') {
      openRange(kind);
      return;
    }
    rootNavigation.navigate(EDITORS[kind.key]);
    recordPreferenceStep('Initiated', kind.eventKey);
  };

  // useRefresh is a hook although it is called within the JSX, so it must run on every render and
  // can't move into a condition or the loop over the cards. The foot keeps the Apply bar while the
  // request runs, even if no removal is left by then.
  return (
    <View style={styles.screen}>
      <ScrollView
        contentContainerStyle={styles.cards}
        refreshControl={<RefreshControl {...useRefresh(forget)} />}
        role="main"
        style={styles.screen}
      >
        {CARDS.map((card) => (
          <PreferenceCard
            card={card}
            key={card.kind.key}
            onEdit={() => edit(card.kind)}
            onRemove={(name) => remove(card.kind.field, name)}
            preference={edited}
          />
        ))}
      </ScrollView>
      <ClearFoot style={styles.foot}>
        <Text style={styles.note}>
          Your preferences help us in identifying right tenders for you from massive amounts of
          data.
        </Text>
        {isChanged || isApplying ? (
          <FootBar buttons={[{ text: 'Apply', onPress: apply, isBusy: isApplying }]} />
        ) : (
          <View style={{ height: inset }} />
        )}
      </ClearFoot>
      {range && <PreferencesModal kind={range} onClose={() => setRange(undefined)} />}
    </View>
  );
};

/** What the account follows: the alerts and the preferred tenders are about it. */
export const Preferences = () => (
  <WithPreference>
    <Overview />
  </WithPreference>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cards: { paddingBottom: 12 },
  foot: { backgroundColor: Colors.white },
  note: {
    ...Fonts.make({ size: 13 }),
    paddingHorizontal: 16,
    paddingVertical: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.subText,
  },
});
