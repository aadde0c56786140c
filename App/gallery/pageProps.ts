import type { Reducer } from 'redux';
import type { AppState } from '../core/store/AppState';

export interface PageProps {
  /** The state of the whole app, for pieces that read it. */
  readonly reducer: Reducer<AppState>;
}
