import type LoginActions from '../../App/accounts/loginSlice';
import type MiscActions from '../../App/core/MiscSlice';
import type { ActionsOf } from '../../App/core/store/slices';
import type DownloadActions from '../../App/documents/downloads/downloadsSlice';
import type EmailSheetActions from '../../App/lists/email/emailSheetSlice';
import type ReminderActions from '../../App/notifications/reminders/reminderSlice';
import type ProfileActions from '../../App/profile/profileSlice';
import type AppUpdateActions from '../../App/root/appUpdate/appUpdateSlice';
import type { overlays } from '../../App/root/overlays';
import type RatingActions from '../../App/support/rating/ratingSlice';
import type ReportMissingActions from '../../App/support/reports/reportMissingSlice';
import type TendersActions from '../../App/tenders/slice/tendersSlice';
import { tender, tenderMode } from './openedWith';

type Action = ActionsOf<
  typeof AppUpdateActions &
    typeof DownloadActions &
    typeof EmailSheetActions &
    typeof LoginActions &
    typeof MiscActions &
    typeof ProfileActions &
    typeof RatingActions &
    typeof ReminderActions &
    typeof ReportMissingActions &
    typeof TendersActions
>;

/** One of them draws nothing. */
type Sheet = Exclude<keyof typeof overlays, 'DownloadModal'>;

/** Every sheet and dialog that any screen may call up, with what does. */
export const openedBy: { readonly [Name in Sheet]: Action } = {
  AppUpdateDialog: {
    type: 'SET_PENDING_UPDATE',
    pendingUpdate: {
      type: 'SOFT',
      messageInfo: { title: 'A new version', message: 'It is faster.', buttonTitle1: 'LATER' },
    },
  },
  NewFilterView: {
    type: 'SET_FILTERS_MODAL_OPEN',
    filtersModalOpen: true,
    filtersModalMode: undefined,
  },
  EditProfileModal: {
    type: 'SET_EDIT_PROFILE_MODAL_OPEN',
    editProfileModalOpen: true,
    editProfileMode: 'profileIncomplete',
  },
  KeywordCapture: {
    type: 'SET_KEYWORD_CAPTURE_MODAL_OPEN',
    keywordCaptureModalOpen: true,
    keywordCaptureMode: { name: 'KEYWORD' },
  },
  FiltersCapture: {
    type: 'SET_FILTERS_CAPTURE_MODAL_OPEN',
    filtersCaptureModalOpen: true,
    filtersToShowList: [{ name: 'LOCATION' }, { name: 'AUTHORITY' }, { name: 'KEYWORD' }],
  },
  EditKeyContacts: {
    type: 'SET_KEY_CONTACTS_MODAL_OPEN',
    keyContactsModalOpen: true,
    keyContactMetaData: {},
  },
  CompanyProfileModal: { type: 'SET_COMPANY_PROFILE_MODAL_OPEN', companyProfileModalOpen: true },
  RenderOfferings: { type: 'SET_OFFERING_MODAL_VISIBLE', offeringModalVisible: true },
  GstConfirmationModal: { type: 'SET_GST_CONFIRMATION_MODAL_OPEN', gstConfirmationModalOpen: true },
  ReminderModal: {
    type: 'EDIT_REMINDER',
    tender: { record: { ...tender, bidDeadLine: 4e12 }, tenderMode, tenderIndex: 0 },
  },
  ContractForms: {
    type: 'OPEN_CONTRACT_FORM',
    contractForm: {
      item: { tenderEntity: 'CONTRACT', contractId: '517156075' },
      isInterest: true,
    },
  },
  ReportMissingModal: {
    type: 'DESCRIBE_MISSING_DOCUMENT',
    incomplete: { record: tender, tenderMode },
  },
  RatingPrompt: { type: 'SET_RATE_POPUP_VISIBILITY', ratePopupVisible: true },
  StatusModal: {
    type: 'OPEN_STATUS_MODAL',
    statusObject: { title: 'Thank you', note: 'We have your report.', actionButtonText: 'OK' },
  },
  DownloadEmailModal: {
    type: 'WAIT_FOR_EMAIL',
    wanted: { record: tender, tenderMode, tenderIndex: -1, screenName: 'Detail' },
  },
  EmailSheet: { type: 'ASK_FOR_EMAIL', question: { title: 'ADD_EMAIL', page: '/' } },
  FilePreviewOverlay: {
    type: 'SET_SHOW_FILE_PREVIEW_OVERLAY',
    showFilePreviewOverlay: true,
    filePreviewUrl: 'https://files.example/plan.pdf',
  },
};
