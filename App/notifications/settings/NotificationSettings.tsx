/*
 * Holds the settings form back until there is an account and a newly fetched preference.
 * WithAccount supplies the account, and Settings then chooses between the form, a failure with a
 * retry and a loading view by the state of useFreshPreference. Meanwhile it asks for the company
 * lead, without waiting for it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import { WithAccount } from '../../accounts/WithAccount';
import { FailedView } from '../../lists/FailedView';
import { useFreshPreference } from '../../preferences/useFreshPreference';
import ProfileActions from '../../profile/profileSlice';
import { Metrics } from '../../Themes/Metrics';
import { Loading } from '../../ui/states/Loading';
import { SettingsForm } from './SettingsForm';

/** Other phones change the settings, too, so the form starts from what the backend has now. */
const Settings = ({ account }: { readonly account: RoleDetail }) => {
  const dispatch = useDispatch();
  const { isFresh, hasFailed, ask } = useFreshPreference();
  useEffect(() => {
    // The profile shows the same people's addresses.
    dispatch(ProfileActions.getCompanyLead());
  }, [dispatch]);

  // The form is mounted only from here, so it can't take its first values from an older
  // preference. Freshness is looked at first and outranks a failure.
  if (isFresh) return <SettingsForm account={account} />;
  return hasFailed ? (
    <FailedView message="Your settings could not be loaded." onRetry={ask} />
  ) : (
    <Loading />
  );
};

export const NotificationSettings = () => (
  <WithAccount style={styles.needed}>{(account) => <Settings account={account} />}</WithAccount>
);

const styles = StyleSheet.create({
  needed: { padding: Metrics.doubleBasePadding },
});
