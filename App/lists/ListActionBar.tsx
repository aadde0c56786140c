import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { ChatButton } from '../support/ChatButton';
import { isAnyContractMode, type TenderMode } from '../tenders/tenderModes';
import { ActionFoot } from '../ui/ActionFoot';
import { useCardColumns } from './cardColumns';
import { ListActionButtons } from './ListActionButtons';

/** The list is on the screen by then. */
const BUILT_AFTER_MS = 350;

/** A visitor can do nothing with contracts as a whole. */
const hasActions = (state: AppState, tenderMode: TenderMode): boolean =>
  !isAnyContractMode(tenderMode) || getIsLoggedIn(state);

const isScrolling = ({ misc }: AppState): boolean => !misc.actionBarVisibility;

/** The bar at the foot of the home screen. It makes room while the list is scrolled. */
export const ListActionBar = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isAway = useSelector(isScrolling);
  const isShared = useSelector((state: AppState) => hasActions(state, tenderMode));
  const width = useCardColumns() > 1 ? 'cards' : 'list';
  const [isBuilt, setIsBuilt] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsBuilt(true), BUILT_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ActionFoot isAway={isAway} width={width}>
      {isBuilt && isShared && <ListActionButtons tenderMode={tenderMode} />}
      {isBuilt && <ChatButton isAlone={!isShared} />}
    </ActionFoot>
  );
};
