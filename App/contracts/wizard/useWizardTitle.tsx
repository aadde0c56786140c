import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

/** Where the steps were entered to change a contract that exists already. */
export const MANAGE_CONTRACTS = 'MANAGE_CONTRACTS';

interface Edited {
  readonly page?: string;
  readonly contractId?: string;
}

const STEPS = 3;

/** Says in the header of a step what is being made, and how far that is. */
export const useWizardTitle = (step: number, { page, contractId }: Edited = {}): void => {
  const { setOptions } = useNavigation();
  const edited = ['Edit Contract', ...(contractId ? [contractId] : [])].join(' - ');
  const title = page === MANAGE_CONTRACTS ? edited : 'New Contract';
  useLayoutEffect(() => {
    setOptions({
      title,
      headerRight: () => (
        <Text style={styles.step}>
          Step {step} of {STEPS}
        </Text>
      ),
    });
  }, [setOptions, step, title]);
};

const styles = StyleSheet.create({
  step: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.white },
});
