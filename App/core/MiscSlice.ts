import * as banners from './misc/banners';
import * as filePreview from './misc/filePreview';
import * as filterSheet from './misc/filterSheet';
import * as gst from './misc/gst';
import * as loadingAndStatus from './misc/loadingAndStatus';
import * as onboardingCapture from './misc/onboardingCapture';
import * as popularEntries from './misc/popularEntries';
import * as profileSheets from './misc/profileSheets';
import * as remoteRecords from './misc/remoteRecords';
import * as signInPrompts from './misc/signInPrompts';
import * as visibleScreen from './misc/visibleScreen';
import { joinParts } from './store/slices';

declare module './store/AppState' {
  interface AppState {
    misc: MiscState;
  }
}

/**
 * Small things that any screen may open or read. Each subject stands in a file of its own in
 * `misc`, with its fields, its actions and what signing out does to it.
 */
const misc = joinParts(
  banners,
  filePreview,
  filterSheet,
  gst,
  loadingAndStatus,
  onboardingCapture,
  popularEntries,
  profileSheets,
  remoteRecords,
  signInPrompts,
  visibleScreen,
);

export type MiscState = typeof misc.INITIAL_STATE;
export const { INITIAL_STATE, types: MiscTypes, reducer } = misc;
export default misc.creators;
