/*
 * Connects EmailModal to the store: the sheet is open while the emailSheet state holds a question.
 * A submitted address is sent a link, then recorded, and the question is replaced by the one that
 * confirms the sending.
 */
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { EmailModal } from './EmailModal';
import { EmailModalEnum } from './emailModalTitles';
import EmailSheetActions, { emailSheetOf } from './emailSheetSlice';

/** Asks for the e-mail address to which something is sent, or for its verification. */
export const EmailSheet = () => {
  const dispatch = useDispatch();
  const { question, lastLink } = useSelector(emailSheetOf);
  const known = useSelector(({ login }: AppState) => login.account?.appUserInfoDto?.email ?? '');
  // Stands after the hooks, which React needs to run in the same order on each render.
  if (!question) return null;
  const { title, page } = question;
  // An address that was saved since, here or elsewhere, takes its place.
  const isLatest = title === EmailModalEnum.VERIFIED_EMAIL || lastLink?.replaced === known;
  // Rejects on failure because the form relies on that to stay open with the address; the resend
  // handler has no form and swallows the rejection.
  const sendLink = async (email: string): Promise<void> => {
    try {
      // The page has a query of its own, so it is encoded to pass as a single value.
      await asyncDispatch(MiscActions.verifyEmail(email, encodeURIComponent(page)));
    } catch {
      // The user has been told.
      return Promise.reject();
    }
    // Here known is the address from the render in which the link was requested, so the account
    // refresh started next can't alter what is recorded as replaced.
    dispatch(EmailSheetActions.verificationSent(email, known));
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
      userEmail={isLatest ? lastLink?.email : undefined}
    />
  );
};
