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
import { joinReducers } from './store/slices';

declare module './store/AppState' {
  interface AppState {
    misc: MiscState;
  }
}

/**
 * Small things that any screen may open or read. Each subject stands in a file of its own in
 * `misc`, with its fields, its actions and what signing out does to it.
 */
export interface MiscState
  extends banners.BannersState,
    filePreview.FilePreviewState,
    filterSheet.FilterSheetState,
    gst.GstState,
    onboardingCapture.CaptureState,
    loadingAndStatus.LoadingAndStatusState,
    popularEntries.PopularEntriesState,
    profileSheets.ProfileSheetsState,
    remoteRecords.RemoteRecordsState,
    signInPrompts.SignInPromptsState,
    visibleScreen.VisibleScreenState {}

export const INITIAL_STATE: MiscState = {
  ...banners.INITIAL_STATE,
  ...filePreview.INITIAL_STATE,
  ...filterSheet.INITIAL_STATE,
  ...gst.INITIAL_STATE,
  ...onboardingCapture.INITIAL_STATE,
  ...loadingAndStatus.INITIAL_STATE,
  ...popularEntries.INITIAL_STATE,
  ...profileSheets.INITIAL_STATE,
  ...remoteRecords.INITIAL_STATE,
  ...signInPrompts.INITIAL_STATE,
  ...visibleScreen.INITIAL_STATE,
};

export const MiscTypes = {
  ...banners.types,
  ...filePreview.types,
  ...filterSheet.types,
  ...gst.types,
  ...onboardingCapture.types,
  ...loadingAndStatus.types,
  ...popularEntries.types,
  ...profileSheets.types,
  ...remoteRecords.types,
  ...signInPrompts.types,
  ...visibleScreen.types,
};

const MiscActions = {
  ...banners.creators,
  ...filePreview.creators,
  ...filterSheet.creators,
  ...gst.creators,
  ...onboardingCapture.creators,
  ...loadingAndStatus.creators,
  ...popularEntries.creators,
  ...profileSheets.creators,
  ...remoteRecords.creators,
  ...signInPrompts.creators,
  ...visibleScreen.creators,
};
export default MiscActions;

export const reducer = joinReducers<MiscState>(INITIAL_STATE, [
  banners.reducer,
  filePreview.reducer,
  filterSheet.reducer,
  gst.reducer,
  onboardingCapture.reducer,
  loadingAndStatus.reducer,
  popularEntries.reducer,
  profileSheets.reducer,
  remoteRecords.reducer,
  signInPrompts.reducer,
  visibleScreen.reducer,
]);
