import LoginActions from '../accounts/loginSlice';
import { getAccountBasicInfo } from '../analytics/accountInfo';
import { setup } from '../analytics/analyticsUser';
import { recordEvent } from '../analytics/recordEvent';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import { SCREEN_NAMES } from '../core/Constants';
import SnackBarActions from '../core/SnackBarSlice';
import { rootNavigation } from '../navigation/rootNavigation';
import type { ProfileEndpoints } from './profileEndpoints';
import ProfileActions from './profileSlice';

/** Changes fields of the profile, and shows the account that they belong to. */
export function* updateProfile(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.profileRequest>,
) {
  const { value: account } = yield* handleRequest(action, {
    ask: () => api.updateProfile(action.payload),
    read: (account) => account,
    succeeded: (account) => [
      ProfileActions.profileSuccess(),
      LoginActions.getRoleDetailCompleted(account, null),
      SnackBarActions.show('Profile updated!'),
    ],
    failed: ProfileActions.profileFailure,
    fallback: SOME_ERROR,
    tellsFailure: true,
  });
  if (!account) return;
  setup('UPDATE');
  void recordEvent('PROFILE_UPDATE', {
    ...getAccountBasicInfo(),
    'Company Type': account.appUserInfoDto?.companyType ?? '',
    Screen: SCREEN_NAMES.PROFILE,
  });
  if (!action.dontNavigate) rootNavigation.navigate('Account');
}
