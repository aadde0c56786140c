/*
 * Asks the user to sign in where a list can't be shown, and starts the login from its button.
 */
import { useDispatch } from 'react-redux';
import { initiateLogin } from '../accounts/loginGate';
import { LIST_KINDS, type ListKind } from '../core/listKinds';
import MiscActions from '../core/MiscSlice';
import { Button } from '../ui/buttons/Button';
import { Icon } from '../ui/Icon';
import { ListMessage } from './ListMessage';

/** Stands in place of a list that only a signed-in user has. */
export const SignInPrompt = ({ kind }: { readonly kind: ListKind }) => {
  const dispatch = useDispatch();
  const signIn = () => {
    // Dispatched first, so the store holds the source when login begins. A kind without one stores
    // 'none', which also replaces a value left by an earlier prompt.
    dispatch(MiscActions.setRegistrationCtValue(LIST_KINDS[kind].signInSource ?? 'none'));
    initiateLogin();
  };
  return (
    <ListMessage
      picture={<Icon name="NotificationsEmpty" width={96} />}
      title="Subscribe now for free"
    >
      <Button onPress={signIn} text="Sign In" />
    </ListMessage>
  );
};
