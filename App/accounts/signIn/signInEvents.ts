/*
 * Reports the stages of sign-in to analytics. The shared properties are read from the store by
 * functions, so each event carries the values of the moment it is recorded.
 */
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { appStore } from '../../core/store/processSlots';
import { hasOTPData } from '../otpSlice';

/**
 * String gives the property a text in every case; a missing value is sent as "undefined".
 */
const source = () => ({ Source: String(appStore().getState().misc.registrationCtValue) });

const circumstances = () => ({
  ...source(),
  'Occurence time': appStore().getState().misc.loginPopupOccurenceTime,
});

export const recordOpened = (): void => void recordEvent(EVENT_TYPES.REGISTRATION_POPUP, source());

export const recordInitiated = (mobile: string): void =>
  void recordEvent(EVENT_TYPES.REGISTRATION_INITIATED, {
    Phone: mobile,
    'Mobile source': 'Manual',
    ...circumstances(),
  });

export const recordEmailChosen = (): void =>
  void recordEvent(EVENT_TYPES.EMAIL_LOGIN_CLICKED, { Mode: 'email' });

/** The step at which the user gave up decides which event tells of it. */
export const recordCancelled = (): void => {
  // Once a password's data is in the store, giving up counts against completion and carries the
  // time of occurrence; before that, it counts against the popup.
  if (hasOTPData(appStore().getState()))
    void recordEvent(EVENT_TYPES.REGISTRATION_COMPLETED, {
      'Flow action': 'Cancelled',
      ...circumstances(),
    });
  else
    void recordEvent(EVENT_TYPES.REGISTRATION_POPUP, { ...source(), 'Flow action': 'Cancelled' });
};
