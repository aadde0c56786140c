import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import type { ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { ownValue } from '../../core/textMap';
import type { SearchInfo, ServerPage } from '../lists/searchTypes';
import type { ListRecord } from '../records/listRecords';
import { getFollowId } from '../records/recordHelpers';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';
import { isListNarrowed } from '../slice/tendersSelectors';
import {
  apiKeyOf,
  isResultsMode,
  RESULT_MODES,
  TENDER_ENTITY,
  TENDER_MODES,
  type TenderMode,
} from '../tenderModes';
import { followMarks } from './accountMarks';
import { heldRecords } from './followedIds';

const NOT_CLEARED = 'Not able to clear the list, please try after some time';

/** What the user follows at home and abroad is cleared together: the server has one address for both. */
export const clearedWith = (mode: TenderMode): TenderMode | undefined =>
  [TENDER_MODES, RESULT_MODES]
    .find((modes) => modes.includes(mode))
    ?.find((other) => other !== mode);

/** Whether the user has followed something of a mode in this run. The server's lists may lag behind. */
const hasFollowedIn = (state: AppState, mode: TenderMode): boolean => {
  const marks = followMarks(state, isResultsMode(mode));
  const isOfMode = ({ tenderEntity }: ListRecord) => tenderEntity === apiKeyOf(mode);
  return heldRecords(state.tenders, [mode], isOfMode).some((record) =>
    ownValue(marks, getFollowId(record, mode) ?? ''),
  );
};

/** Asks whether the user follows nothing of a mode. The answer is false, too, while nobody knows. */
function* followsNothingIn(api: SearchEndpoints, mode: TenderMode) {
  const reply = yield* apiCall(api.getUserTenders, {
    tenderMode: mode,
    tenderType: 'followed',
    // Only the count is wanted, which comes with any page.
    pageNumber: 1,
    pageSize: 1,
  });
  const page = reply.ok ? reply.data?.data?.tenderData : undefined;
  return {
    isKnown: page?.totalElements !== undefined,
    isNothing: page?.totalElements === 0 && !(yield* select(hasFollowedIn, mode)),
  };
}

/** Finds out whether clearing what the user follows in a mode would delete no more than that. */
export function* checkClearing(
  api: SearchEndpoints,
  {
    tenderType,
    search,
    data,
  }: {
    readonly tenderType: ListKind;
    readonly search: SearchInfo;
    readonly data: ServerPage;
  },
) {
  const { tenderMode = 'ALL_TENDERS' } = search;
  const other = clearedWith(tenderMode);
  if (tenderType !== 'saved' || !data.content?.length || !other) return;
  if (yield* select(isListNarrowed, { tenderType, tenderMode })) return;
  const { isNothing } = yield* call(followsNothingIn, api, other);
  yield* put(tendersActions.setIsClearable(tenderMode, isNothing));
}

/**
 * Asks again once the user has confirmed it: another phone may have followed something since the list
 * was loaded. Says why nothing is cleared, if so.
 */
export function* mayClear(api: SearchEndpoints, tenderMode: TenderMode) {
  const other = clearedWith(tenderMode);
  if (!other) return true;
  const { isKnown, isNothing } = yield* call(followsNothingIn, api, other);
  if (isNothing) return true;
  if (isKnown) yield* put(tendersActions.setIsClearable(tenderMode, false));
  const isIndianUser = yield* select(({ login }: AppState) => login.isIndianUser);
  const { displayName } = TENDER_ENTITY(isIndianUser)[other];
  yield* put(
    SnackBarActions.showErrorShort(
      isKnown ? `Not cleared, as the ${displayName} that you follow would go, too` : NOT_CLEARED,
    ),
  );
  return false;
}
