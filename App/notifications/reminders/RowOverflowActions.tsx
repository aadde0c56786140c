/*
 * Builds the overflow menu of an open tender. Both entries pass through checkAndInitiateLogin
 * before they act. The reminder entry only puts the tender into the store as the one being edited,
 * and ReminderModal takes it from there; the report entry navigates to another screen.
 */
import { useDispatch, useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { SCREEN_NAMES } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { getClosingDate, isCancelled } from '../../tenders/records/recordHelpers';
import { TENDER_ENTITY } from '../../tenders/tenderModes';
import { PopupMenu } from '../../ui/sheets/PopupMenu';
import { recordReminder } from './recordReminder';
import ReminderActions, { type OpenTender, tenderReminder } from './reminderSlice';
import { hasTimeLeft } from './reminderTimes';

/** What else can be done with a tender: being reminded of it, and reporting what is wrong with it. */
export const RowOverflowActions = (tender: OpenTender) => {
  const { record, tenderMode, tenderIndex } = tender;
  const dispatch = useDispatch();
  const reminder = useSelector((state: AppState) => tenderReminder(state, record.tenderId));
  const screen = TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL;

  const remind = () =>
    checkAndInitiateLogin(
      () => {
        dispatch(ReminderActions.editReminder({ record, tenderMode, tenderIndex }));
        recordReminder('Initiated', tender);
      },
      { screen },
    );
  const reportError = () =>
    checkAndInitiateLogin(
      () => void rootNavigation.navigate('ReportError', { item: record, tenderMode }),
    );
  // Any stored reminder makes this an update, even one whose time has passed and which ReminderBar
  // no longer shows.
  const reminding = {
    title: reminder === undefined ? 'Set reminder' : 'Update reminder',
    onPress: remind,
  };
  const reporting = { title: 'Report Error', onPress: reportError };
  // The entries are a function, so the clock is read when the menu asks for them and not when this
  // renders. A cancelled tender, or one whose closing time has come, is left with the report
  // alone; where no closing time is known, the reminder stays on offer.
  return (
    <PopupMenu
      entries={() =>
        !isCancelled(record) && hasTimeLeft({ now: Date.now(), closing: getClosingDate(record) })
          ? [reminding, reporting]
          : [reporting]
      }
      label="More actions"
    />
  );
};
