import { LIST_KINDS } from '../../core/listKinds';
import { ownValue } from '../../core/textMap';
import { isManageContractMode } from '../tenderModes';

/** Names a list of the store. */
export interface ListKey {
  readonly tenderMode: string;
  readonly tenderType: string;
}

/** Whether a list shows what an account did or owns. Only a signed-in user has it. */
export const isAccountList = ({ tenderMode, tenderType }: ListKey): boolean =>
  isManageContractMode(tenderMode) || ownValue(LIST_KINDS, tenderType)?.isPersonal === true;
