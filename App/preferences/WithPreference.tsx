/*
 * Holds its children back until there are preferences to edit. Inside `WithAccount`, `Known` reads
 * the store and shows `Arrival`, which waits or offers another try, until the record is no longer
 * empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { preference } from '../accounts/loginSlice';
import { WithAccount } from '../accounts/WithAccount';
import { isEmptyRecord } from '../core/textMap';
import { FailedView } from '../lists/FailedView';
import { Loading } from '../ui/states/Loading';
import { useFreshPreference } from './useFreshPreference';

const Arrival = () => {
  const { hasFailed, ask } = useFreshPreference();
  return hasFailed ? (
    <FailedView message="Your preferences could not be loaded." onRetry={ask} />
  ) : (
    <Loading label="Loading your preferences" />
  );
};

/**
 * An empty record stands for one that has not come yet. Once the store fills, the selector renders
 * the children, without a call from `Arrival`.
 */
const Known = ({ children }: { readonly children: ReactNode }) =>
  isEmptyRecord(useSelector(preference)) ? <Arrival /> : children;

/** Shows what edits the account's preferences once the phone has them. */
export const WithPreference = ({ children }: { readonly children: ReactNode }) => (
  <WithAccount style={styles.loading}>{() => <Known>{children}</Known>}</WithAccount>
);

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
});
