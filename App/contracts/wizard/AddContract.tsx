/*
 * Renders the second step of the contract wizard as three cards: dates, amount and city; the kind
 * of work with its requirements; and the work description. Values, errors and handlers come from
 * one useDetailForm call in AddContract, and the parts get that state whole, so they keep no form
 * values themselves. A change goes through a handler of the state and comes back as a new value.
 * Next calls save, and while the form is busy the content takes no touches.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useId, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { RootParams } from '../../navigation/routes';
import { Location, type LocationHandle } from '../../profile/location/Location';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { addDays } from '../../tenders/filters/dayTimes';
import { FootBar } from '../../ui/FootBar';
import { DateField } from '../../ui/form/DateField';
import { FieldFrame } from '../../ui/form/FieldFrame';
import { boxStyle } from '../../ui/form/formStylesheet';
import { PickBox } from '../../ui/form/PickBox';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { TitledCard } from '../../ui/TitledCard';
import { RichTextEditor } from '../../ui/text/RichTextEditor';
import { Text } from '../../ui/text/Text';
import { KindButtons } from './KindButtons';
import { RequirementRows } from './RequirementRows';
import { RupeeBox } from './RupeeBox';
import { type DetailFormState, useDetailForm } from './useDetailForm';
import { useWizardTitle } from './useWizardTitle';
import { editorHeight } from './workDescription';

/**
 * Each part takes the whole state and picks out what it uses, so a new field needs no new prop
 * here.
 */
interface PartProps {
  readonly state: DetailFormState;
}

const DAY_FORMAT = 'DD-MM-YYYY';

/**
 * The two date fields share their props and differ in label and earliest day.
 */
const Days = ({ state: { form, errors, setDay } }: PartProps) => {
  // Read anew at each render, so a form left open past midnight moves its earliest days along with
  // the next render.
  const today = Date.now();
  // The end may be tomorrow at the earliest, or the start date if that is later. Say today is the
  // 10th: a start on the 10th gives the 11th, a start on the 20th gives the 20th. A start of 0
  // leaves tomorrow as the limit, but one that Number cannot read would make the result NaN.
  const firstEnd = Math.max(addDays(today, 1), Number(form.startDate));
  // Takes the field's name once for value, error and change, so that these cannot come from
  // different fields.
  const day = (field: 'startDate' | 'endDate') => ({
    value: form[field],
    error: errors.fields[field],
    hasError: errors.fields[field] !== undefined,
    mandatory: true,
    format: DAY_FORMAT,
    onChange: (time: number) => setDay(field, time),
  });
  return (
    <View style={styles.days}>
      <View style={styles.day}>
        <DateField {...day('startDate')} label="Start Date" minDate={new Date(today)} />
      </View>
      <View style={styles.day}>
        <DateField {...day('endDate')} label="End Date" minDate={new Date(firstEnd)} />
      </View>
    </View>
  );
};

/**
 * The city is not typed here: a press on the box opens the Location list, and the choice goes
 * through pickCity into the form, from where the box shows it as rawLocation.
 */
const City = ({ state: { form, errors, isBusy, pickCity } }: PartProps) => {
  const locations = useRef<LocationHandle>(null);
  const error = errors.fields.rawLocation;
  // The keyboard of a text field used before is put away first, then the list is shown. Until
  // Location has set its ref, the optional call does nothing.
  const open = () => {
    Keyboard.dismiss();
    locations.current?.setVisible(true);
  };
  return (
    <>
      <PickBox
        editable={!isBusy}
        error={error}
        hasError={error !== undefined}
        label="Contract City"
        mandatory
        onPress={open}
        placeholder="Enter contract city"
        tail={<Icon fill={Colors.titleBlue} name="LocationTarget" width={20} />}
        value={form.rawLocation}
      />
      <Location isSingleSelect onSelect={pickCity} ref={locations} />
    </>
  );
};

/**
 * The editor ref comes from the form state and is used in three places here: for the touch that
 * ends editing, as the control of the frame, and on the editor itself. The text goes out through
 * write and comes back as form.workDescription, which also sets the editor's height. The useId
 * call inside the markup is a hook, so the frame must not be put behind a condition.
 */
const WorkDescription = ({ state: { form, errors, editor, write } }: PartProps) => {
  // An error counts as soon as it is not undefined, so even an empty string would mark the field.
  const error = errors.fields.workDescription;
  const hasError = error !== undefined;
  const label = 'Work Description';
  return (
    <View>
      {/* On a phone only the editor itself can put its keyboard away. */}
      <View onTouchEnd={() => void editor.current?.finish()}>
        <Text style={styles.hint}>
          Here is the Summary of the Work Requirement details for your Contract, as filled above.
          You can further edit to customize and add more details
        </Text>
      </View>
      <FieldFrame {...{ error, hasError, label }} control={editor} mandatory messageId={useId()}>
        <View style={[boxStyle({ hasError }), styles.editor]}>
          <RichTextEditor
            height={editorHeight(form.workDescription)}
            html={form.workDescription}
            label={label}
            onChange={write}
            placeholder="Enter Work Description (Max 300 Words)"
            ref={editor}
          />
        </View>
      </FieldFrame>
    </View>
  );
};

/** The second step: when, where and for how much, and what has to be done. */
export const AddContract = () => {
  // The route's params feed both the title and the form.
  const { params } = useRoute<RouteProp<RootParams, 'AddContract'>>();
  useWizardTitle(2, params);
  // The only call of this hook in the screen. A part that called it again would not work on the
  // state that Next saves.
  const state = useDetailForm(params);
  const { form, errors, isBusy, typeAmount } = state;
  // Kept in a constant because the box needs it twice, as the text and as the flag.
  const amountError = errors.fields.contractAmount;
  return (
    <ScreenView
      isWaiting={state.isWaiting}
      floatingFoooter={<FootBar buttons={[{ text: 'Next', isBusy, onPress: state.save }]} />}
    >
      {/* What is changed during the save would not go along. */}
      <View pointerEvents={isBusy ? 'none' : 'auto'} style={styles.content}>
        <TitledCard title="Provide Contract Details">
          <View>
            <Days state={state} />
            <RupeeBox
              editable={!isBusy}
              error={amountError}
              hasError={amountError !== undefined}
              label="Contract Amount"
              mandatory
              onChange={typeAmount}
              placeholder="Enter Amount"
              value={String(form.contractAmount)}
            />
            <City state={state} />
          </View>
        </TitledCard>
        <TitledCard title="Work Requirements">
          <KindButtons current={form.kind} onPick={state.pickKind} />
          <RequirementRows state={state} />
        </TitledCard>
        <TitledCard title="Contract Work Details">
          <WorkDescription state={state} />
        </TitledCard>
      </View>
    </ScreenView>
  );
};

/**
 * Two days with a basis of 156 and a gap of 12 need 324 in width. With less the end date wraps
 * below the start date, and each grows to the full row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Metrics.doubleBasePadding },
  days: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  // Narrower, the date would take two lines.
  day: { flexGrow: 1, flexBasis: 156 },
  hint: {
    ...Fonts.make({ size: 13 }),
    marginBottom: Metrics.baseMargin,
    lineHeight: 19,
    color: Colors.subText,
  },
  editor: { flexDirection: 'column', alignItems: 'stretch', overflow: 'hidden' },
});
