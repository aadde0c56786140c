import type { BackendOptions } from '../../backend/createBackend';
import { openApp } from './openApp';

const PATIENCE_MS = 20_000;

/** The app, and what somebody needs to sign in. */
export const openForPerson = async (options: BackendOptions = {}) => {
  let lastCode = '';
  const app = await openApp({
    ...options,
    say: (message) => {
      lastCode = /one-time password.*: (\d{6})$/i.exec(message)?.[1] ?? lastCode;
    },
  });
  const { page } = app;
  /** A restart has opened another; what a tab opens comes after it. */
  const current = () => app.context.pages()[0] ?? page;
  const button = (name: string) => current().getByRole('button', { name, exact: true });
  /** The one in the header; the list has another at its foot. */
  const signInButton = page.getByRole('banner').getByRole('button', { name: 'Sign In' });
  const field = (name: string) => current().getByRole('textbox', { name, exact: true });

  /** The password was sent when there is a field for it. */
  const enterCode = async () => {
    await field('OTP').waitFor();
    await field('OTP').fill(lastCode);
  };
  /** Signs in where the app asks for it: with a number or an address, whichever field is named. */
  const signInHere = async (
    value = '9800000001',
    name: 'Mobile Number' | 'Email Id' = 'Mobile Number',
  ) => {
    await field(name).fill(value);
    await button('Get OTP').click();
    await enterCode();
    await button('Submit OTP').click();
  };

  const signInWithCode = async (name: 'Mobile Number' | 'Email Id', value: string) => {
    await signInButton.click();
    if (name === 'Email Id') await button('Login with Email Id').dblclick();
    await signInHere(value, name);
  };

  return {
    ...app,
    enterCode,
    signInHere,
    signInWithCode,
    button,
    signInButton,
    field,
    /** The one-time password that was sent last. */
    code: () => lastCode,
    signIn: async (mobile: string) => {
      await signInWithCode('Mobile Number', mobile);
      await button('Account').waitFor();
    },
    /** Goes on with the keyboard until the named control is there and has the focus. */
    tabTo: async (name: string) => {
      const names = new Set<string>();
      const end = Date.now() + PATIENCE_MS;
      while (Date.now() < end) {
        await current().keyboard.press('Tab');
        // A field selects its text a moment after it takes the focus.
        const focused = await current().evaluate(
          () =>
            new Promise<string>((resolve) => {
              setTimeout(() => {
                const { activeElement: control } = document;
                resolve(control?.getAttribute('aria-label') ?? control?.textContent ?? '');
              });
            }),
        );
        if (focused === name) return;
        names.add(focused.slice(0, 40));
      }
      throw new Error(`The keyboard doesn't reach ${name}, only ${[...names].join(', ')}`);
    },
  };
};

export type Person = Awaited<ReturnType<typeof openForPerson>>;
