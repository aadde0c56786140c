import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly isBackOffered: boolean;
  readonly onEmail: () => void;
  readonly onBack: () => void;
}

/** The other way to sign in, and the way back from it. */
export const EmailChoice = ({ isBackOffered, onEmail, onBack }: Props) =>
  isBackOffered ? (
    <Button isOutlined onPress={onBack} style={styles.back} text="Back" />
  ) : (
    <View>
      <Text style={styles.or}>Or Continue With</Text>
      <Button isOutlined onPress={onEmail} text="Login with Email Id" />
    </View>
  );

const styles = StyleSheet.create({
  // Not in the middle, where the second press of a double one would lead back at once.
  back: { alignSelf: 'flex-start', marginTop: 20 },
  or: {
    ...Fonts.make({ size: 13 }),
    marginVertical: 16,
    textAlign: 'center',
    color: Colors.subText,
  },
});
