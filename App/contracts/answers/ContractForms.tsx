/*
 * Shows the form that answers a contract, as a full-height modal that is visible while the store
 * holds a contractForm. ContractForms does the opening and closing and gives Answer two ways out,
 * one that just closes and one that closes with thanks. Answer draws the fields and the button
 * from useAnswer, and leaves by itself once it turns out that the contract needs no such answer.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { isRecordComing } from '../../tenders/items/askForRecord';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ContractForm } from '../../tenders/slice/tendersState';
import { FootBar } from '../../ui/FootBar';
import { ScreenView } from '../../ui/ScreenView';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import { AnswerBox } from './AnswerBox';
import { answerFields } from './answerFields';
import { useContractAnswers } from './contractAnswers';
import { thanksFor, useAnswer } from './useAnswer';

interface Props {
  readonly form: ContractForm;
  readonly onClose: () => void;
  readonly onSent: () => void;
}

/**
 * Holds the state of one form for one contract. The key that the parent gives it, such as "true
 * c1", mounts a new one when the contract or the kind of form changes, so nothing typed carries
 * over.
 */
const Answer = ({ form, onClose, onSent }: Props) => {
  const { item, isInterest } = form;
  const answer = useAnswer(form, onSent);
  const { isInterested, canCall } = useContractAnswers(item);
  // The form shows as waiting until the record is there, since the record may tell that the
  // contract has been answered.
  const isRead = useSelector((state: AppState) => !isRecordComing(state, item.contractId ?? ''));
  // Another form about the contract, or its record, may have been on its way when this one was opened.
  const isAnswered = isInterest ? isInterested : !canCall;
  // An answer that becomes known while this form is itself sending or waiting doesn't close it.
  const isDone = isAnswered && !answer.isBusy && !answer.isWaiting;
  // The parent makes a new onClose at every render. The effect event calls the latest one without
  // being a dependency, so the effect runs again only when isDone changes.
  const leave = useEffectEvent(onClose);
  // It also runs on mounting, so a form that has nothing left to ask leaves at once.
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);
  // Without a name the line above the fields is left out, and the note speaks of "The owner".
  const owner = item.contractorName ?? '';
  return (
    <ScreenView
      isWaiting={answer.isWaiting || !isRead}
      floatingFoooter={
        <FootBar
          buttons={[{ text: 'SUBMIT', isBusy: answer.isBusy, onPress: answer.submit }]}
          refusal={answer.refusal}
        />
      }
      floatingHeader={
        <SheetHeader
          onClose={onClose}
          title={isInterest ? 'Submit Interest' : `Contact ${owner.toUpperCase()}`}
        />
      }
    >
      <View style={[columns.form, styles.fields]}>
        {isInterest && owner ? <Text style={styles.owner}>{owner.toUpperCase()}</Text> : null}
        {answerFields(isInterest).map((name) => (
          <AnswerBox form={answer} isInterest={isInterest} key={name} name={name} />
        ))}
        <Text style={styles.note}>
          {owner || 'The owner'} will be able to call you during business hours, i.e. 9 AM to 8 PM
        </Text>
      </View>
    </ScreenView>
  );
};

/** The forms in which a business asks the owner of a contract for a call, or for the work. */
export const ContractForms = () => {
  const dispatch = useDispatch();
  // Undefined while no form is open, which is what hides the modal.
  const form = useSelector(({ tenders }: AppState) => tenders.contractForm);
  const [shown, setShown] = useState(form);
  // The sheet keeps its contract while it leaves the screen.
  if (form && form !== shown) setShown(form);
  const close = () => {
    Keyboard.dismiss();
    dispatch(TendersActions.closeContractForm());
  };
  // The form closes before the thanks open. Closing empties the store but not the local copy,
  // which still tells whether an interest or a call was sent.
  const thank = () => {
    close();
    dispatch(
      MiscActions.openStatusModal({
        title: thanksFor(shown?.isInterest),
        actionButtonText: 'OK',
        iconName: 'Thanks',
      }),
    );
  };
  // Visibility follows the store and the content follows the local copy, so the fields don't
  // vanish while the modal fades out. Before the first form is opened there is no copy and the
  // sheet is empty.
  return (
    <Modal
      animationType="fade"
      applyAppGradient={false}
      height="100%"
      isSafeArea
      label={shown?.isInterest ? 'Submit Interest' : 'Contact'}
      onBackButtonPress={close}
      visible={form !== undefined}
    >
      <View style={styles.sheet}>
        {shown && (
          <Answer
            form={shown}
            key={`${shown.isInterest} ${shown.item.contractId}`}
            onClose={close}
            onSent={thank}
          />
        )}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  fields: { padding: Metrics.doubleBasePadding },
  owner: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    marginBottom: Metrics.doubleBasePadding,
    lineHeight: 21,
    color: Colors.accentBlue,
  },
  note: {
    ...Fonts.make({ size: 13 }),
    marginTop: Metrics.baseMargin,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.subText,
  },
});
