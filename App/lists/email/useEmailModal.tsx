import { useState } from 'react';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { EmailModal } from './EmailModal';
import { EmailModalEnum, type EmailModalTitle } from './emailModalTitles';

interface Request {
  readonly title: EmailModalTitle;
  readonly email?: string;
}

/**
 * Asks for the e-mail address to which something is sent, or for its verification. The link in the
 * verifying mail leads to `pageOf()`, where it is sent then.
 */
export const useEmailModal = (pageOf: () => string) => {
  const [request, setRequest] = useState<Request>();
  const [lastEmail, setLastEmail] = useState<string>();
  const sendLink = async (email: string): Promise<boolean> => {
    try {
      await asyncDispatch(MiscActions.verifyEmail(email, encodeURIComponent(pageOf())));
      return true;
    } catch {
      // The user has been told.
      return false;
    }
  };
  const submit = async ({ email }: { readonly email: string }) => {
    if (!(await sendLink(email))) return Promise.reject();
    appStore().dispatch(LoginActions.getRoleDetail());
    setLastEmail(email);
    setRequest({ title: EmailModalEnum.VERIFIED_EMAIL, email });
  };
  return {
    ask: setRequest,
    modal: request && (
      <EmailModal
        modalTitle={request.title}
        onClose={() => setRequest(undefined)}
        onResend={({ email }) => void sendLink(email)}
        onSubmit={submit}
        userEmail={request.email ?? lastEmail}
      />
    ),
  };
};
