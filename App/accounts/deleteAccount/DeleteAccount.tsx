import { useState } from 'react';
import { useSelector } from 'react-redux';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { accountMobile } from '../loginSlice';
import { ForOnePerson } from '../session/ForOnePerson';
import { ConfirmationPage } from './ConfirmationPage';
import { DeletedPage } from './DeletedPage';
import { VerificationPage } from './VerificationPage';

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
  rootNavigation.pop(3);
};

const Steps = ({ onDeleted }: { readonly onDeleted: () => void }) => {
  const { account, currentCountry } = useSelector(({ login }: AppState) => login);
  const mobile = useSelector(({ login }: AppState) => accountMobile(login));
  const [isConfirmed, setIsConfirmed] = useState(false);

  return isConfirmed ? (
    <VerificationPage
      country={account?.appUserInfoDto?.country ?? currentCountry}
      email={account?.appUserInfoDto?.email}
      mobile={mobile}
      onBack={() => setIsConfirmed(false)}
      onCancel={cancel}
      onDeleted={onDeleted}
    />
  ) : (
    <ConfirmationPage
      onBack={goBack}
      onCancel={cancel}
      onDelete={() => {
        record('Initiated');
        setIsConfirmed(true);
      }}
    />
  );
};

/** Whoever signs in between the steps is warned anew. That it is done is said after the sign-out. */
export const DeleteAccount = () => {
  const [isDeleted, setIsDeleted] = useState(false);
  return isDeleted ? (
    <DeletedPage onLeave={goHome} />
  ) : (
    <ForOnePerson>
      <Steps onDeleted={() => setIsDeleted(true)} />
    </ForOnePerson>
  );
};
