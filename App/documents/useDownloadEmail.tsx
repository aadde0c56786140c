import { useState } from 'react';
import { asyncDispatch } from '../core/StoreUtil';
import ProfileActions from '../profile/profileSlice';
import { DownloadEmailModal } from './DownloadEmailModal';
import type { AskForEmail } from './requestDownload';

/** Asks for the e-mail address that a download waits for, and keeps it in the profile. */
export const useDownloadEmail = () => {
  const [waiting, setWaiting] = useState<{ readonly goOn: () => void }>();
  const onNoEmailDownload: AskForEmail = (goOn) => setWaiting({ goOn });
  const save = async (email: string, goOn: () => void): Promise<void> => {
    try {
      await asyncDispatch(ProfileActions.profileRequest({ email }, 'gstOverlay'));
    } catch {
      // The user has been told.
      return;
    }
    goOn();
  };
  return {
    onNoEmailDownload,
    modal: waiting && (
      <DownloadEmailModal
        onClose={() => setWaiting(undefined)}
        onSubmit={({ email }) => void save(email, waiting.goOn)}
      />
    ),
  };
};
