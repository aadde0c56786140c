/*
 * Shows the rating prompt in a modal while the store asks for it, and leads the user from the
 * question to an answer. A rating of 1 to 3 opens a comment box with a submit button. A 4 or 5
 * starts a countdown that sends the answer by itself. `useRating` holds the answer and closes the
 * prompt once it is sent; refusing closes it here.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { isClosingOverlays } from '../../platform/layers/layers';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { TextLink } from '../../ui/buttons/TextLink';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { Modal } from '../../ui/sheets/Modal';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import { RatingFaces } from './RatingFaces';
import RatingActions from './ratingSlice';
import { isHappy, QUESTION, RATING_TEXTS } from './ratingTexts';
import { StoreCountdown } from './StoreCountdown';
import { useRating } from './useRating';

/**
 * Minimum heights: the comment box gets 70 more, and longer texts can still stretch the sheet.
 */
const HEIGHT = 350;
const HEIGHT_WITH_COMMENT = 420;

const Prompt = ({ onRefuse }: { readonly onRefuse: () => void }) => {
  // What is on the sheet follows from `rating` and `error`. A failed happy rating swaps the
  // countdown for the submit button and the way out, so that the user can retry or leave.
  const { rating, comment, answer, isBusy, isWaiting, error, send } = useRating();
  const { title, subtitle } = rating ? RATING_TEXTS[rating] : QUESTION;
  // No rating yet is neither happy nor in want of a comment: just the question, the faces and
  // "Maybe next time" are shown.
  const isCommentWanted = rating !== undefined && !isHappy(rating);
  const submit = () => {
    Keyboard.dismiss();
    void send();
  };
  if (isWaiting) return <Loading />;
  return (
    <View style={[styles.sheet, { minHeight: isCommentWanted ? HEIGHT_WITH_COMMENT : HEIGHT }]}>
      <View aria-live="polite" style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <RatingFaces onSelect={(chosen) => answer({ rating: chosen })} selected={rating} />
      {isCommentWanted && (
        <View style={styles.comment}>
          <CustomTextBox
            isLabelHidden
            label="Comment"
            multiline
            onChange={(text) => answer({ comment: text })}
            placeholder="Enter your comment"
            value={comment}
          />
        </View>
      )}
      {error && (
        <Text aria-live="polite" style={formStylesheet.errorBlock}>
          {error}
        </Text>
      )}
      {isHappy(rating) && !error && <StoreCountdown onEnd={send} />}
      {(isCommentWanted || error) && (
        <Button isBusy={isBusy} onPress={submit} style={styles.submit} text="Submit" />
      )}
      {(!isHappy(rating) || error) && <TextLink onPress={onRefuse} text="Maybe next time" />}
    </View>
  );
};

/** Asks now and then how the user likes the app, and no more once it was closed without an answer. */
export const RatingPrompt = () => {
  const dispatch = useDispatch();
  // A file preview hides the prompt without touching the flag in the store, so the prompt comes up
  // once the preview is gone.
  const isVisible = useSelector(
    ({ rating, misc }: AppState) => rating.ratePopupVisible && !misc.showFilePreviewOverlay,
  );
  // Shared by the link, the back button and the backdrop. The flag set for a real refusal is the
  // one `canShowRateDialog` looks at, which keeps the prompt away from then on.
  const refuse = () => {
    // Whoever is called away hasn't said no.
    if (!isClosingOverlays()) dispatch(LoginActions.setIsFirstTimeRatingShown(true));
    // Needed in both cases, since visibility comes from the store. Without a second argument this
    // also clears the event that caused the prompt.
    dispatch(RatingActions.setRatePopupVisibility(false));
  };
  return (
    <Modal
      animationType="fade"
      applyAppGradient={false}
      height="auto"
      label="Rate the app"
      onBackButtonPress={refuse}
      onBackdropPress={refuse}
      visible={isVisible}
    >
      <Prompt onRefuse={refuse} />
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 16,
    padding: Metrics.doubleBasePadding,
    backgroundColor: Colors.white,
  },
  texts: { alignItems: 'center', gap: 6 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 22 }),
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  subtitle: { ...Fonts.make({ size: 16 }), textAlign: 'center', color: Colors.subText },
  comment: { alignSelf: 'stretch' },
  submit: { alignSelf: 'stretch' },
});
