import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import LoginActions from '../loginSlice';

/** Whether a number belongs to another account, whose data the change would erase. */
export const useOwnerCheck = (mobile: string) => {
  const isExisting = useSelector(({ login }: AppState) => login.existingUserFlag);
  /** The number that the server has answered for; the answer holds for no other. */
  const [checked, setChecked] = useState<string>();
  return {
    isTaken: checked === mobile && isExisting,
    /** Gives no answer when the server gave none. */
    ask: async (number: string): Promise<boolean | undefined> => {
      if (checked === number) return isExisting;
      try {
        const isTaken = await asyncDispatch(LoginActions.checkExistingUser(number));
        setChecked(number);
        return isTaken;
      } catch {
        return undefined;
      }
    },
  };
};
