import { untilSignOut } from '../accounts/untilSignOut';
import { on, type Watcher } from '../core/store/watchers';
import type { ContractEndpoints } from './contractEndpoints';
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
export const contractWatchers = (api: ContractEndpoints): readonly Watcher[] => [
  untilSignOut([
    on(ContractTypes.FETCH_POPULAR_CATEGORIES, 'every', fetchPopularCategories, api),
    on(ContractTypes.FETCH_LABOUR_SKILLS, 'every', fetchLabourSkills, api),
    on(ContractTypes.FETCH_SERVICE_CATEGORIES, 'every', fetchServiceCategories, api),
    on(ContractTypes.FETCH_MATERIAL_INFO, 'every', fetchMaterialInfo, api),
    on(ContractTypes.FETCH_DOCUMENT_CONFIG, 'every', fetchDocumentConfig, api),
    on(ContractTypes.CREATE_CONTRACT, 'every', createContract, api),
    on(ContractTypes.UPDATE_CONTRACT, 'every', updateContract, api),
    on(ContractTypes.CREATE_CONTRACT_SUCCESS, 'every', refreshOwnContracts),
    on(ContractTypes.UPDATE_CONTRACT_SUCCESS, 'every', refreshOwnContracts),
    // What an earlier text found says nothing about the one in the field.
    on(ContractTypes.FETCH_CATEGORIES, 'latest', searchKeyword, api),
    on(ContractTypes.FETCH_CONTRACT_DETAIL, 'every', fetchContractDetail, api),
  ]),
];
