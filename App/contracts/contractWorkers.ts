/*
 * Carries out the requests of the contract steps as sagas, each started by a watcher with the
 * action that asked. A worker hands `handleRequest` the call to the server, a `read` that picks
 * the useful part of the reply, and the creators for success and failure; the reducer stores the
 * result. After a save, or one that may have gone through, `refreshOwnContracts` brings the user's
 * list and the open page up to date.
 */
import { call, put, select } from 'typed-redux-saga';
import { handleRequest } from '../core/api/handleRequest';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { Awaited } from '../core/store/slices';
import { ownValue } from '../core/textMap';
import { fetchFirstPage } from '../lists/listFetching';
import { noteAct } from '../tenders/items/accountMarks';
import type { ContractDetail } from '../tenders/records/detailRecords';
import TendersActions from '../tenders/slice/tendersSlice';
import { isManageContractMode } from '../tenders/tenderModes';
import { beginContract, type DraftApi, fetchContract } from './beginContract';
import type { ContractEndpoints } from './contractEndpoints';
import ContractActions from './contractSlice';

const fallback = 'Some error occured';
/**
 * `fallback` is the text for a failure that gives no reason of its own. Spread last into a
 * request, the pair also has the failure shown to the user.
 */
const SAID_AT_THE_FOOT = { fallback, tellsFailure: true };

const whole = <Payload>(payload: Payload): Payload => payload;

/**
 * Derived from the creators, so a changed argument there shows up as a type error in the worker
 * that reads it.
 */
type ActionOf<Name extends keyof typeof ContractActions> = ReturnType<
  (typeof ContractActions)[Name]
>;

/** The list is only an offer, so a request that fails altogether is not worth a message. */
export function* fetchPopularCategories(api: ContractEndpoints, action: Awaited) {
  // Set inside `read`, so it stays false when no reply got that far. An answer without content
  // does reach `read`, gives undefined and ends with an error that is shown.
  let isAnswered = false;
  const { error } = yield* handleRequest(action, {
    ask: api.getPopularCategories,
    read: (page) => {
      isAnswered = true;
      return page?.content;
    },
    succeeded: ContractActions.fetchPopularCategoriesSuccess,
    failed: ContractActions.fetchPopularCategoriesFailure,
    fallback,
  });
  if (error && isAnswered) yield* put(SnackBarActions.showErrorShort(error));
}

/**
 * The text serves as both label and value: "Mason" becomes `{ name: 'Mason', value: 'Mason' }`.
 */
const named = (texts: readonly string[]) => texts.map((text) => ({ name: text, value: text }));

export function* fetchLabourSkills(api: ContractEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getContractLabour,
    // Skills and numbers of workers are of use only together. If either list is missing or empty,
    // this gives undefined, which counts as a failure, and the lists from an earlier fetch stay.
    read: (lists) =>
      lists?.first?.length && lists.second?.length
        ? { first: named(lists.first), second: named(lists.second) }
        : undefined,
    succeeded: ContractActions.fetchLabourSkillsSuccess,
    failed: ContractActions.fetchLabourSkillsFailure,
    ...SAID_AT_THE_FOOT,
  });
}

export function* fetchServiceCategories(api: ContractEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getContractServices,
    read: whole,
    succeeded: ContractActions.fetchServiceCategoriesSuccess,
    failed: ContractActions.fetchServiceCategoriesFailure,
    ...SAID_AT_THE_FOOT,
  });
}

export function* fetchMaterialInfo(api: ContractEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getContractMaterial,
    read: whole,
    succeeded: ContractActions.fetchMaterialInfoSuccess,
    failed: ContractActions.fetchMaterialInfoFailure,
    ...SAID_AT_THE_FOOT,
  });
}

export function* fetchDocumentConfig(api: ContractEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getContractDocumentConfig,
    read: whole,
    succeeded: ContractActions.fetchDocumentConfigSuccess,
    failed: ContractActions.fetchDocumentConfigFailure,
    ...SAID_AT_THE_FOOT,
  });
}

export function* searchKeyword(api: ContractEndpoints, action: ActionOf<'fetchCategories'>) {
  yield* handleRequest(action, {
    ask: () => api.searchKeywordCategory(action),
    read: (page) => page?.content,
    succeeded: ContractActions.fetchCategoriesSuccess,
    failed: ContractActions.fetchCategoriesFailure,
    ...SAID_AT_THE_FOOT,
  });
}

/** A caller that awaits the save goes on with the contract as the server has it then. */
export function* createContract(api: DraftApi, action: ActionOf<'createContract'>) {
  // Made once for each action and used for both attempts. A second call of `beginContract` would
  // know nothing of what the first attempt had begun and could create another contract.
  const begin = beginContract(api, action.payload);
  yield* handleRequest(action, {
    ask: begin,
    // The second time it goes on with what the first has begun.
    refetch: begin,
    read: whole,
    succeeded: ContractActions.createContractSuccess,
    failed: ContractActions.createContractFailure,
    ...SAID_AT_THE_FOOT,
  });
}

export function* updateContract(api: ContractEndpoints, action: ActionOf<'updateContract'>) {
  const { contractId } = action;
  const { isRefused } = yield* handleRequest(action, {
    ask: () => api.updateContract(action.payload ?? {}),
    // Used when the server agrees but sends no contract back; it needs the `contractId` of the
    // action to look one up.
    refetch: () => fetchContract(api, action),
    read: whole,
    succeeded: ContractActions.updateContractSuccess,
    failed: ContractActions.updateContractFailure,
    ...SAID_AT_THE_FOOT,
  });
  // It may have been saved all the same.
  if (isRefused === false) yield* call(refreshOwnContracts, { payload: { contractId } });
}

/** Users who come back to their contracts, or to the page of one, find there what a step has saved. */
export function* refreshOwnContracts({ payload }: { readonly payload: Partial<ContractDetail> }) {
  noteAct();
  const { tenderMode, detail } = yield* select(({ tenders }: AppState) => tenders);
  // `call` waits for the list, so the open page is asked for after it. In other modes the list
  // shows no contracts of the user's own and is left alone.
  if (isManageContractMode(tenderMode)) yield* call(fetchFirstPage);
  // Undefined if no page of this contract has been loaded, or if the save knew no id; then nothing
  // more is fetched.
  const opened = ownValue(detail, payload.contractId ?? '');
  if (opened) yield* put(TendersActions.fetchDetail(opened));
}

export function* fetchContractDetail(
  api: ContractEndpoints,
  action: ActionOf<'fetchContractDetail'>,
) {
  const { contractId } = action;
  // Reads the store directly because `read` is a plain function and can't yield a `select`.
  const edited = () => ownValue(appStore().getState().contract.editedContracts, contractId);
  // Has to be taken before the request goes out. If a step saves the contract meanwhile,
  // `edited()` returns another object, and that one is passed on in place of the reply.
  const before = edited();
  yield* handleRequest(action, {
    ask: () => api.getContractDetail(contractId),
    // What a step has saved meanwhile is newer than the reply.
    read: (reply) => (edited() === before ? reply?.contract : edited()),
    // Both outcomes carry the id as it was asked for, since that is the key to be removed from the
    // map of running fetches.
    succeeded: (contract) => ContractActions.fetchContractDetailSuccess(contract, contractId),
    failed: (error) => ContractActions.fetchContractDetailFailure(error, contractId),
    fallback: 'Some error occured fetching contract',
    tellsFailure: true,
  });
}
