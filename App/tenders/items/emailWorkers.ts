/*
 * Has the server mail one tender, one result or a whole list to the user. Each worker gathers what
 * differs, that is the request, the texts, the closing actions and the event, into one
 * description, and a shared generator runs it. That generator reports the start, sends the
 * request, and then stores the outcome, tells the user and reports the end. The request body of a
 * list is built from the state before anything is sent.
 */
import { put, select } from 'typed-redux-saga';
import { EVENT_TYPES, type EventType } from '../../analytics/analyticsEvents';
import type { EventProperties } from '../../analytics/eventValues';
import { getTenderInfo, getTenderResultInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { getTenderQueryInfo } from '../../analytics/tenderQueryInfo';
import { apiCall } from '../../core/api/apiCall';
import type { ApiResponse } from '../../core/api/reply';
import { EmailErrorEnum } from '../../core/Enums';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { filterLists, removeEmptyFilters } from '../filters/chips/filterText';
import type { SearchEndpoints } from '../searchEndpoints';
import { type MailRequest, type TendersAction, tendersActions } from '../slice/tendersActions';
import {
  currentSelectedTenderTypeSelector,
  sortAndFliterDataSelectorForTenderType,
} from '../slice/tendersSelectors';
import { apiKeyOf } from '../tenderModes';

type ActionOf<Name extends keyof typeof tendersActions> = ReturnType<(typeof tendersActions)[Name]>;

/**
 * What one kind of mail adds to the shared course of events.
 */
interface Mail {
  /**
   * A function, so the request starts only after the event 'Initiated' has been reported.
   */
  readonly send: () => Promise<ApiResponse<{ readonly email?: string }>>;
  readonly sentText: string;
  readonly failedText: string;
  readonly succeeded: TendersAction;
  readonly failed: (message: string) => TendersAction;
  readonly event: EventType;
  readonly about: EventProperties;
}

/** Has the server mail something to the user. A caller that awaits it hears of a failure only. */
function* email(mail: Mail, { resolve }: MailRequest) {
  // Nobody waits for an event.
  const record = (step: string): void => {
    void recordEvent(mail.event, { ...mail.about, 'Flow action': step });
  };
  record('Initiated');
  const { ok, data } = yield* apiCall(mail.send);
  if (ok) {
    yield* put(mail.succeeded);
    const address = data?.data?.email ?? '';
    yield* put(
      SnackBarActions.show(`${mail.sentText} sent successfully on your Email Id ${address}`),
    );
    record('Success');
    return;
  }
  // An empty message falls back to the general text too, which `??` would let through.
  const message = data?.errorMessage || mail.failedText;
  // The address is asked for instead, in a dialog that says why.
  if (message !== EmailErrorEnum.EMAIL_ID_NOT_VERIFIED) {
    yield* put(SnackBarActions.showErrorShort(message));
  }
  // Runs for an unverified address as well, which gets no snackbar: the stored message is then the
  // trace of the failure.
  yield* put(mail.failed(message));
  record('Failed');
  // The message is handed over as a value, so a caller must not take a fulfilled promise for a
  // mail that was sent.
  resolve?.(message);
}

const ONE_ITEM = {
  sentText: 'Tender detail',
  failedText: 'Some error in emailing tender details',
  event: EVENT_TYPES.EMAIL_TENDER_DETAIL,
} as const;

export function* emailTender(api: SearchEndpoints, action: ActionOf<'emailTender'>) {
  // The index counts from 0 and the reported position from 1, so the first row is reported as 1.
  const { tender, tenderMode, tenderIndex } = action;
  const { tenderId = '' } = tender;
  const mail: Mail = {
    ...ONE_ITEM,
    send: () => api.emailTender(tenderId, tenderMode),
    succeeded: tendersActions.emailTenderSuccess(tenderId),
    // Both closing actions carry the id, as several items can be on their way and each has its own
    // flag.
    failed: (message) => tendersActions.emailTenderFailure(tenderId, message),
    about: { ...getTenderInfo(tender, tenderMode), Position: tenderIndex + 1 },
  };
  yield* email(mail, action);
}

export function* emailBidAward(api: SearchEndpoints, action: ActionOf<'emailBidAward'>) {
  const { bidAward, tenderIndex } = action;
  const { bidAwardId = '' } = bidAward;
  const mail: Mail = {
    ...ONE_ITEM,
    // Results share the call for tenders. The fixed mode is what marks the id as that of a result.
    send: () => api.emailTender(bidAwardId, 'TENDERS_RESULTS'),
    succeeded: tendersActions.emailBidAwardSuccess(bidAwardId),
    failed: (message) => tendersActions.emailBidAwardFailure(bidAwardId, message),
    about: { ...getTenderResultInfo(bidAward), Position: tenderIndex + 1 },
  };
  yield* email(mail, action);
}

/** The list on screen, as the server can find it again. */
const listOnScreen = (state: AppState) => {
  // The list type is chosen for each mode, so sort and filter are looked up with both. Filters
  // that came with a link are turned into lists, and empty ones are dropped. The filter on screen
  // is spread after them and wins where both name the same key.
  const { tenderMode, archivedYear, passthroughFilters } = state.tenders;
  const tenderType = currentSelectedTenderTypeSelector(state.tenders);
  const { sort, filter } = sortAndFliterDataSelectorForTenderType(tenderType, tenderMode)(state);
  return {
    sort,
    filter: { ...removeEmptyFilters(filterLists(passthroughFilters)), ...filter },
    year: archivedYear,
    tenderEntity: apiKeyOf(tenderMode),
    tenderType: tenderType.toUpperCase(),
    removeUnavailableEmdCards: false,
    removeUnavailableTenderAmountCards: false,
  };
};

const emailOf = (state: AppState) => state.login.account?.appUserInfoDto?.email;

export function* emailTenders(api: SearchEndpoints, action: MailRequest) {
  // `select()` without a selector gives the whole state. The address and the label are added here
  // only, as the request for results goes without them.
  const body = { ...listOnScreen(yield* select()), email: yield* select(emailOf), label: null };
  const mail: Mail = {
    send: () => api.emailTenders(body),
    sentText: 'Tender list',
    failedText: 'Some error in sending tenders list',
    succeeded: tendersActions.emailTendersSuccess(),
    failed: tendersActions.emailTendersFailure,
    event: EVENT_TYPES.EMAIL_TENDER_LIST,
    about: getTenderQueryInfo(),
  };
  yield* email(mail, action);
}

export function* emailBidAwards(api: SearchEndpoints, action: MailRequest) {
  // Built once, before sending, so filters changed while the mail is on its way don't alter it.
  const body = listOnScreen(yield* select());
  const mail: Mail = {
    send: () => api.emailBidAwards(body),
    sentText: 'Tender results list',
    failedText: 'Some error in sending tender results list',
    succeeded: tendersActions.emailBidAwardsSuccess(),
    failed: tendersActions.emailBidAwardsFailure,
    event: EVENT_TYPES.EMAIL_TENDER_LIST,
    about: getTenderQueryInfo(),
  };
  yield* email(mail, action);
}
