import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import LoginActions, { isFetchingPrefsSelector } from '../../accounts/loginSlice';
import { WithAccount } from '../../accounts/WithAccount';
import { useRequest } from '../../core/useRequest';
import { FailedView } from '../../lists/FailedView';
import ProfileActions from '../../profile/profileSlice';
import { Metrics } from '../../Themes/Metrics';
import { Spinner } from '../../ui/Spinner';
import { SettingsForm } from './SettingsForm';

/**
 * Every save replaces all that the backend has, so the form starts from what it has now: an older
 * copy would bring back or lose addresses.
 */
const useFreshPreference = () => {
  const { state, ask } = useRequest(LoginActions.fetchPrefs);
  const isFetching = useSelector(isFetchingPrefsSelector);
  const [isFresh, setIsFresh] = useState(false);
  // Another fetch may have taken the place of this one. A later one changes nothing.
  if (state === 'done' && !isFetching && !isFresh) setIsFresh(true);
  return { isFresh, hasFailed: state === 'failed', ask };
};

const Settings = ({ account }: { readonly account: RoleDetail }) => {
  const dispatch = useDispatch();
  const { isFresh, hasFailed, ask } = useFreshPreference();
  useEffect(() => {
    // The profile shows the same people's addresses.
    dispatch(ProfileActions.getCompanyLead());
  }, [dispatch]);

  if (isFresh) return <SettingsForm account={account} />;
  return hasFailed ? (
    <FailedView message="Your settings could not be loaded." onRetry={ask} />
  ) : (
    <View style={styles.loading}>
      <Spinner />
    </View>
  );
};

export const NotificationSettings = () => (
  <WithAccount style={styles.needed}>{(account) => <Settings account={account} />}</WithAccount>
);

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  needed: { padding: Metrics.doubleBasePadding },
});
