/*
 * Lets the user pick a date and a time for a tender's reminder and saves it. The sheet opens when
 * the store's editing holds a tender and closes when editReminder is dispatched without one.
 * ReminderModal works out the time to offer; Form keeps the user's changes in a draft and sends
 * saveReminder, whose refusal comes back as the draft's error. Both fields edit the same
 * timestamp.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { getClosingDate, getPurchaserName } from '../../tenders/records/recordHelpers';
import { FootBar } from '../../ui/FootBar';
import { DateField } from '../../ui/form/DateField';
import { useDraft } from '../../ui/form/useDraft';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import { recordReminder } from './recordReminder';
import ReminderActions, { type OpenTender, tenderReminder } from './reminderSlice';
import { offeredTime, timeProblem } from './reminderTimes';

/** Narrower, the texts would take two lines. */
const DATE_WIDTH = 184;
const TIME_WIDTH = 138;

interface FormProps extends OpenTender {
  readonly initialTime: number;
  readonly onClose: () => void;
}

/**
 * The rest of the props is the open tender itself, which recordReminder needs whole.
 */
const Form = ({ initialTime, onClose, ...tender }: FormProps) => {
  const { record } = tender;
  const { tenderId = '' } = record;
  // Kept from the first render. The parent works the offer out anew whenever it renders, from a
  // later clock and perhaps another stored reminder, and fields the user has not touched would
  // shift with it.
  const [offered] = useState(initialTime);
  // The tender id in the name tells this draft from that of another tender.
  const draft = useDraft({ name: `reminder of ${tenderId}`, endsWithForm: true });
  const { changes, isBusy, error, setError } = draft;
  // The draft holds text, so a changed time is stored as String(milliseconds) and read back here.
  // Until the first change the offered time stands.
  const time = Number(changes.time ?? offered);
  const closing = getClosingDate(record);
  const { fontScale } = useWindowDimensions();
  // Nothing is checked until a save has failed. Then the time is judged anew against the clock: if
  // it is past or after closing, the message stands at the date field. If the time itself is fine,
  // problem is undefined and the error goes to the foot bar instead.
  const problem = error && timeProblem(time, { now: Date.now(), closing });
  // The old error was about the old time, so it goes with any change.
  const change = (changed: number) => {
    draft.type(() => ({ time: String(changed) }));
    setError(undefined);
  };

  // The event is recorded after the await, so a refused save leaves no 'Saved' behind.
  const save = () =>
    draft.submit(async () => {
      await asyncDispatch(ReminderActions.saveReminder(tenderId, closing, time));
      recordReminder('Saved', tender, time);
    }, onClose);

  const header = <SheetHeader onClose={onClose} title="Set reminder" />;
  // The header is drawn here too, so that the sheet can be closed while the draft is awaited.
  if (draft.isWaiting)
    return (
      <View style={styles.sheet}>
        {header}
        <Loading />
      </View>
    );
  return (
    <View style={styles.sheet}>
      {header}
      <View style={styles.body}>
        <Text style={styles.purchaser}>{getPurchaserName(record)}</Text>
        <View style={styles.fields}>
          <View style={[styles.date, { flexBasis: DATE_WIDTH * fontScale }]}>
            <DateField
              error={problem}
              format="ddd, DD MMM YYYY"
              hasError={Boolean(problem)}
              label="Date"
              onChange={change}
              value={time}
            />
          </View>
          <View style={[styles.time, { flexBasis: TIME_WIDTH * fontScale }]}>
            <DateField format="hh:mm A" label="Time" mode="time" onChange={change} value={time} />
          </View>
        </View>
      </View>
      <FootBar
        buttons={[
          { text: 'CANCEL', isOutlined: true, onPress: onClose },
          { text: 'SAVE', isBusy, onPress: save },
        ]}
        refusal={problem ? undefined : error}
      />
    </View>
  );
};

/** Asks when to remind of a tender. For the same one again, it offers the time asked for last. */
export const ReminderModal = () => {
  const dispatch = useDispatch();
  const editing = useSelector(({ reminder }: AppState) => reminder.editing);
  const [shown, setShown] = useState(editing);
  // The sheet keeps its tender while it leaves the screen.
  if (editing && editing !== shown) setShown(editing);
  const asked = useSelector(({ reminder }: AppState) => reminder.asked);
  const reminder = useSelector((state: AppState) => tenderReminder(state, shown?.record.tenderId));
  // This clears editing but not shown, so the sheet turns invisible with its content still in
  // place.
  const close = () => dispatch(ReminderActions.editReminder());
  // Before the first tender there is nothing to draw. The hooks stand above this return, because
  // their number must not differ between renders.
  if (!shown) return null;

  const { tenderId } = shown.record;
  const closing = getClosingDate(shown.record);
  // The time asked for last comes before the stored one, so a time whose save failed is offered
  // again, but only for the same tender. Either is passed over once it is past or after closing.
  // With neither left, a tender closing on the 15th gets the 13th at 09:00.
  const initialTime = offeredTime({ now: Date.now(), closing }, [
    asked?.tenderId === tenderId ? asked?.time : undefined,
    reminder,
  ]);
  return (
    <Modal
      applyAppGradient={false}
      height="auto"
      label="Set reminder"
      onBackButtonPress={close}
      onBackdropPress={close}
      visible={editing !== undefined}
    >
      <Form {...shown} initialTime={initialTime} onClose={close} />
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.white },
  body: { gap: 16, padding: Metrics.doubleBasePadding },
  purchaser: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.subText },
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  date: { flexGrow: 4, maxWidth: '100%' },
  time: { flexGrow: 3, maxWidth: '100%' },
});
