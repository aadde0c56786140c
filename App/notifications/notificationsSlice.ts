import { type ActionsOf, createActions, createReducer } from '../core/store/slices';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import type { PageRequest } from './notificationEndpoints';
import type { NotificationItem, NotificationsPage } from './notificationItem';

declare module '../core/store/AppState' {
  interface AppState {
    notifications: NotificationsState;
  }
}

export interface NotificationsState {
  /** The badge on the bell. */
  readonly unseenCounts: number;
  /** The last page that has come, with the messages of all before it; nothing before the first. */
  readonly notificationsData?: NotificationsPage;
  /** How many have come so far, with those that came again. */
  readonly receivedCount: number;
  /** The last page that has come. */
  readonly pageNumber: number;
  readonly isFetching: boolean;
  /** A further page is on its way. */
  readonly isPushing: boolean;
  readonly error: string;
  /** The error is that of a further page. */
  readonly isNextFailed: boolean;
  /** The documents that are on their way, by the server's names of them. */
  readonly downloading: readonly string[];
}

export const PAGE_SIZE = 40;

export const INITIAL_STATE: NotificationsState = {
  unseenCounts: 0,
  notificationsData: undefined,
  receivedCount: 0,
  pageNumber: 0,
  isFetching: false,
  isPushing: false,
  error: '',
  isNextFailed: false,
  downloading: [],
};

const { creators, types } = createActions('notifications', {
  fetchNotificationsUnseenCount: () => ({}),
  setNotificationsUnseenCount: (count: number) => ({ count }),
  markAsSeen: () => ({}),
  markAsSeenSuccess: () => ({}),
  getNotifications: (payload: PageRequest) => ({ payload }),
  getNotificationsSuccess: (result: NotificationsPage, pageNumber: number) => ({
    result,
    pageNumber,
  }),
  getNotificationsFailure: (error: string) => ({ error }),
  /** Brings the document, too, and opens it. `index` is the message's place in the inbox. */
  getNotificationDocumentLink: (
    downloadData: string,
    dateCreated: number | undefined,
    index: number,
  ) => ({
    downloadData,
    dateCreated,
    index,
  }),
  notificationDocumentEnded: (downloadData: string) => ({ downloadData }),
});

export const NotificationsTypes = types;
type NotificationsAction = ActionsOf<typeof creators>;
export default creators;

/** Many messages may say the same of different records. */
const isSame = (one: NotificationItem, other: NotificationItem): boolean =>
  one.dateCreated !== undefined &&
  one.dateCreated === other.dateCreated &&
  one.title === other.title &&
  one.message === other.message &&
  deepCompareEntities(one.meta, other.meta);

/** A message that came meanwhile has moved the others on, and the last of a page comes again. */
const withPage = (
  held: readonly NotificationItem[],
  page: NotificationsPage,
): NotificationsPage => {
  const added = page.content.filter((item) => !held.some((other) => isSame(other, item)));
  return { ...page, content: [...held, ...added] };
};

export const reducer = createReducer<NotificationsState, NotificationsAction>(
  INITIAL_STATE,
  {
    SET_NOTIFICATIONS_UNSEEN_COUNT: (state, { count }) => ({ ...state, unseenCounts: count }),
    MARK_AS_SEEN_SUCCESS: (state) => ({ ...state, unseenCounts: 0 }),
    GET_NOTIFICATIONS: (state, { payload: { pageNumber } }) => ({
      ...state,
      isFetching: pageNumber === 0,
      isPushing: pageNumber > 0,
      error: '',
    }),
    GET_NOTIFICATIONS_SUCCESS: (state, { result, pageNumber }) => {
      const { notificationsData: held, receivedCount } = pageNumber > 0 ? state : INITIAL_STATE;
      return {
        ...state,
        isFetching: false,
        isPushing: false,
        pageNumber,
        notificationsData: withPage(held?.content ?? [], result),
        receivedCount: receivedCount + result.content.length,
      };
    },
    GET_NOTIFICATIONS_FAILURE: (state, { error }) => ({
      ...state,
      isFetching: false,
      isPushing: false,
      error,
      isNextFailed: state.isPushing,
    }),
    GET_NOTIFICATION_DOCUMENT_LINK: (state, { downloadData }) => ({
      ...state,
      downloading: [...state.downloading, downloadData],
    }),
    NOTIFICATION_DOCUMENT_ENDED: (state, { downloadData }) => ({
      ...state,
      downloading: state.downloading.filter((other) => other !== downloadData),
    }),
  },
  { onSignOut: 'reset' },
);
