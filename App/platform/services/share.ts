import RNShare, { Social } from 'react-native-share';
import { openSystemDialog } from '../layers/layers';

export interface SharedText {
  readonly title: string;
  readonly subject?: string;
  readonly message: string;
  readonly url?: string;
}

/** The apps into which a text can go directly. */
export type ShareTarget = 'WHATSAPP' | 'TWITTER' | 'FACEBOOK' | 'GOOGLEPLUS';

const SOCIAL = {
  WHATSAPP: Social.Whatsapp,
  TWITTER: Social.Twitter,
  FACEBOOK: Social.Facebook,
  GOOGLEPLUS: Social.Googleplus,
} as const;

/** Opens the share sheet. False when the user closed it without sharing. */
export const openShareSheet = async (text: SharedText): Promise<boolean> => {
  const { dismissedAction } = await openSystemDialog(() =>
    RNShare.open({ ...text, failOnCancel: false }),
  );
  return !dismissedAction;
};

export const shareInto = async (target: ShareTarget, text: SharedText): Promise<void> => {
  await RNShare.shareSingle({ ...text, social: SOCIAL[target] });
};

/** Android only; it sees the apps that app.config.ts names. */
export const isPackageInstalled = async (packageName: string): Promise<boolean> =>
  (await RNShare.isPackageInstalled(packageName)).isInstalled;

/** Opens the share sheet for a file on the phone. */
export const shareFile = async (path: string, type: string): Promise<void> => {
  await openSystemDialog(() => RNShare.open({ url: `file://${path}`, type, failOnCancel: false }));
};
