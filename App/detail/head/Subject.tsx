import { initiateLogin } from '../../accounts/loginGate';
import { LOGIN_MESSAGE } from '../../core/Constants';
import type { DetailTextProps } from '../boxes/DetailTextBox';
import { BoxLink } from '../frame/BoxLink';
import { FoldedText } from '../frame/FoldedText';
import { SubjectFrame } from './SubjectFrame';

/** What the work is, as the record's publisher says it. Its head stands on every card, too. */
export const Subject = ({
  title,
  text,
  translatedText,
  access,
  isTeaser = false,
}: DetailTextProps) =>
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
