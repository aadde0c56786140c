import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { IconButton } from '../../ui/buttons/IconButton';
import { TextLink } from '../../ui/buttons/TextLink';
import { FootBar } from '../../ui/FootBar';
import { Form, type FormHandle } from '../../ui/form/AppForm';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useSubmit } from '../../ui/form/useSubmit';
import { HeaderBar } from '../../ui/HeaderBar';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { Shake } from '../../ui/Shake';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import { Location, type LocationHandle } from '../location/Location';
import ProfileActions from '../profileSlice';
import { type DetailsMode, formConfig } from './formConfig';
import { cleaned, type PersonalDetails, personalDetails } from './personalDetails';
import { useCity } from './useCity';

interface Props {
  readonly account: RoleDetail;
  readonly mode: DetailsMode;
  readonly title?: string;
  readonly onLeave: () => void;
  /** For a form that may be closed without saving: takes the place of the way back. */
  readonly onClose?: () => void;
}

const EmailHint = () => (
  <View style={styles.hint}>
    <Icon fill={Colors.yellowDark} name="Star" width={16} />
    <Text style={styles.hintText}>
      Add <Text style={styles.bold}>Email Id</Text> to Get Regular Alerts On Your Email ID
    </Text>
  </View>
);

/** The personal part of the profile. */
export const ProfileDetails = ({
  account,
  mode,
  title = 'Profile Details',
  onLeave,
  onClose,
}: Props) => {
  const info = account.appUserInfoDto;
  const signInName = useSelector(({ otp }: AppState) => otp.mobile);
  const [known] = useState(() => personalDetails(account, signInName));
  const form = useRef<FormHandle<PersonalDetails>>(null);
  const locations = useRef<LocationHandle>(null);
  const isTested = useRef(false);
  const [refusals, setRefusals] = useState(0);
  const { isBusy, error, submit } = useSubmit();
  const { isDetecting, setCity, detect } = useCity(form, isTested);

  const save = () => {
    if (isBusy) return;
    Keyboard.dismiss();
    isTested.current = true;
    const read = form.current?.getValue();
    if (!read) return;
    if (!read.valid) {
      setRefusals(refusals + 1);
      return;
    }
    void submit(
      () => asyncDispatch(ProfileActions.profileRequest(cleaned(read.values), mode, true)),
      onLeave,
    );
  };
  // A new account can't do without, but who was told that the save failed may go.
  const leave = () => (error || mode === 'profile' ? onLeave() : save());
  const changeNumber = () => {
    onLeave();
    rootNavigation.navigate('ChangeMobileNumber', {
      accountMobile: { account: { mobile: known.mobile } },
    });
  };
  const config = formConfig({
    mode,
    known,
    form,
    showLocations: () => locations.current?.setVisible(true),
  });

  return (
    <Modal
      animationInTiming={250}
      animationOutTiming={250}
      applyAppGradient={false}
      backdropColor={Colors.clear}
      height="100%"
      isSafeArea={onClose !== undefined}
      label={title}
      onBackButtonPress={onClose ?? leave}
      visible
      // It hides the screen whose place it takes.
      width={onClose ? undefined : '100%'}
    >
      {!onClose && <HeaderBar onBack={leave} title={title} width="form" />}
      <View style={[columns.form, styles.screen]}>
        {onClose && <SheetHeader onClose={onClose} title={title} />}
        <ScreenView
          floatingFoooter={
            <Shake refusals={refusals}>
              <FootBar buttons={[{ text: 'Save', isBusy, onPress: save }]} />
            </Shake>
          }
        >
          {!known.email && <EmailHint />}
          <View style={styles.fields}>
            <Form
              config={config}
              ref={form}
              template={(fields) => (
                <>
                  {fields.companyName}
                  {fields.name}
                  {fields.email}
                  {fields.mobile}
                  {mode === 'profile' && !info?.loginEmail && (
                    <View style={styles.change}>
                      <TextLink isLink onPress={changeNumber} text="Change Mobile Number" />
                    </View>
                  )}
                  <View>
                    {fields.city}
                    <View style={styles.target}>
                      <IconButton
                        fill={isDetecting ? Colors.titleBlueAlpha50 : Colors.titleBlue}
                        label="Detect my city"
                        name="LocationTarget"
                        onPress={detect}
                        size={20}
                      />
                    </View>
                  </View>
                </>
              )}
              value={known}
            />
            <Text aria-live="polite" style={formStylesheet.errorBlock}>
              {error}
            </Text>
          </View>
        </ScreenView>
        <Location isSingleSelect onSelect={setCity} ref={locations} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: Colors.warningYellowLight,
  },
  hintText: { ...Fonts.make({ size: 13 }), flex: 1, lineHeight: 18, color: Colors.textBlack },
  bold: Fonts.make({ weight: 'Bold' }),
  fields: { padding: Metrics.doubleBasePadding },
  change: { alignItems: 'flex-end' },
  target: { position: 'absolute', top: 37, right: 12 },
});
