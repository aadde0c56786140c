import { useDispatch } from 'react-redux';
import { initiateLogin } from '../accounts/loginGate';
import type { ListKind } from '../core/Constants';
import MiscActions from '../core/MiscSlice';
import { Button } from '../ui/Button';
import { Icon } from '../ui/Icon';
import { ListMessage } from './ListMessage';

/** Where a sign-in from one of these lists was started, in analytics. */
const SOURCES: { readonly [Kind in ListKind]?: string } = {
  saved: 'Followed_tab',
  viewed: 'Viewed_tab',
};

/** Stands in place of a list that only a signed-in user has. */
export const SignInPrompt = ({ kind }: { readonly kind: ListKind }) => {
  const dispatch = useDispatch();
  const signIn = () => {
    dispatch(MiscActions.setRegistrationCtValue(SOURCES[kind] ?? 'none'));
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
