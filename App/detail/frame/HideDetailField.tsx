import { initiateLogin } from '../../accounts/loginGate';
import { LOGIN_MESSAGE } from '../../core/Constants';
import { TextLink } from '../../ui/TextLink';
import { DetailBox } from './DetailBox';

interface Props {
  readonly title: string;
  readonly message?: string;
}

/** Stands for a box that only signed-in users may read, and signs them in. */
export const HideDetailField = ({ title, message = LOGIN_MESSAGE }: Props) => (
  <DetailBox title={title}>
    <TextLink onPress={() => initiateLogin()} text={message} />
  </DetailBox>
);
