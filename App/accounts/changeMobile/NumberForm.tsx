import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { FormSheet } from '../signIn/FormSheet';
import { OneTimePasswordFoot } from '../signIn/OneTimePasswordFoot';
import { OtpStep } from '../signIn/OtpStep';
import { MobileField } from '../signIn/TargetField';
import type { OneTimePassword } from '../signIn/useOneTimePassword';

interface Props {
  readonly step: OneTimePassword;
  /** Tells this step from the other one. */
  readonly stepLine: string;
  readonly label: string;
  readonly mobile: string;
  readonly onMobile: (mobile: string) => void;
  /** Explains the password that is on its way. */
  readonly sentLine: string;
  readonly isBusy?: boolean;
  readonly autoFocus?: boolean;
  /** What the user is asked to agree to. */
  readonly children?: ReactNode;
}

/** One number of the two, and its password. */
export const NumberForm = ({
  step,
  stepLine,
  label,
  mobile,
  onMobile,
  sentLine,
  isBusy,
  autoFocus,
  children,
}: Props) => (
  <FormSheet
    foot={
      <OneTimePasswordFoot isBusy={isBusy} step={step}>
        {children}
      </OneTimePasswordFoot>
    }
    lines={[
      stepLine,
      ...(step.isSent ? [sentLine] : []),
      'Get Alerts for Latest Tenders on your Mobile',
    ]}
    title="Change Mobile Number"
    titleSize={24}
  >
    <MobileField
      autoFocus={autoFocus}
      country={useSelector(({ login }: AppState) => login.intermediateSelectedCountry)}
      isLocked={isBusy}
      label={label}
      onChange={onMobile}
      step={step}
      value={mobile}
    />
    <OtpStep step={step} />
  </FormSheet>
);
