/*
 * Runs an onboarding step for one kind of interest, places or keywords, from the first proposal to
 * the saved answer. The picks live in this component; the search bar, the popular chips and the
 * crosses on the picked chips all change them through one function. Saving first takes what is
 * still typed in the field, then reads the picks, and only then sends them. A refusal or a failure
 * is shown in the foot bar, and after a failure the step can be skipped.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import { skipStep } from '../../accounts/session/leaveStep';
import { getAccountBasicInfo } from '../../analytics/accountInfo';
import type { EventProperties } from '../../analytics/eventValues';
import { recordEvent } from '../../analytics/recordEvent';
import type { CaptureMode } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { announce } from '../../platform/input/announce';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { FilterDetailMap } from '../../tenders/filters/captureFilters';
import { FootBar } from '../../ui/FootBar';
import { TypedFieldsContext, takeTyped, useTypedFields } from '../../ui/form/typedFields';
import { useReadableState } from '../../ui/form/useReadableState';
import { useSubmit } from '../../ui/form/useSubmit';
import type { SearchFieldHandle } from '../../ui/SearchField';
import { Text } from '../../ui/text/Text';
import { PickedChips, PopularChips } from './CaptureChips';
import { CaptureSearchBar } from './CaptureSearchBar';
import { type Entries, pickable, readableLabel } from './captureEntries';
import { accountCountry, keywordCapture } from './capturePayload';

/**
 * The event is sent without waiting for it, so that analytics can't hold up the step.
 */
const recordStep = (step: 'Initiated' | 'Submitted', properties?: EventProperties): void => {
  void recordEvent('USER_PREFERENCE_SAVED', {
    ...getAccountBasicInfo(),
    'Flow action': step,
    ...properties,
  });
};

interface Props extends CaptureMode {
  readonly onClose: () => void;
  /** The field, if it starts with what the user has searched for: its suggestions are to show. */
  readonly searchedField: Ref<SearchFieldHandle>;
}

/** Takes the keywords or places that a new user looks for. */
export const CaptureSearch = ({ name, onClose, searchedField }: Props) => {
  // The state is read where it is needed, on opening and on saving, so changes in the store don't
  // render the page again.
  const { getState } = useStore<AppState>();
  const kind = FilterDetailMap[name];
  const { plural, footerText } = kind;
  const isGeography = name === 'GEOGRAPHY';
  const {
    value: picked,
    read,
    change: setPicked,
  } = useReadableState((): Entries => {
    // Places start with the account's own country, if it is known; keywords start with none. The
    // proposal is an ordinary pick that the user can remove.
    const own = isGeography && accountCountry(getState());
    return own ? [{ name: own, tenderCountCriteria: 'COUNTRY' }] : [];
  });
  // A search for tenders says something about keywords, not about countries.
  const [searched] = useState(() => (isGeography ? '' : getState().login.currentSearchQuery));
  // While a save is under way the body takes no touches, so the picks on screen stay those that
  // were sent. A failure adds the button that skips the step, so nobody is stuck here.
  const { isBusy, error, hasFailed, setError, refuse, submit } = useSubmit();
  // The search bar registers its field here through the context around the page, which is how
  // saving gets at text that was never confirmed.
  const typed = useTypedFields();

  // Recorded once for each time the step is mounted, not at each render.
  useEffect(() => recordStep('Initiated'), []);

  // Takes a function of the earlier picks and not a finished list, so that two quick presses build
  // on each other. A changed choice also makes the last refusal outdated.
  const change = (step: (before: Entries) => Entries) => {
    setError(undefined);
    setPicked(step);
  };
  // What is picked already is left out against the newest picks, not those of the last render: two
  // quick presses on one chip add it once.
  const add = (...entries: Entries) => {
    Keyboard.dismiss();
    // A second press may come before the chip goes.
    change((before) => [...before, ...pickable(kind, entries, before)]);
    announce(`${entries.map((entry) => readableLabel(kind, entry)).join(', ')} added`);
  };
  const save = () => {
    Keyboard.dismiss();
    // The field says what is wrong.
    if (takeTyped(typed)) {
      refuse();
      return;
    }
    // The picks of this render would be too old, since taking the typed text may just have added
    // to them. With "railway" typed and no chip yet, the rendered list has 0 entries and this one
    // has 1.
    const chosen = read();
    if (chosen.length === 0) {
      setError(`Please select atlease one ${plural}`);
      return;
    }
    const names = chosen.map((entry) => entry.name).join(', ');
    // Recorded before the request goes out, so it counts attempts: a save that fails and is tried
    // again is recorded twice.
    recordStep('Submitted', { [isGeography ? 'geographies' : 'keywords']: names });
    const capture = keywordCapture(getState(), kind, chosen);
    void submit(() => asyncDispatch(LoginActions.saveKeywordsCapture(capture, plural)), onClose);
  };
  const page = useRef<ScrollView>(null);
  // The head is the first thing on the page and the field comes right after it, so its height is
  // how far to scroll. It is only read when the list opens, so a ref does and no render is needed.
  const headHeight = useRef(0);
  /** There its suggestions have room beside the keyboard. */
  const showFieldAtTop = () =>
    // The system brings the field into view first.
    requestAnimationFrame(() => page.current?.scrollTo({ y: headHeight.current, animated: false }));
  return (
    <TypedFieldsContext value={typed}>
      <ScrollView keyboardShouldPersistTaps="handled" ref={page}>
        <View pointerEvents={isBusy ? 'none' : 'auto'} style={[columns.form, styles.body]}>
          <View
            onLayout={({ nativeEvent }) => {
              headHeight.current = nativeEvent.layout.height;
            }}
            style={styles.head}
          >
            <Text aria-level={1} role="heading" style={styles.title}>{`Set Your ${plural}`}</Text>
            <Text style={styles.subtitle}>{`Add ${plural} to Get Relevant Tenders`}</Text>
          </View>
          <CaptureSearchBar
            field={searched ? searchedField : undefined}
            kind={kind}
            onOpenChange={(isOpen) => isOpen && showFieldAtTop()}
            onPick={add}
            picked={picked}
            placeholder={`Search By ${plural}`}
            start={searched}
          />
          <View style={styles.choices}>
            {picked.length > 0 && (
              <View>
                <Text role="heading" style={styles.heading}>
                  {`Selected ${plural} (${picked.length})`}
                </Text>
                <PickedChips
                  kind={kind}
                  onRemove={(entry) => change((before) => before.filter((one) => one !== entry))}
                  picked={picked}
                />
              </View>
            )}
            <PopularChips kind={kind} onPick={add} picked={picked} title={`Popular ${plural}`} />
          </View>
        </View>
      </ScrollView>
      <FootBar
        buttons={[
          ...(hasFailed ? [skipStep(onClose)] : []),
          { text: footerText, isBusy, onPress: save },
        ]}
        refusal={error}
      />
    </TypedFieldsContext>
  );
};

/**
 * The space around the head is padding, which its measured height includes. As a margin it would
 * be left out, and the scroll to the field would stop short.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 16 },
  head: { gap: 6, paddingVertical: 20 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), color: Colors.darkSlateBlue },
  subtitle: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  choices: { gap: 24, paddingTop: 20, paddingBottom: 16 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    marginBottom: 10,
    color: Colors.textBlack,
  },
});
