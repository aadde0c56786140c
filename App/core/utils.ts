import * as ShareUtils from '../search/sharing';
import * as ratingRecord from '../support/ratingRecord';
import * as ratings from '../support/ratings';
import * as storePage from '../support/storePage';
import Constants from './Constants';
import { asyncDispatch, getAppInfo } from './StoreUtil';
import { createActions, createReducer } from './slices';

/** The utility groups under one name each. */
export const utils = {
  Constants,
  RateUtils: { ...ratings, ...ratingRecord, ...storePage },
  ShareUtils,
  StoreUtils: { asyncDispatch, createActions, createReducer, getAppInfo },
} as const;
