import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';

/** Whether the account has sent that form already. */
export const isFormSent = ({ login }: AppState, form: 'MATERIAL' | 'DEMO_REQUEST'): boolean =>
  login.account?.appUserInfoDto?.submittedBanners?.includes(form) ?? false;

/** Opens a form of the web front end. */
export const openLeadForm = (url: string, title: string, label: string): void => {
  void recordEvent(EVENT_TYPES.SUBMIT_INTEREST, {
    'Event label': label,
    'Flow Action': 'Initiated',
  });
  rootNavigation.navigate('StaticPage', { url, title });
};
