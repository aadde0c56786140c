import type { EventProperties } from '../analytics/eventValues';
import { recordEvent } from '../analytics/recordEvent';

type Step = 'Initiated' | 'Saved' | 'Cancelled' | 'Reset' | 'Reset All' | 'Apply All';

/** Records what somebody does with a preference, or with "all" of them. */
export const recordPreferenceStep = (
  step: Step,
  preference: string,
  { Screen = 'Preference', ...values }: EventProperties = {},
): void => {
  void recordEvent('SET_PREFERENCES', {
    'Flow action': step,
    Preference: preference,
    Screen,
    ...values,
  });
};
