import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Where the steps were entered to change a contract that exists already. */
export const MANAGE_CONTRACTS = 'MANAGE_CONTRACTS';

interface Edited {
  readonly page?: string;
  readonly contractId?: string;
}

/** The steps bear a title only while they change a contract. */
export const useWizardTitle = ({ page, contractId }: Edited = {}): void => {
  const { setOptions } = useNavigation();
  const title = ['Edit Contract', ...(contractId ? [contractId] : [])].join(' - ');
  useLayoutEffect(() => {
    setOptions({ title: page === MANAGE_CONTRACTS ? title : '' });
  }, [setOptions, page, title]);
};
