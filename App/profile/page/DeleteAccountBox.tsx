/*
 * Offers the way to delete the account and, beside it, a chat with support. Nothing is deleted
 * here: the button only goes to the screen for it. EditProfile shows this card on iOS alone, as
 * the last of its sections.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_NAMES } from '../../core/Constants';
import { rootNavigation } from '../../navigation/rootNavigation';
import { openSupportChat } from '../../support/openSupportChat';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { TitledCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';

/**
 * Needs neither props nor hooks, so it stands outside the component. The details passed along name
 * the profile as the screen on which the chat was asked for.
 */
const chat = () => openSupportChat({ Screen: SCREEN_NAMES.PROFILE, 'Flow action': 'Clicked' });

/** On an iPhone the way out must stand where the profile is. */
export const DeleteAccountBox = () => (
  <TitledCard title="Delete Account">
    <Text style={styles.text}>Not finding Corvanite Useful?</Text>
    <View style={styles.buttons}>
      <Button
        isOutlined
        onPress={() => rootNavigation.navigate('DeleteAccount')}
        style={styles.button}
        text="Delete Account"
      />
      <Button onPress={chat} style={styles.button} text="Chat With Us" />
    </View>
  </TitledCard>
);

const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 14 }), color: Colors.textBlack },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
