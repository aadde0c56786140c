/*
 * Warns the user before a deletion goes on, with a picture, the list of effects and two buttons.
 * It keeps no state and sends nothing: each way out calls back to the parent, which picks the next
 * page. The header and the button bar come from DeletionPage.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { DeletionPage } from './DeletionPage';

/**
 * Each sentence is also the React key of its row, so no two may be the same.
 */
const EFFECTS = [
  'Log out from all the devices',
  'Permanently remove all your tender preferences',
  'All the notifications will be terminated',
];

interface Props {
  /**
   * Called from the header. It is separate from onCancel so that the parent can treat the two ways
   * out differently; DeleteAccount records an event only for the button.
   */
  readonly onBack: () => void;
  readonly onCancel: () => void;
  readonly onDelete: () => void;
}

/** Says what the deletion does. */
export const ConfirmationPage = ({ onBack, onCancel, onDelete }: Props) => (
  <DeletionPage
    buttons={[
      { text: 'Cancel', onPress: onCancel },
      { text: 'Delete', isOutlined: true, onPress: onDelete },
    ]}
    onBack={onBack}
  >
    <View style={styles.picture}>
      <Icon height={170} name="DeleteAccount" width={183} />
      <Icon name="ExclamationDeleteAccount" style={styles.exclamation} width={40} />
    </View>
    <Text role="heading" style={styles.heading}>
      Are you sure?
    </Text>
    <Text style={styles.text}>Deleting account will do the following:</Text>
    <View role="list" style={styles.effects}>
      {EFFECTS.map((effect) => (
        <View key={effect} role="listitem" style={styles.effect}>
          <Icon fill="rgba(22, 50, 92, 0.4)" name="Tick" style={styles.tick} width={10} />
          <Text style={[styles.text, styles.effectText]}>{effect}</Text>
        </View>
      ))}
    </View>
  </DeletionPage>
);

/**
 * The exclamation mark is laid over the picture and takes up no room of its own. In a row,
 * effectText follows text in the style list, so its left alignment wins over the centring.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 16 },
  exclamation: { position: 'absolute', top: 4, right: 8 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    marginBottom: 8,
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  text: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.darkSlateBlueAlpha80,
  },
  effects: { alignSelf: 'center', gap: 12, marginTop: 20 },
  effect: { flexDirection: 'row', gap: 10 },
  tick: { marginTop: 5 },
  effectText: { flexShrink: 1, textAlign: 'left' },
});
