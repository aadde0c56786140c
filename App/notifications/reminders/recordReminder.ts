/*
 * Records an analytics event for a step in a reminder's life, with the tender's details, its
 * position counted from 1 (index 0 is sent as 1) and the reminder time where one is given.
 */
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { SCREEN_NAMES } from '../../core/Constants';
import type { OpenTender } from './reminderSlice';

export const recordReminder = (
  flowAction: 'Initiated' | 'Saved' | 'Turned off',
  { record, tenderMode, tenderIndex }: OpenTender,
  time?: number,
): void => {
  void recordEvent('TENDER_REMINDER', {
    ...getTenderInfo(record, tenderMode),
    ...(time !== undefined && { 'Reminder time': new Date(time) }),
    'Flow action': flowAction,
    // This event knows no screens abroad.
    Screen: SCREEN_NAMES.TENDER_DETAIL,
    Position: tenderIndex + 1,
  });
};
