import Constants from './Constants';
import { asyncDispatch, getAppInfo } from './StoreUtil';
import { createActions, createReducer } from './slices';

/** The utility groups under one name each. */
export const utils = {
  Constants,
  StoreUtils: { asyncDispatch, createActions, createReducer, getAppInfo },
} as const;
