/*
 * Lets the user edit one range preference in a card and saves it. The form lays the draft's
 * changes over the opened stored range, and readRange judges the result at each render. Edits go
 * into the draft and return through the next render, while saving submits the range that was read,
 * or refuses when there is none. A form that goes away without a save is recorded as cancelled.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { preference } from '../../accounts/loginSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { RadioGroup } from '../../ui/buttons/RadioGroup';
import { FormCard } from '../../ui/FormCard';
import { createDrafts } from '../../ui/form/drafts';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useDraftIn } from '../../ui/form/useDraft';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import { PREFERENCES, type PREFERENCES_MAP } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { recordPreferenceStep } from '../recordPreferenceStep';
import { AmountRow } from './AmountRow';
import { openRange, RANGE_PREFERENCE_MODES, type RangeEdit, readRange } from './rangeEdit';

interface Props {
  readonly kind: (typeof PREFERENCES_MAP)['TENDER_AMOUNT' | 'EMD'];
  readonly onClose: () => void;
}

/**
 * Kept outside the component and keyed by kind, so the changes to one range stay apart from those
 * to the other. An entry holds just the parts that were changed.
 */
const drafts = createDrafts<{
  readonly [Key in Props['kind']['key']]?: Partial<RangeEdit>;
}>({});

const RangeForm = ({ kind, onClose }: Props) => {
  const { title, key, eventKey } = kind;
  const stored = useSelector(preference)[key];
  // Besides filling the fields, this is what readRange compares them with to recognise an end that
  // was left alone.
  const opened = useMemo(() => openRange(stored), [stored]);
  const form = useDraftIn(drafts, { name: key, about: PREFERENCES, endsWithForm: true });
  const { isBusy, error: refusal } = form;
  // The draft comes last and wins. With 5000 to 20000 stored and a draft of 10 Thousand for
  // `first`, the form shows 10 and 20 Thousand.
  const edit: RangeEdit = {
    mode: opened.mode,
    first: opened.first.edit,
    second: opened.second.edit,
    ...form.changes[key],
  };
  // Messages come with the first attempt and follow every change from then on.
  const [isTested, setIsTested] = useState(false);
  const { range, errors: found } = readRange(edit, opened);
  const errors = (isTested && found) || {};
  // A ref, because the cleanup below has to see the value at the time it runs, not the one from
  // the render that created it.
  const isSaved = useRef(false);
  useEffect(
    () => () => {
      if (!isSaved.current) recordPreferenceStep('Cancelled', eventKey, { Screen: title });
    },
    [eventKey, title],
  );

  // Builds on the draft as it is at that moment, so a change to `first` keeps an earlier one to
  // `second`.
  const change = (changed: Partial<RangeEdit>) =>
    form.type((before) => ({ [key]: { ...before[key], ...changed } }));
  // Touching or editing an amount also picks the range option: a tap on "From" while "Below 1 Lac"
  // is selected switches over. The default lets it serve as `onTouch`, which passes nothing.
  const enterRange = (changed: Partial<RangeEdit> = {}) => change({ mode: 'RANGE', ...changed });
  const save = () => {
    Keyboard.dismiss();
    setIsTested(true);
    // Nothing is sent without a valid range. The messages show up because `isTested` was set just
    // before.
    if (!range) {
      form.refuse();
      return;
    }
    const { first, second } = range;
    void form.submit(
      () => asyncDispatch(PreferencesActions.savePreference(key, first, second)),
      () => {
        // Must come before onClose: closing can unmount the form, and its cleanup would then
        // record a cancellation as well.
        isSaved.current = true;
        onClose();
        recordPreferenceStep('Saved', eventKey, {
          Screen: title,
          [key === 'emd' ? 'Tender emd' : 'Tender amount']: `${first} - ${second}`,
        });
      },
    );
  };
  const isRange = edit.mode === 'RANGE';
  // Stands below all the hooks, since React needs the same hooks to run in each render.
  if (form.isWaiting) return <Loading />;

  return (
    <View style={styles.form}>
      <RadioGroup
        groups={RANGE_PREFERENCE_MODES}
        label={title}
        onSelect={(mode) => {
          Keyboard.dismiss();
          change({ mode });
        }}
        selected={edit.mode}
      />
      <AmountRow
        amount={edit.first}
        error={isRange ? errors.first : undefined}
        isLocked={isBusy}
        label="From"
        onChange={(first) => enterRange({ first })}
        onTouch={enterRange}
      />
      <AmountRow
        amount={edit.second}
        error={isRange ? errors.second : undefined}
        isLocked={isBusy}
        label="To"
        onChange={(second) => enterRange({ second })}
        onTouch={enterRange}
      />
      <Text aria-live="polite" style={[formStylesheet.errorBlock, styles.error]}>
        {refusal ?? (edit.mode ? '' : errors.mode)}
      </Text>
      <View style={styles.buttons}>
        <Button isOutlined onPress={onClose} style={styles.button} text="CANCEL" />
        <Button isBusy={isBusy} onPress={save} style={styles.button} text="SAVE" />
      </View>
    </View>
  );
};

/** Asks for the range of amounts that interests the user, for as long as it is mounted. */
export const PreferencesModal = (props: Props) => (
  <FormCard
    description="Let us know what kind of tenders will you prefer"
    onClose={props.onClose}
    title={`${props.kind.title} Preferences`}
  >
    <RangeForm {...props} />
  </FormCard>
);

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch' },
  error: { textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: Metrics.baseMargin },
  // Large letters take a row for each button.
  button: { flexGrow: 1, minWidth: '40%', paddingHorizontal: Metrics.basePadding },
});
