/*
 * Holds back content that needs the account's details. With a session and a loaded account the
 * children are drawn; with a session alone, `Arrival` asks for the details and shows a spinner or
 * a retry line; without a session there is a sign-in button. Once the store holds the account, the
 * next render swaps the children in.
 */
import { type ReactNode, useCallback, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Button } from '../ui/buttons/Button';
import { FailureLine } from '../ui/states/FailureLine';
import { Spinner } from '../ui/states/Spinner';
import type { RoleDetail } from './accountTypes';
import { initiateLogin } from './loginGate';
import LoginActions from './loginSlice';
import { getIsLoggedIn } from './session/sessionSelectors';

const Arrival = () => {
  const dispatch = useDispatch();
  const isComing = useSelector(({ login }: AppState) => login.isGettingRoleDetail);
  const ask = useCallback(() => dispatch(LoginActions.getRoleDetail()), [dispatch]);
  // Asks on mount. `ask` stays the same function as long as `dispatch` does, so a new render does
  // not ask again.
  useEffect(() => {
    ask();
  }, [ask]);
  return isComing ? (
    <Spinner accessibilityLabel="Loading your details" />
  ) : (
    <FailureLine message="Your details could not be loaded." onRetry={ask} />
  );
};

interface Props {
  /** Lays out what stands there instead. */
  readonly style?: StyleProp<ViewStyle>;
  /**
   * A function, so the content is built only with an account at hand and needs no check for null.
   */
  readonly children: (account: RoleDetail) => ReactNode;
}

/** Shows what is about the account. It may come later than the session, or need a sign-in first. */
export const WithAccount = ({ style, children }: Props) => {
  const account = useSelector(({ login }: AppState) => login.account);
  const isSignedIn = useSelector(getIsLoggedIn);

  // An account in the store is not enough: without a session, nothing of it is shown.
  if (isSignedIn && account) return children(account);
  return (
    <View style={style}>
      {isSignedIn ? <Arrival /> : <Button onPress={() => initiateLogin()} text="Sign In" />}
    </View>
  );
};
