import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';

/** Which of the forms are open after which the app asks a new user for more. */
export const openFormSheets = ({ misc }: AppState): readonly boolean[] => [
  misc.editProfileModalOpen,
  misc.keyContactsModalOpen,
  misc.keywordCaptureModalOpen,
  misc.filtersCaptureModalOpen,
  rootNavigation.isOpen('Profile'),
];

/** Whether the user has closed one that was open, and so isn't asked for more by its late answer. */
export const isFormLeft = (state: AppState, before: readonly boolean[]): boolean => {
  const now = openFormSheets(state);
  return before.some((wasOpen, form) => wasOpen && !now[form]);
};
