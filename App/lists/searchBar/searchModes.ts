import { isManageContractMode, TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';

/** The modes that a search can run in. Everybody reads the same names here. */
export const SEARCH_MODES = Object.values(TENDER_ENTITY())
  .filter(({ name }) => !isManageContractMode(name))
  .map(({ name, plural }) => ({ value: name, label: plural }));

/** The server suggests only texts for these. */
export const hasSuggestions = (mode: TenderMode): boolean =>
  mode === 'ALL_TENDERS' || mode === 'GLOBAL_TENDERS_RESULTS';

/** The user's own contracts are searched with all the others. */
export const startMode = (mode: TenderMode): TenderMode =>
  isManageContractMode(mode) ? 'CONTRACTS' : mode;
