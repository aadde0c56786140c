import { useState } from 'react';
import { useSelector } from 'react-redux';
import LoginActions, { isFetchingPrefsSelector, preference } from '../accounts/loginSlice';
import { isEmptyRecord } from '../core/textMap';
import { useRequest } from '../core/useRequest';

/**
 * Asks for the account's preferences. Another fetch may take the place of this one and fail too, so
 * only what reaches the store tells that they have come.
 */
export const useFreshPreference = () => {
  const held = useSelector(preference);
  const [earlier] = useState(held);
  const isFetching = useSelector(isFetchingPrefsSelector);
  const { state, ask } = useRequest(LoginActions.fetchPrefs);
  // A save whose answer lacks the record leaves none where that can't be fetched either.
  const isFresh = held !== earlier && !isEmptyRecord(held);
  return { isFresh, hasFailed: !isFresh && !isFetching && state !== 'loading', ask };
};
