/*
 * Draws a rewarded step as the server describes it, with its texts, icon and colours. The type of
 * the action decides what follows: a field for an answer, a button that opens a screen, or nothing
 * more. An answer is checked, turned into a change of the profile and saved; then the account is
 * loaded again, since it carries the steps on offer. RewardBanner chooses the step and mounts this
 * anew when its type changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import LoginActions from '../../accounts/loginSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import ProfileActions from '../../profile/profileSlice';
import { PROFILE } from '../../profile/profileTypes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { TenderMode } from '../../tenders/tenderModes';
import { Button } from '../../ui/buttons/Button';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { useSubmit } from '../../ui/form/useSubmit';
import { Icon, isIconName } from '../../ui/Icon';
import { Shake } from '../../ui/Shake';
import { Text } from '../../ui/text/Text';
import { cardFrame } from '../cards/cardFrame';
import { openRewardScreen } from './openRewardScreen';
import { answerOf, isAnswerValid, type RewardInfo, rewardText } from './rewardEvents';

interface Props {
  readonly info: RewardInfo;
  readonly tenderMode: TenderMode;
}

/**
 * The name of the icon comes from the server, so one that the app doesn't have draws nothing, not
 * even the frame. A size that is left out becomes 20.
 */
const RewardIcon = ({ bannerIconDto }: RewardInfo) => {
  const { iconName = '', height = 20, width = 20, backgroundColor } = bannerIconDto ?? {};
  return isIconName(iconName) ? (
    <View style={styles.iconFrame}>
      <Icon fill={backgroundColor} height={height} name={iconName} width={width} />
    </View>
  ) : null;
};

/** Asks for the answer in the banner itself. */
const AnswerForm = ({ info }: Pick<Props, 'info'>) => {
  const { action, placeHolderText = '' } = info;
  const [answer, setAnswer] = useState('');
  // The next question may stand in its place.
  const { isBusy, error, setError, refuse, refusals, submit } = useSubmit({ stays: true });
  // Runs for the button and for the return key alike. Checking comes first, so that an invalid
  // answer never reaches the profile.
  const save = () => {
    if (!isAnswerValid(answer, info)) {
      setError(action?.validationMessage);
      // Without a message, it shakes all the same.
      refuse();
      return;
    }
    const change = answerOf(answer, info);
    // Steps without a changeOf rule, such as PREFERENCE_EMD, have no field of the profile to
    // change; nothing is sent for them, even if the server offers them with an input.
    if (!change) return;
    const request = ProfileActions.profileRequest(change, undefined, true);
    // The order matters: the account is loaded after the profile is saved, or it would still offer
    // the step just done. If saving fails, the error passes through to useSubmit and the account
    // isn't loaded. If only the loading fails, that is swallowed, because the answer has been
    // saved by then and must not be reported as refused.
    const send = async () => {
      await whileSaved(ofPerson(PROFILE), () => asyncDispatch(request));
      // The account then offers the next step.
      await asyncDispatch(LoginActions.getRoleDetail()).catch(() => {});
    };
    void submit(send, () => setAnswer(''));
  };
  return (
    <Shake refusals={refusals}>
      <View style={styles.form}>
        <View style={styles.field}>
          <CustomTextBox
            autoCapitalize="words"
            autoCorrect={false}
            clearButtonMode="while-editing"
            editable={!isBusy}
            error={error}
            hasError={Boolean(error)}
            hasTextFieldBottomPadding={false}
            isLabelHidden
            label={placeHolderText}
            onChange={(text) => {
              // Typing takes back the message, which was about the former text.
              setAnswer(text);
              setError(undefined);
            }}
            onSubmitEditing={save}
            placeholder={placeHolderText}
            value={answer}
          />
        </View>
        <Button
          isBusy={isBusy}
          onPress={save}
          style={styles.button}
          text={action?.actionButtonText ?? ''}
        />
      </View>
    </Shake>
  );
};

/** Offers a step that earns the user something. */
export const Banner = ({ info, tenderMode }: Props) => {
  // The operator || in the colours below lets an empty text from the server fall back to yellow as
  // well, which ?? would not.
  const { action, borderColor, backgroundColor } = info;
  // The empty object stands in for a missing action or actionMeta, so that both names are merely
  // undefined; openRewardScreen accepts that and opens nothing.
  const { screen, screenAction } = action?.actionMeta ?? {};
  return (
    <View
      style={[
        styles.card,
        {
          borderColor: borderColor || Colors.warningYellow,
          backgroundColor: backgroundColor || Colors.warningYellowLight,
        },
      ]}
    >
      <View style={styles.coin}>
        <Icon height={22} name="RewardCoin" width={26} />
      </View>
      <View style={styles.line}>
        <RewardIcon {...info} />
        <View style={styles.texts}>
          <Text style={styles.title}>{rewardText(info.bannerTitle, tenderMode)}</Text>
          <Text style={styles.subtitle}>{rewardText(info.bannerSubTitle, tenderMode)}</Text>
        </View>
      </View>
      {action?.actionType === 'INPUT' && <AnswerForm info={info} />}
      {action?.actionType === 'NAVIGATION' && (
        <Button
          onPress={() => openRewardScreen(screen, screenAction)}
          style={styles.single}
          text={action.actionButtonText ?? ''}
        />
      )}
    </View>
  );
};

/**
 * The coin is placed outside the flow, so the line has to leave room for it. Measured from the
 * inner right edge, the coin reaches from 8 to 34 (8 + 26), while the texts end at 38 (14 of the
 * card and 24 of the line), which leaves 4 between them.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 12,
    padding: 14,
    borderWidth: 1,
  },
  coin: { position: 'absolute', top: 6, right: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 24 },
  iconFrame: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.accentBlue,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.make({ weight: 'Bold', size: 15 }), lineHeight: 20, color: Colors.textBlack },
  subtitle: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.textBlack },
  form: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  field: { flex: 1 },
  button: { minWidth: 80, paddingHorizontal: 12 },
  single: { alignSelf: 'flex-end' },
});
