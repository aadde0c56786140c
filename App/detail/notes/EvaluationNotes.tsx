/*
 * Draws the box for evaluation notes on a detail page and decides who gets which content. The
 * fields come from the account in the store, by way of noteFieldsOf, and both contents are built
 * from that same list. Full access leads to OwnNotes, which edits and saves; any other access
 * shows the labels and hints with a button to sign in.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getBlogUrl } from '../../tenders/addresses/webPageAddresses';
import { Button } from '../../ui/buttons/Button';
import { IconButton } from '../../ui/buttons/IconButton';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { noteFieldsOf, type UserNoteField } from './noteFields';
import { OwnNotes } from './OwnNotes';

/**
 * Names both the box and the guide page that its icon opens.
 */
const TITLE = 'Evaluation Notes';

/**
 * Stands outside the component, as it needs nothing from the record or the props.
 */
const openGuide = () => rootNavigation.navigate('StaticPage', { url: getBlogUrl(), title: TITLE });

/** What a visitor could note after signing in. */
const Invitation = ({ fields }: { readonly fields: readonly UserNoteField[] }) => (
  <>
    {fields.map(({ key, label, placeHolder }) => (
      <View key={key}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.hint}>{placeHolder}</Text>
      </View>
    ))}
    <Button onPress={() => checkAndInitiateLogin()} style={styles.signIn} text="Sign In" />
  </>
);

/** What the user keeps in mind about a tender. Nobody else reads it. */
export const EvaluationNotes = ({ access, ...box }: BoxProps) => {
  // The fallback to {} stands outside the selector on purpose: made inside, it would be a new
  // object on each run, and useSelector would take that for a change. With no account,
  // noteFieldsOf({}) gives the default fields, so a visitor sees those.
  const fields = noteFieldsOf(
    useSelector(({ login }: AppState) => login.account?.appUserInfoDto) ?? {},
  );
  return (
    <DetailBox
      aside={
        <IconButton
          fill={Colors.accentBlue}
          label="About evaluation notes"
          name="Info"
          onPress={openGuide}
          size={20}
        />
      }
      title={TITLE}
    >
      {access === 'full' ? <OwnNotes {...box} fields={fields} /> : <Invitation fields={fields} />}
    </DetailBox>
  );
};

/**
 * The hint has the size and line height of the label and differs in colour alone.
 */
const styles = StyleSheet.create({
  label: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.darkSlateBlue },
  hint: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.subText },
  signIn: { alignSelf: 'flex-end', width: '48%' },
});
