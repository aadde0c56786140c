import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { FormHandle } from '../../ui/form/AppForm';
import LocationActions from '../location/locationSlice';
import type { PersonalDetails } from './personalDetails';

/** Fills the city in, picked or detected; what the user picks meanwhile stays. */
export const useCity = (
  form: RefObject<FormHandle<PersonalDetails> | null>,
  isTested: RefObject<boolean>,
) => {
  const isDetecting = useSelector(({ location }: AppState) => location.isFetchingCity);
  const cityNow = () => form.current?.getValue(false).values.city;

  const setCity = (city: string): void => {
    const handle = form.current;
    if (!handle) return;
    // The message about a missing city goes with it.
    handle.setValue({ ...handle.getValue(false).values, city }, () => {
      if (isTested.current) handle.getValue();
    });
  };
  const detect = async (): Promise<void> => {
    if (isDetecting) return;
    const before = cityNow();
    try {
      const city = await asyncDispatch(LocationActions.fetchCurrentCity());
      if (typeof city === 'string' && cityNow() === before) setCity(city);
    } catch {
      // The user has been told.
    }
  };
  return { isDetecting, setCity, detect };
};
