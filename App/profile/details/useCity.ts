import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { FieldsState } from '../../ui/form/useFields';
import LocationActions from '../location/locationSlice';
import type { PersonalDetails } from './personalDetails';

/** Fills in where the phone is; what the user picks meanwhile stays. */
export const useCity = ({ values, change }: FieldsState<PersonalDetails>) => {
  const isDetecting = useSelector(({ location }: AppState) => location.isFetchingCity);
  const detect = async (): Promise<void> => {
    if (isDetecting) return;
    try {
      const city = await asyncDispatch(LocationActions.fetchCurrentCity());
      if (city) change((now) => (now.city === values.city ? { city } : {}));
    } catch {
      // The user has been told.
    }
  };
  return { isDetecting, detect };
};
