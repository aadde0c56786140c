import { memo, useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { ListKind } from '../core/listKinds';
import type { AppState } from '../core/store/AppState';
import { isAccountList } from '../tenders/lists/accountList';
import { getSafeTenders } from '../tenders/slice/tendersSelectors';
import type { TenderMode } from '../tenders/tenderModes';
import { ListBody } from './ListBody';
import { eachRowOnce, listStatus, tenderListView } from './tenderListView';

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  /** Whether this is the list on screen. The others stay as they are. */
  readonly isCurrent: boolean;
  readonly isIndianUser: boolean;
  /** How much of its top lies under the bars of the home screen. */
  readonly topInset: number;
}

/** One list of the home screen: a kind of list in one tender mode. */
export const TenderList = memo(({ tenderMode, kind, isCurrent, isIndianUser, topInset }: Props) => {
  const list = useMemo(() => ({ tenderMode, tenderType: kind }), [tenderMode, kind]);
  const stored = useSelector(({ tenders }: AppState) => getSafeTenders(tenders, list));
  const status = useSelector((state: AppState) => listStatus(state, list), shallowEqual);
  const isSignedIn = useSelector(getIsLoggedIn);
  const rows = useMemo(() => eachRowOnce(stored), [stored]);
  const isLocked = isAccountList(list) && !isSignedIn;
  const view = useMemo(() => tenderListView(status, isLocked), [status, isLocked]);
  return (
    <ListBody
      isCurrent={isCurrent}
      isIndianUser={isIndianUser}
      kind={kind}
      rows={rows}
      tenderMode={tenderMode}
      topInset={topInset}
      view={view}
    />
  );
});
