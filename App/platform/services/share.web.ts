/*
 * Shares text from a browser: through the browser's own share dialog where it has one, else by
 * offering the text for copying. A target with a web address gets the text in a link, and the
 * others fall back to the share sheet. What the sheet gives tells whether the text was shared or
 * copied, so a cancelled or refused copy is false.
 */
import { showAlert } from '../views/alert.web';
import { showSnackbar } from '../views/snackbar';
import { openLink } from './linkOpener';
import type { SharedText, ShareTarget } from './share';

const wholeText = ({ message, url }: SharedText): string => (url ? `${message} ${url}` : message);

const copy = async (text: string): Promise<boolean> => {
  try {
    await navigator.clipboard.writeText(text);
    showSnackbar({ text: 'Copied. Paste it wherever you like.' });
    return true;
  } catch {
    showSnackbar({ text: 'Your browser did not let the text be copied.' });
    return false;
  }
};

/** Shows the text, to be copied by hand where the browser can't share. */
const offerCopy = (title: string, text: string): Promise<boolean> =>
  new Promise((resolve) => {
    // Resolving with the promise of `copy` passes its result on, so a clipboard that refuses gives
    // false here too.
    showAlert(
      title,
      text,
      [
        { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Copy', onPress: () => resolve(copy(text)) },
      ],
      true,
    );
  });

export const openShareSheet = async (shared: SharedText): Promise<boolean> => {
  const text = wholeText(shared);
  if (!('share' in navigator)) return offerCopy(shared.title, text);
  try {
    await navigator.share({ title: shared.title, text });
    return true;
  } catch (error) {
    // Browsers reject with `AbortError` when the user closes the dialog, which counts as an
    // answer. After another failure the text can still be copied.
    const isDismissed = error instanceof DOMException && error.name === 'AbortError';
    return isDismissed ? false : offerCopy(shared.title, text);
  }
};

const WEB_APPS: { readonly [Target in ShareTarget]?: string } = {
  WHATSAPP: 'https://wa.me/?text=',
  TWITTER: 'https://twitter.com/intent/tweet?text=',
};

export const shareInto = async (target: ShareTarget, shared: SharedText): Promise<void> => {
  const app = WEB_APPS[target];
  // Encoded, since a `&` or `#` in the text would otherwise end the parameter.
  if (app) await openLink(app + encodeURIComponent(wholeText(shared)));
  else await openShareSheet(shared);
};

/** The apps' websites stand in for them. */
export const isPackageInstalled = async (_packageName: string): Promise<boolean> => true;

/** Only iOS offers to share a file; a browser has it in its own folder. */
export const shareFile = async (_path: string, _type: string): Promise<void> => {};
