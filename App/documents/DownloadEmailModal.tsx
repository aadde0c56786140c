/*
 * Shows a form for an e-mail address for as long as the store holds a download that waits for one.
 * Submitting saves the address through a profile request; once the form reports that as sent, the
 * download leaves the waiting place and is requested again.
 */
import { useDispatch, useSelector } from 'react-redux';
import { EMAIL_REGEX } from '../core/regexPatterns';
import type { AppState } from '../core/store/AppState';
import { asyncDispatch } from '../core/store/StoreUtil';
import ProfileActions from '../profile/profileSlice';
import { PROFILE } from '../profile/profileTypes';
import { FormCard } from '../ui/FormCard';
import { EmailForm } from '../ui/form/EmailForm';
import DownloadActions from './downloads/downloadsSlice';
import { requestDownload } from './downloads/requestDownload';

/**
 * The empty address is tested before the pattern so that it gets a message of its own.
 */
const problemOf = (email: string): string => {
  if (email === '') return 'Email cannot be empty';
  return EMAIL_REGEX.test(email) ? '' : 'Invalid email';
};

/**
 * Asks for the e-mail address that a download waits for, and keeps it in the profile. Closing it gives
 * the download up.
 */
export const DownloadEmailModal = () => {
  const dispatch = useDispatch();
  // Holds the whole request and not just a flag, so it can be sent on unchanged.
  const wanted = useSelector(({ downloads }: AppState) => downloads.waitingForEmail);
  if (!wanted) return null;
  const close = () => dispatch(DownloadActions.waitForEmail());
  return (
    <FormCard
      icon="YellowMail"
      description={'Please add your email id to get tender\ndetails on your email'}
      onClose={close}
      title="Add email id"
    >
      <EmailForm
        about={PROFILE}
        check={problemOf}
        name="email id"
        onSent={() => {
          // Closing clears the request in the store, but this closure still holds it from the
          // render, so it can go out afterwards.
          close();
          requestDownload(wanted);
        }}
        onSubmit={async (email) => {
          // The user stays where the document is.
          await asyncDispatch(ProfileActions.profileRequest({ email }, 'gstOverlay', true));
        }}
        submitText="Submit"
      />
    </FormCard>
  );
};
