import { put, select } from 'typed-redux-saga';
import { rootNavigation } from '../../navigation/rootNavigation';
import { closeOverlays } from '../../platform/layers/layers';
import AppUpdateActions, { AppUpdateSelectors, type PendingUpdate } from './appUpdateSlice';

/** Answers a new outcome of the version gate. The root container offers the soft update itself. */
export function* setPendingUpdate({ pendingUpdate }: { readonly pendingUpdate: PendingUpdate }) {
  const visible = yield* select(AppUpdateSelectors.currentVisibleUpdate);
  if (visible.type === pendingUpdate.type) return;
  if (pendingUpdate.type === 'HARD') closeOverlays();
  // An update whose screen didn't open was not shown, and is due again with the next outcome.
  if (pendingUpdate.type === 'HARD' && !rootNavigation.navigate('AppUpdate')) return;
  yield* put(AppUpdateActions.setCurrentVisibleUpdate(pendingUpdate));
}
