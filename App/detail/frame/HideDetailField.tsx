import { initiateLogin } from '../../accounts/loginGate';
import { LOGIN_MESSAGE } from '../../core/Constants';
import { BoxLink } from './BoxLink';
import { DetailBox } from './DetailBox';

interface Props {
  readonly title: string;
  readonly message?: string;
}

/** Stands for a box that only signed-in users may read, and signs them in. */
export const HideDetailField = ({ title, message = LOGIN_MESSAGE }: Props) => (
  <DetailBox title={title}>
    <BoxLink onPress={() => initiateLogin()} text={message} />
  </DetailBox>
);
