import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

interface StatusObject {
  readonly title?: string;
  readonly iconName?: string;
  readonly notes?: string;
  readonly note?: string;
  readonly actionButtonText?: string;
}

/** What covers any screen: a wait, or the outcome of what the user did. */
interface LoadingAndStatusState {
  /** While it is not empty, the screen is covered and shows this text. */
  readonly globalOverLayLoading: string;
  readonly statusObject: StatusObject;
  readonly statusModalOpen: boolean;
}

export const INITIAL_STATE: LoadingAndStatusState = {
  globalOverLayLoading: '',
  statusObject: {},
  statusModalOpen: false,
};

export const { creators, types } = createActions('misc', {
  setGlobalOverLayLoading: (globalOverLayLoading: string) => ({ globalOverLayLoading }),
  openStatusModal: (statusObject: StatusObject) => ({ statusObject }),
  closeStatusModal: () => ({}),
});

export const reducer = createReducer<LoadingAndStatusState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_GLOBAL_OVER_LAY_LOADING: storeFields('globalOverLayLoading'),
    OPEN_STATUS_MODAL: (state, { statusObject }) => ({
      ...state,
      statusObject,
      statusModalOpen: true,
    }),
    CLOSE_STATUS_MODAL: (state) => ({ ...state, statusObject: {}, statusModalOpen: false }),
  },
  { onSignOut: 'keep' },
);
