import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../core/StoreUtil';
import { rootNavigation } from '../navigation/rootNavigation';
import { Colors } from '../Themes/Colors';
import { IconButton } from '../ui/IconButton';
import { TextLink } from '../ui/TextLink';
import { initiateLogin } from './loginGate';

/** Leads to the sign-in, or to the account of who is signed in. */
export const SignInButton = () =>
  useSelector(getIsLoggedIn) ? (
    <IconButton
      fill={Colors.white}
      label="Account"
      name="UserIcon"
      onPress={() => rootNavigation.navigate('Account')}
      size={24}
    />
  ) : (
    <TextLink onPress={() => initiateLogin()} style={{ color: Colors.white }} text="Sign in" />
  );
