import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { WhatsappFloater } from '../support/WhatsappFloater';

const isScrolling = ({ misc }: AppState): boolean => !misc.actionBarVisibility;

/** The way to the support team from a list. It makes room like the bar at the foot of the screen. */
export const ListChat = ({ isEndUnder }: { readonly isEndUnder: boolean }) => {
  const isAway = useSelector(isScrolling);
  return <WhatsappFloater isAway={isAway || isEndUnder} />;
};
