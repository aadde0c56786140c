/*
 * Reads the lists of names from the store and asks for those that are empty, both when the
 * component mounts and whenever the caller runs `ask`.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import PreferencesActions from '../preferences/preferencesSlice';
import TendersActions from '../tenders/slice/tendersSlice';

/** The lists that a profile chooses from. They come with the start of the app, or else now. */
export const useNameTables = () => {
  const dispatch = useDispatch();
  const businessTypes = useSelector(({ tenders }: AppState) => tenders.allBusinessTypes);
  const companyTypes = useSelector(({ tenders }: AppState) => tenders.allCompanyTypes);
  const countries = useSelector(({ tenders }: AppState) => tenders.allCountries);
  const states = useSelector(({ preferences }: AppState) => preferences.statesList);
  // Countries are only read here: neither this flag nor `ask` covers them.
  const isLoading = useSelector(
    ({ tenders, preferences }: AppState) =>
      tenders.fetchingBusinessTypes ||
      tenders.fetchingCompanyTypes ||
      preferences.fetchingStateList,
  );
  // The effect depends on these flags and not on the lists, so it runs again only when a list
  // becomes empty or filled. After a failed fetch the flag stays the same, so nothing repeats by
  // itself, and the caller can use `ask` to try again.
  const lacksBusinesses = businessTypes.length === 0;
  const lacksCompanies = companyTypes.length === 0;
  const lacksStates = states.length === 0;
  const ask = useCallback(() => {
    if (lacksBusinesses) dispatch(TendersActions.getBusinessTypes());
    if (lacksCompanies) dispatch(TendersActions.getCompanyTypes());
    if (lacksStates) dispatch(PreferencesActions.getStatesList());
  }, [lacksBusinesses, lacksCompanies, lacksStates, dispatch]);
  useEffect(ask, [ask]);
  return { businessTypes, companyTypes, countries, states, isLoading, ask };
};
