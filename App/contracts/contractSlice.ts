/*
 * Keeps the state behind the steps of publishing a contract, with the actions that ask for it and
 * the reducer that stores what they bring. A screen dispatches a fetch or a save, the reducer
 * raises the flag of that request, and a worker saga later dispatches the success or failure that
 * lowers it again. The saved or fetched contract ends up in `contractInfo`, which `contractInHand`
 * reads for the next step. Updated and fetched contracts are also filed by id in
 * `editedContracts`, which the worker compares to tell whether a reply has been overtaken by a
 * save.
 */
import { type ActionsOf, type Awaited, createActions, createReducer } from '../core/store/slices';
import { type TextMap, withoutKeys, withValue } from '../core/textMap';
import type { ContractDetail } from '../tenders/records/detailRecords';
import { isContract } from '../tenders/records/recordHelpers';
import type { ContractCategory, MaterialInfo, ServiceCategory } from './contractRecords';

/**
 * Merges the `contract` key into the shared state type, so that a selector anywhere in the app
 * sees this slice with its type.
 */
declare module '../core/store/AppState' {
  interface AppState {
    contract: ContractState;
  }
}

interface NamedValue {
  readonly name: string;
  readonly value: string;
}

interface LabourSkills {
  /** The skills. */
  readonly first: readonly NamedValue[];
  /** The numbers of workers. */
  readonly second: readonly NamedValue[];
}

/**
 * The contract that is being written: under `payload` once a step has saved it, the value itself
 * when it was fetched to be edited, and empty for a new one.
 */
type ContractInfo = Partial<ContractDetail> & { readonly payload?: ContractDetail };

/** What the steps of publishing a contract share, and the cards of the user's own contracts. */
export interface ContractState {
  readonly popularCategories: readonly ContractCategory[];
  readonly fetchingPopularCategories: boolean;
  readonly fetchingPopularCategoriesError: string | null;
  /**
   * Wrapped in an object so that "nothing fetched yet" is `{}`, with `skills` undefined, and
   * differs from a pair of lists.
   */
  readonly labourSkills: { readonly skills?: LabourSkills };
  readonly fetchingLabourSkills: boolean;
  readonly fetchingLabourSkillsError: string | null;
  readonly serviceCategories: readonly ServiceCategory[];
  readonly fetchingServiceCategories: boolean;
  readonly fetchingServiceCategoriesError: string | null;
  readonly materialInfo: readonly MaterialInfo[];
  readonly fetchingMaterialInfo: boolean;
  readonly fetchingMaterialInfoError: string | null;
  /**
   * Stored as it comes, without a check of its shape, so a reader has to narrow it before use.
   */
  readonly documentConfig: unknown;
  readonly fetchingDocumentConfig: boolean;
  readonly fetchingDocumentConfigError: string | null;
  readonly contractInfo: ContractInfo;
  /** The contracts that have been edited, by their ids, as the server last sent them. */
  readonly editedContracts: TextMap<ContractDetail>;
  readonly isCreatingContract: boolean;
  readonly creatingContractError: string | null;
  readonly isUpdatingContract: boolean;
  readonly updatingContractError: string | null;
  /** What the last search for a category found. */
  readonly categories: readonly ContractCategory[];
  readonly isFetchingCategories: boolean;
  readonly isFetchingCategoriesError: string | null;
  /** Until the first reply, whichever contract that is about. What a save fetches doesn't count. */
  readonly isAnyContractDetailIsFetching: boolean;
  /**
   * Serves as a set: an id is a key while its contract is being fetched and is removed when that
   * ends. Only the presence of the key counts, see `getIsFetchingContract`.
   */
  readonly isFetchingContractDetailMap: TextMap<true>;
  readonly isFetchingContractDetailError: string | null;
}

/** What a sign-out goes back to. Categories are the same for everybody. */
const SIGNED_OUT = {
  labourSkills: {},
  fetchingLabourSkills: false,
  fetchingLabourSkillsError: null,
  serviceCategories: [],
  fetchingServiceCategories: false,
  fetchingServiceCategoriesError: null,
  materialInfo: [],
  fetchingMaterialInfo: false,
  fetchingMaterialInfoError: null,
  documentConfig: [],
  fetchingDocumentConfig: false,
  fetchingDocumentConfigError: null,
  contractInfo: {},
  editedContracts: {},
  isCreatingContract: false,
  creatingContractError: null,
  isUpdatingContract: false,
  updatingContractError: null,
  isAnyContractDetailIsFetching: false,
  isFetchingContractDetailMap: {},
  isFetchingContractDetailError: null,
} satisfies Partial<ContractState>;

/**
 * The categories and the fields of their two requests are spelled out here because they are left
 * out of `SIGNED_OUT`. A new field that belongs to one user has to go into `SIGNED_OUT` instead,
 * or it outlives the session.
 */
export const INITIAL_STATE: ContractState = {
  ...SIGNED_OUT,
  popularCategories: [],
  fetchingPopularCategories: false,
  fetchingPopularCategoriesError: null,
  categories: [],
  isFetchingCategories: false,
  isFetchingCategoriesError: null,
};

interface CreateContract extends Awaited<ContractDetail> {
  readonly payload?: { readonly sectors: readonly string[] };
}

/**
 * The id stands beside the form because the contract inside the form is JSON text. The worker
 * needs it as a plain value to fetch the contract again when the answer doesn't contain it.
 */
interface UpdateContract extends Awaited<ContractDetail> {
  readonly contractId?: string;
  /** The part "model" holds the contract as JSON, each part "file" a document. */
  readonly payload?: FormData;
}

interface FetchCategories extends Awaited {
  readonly keyword: string;
}

/**
 * `isForSave` marks a fetch that goes with a save, so that it doesn't raise the general flag that
 * a contract is being fetched.
 */
interface FetchContractDetail extends Awaited<ContractDetail> {
  readonly contractId: string;
  readonly isForSave: boolean;
}

/**
 * The names here are tied to the cases of the reducer and to `ContractTypes`:
 * `fetchLabourSkillsSuccess` is handled as `FETCH_LABOUR_SKILLS_SUCCESS`. Renaming a creator means
 * renaming its case and the uses of its type.
 */
const { creators, types } = createActions('contract', {
  fetchPopularCategories: () => ({}),
  fetchPopularCategoriesSuccess: (popularCategories: readonly ContractCategory[]) => ({
    popularCategories,
  }),
  fetchPopularCategoriesFailure: (error: string) => ({ error }),
  fetchLabourSkills: () => ({}),
  fetchLabourSkillsSuccess: (skills: LabourSkills) => ({ skills }),
  fetchLabourSkillsFailure: (error: string) => ({ error }),
  fetchServiceCategories: () => ({}),
  fetchServiceCategoriesSuccess: (serviceCategories: readonly ServiceCategory[]) => ({
    serviceCategories,
  }),
  fetchServiceCategoriesFailure: (error: string) => ({ error }),
  fetchMaterialInfo: () => ({}),
  fetchMaterialInfoSuccess: (materialInfo: readonly MaterialInfo[]) => ({ materialInfo }),
  fetchMaterialInfoFailure: (error: string) => ({ error }),
  fetchDocumentConfig: () => ({}),
  fetchDocumentConfigSuccess: (documentConfig: unknown) => ({ documentConfig }),
  fetchDocumentConfigFailure: (error: string) => ({ error }),

  createContract: (payload?: CreateContract['payload']): CreateContract => ({ payload }),
  createContractSuccess: (payload: ContractDetail) => ({ payload }),
  createContractFailure: (error: string) => ({ error }),
  updateContract: (payload?: FormData, contractId?: string): UpdateContract => ({
    payload,
    contractId,
  }),
  updateContractSuccess: (payload: ContractDetail) => ({ payload }),
  updateContractFailure: (error: string) => ({ error }),
  emptyContractInfo: () => ({}),

  fetchCategories: (keyword: string): FetchCategories => ({ keyword }),
  fetchCategoriesSuccess: (categories: readonly ContractCategory[]) => ({ categories }),
  fetchCategoriesFailure: (error: string) => ({ error }),
  fetchContractDetail: (contractId: string, isForSave = false): FetchContractDetail => ({
    contractId,
    isForSave,
  }),
  // Takes the id that was asked for as well, since the one inside the payload may be written
  // differently and would not match the key of the running fetch.
  fetchContractDetailSuccess: (payload: ContractDetail, contractId: string) => ({
    payload,
    contractId,
  }),
  fetchContractDetailFailure: (error: string, contractId: string) => ({ error, contractId }),
});

export const ContractTypes = types;
type ContractAction = ActionsOf<typeof creators>;
export default creators;

/** What the state tells of one kind of request: that it runs, and why the last one failed. */
const request = (running: keyof ContractState, error: keyof ContractState) => ({
  // The error of an earlier attempt stays until this one ends; only the flag changes.
  start: (state: ContractState): ContractState => ({ ...state, [running]: true }),
  // The flag and the error are written after `brought`, so nothing passed in can leave the request
  // marked as running.
  succeed: (state: ContractState, brought: Partial<ContractState>): ContractState => ({
    ...state,
    ...brought,
    [running]: false,
    [error]: null,
  }),
  // Touches nothing but the flag and the error, so what an earlier request brought stays on the
  // screen after a failure.
  fail: (state: ContractState, action: { readonly error: string }): ContractState => ({
    ...state,
    [running]: false,
    [error]: action.error,
  }),
});

const popular = request('fetchingPopularCategories', 'fetchingPopularCategoriesError');
const labour = request('fetchingLabourSkills', 'fetchingLabourSkillsError');
const services = request('fetchingServiceCategories', 'fetchingServiceCategoriesError');
const material = request('fetchingMaterialInfo', 'fetchingMaterialInfoError');
const config = request('fetchingDocumentConfig', 'fetchingDocumentConfigError');
const creation = request('isCreatingContract', 'creatingContractError');
const update = request('isUpdatingContract', 'updatingContractError');
const search = request('isFetchingCategories', 'isFetchingCategoriesError');

/**
 * With A and B both running, a reply about A removes A from the map and lowers the general flag,
 * while B stays in the map until its own reply.
 */
const endDetailFetch = (state: ContractState, contractId: string): ContractState => ({
  ...state,
  isFetchingContractDetailMap: withoutKeys(state.isFetchingContractDetailMap, [contractId]),
  isAnyContractDetailIsFetching: false,
});

/**
 * Files the contract under its own id unless the caller names another key. The entry becomes the
 * new object itself, and the worker relies on that change of identity to notice a save.
 */
const withEdited = (
  state: ContractState,
  contract: ContractDetail,
  contractId = contract.contractId ?? '',
): ContractState => ({
  ...state,
  editedContracts: withValue(state.editedContracts, contractId, contract),
});

export const reducer = createReducer<ContractState, ContractAction>(
  INITIAL_STATE,
  {
    FETCH_POPULAR_CATEGORIES: popular.start,
    FETCH_POPULAR_CATEGORIES_SUCCESS: (state, { popularCategories }) =>
      popular.succeed(state, { popularCategories }),
    FETCH_POPULAR_CATEGORIES_FAILURE: popular.fail,
    FETCH_LABOUR_SKILLS: labour.start,
    FETCH_LABOUR_SKILLS_SUCCESS: (state, { skills }) =>
      labour.succeed(state, { labourSkills: { skills } }),
    FETCH_LABOUR_SKILLS_FAILURE: labour.fail,
    FETCH_SERVICE_CATEGORIES: services.start,
    FETCH_SERVICE_CATEGORIES_SUCCESS: (state, { serviceCategories }) =>
      services.succeed(state, { serviceCategories }),
    FETCH_SERVICE_CATEGORIES_FAILURE: services.fail,
    FETCH_MATERIAL_INFO: material.start,
    FETCH_MATERIAL_INFO_SUCCESS: (state, { materialInfo }) =>
      material.succeed(state, { materialInfo }),
    FETCH_MATERIAL_INFO_FAILURE: material.fail,
    FETCH_DOCUMENT_CONFIG: config.start,
    FETCH_DOCUMENT_CONFIG_SUCCESS: (state, { documentConfig }) =>
      config.succeed(state, { documentConfig }),
    FETCH_DOCUMENT_CONFIG_FAILURE: config.fail,

    CREATE_CONTRACT: creation.start,
    // Replaces `contractInfo` as a whole, so no field of a contract that was fetched earlier
    // remains beside the new `payload`.
    CREATE_CONTRACT_SUCCESS: (state, { payload }) =>
      creation.succeed(state, { contractInfo: { payload } }),
    CREATE_CONTRACT_FAILURE: creation.fail,
    UPDATE_CONTRACT: update.start,
    // Files the contract first and then ends the request on that new state. Passing the old
    // `state` to `succeed` would lose the entry in `editedContracts`.
    UPDATE_CONTRACT_SUCCESS: (state, { payload }) =>
      update.succeed(withEdited(state, payload), { contractInfo: { payload } }),
    UPDATE_CONTRACT_FAILURE: update.fail,
    EMPTY_CONTRACT_INFO: (state) => ({ ...state, contractInfo: {}, isUpdatingContract: false }),

    FETCH_CATEGORIES: search.start,
    FETCH_CATEGORIES_SUCCESS: (state, { categories }) => search.succeed(state, { categories }),
    FETCH_CATEGORIES_FAILURE: search.fail,
    // Fetching B for a save puts B into the map and leaves the general flag as it was. Fetching A
    // to edit it then raises the flag, and a further fetch for a save doesn't lower it.
    FETCH_CONTRACT_DETAIL: (state, { contractId, isForSave }) => ({
      ...state,
      isFetchingContractDetailMap: withValue(state.isFetchingContractDetailMap, contractId, true),
      isAnyContractDetailIsFetching: state.isAnyContractDetailIsFetching || !isForSave,
    }),
    // A request for "B" answered with the id "b" files the contract under both keys, so a lookup
    // by either finds it. The fetched contract becomes `contractInfo` itself, not its `payload`,
    // which is the second shape that `contractInHand` knows.
    FETCH_CONTRACT_DETAIL_SUCCESS: (state, { payload, contractId }) => ({
      // A link may write the id in other capitals.
      ...endDetailFetch(withEdited(withEdited(state, payload), payload, contractId), contractId),
      contractInfo: payload,
    }),
    // `contractInfo` isn't touched, so the contract in hand stays the same when another one can't
    // be fetched.
    FETCH_CONTRACT_DETAIL_FAILURE: (state, { error, contractId }) => ({
      ...endDetailFetch(state, contractId),
      isFetchingContractDetailError: error,
    }),
  },
  {
    // `SIGNED_OUT` has to come last to win over the current values. The flags of the category
    // requests survive with the categories, because their watchers stand outside `untilSignOut`
    // and may still be waiting for an answer.
    onSignOut: (state) => ({ ...state, ...SIGNED_OUT }),
  },
);

/** The contract that the next step goes on with; none yet for a new one. */
export const contractInHand = (info: ContractInfo): ContractDetail | undefined => {
  // Looked at first because a save leaves only `payload`, with no id beside it.
  if (info.payload) return info.payload;
  // An empty `contractInfo` fails this test, which is how a new contract gives undefined.
  return isContract(info) ? info : undefined;
};

/**
 * A missing id is the same as an empty one and gives false without a lookup. `Object.hasOwn` keeps
 * inherited names such as "toString" from counting as ids that are being fetched.
 */
export const getIsFetchingContract = (
  fetching: ContractState['isFetchingContractDetailMap'],
  contractId = '',
): boolean => contractId !== '' && Object.hasOwn(fetching, contractId);
