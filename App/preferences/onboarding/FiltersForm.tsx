/*
 * Shows one search section for each requested kind on a single scrolling page and saves all the
 * picks with one press of Submit. The sections hand no picks to the form: `save` reads them from
 * `misc.filtersCapturedData` in the store at the moment of the press. Text still standing in a
 * field is dealt with first, through the typed-fields context that wraps the page. A refusal shows
 * in the foot bar, where a failed save also adds a button that skips the step.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import { skipStep } from '../../accounts/session/leaveStep';
import { getAccountBasicInfo } from '../../analytics/accountInfo';
import { recordEvent } from '../../analytics/recordEvent';
import MiscActions from '../../core/MiscSlice';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { mapOf, type TextMap } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { FootBar } from '../../ui/FootBar';
import { TypedFieldsContext, takeTyped, useTypedFields } from '../../ui/form/typedFields';
import { useSubmit } from '../../ui/form/useSubmit';
import { Text } from '../../ui/text/Text';
import { AcquisitionJourneyInfoModal } from './AcquisitionJourneyInfoModal';
import { filtersCapture } from './capturePayload';
import { FiltersCaptureSearch } from './FiltersCaptureSearch';

/** The filters of the standing filter, by the names that the event has for them. */
const EVENT_KEYS = [
  ['geographies', 'GEO_REGION'],
  ['keywords', 'KEYWORD'],
  ['authority', 'PURCHASER_NAME'],
  ['location', 'LOCATION_STRING'],
  ['politicalRegion', 'POLITICAL_REGION'],
  ['country', 'COUNTRY'],
] as const;

/**
 * Gets the whole filter about to be saved, so values kept from before are reported too. A missing
 * or empty filter becomes '' and is dropped: { KEYWORD: ['road', 'dam'], COUNTRY: [] } sends
 * keywords as "road, dam" and no country. Filters outside EVENT_KEYS are not sent.
 */
const recordSubmit = (filter: TextMap<readonly string[]>): void => {
  const filled = EVENT_KEYS.map(([name, key]) => [name, filter[key]?.join(', ') ?? ''] as const);
  void recordEvent('USER_PREFERENCE_SAVED', {
    ...getAccountBasicInfo(),
    'Flow action': 'Submitted',
    Screen: 'keyword pref_home_new',
    ...mapOf(filled.filter(([, values]) => values)),
  });
};

/** A press sooner than that was for the step before, and would save unread what the app proposes. */
const UNREAD_MS = 1000;

interface Props {
  /**
   * Sets the order of the sections and also limits the save: picks of a kind that is not in here
   * are left out of the capture.
   */
  readonly kinds: readonly CaptureKind[];
  readonly onClose: () => void;
}

/** One section for each kind that a new user is asked for. */
export const FiltersForm = ({ kinds, onClose }: Props) => {
  const dispatch = useDispatch();
  // The store itself and not a selector, because `save` needs the state after `takeTyped` has run,
  // which a value from the last render would miss.
  const { getState } = useStore<AppState>();
  const { isBusy, error, hasFailed, setError, refuse, submit } = useSubmit();
  const typed = useTypedFields();
  const page = useRef<ScrollView>(null);
  const body = useRef<View>(null);
  // The initializer runs on the first render alone, so later renders don't restart the time that
  // `save` measures from.
  const [openedAt] = useState(() => Date.now());

  // Measures the section against the scrolled body, not the screen, so the result holds wherever
  // the page stands. A section 300 down scrolls to 284, which leaves EDGE above it.
  const showFromTop = (section: View) => {
    // The system brings the field into view first, and would stop a slow movement at the next key.
    const scroll = (_: number, y: number) =>
      page.current?.scrollTo({ y: y - EDGE, animated: false });
    // The ref is read inside the frame callback, as the form may be gone by then; nothing is
    // measured in that case.
    requestAnimationFrame(() => body.current && section.measureLayout(body.current, scroll));
  };
  const save = () => {
    // Dropped without a message: a press 400 ms after opening does nothing, and the same press
    // after a second goes through.
    if (Date.now() - openedAt < UNREAD_MS) return;
    Keyboard.dismiss();
    // The field says what is wrong.
    if (takeTyped(typed)) {
      refuse();
      return;
    }
    // Read only after `takeTyped`, so that anything the call put into the store counts.
    const captured = getState().misc.filtersCapturedData;
    // `every` also holds for a map without keys, so an untouched form and one whose picks were all
    // removed stop here alike. One filled kind is enough to pass; an empty list beside it then
    // clears that kind's filter.
    if (Object.values(captured).every((entries) => entries.length === 0)) {
      setError('Please choose what you look for.');
      return;
    }
    const capture = filtersCapture(getState(), kinds, captured);
    // Sent before the save starts, so the event counts presses that passed the checks, not saves
    // that succeeded.
    recordSubmit(capture.made);
    void submit(() => asyncDispatch(LoginActions.saveKeywordsCapture(capture, '')), onClose);
  };
  return (
    <TypedFieldsContext value={typed}>
      <AcquisitionJourneyInfoModal />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        ref={page}
        showsVerticalScrollIndicator={false}
      >
        <View
          pointerEvents={isBusy ? 'none' : 'auto'}
          ref={body}
          style={[columns.form, styles.body]}
        >
          <View style={styles.head}>
            <Text style={styles.intro}>Provide the below information</Text>
            <View style={styles.line}>
              <Text aria-level={1} role="heading" style={styles.title}>
                To get the relevant tender
              </Text>
              <IconButton
                fill={Colors.subText}
                label="Benefits"
                name="InfoIcon"
                onPress={() => dispatch(MiscActions.setAcquisitionJourneyInfoModalOpen(true))}
                size={16}
              />
            </View>
          </View>
          {kinds.map(({ name }) => (
            <FiltersCaptureSearch
              key={name}
              name={name}
              onChange={() => setError(undefined)}
              onOpen={showFromTop}
            />
          ))}
        </View>
      </ScrollView>
      <FootBar
        buttons={[
          ...(hasFailed ? [skipStep(onClose)] : []),
          { text: 'Submit', isBusy, onPress: save },
        ]}
        refusal={error}
      />
    </TypedFieldsContext>
  );
};

/**
 * Shared by the padding of the body and by `showFromTop`, so a section scrolled to keeps the same
 * margin as the page. It has to stand above `styles`, which reads it while the module loads.
 */
const EDGE = 16;

const styles = StyleSheet.create({
  // Lets the last section rise to the top, too, where its suggestions have room.
  body: { gap: 28, padding: EDGE, paddingBottom: 200 },
  head: { gap: 6 },
  intro: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 20 }),
    flexShrink: 1,
    color: Colors.darkSlateBlue,
  },
});
