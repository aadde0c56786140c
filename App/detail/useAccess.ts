import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import type { Access } from './frame/boxProps';

/** So many pages show everything that a signed-out visitor may read. */
const OPEN_PAGES = 5;

const accessOf = (state: AppState): Access => {
  if (getIsLoggedIn(state)) return 'full';
  return state.login.detailPageCountUnregistered > OPEN_PAGES ? 'walled' : 'signedOut';
};

export const useAccess = (): Access => useSelector(accessOf);
