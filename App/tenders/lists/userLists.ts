import type { ListKind } from '../../core/Constants';
import type { TextMap } from '../../core/textMap';
import { GLOBAL_MODES, INDIAN_MODES, type TenderMode } from '../tenderModes';

/** A request for one of the account's lists, in one tender mode or in all that the user has. */
export interface UserTendersRequest {
  readonly tenderType: ListKind;
  readonly isIndianUser?: boolean;
  readonly tenderMode?: TenderMode;
  readonly filters?: TextMap<readonly string[]> | null;
}

/** The modes whose lists such a request fetches, in the order in which they are answered. */
export const userListModes = ({
  tenderMode,
  isIndianUser,
}: Pick<UserTendersRequest, 'tenderMode' | 'isIndianUser'>): readonly TenderMode[] => {
  if (tenderMode) return [tenderMode];
  return isIndianUser ? [...INDIAN_MODES, ...GLOBAL_MODES] : GLOBAL_MODES;
};
