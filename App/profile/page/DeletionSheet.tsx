/*
 * Asks a question and, if the user agrees, runs the removal that came with it. A Deletion holds
 * both the words and the work, so the sheet needs to know nothing of what is removed. It is open
 * while `deletion` is set, and the owner closes it by setting that to undefined in `onClose`.
 * Question runs the removal through useSubmit, which also supplies the busy state and the error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useSubmit } from '../../ui/form/useSubmit';
import { Picture } from '../../ui/Picture';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';

/** Something that the user wants to remove from the profile. */
export interface Deletion {
  readonly title: string;
  readonly question: string;
  /**
   * Has to reject when the removal fails; a failure kept inside would pass for success and close
   * the sheet.
   */
  readonly remove: () => Promise<unknown>;
}

interface Props {
  readonly deletion?: Deletion;
  readonly onClose: () => void;
}

/**
 * Both props are required here, because it is mounted only once there is something to ask.
 */
const Question = ({ deletion, onClose }: Required<Props>) => {
  const { isBusy, error, submit } = useSubmit();
  const remove = () => submit(deletion.remove, onClose);
  return (
    <View style={styles.sheet}>
      <SheetHeader onClose={onClose} title={deletion.title} />
      <View style={styles.body}>
        <Picture name="deleteOffering" width={56} />
        <Text style={styles.question}>{deletion.question}</Text>
        <Text aria-live="polite" style={formStylesheet.errorBlock}>
          {error}
        </Text>
      </View>
      <FootBar buttons={[{ text: 'Delete', isBusy, onPress: remove }]} />
    </View>
  );
};

/** Asks before something is removed. It stays until that is done, and says why it wasn't. */
export const DeletionSheet = ({ deletion, onClose }: Props) => {
  // The last deletion that was asked about. A new one is taken over during the render, so React
  // renders again at once and the old words are not shown with the new question. The comparison
  // fails on that second pass, which ends it. Undefined is passed over, so closing leaves the last
  // one in place.
  const [shown, setShown] = useState(deletion);
  // The sheet keeps its text while it leaves the screen.
  if (deletion && deletion !== shown) setShown(deletion);
  return (
    <Modal
      applyAppGradient={false}
      height="auto"
      label={shown?.title}
      onBackButtonPress={onClose}
      visible={deletion !== undefined}
    >
      {shown && <Question deletion={shown} onClose={onClose} />}
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { minHeight: 300, backgroundColor: Colors.white },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: Metrics.doubleBasePadding,
  },
  question: {
    ...Fonts.make({ size: 15 }),
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.textBlack,
  },
});
