import { getAppInfo } from '../accounts/session/sessionSelectors';
import Constants from '../core/Constants';
import { asyncDispatch } from '../core/store/StoreUtil';
import { createActions, createReducer } from '../core/store/slices';
import * as ratingRecord from '../support/rating/ratingRecord';
import * as ratings from '../support/rating/ratings';
import * as storePage from '../support/storePage';
import * as ShareUtils from '../tenders/items/sharing';

/** The utility groups under one name each. */
export const utils = {
  Constants,
  RateUtils: { ...ratings, ...ratingRecord, ...storePage },
  ShareUtils,
  StoreUtils: { asyncDispatch, createActions, createReducer, getAppInfo },
} as const;
