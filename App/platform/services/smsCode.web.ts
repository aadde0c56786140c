type SmsCodeRequest = CredentialRequestOptions & { readonly otp: { readonly transport: ['sms'] } };

/** Browsers on phones read the password from a message that names the page's address. */
export const onSmsCode = (take: (code: string) => void): (() => void) => {
  if (!('OTPCredential' in globalThis)) return () => {};
  const end = new AbortController();
  const request: SmsCodeRequest = { otp: { transport: ['sms'] }, signal: end.signal };
  navigator.credentials
    .get(request)
    .then((found) => {
      if (found && 'code' in found && typeof found.code === 'string') take(found.code);
    })
    // Whoever refuses, or is done by then, types the password.
    .catch(() => {});
  return () => end.abort();
};
