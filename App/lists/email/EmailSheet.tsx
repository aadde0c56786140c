import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { EmailModal } from './EmailModal';
import { EmailModalEnum } from './emailModalTitles';
import EmailSheetActions, { emailSheetOf } from './emailSheetSlice';

/** Asks for the e-mail address to which something is sent, or for its verification. */
export const EmailSheet = () => {
  const dispatch = useDispatch();
  const { question, lastEmail } = useSelector(emailSheetOf);
  if (!question) return null;
  const { title, page } = question;
  const sendLink = async (email: string): Promise<void> => {
    try {
      await asyncDispatch(MiscActions.verifyEmail(email, encodeURIComponent(page)));
    } catch {
      // The user has been told.
      return Promise.reject();
    }
    dispatch(EmailSheetActions.verificationSent(email));
    dispatch(LoginActions.getRoleDetail());
  };
  return (
    <EmailModal
      modalTitle={title}
      onClose={() => dispatch(EmailSheetActions.askForEmail())}
      onResend={({ email }) => void sendLink(email).catch(() => {})}
      onSent={() =>
        dispatch(EmailSheetActions.askForEmail({ title: EmailModalEnum.VERIFIED_EMAIL, page }))
      }
      onSubmit={({ email }) => sendLink(email)}
      userEmail={lastEmail}
    />
  );
};
