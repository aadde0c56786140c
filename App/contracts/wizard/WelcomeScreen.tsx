/*
 * Introduces contracts with a few pictured reasons and starts a new one on "Continue". The press
 * first empties the contract info in the store, then passes the login gate, whose callback records
 * the creation and opens the category step.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { Picture, type PictureName } from '../../ui/Picture';
import { Text } from '../../ui/text/Text';
import ContractActions from '../contractSlice';
import { recordCreation } from './wizardEvents';

/**
 * The picture's name is also the React key, so each picture can stand here only once.
 */
const REASONS: readonly (readonly [PictureName, string])[] = [
  ['publishContract', 'Publish your Contracts for free'],
  ['chooseCategories', 'Choose your business categories'],
  ['getContact', 'Get Verified Responses'],
  ['manageContract', 'Connect with many SMEs'],
];

/** Introduces the marketplace, and starts a new contract. */
export const WelcomeScreen = () => {
  const { params } = useRoute<RouteProp<RootParams, 'WelcomeScreen'>>();
  const dispatch = useDispatch();
  const start = () => {
    // Comes before the gate, so the new contract doesn't start with what an earlier one left in
    // the store. It is emptied even if the login is then given up.
    dispatch(ContractActions.emptyContractInfo());
    // Recording and navigation wait in the callback, so neither happens unless the gate calls it.
    checkAndInitiateLogin(() => {
      // The route may come without params; the creation is then recorded under "home".
      recordCreation(params?.screen ?? 'home');
      // `SelectCategory` hands this `page` on to its own hooks.
      rootNavigation.navigate('SelectCategory', { page: 'welcomeScreen' });
    });
  };
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          Welcome To Contracts
        </Text>
        <Picture name="welcomeContract" width={150} />
        <View style={styles.reasons}>
          {REASONS.map(([picture, text]) => (
            <View key={picture} style={styles.reason}>
              <Picture name={picture} width={40} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <FootBar buttons={[{ text: 'Continue', icon: 'ForwardArrow', onPress: start }]} />
    </View>
  );
};

/**
 * `flexGrow` lets short content fill the screen and stand in the middle, while longer content
 * scrolls. `flexShrink` makes a long reason wrap beside its picture instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 22 }),
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  reasons: { gap: Metrics.doubleBaseMargin, maxWidth: '100%' },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { ...Fonts.make({ size: 16 }), flexShrink: 1, lineHeight: 22, color: Colors.textBlack },
});
