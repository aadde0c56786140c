import { initiateLogin } from '../../accounts/loginGate';
import { LOGIN_MESSAGE } from '../../core/Constants';
import { BoxLink } from '../frame/BoxLink';
import type { Access } from '../frame/boxProps';
import { FoldedText } from '../frame/FoldedText';
import { SubjectFrame } from './SubjectFrame';

interface Props {
  readonly title: string;
  readonly text?: string;
  readonly translatedText?: string;
  readonly access: Access;
  /** Signed-out visitors read the head only. */
  readonly isTeaser?: boolean;
}

/** What the work is, as the record's publisher says it. Its head stands on every card, too. */
export const Subject = ({ title, text, translatedText, access, isTeaser = false }: Props) =>
  text || translatedText ? (
    <SubjectFrame title={title}>
      <FoldedText
        isTeaser={access === 'walled' || (isTeaser && access === 'signedOut')}
        text={text}
        translatedText={translatedText}
      />
      {access === 'walled' && <BoxLink onPress={() => initiateLogin()} text={LOGIN_MESSAGE} />}
    </SubjectFrame>
  ) : null;
