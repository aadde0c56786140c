/*
 * Leads the user through the deletion of an account as three pages kept in local state. The
 * confirmation leads to the verification, which can go back, and a successful request leads to the
 * last page. A change of user during the verification returns to the warning.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { accountMobile } from '../loginSlice';
import { getIsLoggedIn } from '../session/sessionSelectors';
import { ConfirmationPage } from './ConfirmationPage';
import { DeletedPage } from './DeletedPage';
import { VerificationPage } from './VerificationPage';

/**
 * The result is dropped, so neither a page change nor a pop waits for the event.
 */
const record = (step: 'Initiated' | 'Cancelled'): void =>
  void recordEvent(EVENT_TYPES.DELETE_ACCOUNT, { 'Flow action': step });

const goBack = (): void => {
  rootNavigation.pop();
};

const cancel = (): void => {
  record('Cancelled');
  goBack();
};

/** Leaves the screens that led here, too: they belong to the account. */
const goHome = (): void => {
  // Three stands for this screen and the two below it. A route that gets here by another depth
  // needs another count.
  rootNavigation.pop(3);
};

export const DeleteAccount = () => {
  const { account, currentCountry, userCount } = useSelector(({ login }: AppState) => login);
  const mobile = useSelector(({ login }: AppState) => accountMobile(login));
  const isLoggedIn = useSelector(getIsLoggedIn);
  const [page, setPage] = useState<'confirmation' | 'verification' | 'deleted'>('confirmation');
  // The user count that was last taken note of. It trails the store until the check below catches
  // up.
  const [person, setPerson] = useState(userCount);
  // Whoever signs in between the steps is warned, too. The deletion itself ends in a sign-out.
  if (isLoggedIn && userCount !== person) {
    // Setting state while rendering makes React render again before it goes on to the children.
    // The new count makes the condition false in that pass, which keeps this from looping. With
    // person at 1 and userCount at 2, one extra pass brings both to 2.
    setPerson(userCount);
    if (page === 'verification') setPage('confirmation');
  }

  switch (page) {
    case 'confirmation':
      return (
        <ConfirmationPage
          onBack={goBack}
          onCancel={cancel}
          onDelete={() => {
            record('Initiated');
            setPage('verification');
          }}
        />
      );
    case 'verification':
      return (
        <VerificationPage
          country={account?.appUserInfoDto?.country ?? currentCountry}
          email={account?.appUserInfoDto?.email}
          mobile={mobile}
          onBack={() => setPage('confirmation')}
          onCancel={cancel}
          onDeleted={() => setPage('deleted')}
        />
      );
    case 'deleted':
      return <DeletedPage onLeave={goHome} />;
  }
};
