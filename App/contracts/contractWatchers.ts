import { untilSignOut } from '../accounts/session/untilSignOut';
import { inTurn, on, turn, type Watcher } from '../core/store/watchers';
import type { DraftApi } from './beginContract';
import { ContractTypes } from './contractSlice';
import {
  createContract,
  fetchContractDetail,
  fetchDocumentConfig,
  fetchLabourSkills,
  fetchMaterialInfo,
  fetchPopularCategories,
  fetchServiceCategories,
  refreshOwnContracts,
  searchKeyword,
  updateContract,
} from './contractWorkers';

/** What fills the steps of publishing a contract, and saves each of them. */
export const contractWatchers = (api: DraftApi): readonly Watcher[] => [
  on(ContractTypes.FETCH_POPULAR_CATEGORIES, 'every', (action) =>
    fetchPopularCategories(api, action),
  ),
  // What an earlier text found says nothing about the one in the field.
  on(ContractTypes.FETCH_CATEGORIES, 'latest', (action) => searchKeyword(api, action)),
  untilSignOut([
    on(ContractTypes.FETCH_LABOUR_SKILLS, 'every', (action) => fetchLabourSkills(api, action)),
    on(ContractTypes.FETCH_SERVICE_CATEGORIES, 'every', (action) =>
      fetchServiceCategories(api, action),
    ),
    on(ContractTypes.FETCH_MATERIAL_INFO, 'every', (action) => fetchMaterialInfo(api, action)),
    on(ContractTypes.FETCH_DOCUMENT_CONFIG, 'every', (action) => fetchDocumentConfig(api, action)),
    // The steps go on with the contract of the last answer. So all contracts take turns: one that was
    // left while it was being saved would take the place of the one that is written now.
    inTurn([
      turn(ContractTypes.CREATE_CONTRACT, (action) => createContract(api, action)),
      turn(ContractTypes.UPDATE_CONTRACT, (action) => updateContract(api, action)),
    ]),
    on(ContractTypes.CREATE_CONTRACT_SUCCESS, 'every', (action) => refreshOwnContracts(action)),
    on(ContractTypes.UPDATE_CONTRACT_SUCCESS, 'every', (action) => refreshOwnContracts(action)),
    on(ContractTypes.FETCH_CONTRACT_DETAIL, 'every', (action) => fetchContractDetail(api, action)),
  ]),
];
