/*
 * Maps the name of each overlay to the state that calls for it, the code that draws it and, for
 * most, the action that withdraws the call. Control runs through the store: a change there turns
 * when true, and load then fetches the component. The slices are imported statically, but the
 * overlays come through import(), and a static import of one would pull its code into the start.
 */
import type { ComponentType } from 'react';
import LoginActions from '../accounts/loginSlice';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import DownloadActions from '../documents/downloads/downloadsSlice';
import EmailSheetActions from '../lists/email/emailSheetSlice';
import ReminderActions from '../notifications/reminders/reminderSlice';
import ProfileActions from '../profile/profileSlice';
import ReportMissingActions from '../support/reports/reportMissingSlice';
import TendersActions from '../tenders/slice/tendersSlice';

export interface Overlay {
  /** Its first need: from then on it stays mounted, and opens and closes itself from the store. */
  readonly when: (state: AppState) => boolean;
  /** Gives the overlay then, so that the start doesn't wait for its code. */
  readonly load: () => Promise<ComponentType>;
  /** Takes the need back where the overlay can't be shown. Without it, nobody is told of that. */
  readonly close?: () => { readonly type: string };
}

/** The dialogs and sheets that any screen may call up; they come one after the other. */
export const overlays = {
  AppUpdateDialog: {
    // HARD is left out because the worker answers it by navigating to the AppUpdate screen. The
    // need says only that an offer exists; whether 72 hours have passed is decided by the dialog
    // once it is mounted. There is no close, so pendingUpdate stays SOFT if the dialog can't be
    // shown.
    when: ({ appUpdate }) => appUpdate.pendingUpdate.type === 'SOFT',
    // Resolves to the component itself, not to the module, so the named export is picked after the
    // import.
    load: async () => (await import('./appUpdate/AppUpdateDialog')).AppUpdateDialog,
  },
  NewFilterView: {
    when: ({ misc }) => misc.filtersModalOpen,
    load: async () => (await import('../filters/NewFilterView')).NewFilterView,
    // Aims at the very flag that when reads; a close that left it true would keep the need alive.
    close: () => MiscActions.setFiltersModalOpen(false),
  },
  EditProfileModal: {
    when: ({ misc }) => misc.editProfileModalOpen,
    load: async () => (await import('../profile/editProfile/EditProfileModal')).EditProfileModal,
    close: () => MiscActions.setEditProfileModalOpen(false),
  },
  KeywordCapture: {
    when: ({ misc }) => misc.keywordCaptureModalOpen,
    load: async () => (await import('../preferences/onboarding/KeywordCapture')).KeywordCapture,
    close: () => MiscActions.setKeywordCaptureModalOpen(false),
  },
  FiltersCapture: {
    when: ({ misc }) => misc.filtersCaptureModalOpen,
    load: async () => (await import('../preferences/onboarding/FiltersCapture')).FiltersCapture,
    close: () => MiscActions.setFiltersCaptureModalOpen(false),
  },
  EditKeyContacts: {
    when: ({ misc }) => misc.keyContactsModalOpen,
    load: async () => (await import('../profile/contacts/EditKeyContacts')).EditKeyContacts,
    close: () => MiscActions.setKeyContactsModalOpen(false),
  },
  CompanyProfileModal: {
    when: ({ misc }) => misc.companyProfileModalOpen,
    load: async () =>
      (await import('../profile/companyGate/CompanyProfileModal')).CompanyProfileModal,
    close: () => MiscActions.setCompanyProfileModalOpen(false),
  },
  RenderOfferings: {
    when: ({ profile }) => profile.offeringModalVisible,
    load: async () => (await import('../profile/offerings/RenderOfferings')).RenderOfferings,
    close: () => ProfileActions.setOfferingModalVisible(false),
  },
  GstConfirmationModal: {
    when: ({ login }) => login.gstConfirmationModalOpen,
    load: async () =>
      (await import('../profile/offerings/GstConfirmationModal')).GstConfirmationModal,
    close: () => LoginActions.setGstConfirmationModalOpen(false),
  },
  ReminderModal: {
    // The need is the reminder being edited, not a flag. The comparison is with undefined, so a
    // value such as null or an empty object would count as a need too.
    when: ({ reminder }) => reminder.editing !== undefined,
    load: async () => (await import('../notifications/reminders/ReminderModal')).ReminderModal,
    // Called without a reminder, so that nothing is left in editing and when turns false.
    close: () => ReminderActions.editReminder(),
  },
  ContractForms: {
    when: ({ tenders }) => tenders.contractForm !== undefined,
    load: async () => (await import('../contracts/answers/ContractForms')).ContractForms,
    close: () => TendersActions.closeContractForm(),
  },
  ReportMissingModal: {
    when: ({ reportMissing }) => reportMissing.incomplete !== undefined,
    load: async () => (await import('../support/reports/ReportMissingModal')).ReportMissingModal,
    close: () => ReportMissingActions.describeMissingDocument(),
  },
  RatingPrompt: {
    when: ({ rating }) => rating.ratePopupVisible,
    load: async () => (await import('../support/rating/RatingPrompt')).RatingPrompt,
  },
  StatusModal: {
    when: ({ misc }) => misc.statusModalOpen,
    load: async () => (await import('../ui/sheets/StatusModal')).StatusModal,
    close: MiscActions.closeStatusModal,
  },
  DownloadEmailModal: {
    when: ({ downloads }) => downloads.waitingForEmail !== undefined,
    load: async () => (await import('../documents/DownloadEmailModal')).DownloadEmailModal,
    close: () => DownloadActions.waitForEmail(),
  },
  EmailSheet: {
    when: ({ emailSheet }) => emailSheet.question !== undefined,
    load: async () => (await import('../lists/email/EmailSheet')).EmailSheet,
    // Asking with no question withdraws the open one, as when looks for undefined.
    close: () => EmailSheetActions.askForEmail(),
  },
  DownloadModal: {
    // Both parts are needed: three queued downloads with hidden set give false, and so does an
    // empty queue that isn't hidden.
    when: ({ downloadQueue }) => !downloadQueue.hidden && downloadQueue.downloadQueue.length > 0,
    load: async () => (await import('../documents/DownloadModal')).DownloadModal,
  },
  FilePreviewOverlay: {
    when: ({ misc }) => misc.showFilePreviewOverlay,
    load: async () => (await import('../documents/FilePreviewOverlay')).FilePreviewOverlay,
    close: () => MiscActions.setShowFilePreviewOverlay(false),
  },
} satisfies { readonly [name: string]: Overlay };
