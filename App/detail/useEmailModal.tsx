import { useState } from 'react';
import LoginActions from '../accounts/loginSlice';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import { asyncDispatch } from '../core/StoreUtil';
import { EmailModal } from '../lists/EmailModal';
import { EmailModalEnum, type EmailModalTitle } from '../lists/emailModalTitles';

interface Request {
  readonly title: EmailModalTitle;
  readonly email?: string;
}

/** Where the link in the mail leads: to the record, which is mailed then. */
const redirectTo = (tenderId: string): string => {
  const callback = JSON.stringify({ entityId: tenderId, operation: 'EMAIL' });
  return encodeURIComponent(`/tender/detail/${tenderId}?callbackObj=${callback}`);
};

/** Asks for the e-mail address to which a record is sent, or for its verification. */
export const useEmailModal = (tenderId: string) => {
  const [request, setRequest] = useState<Request>();
  const sendLink = async (email: string): Promise<boolean> => {
    try {
      await asyncDispatch(MiscActions.verifyEmail(email, redirectTo(tenderId)));
      return true;
    } catch {
      // The user has been told.
      return false;
    }
  };
  const submit = async ({ email }: { readonly email: string }) => {
    if (!(await sendLink(email))) return;
    appStore().dispatch(LoginActions.getRoleDetail());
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
        userEmail={request.email}
      />
    ),
  };
};
