/*
 * Draws a strip with the time of a tender's coming reminder and a switch that removes it. The bar
 * reads the time from the store and draws the strip only while that time lies ahead. Flipping the
 * switch sends removeReminder and waits for the outcome. The strip keeps no on or off of its own:
 * it goes when the removal has taken the time out of the store.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { useSubmit } from '../../ui/form/useSubmit';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { recordReminder } from './recordReminder';
import ReminderActions, { type OpenTender, tenderReminder } from './reminderSlice';
import { getReminderString } from './reminderTimes';

/** They have a name of their own for the colour of a knob that is on. */
const IN_BROWSERS = { activeThumbColor: Colors.white };

const Strip = ({ time, ...tender }: OpenTender & { readonly time: number }) => {
  const dispatch = useDispatch();
  const { isBusy, submit } = useSubmit();
  // A removal that fails rejects at the await, so neither the event nor the message follows and
  // the switch stays on. The time comes from the props, so the event still has it after the store
  // has dropped the reminder.
  const turnOff = () =>
    submit(async () => {
      await asyncDispatch(ReminderActions.removeReminder(tender.record.tenderId ?? ''));
      recordReminder('Turned off', tender, time);
      dispatch(SnackBarActions.show('Reminder turned off'));
    });
  return (
    <View style={styles.strip}>
      <Icon fill={Colors.accentBlue} name="Clock" width={18} />
      <Text style={styles.text}>{getReminderString(time)}</Text>
      {/* It goes with the strip, once the backend has agreed. */}
      <Switch
        {...IN_BROWSERS}
        aria-label="Reminder"
        disabled={isBusy}
        onValueChange={turnOff}
        trackColor={{ true: Colors.accentBlue }}
        value
      />
    </View>
  );
};

/** Shows the reminder that is still to come for a tender, and turns it off. */
export const ReminderBar = (tender: OpenTender) => {
  const time = useSelector((state: AppState) => tenderReminder(state, tender.record.tenderId));
  // The clock is read at render, and a reminder due at this very millisecond counts as past.
  return time !== undefined && time > Date.now() ? <Strip {...tender} time={time} /> : null;
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginTop: 12,
    marginHorizontal: 12,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: '#E3EEFF',
  },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), flex: 1, color: Colors.darkSlateBlue },
});
