import { OtpField } from './OtpField';
import type { OneTimePassword } from './useOneTimePassword';

/** The field of the password that was sent. */
export const OtpStep = ({ step }: { readonly step: OneTimePassword }) =>
  step.isSent && (
    <OtpField
      error={step.otpError}
      onChange={step.type}
      isSubmitting={step.isSubmitting}
      onResend={step.resend}
      onSubmit={() => step.submit()}
      ref={step.otpField}
      value={step.otp}
      waiting={step.secondsLeft > 0 ? `${step.secondsLeft} s` : undefined}
    />
  );
