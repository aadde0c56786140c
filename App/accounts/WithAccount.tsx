import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { Button } from '../ui/Button';
import { FailureLine } from '../ui/FailureLine';
import { Spinner } from '../ui/Spinner';
import type { RoleDetail } from './accountTypes';
import { initiateLogin } from './loginGate';
import LoginActions from './loginSlice';
import { getIsLoggedIn } from './sessionSelectors';

interface Props {
  readonly children: (account: RoleDetail) => ReactNode;
}

/** Shows what is about the account. It may come later than the session, or need a sign-in first. */
export const WithAccount = ({ children }: Props) => {
  const dispatch = useDispatch();
  const { account, isGettingRoleDetail } = useSelector(({ login }: AppState) => login);
  const isSignedIn = useSelector(getIsLoggedIn);
  const isMissing = isSignedIn && !account;
  useEffect(() => {
    if (isMissing) dispatch(LoginActions.getRoleDetail());
  }, [isMissing, dispatch]);

  if (!isSignedIn) return <Button onPress={() => initiateLogin()} text="Sign In" />;
  if (account) return children(account);
  return isGettingRoleDetail ? (
    <Spinner accessibilityLabel="Loading your details" />
  ) : (
    <FailureLine
      message="Your details could not be loaded."
      onRetry={() => dispatch(LoginActions.getRoleDetail())}
    />
  );
};
