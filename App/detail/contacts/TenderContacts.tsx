/*
 * Shows the contact box in one of three states, chosen by access: a hidden field, a sign-in link
 * or the contacts themselves. The contacts come from contactsOf and are drawn as facts, then
 * e-mail addresses, then more facts, with the packaged tenders last. Contract modes get their own
 * sign-in text and no packaged tenders.
 */
import { StyleSheet } from 'react-native';
import { initiateLogin } from '../../accounts/loginGate';
import { LOGIN_MESSAGE, LOGIN_MESSAGE_CONTRACT } from '../../core/Constants';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { isAnyContractMode, type TenderMode } from '../../tenders/tenderModes';
import { Text } from '../../ui/text/Text';
import { BoxLink } from '../frame/BoxLink';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { HideDetailField } from '../frame/HideDetailField';
import { contactsOf } from './contactsOf';
import { DetailEmails } from './DetailEmails';
import { PackagedTenders } from './PackagedTenders';

const TITLE = 'Contact';

/**
 * The registration value is stored before the login starts, so it is already in the store when
 * initiateLogin runs.
 */
const signIn = () => {
  appStore().dispatch(MiscActions.setRegistrationCtValue('Contact'));
  initiateLogin();
};

/**
 * Takes only the mode, as nothing of the record is shown to somebody who is signed out.
 */
const SignInForContacts = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isOfContract = isAnyContractMode(tenderMode);
  return (
    <DetailBox title={TITLE}>
      <BoxLink onPress={signIn} text={isOfContract ? LOGIN_MESSAGE_CONTRACT : LOGIN_MESSAGE} />
      {isOfContract && (
        <Text style={styles.hint}>
          You can submit interest and the contract owner will contact you.
        </Text>
      )}
    </DetailBox>
  );
};

/** Who published the record, under which numbers, and how to reach them. */
export const TenderContacts = ({ record, tenderMode, access }: BoxProps) => {
  // Both early returns stand before contactsOf, so contact data is not even gathered for a reader
  // who may not see it. Any other access value gets the full box.
  if (access === 'walled') return <HideDetailField title="Tender Contacts" />;
  if (access === 'signedOut') return <SignInForContacts tenderMode={tenderMode} />;
  const { above, emails, below } = contactsOf(record, tenderMode);
  // The default covers a record without the list, so that its length can be read below.
  const { packageSummaries = [] } = record;
  return (
    <DetailBox title={TITLE}>
      <Facts facts={above} />
      {emails && <DetailEmails {...emails} />}
      <Facts facts={below} />
      {packageSummaries.length > 0 && !isAnyContractMode(tenderMode) && (
        <PackagedTenders tenderMode={tenderMode} tenders={packageSummaries} />
      )}
    </DetailBox>
  );
};

const styles = StyleSheet.create({
  hint: { ...Fonts.make({ size: 13 }), lineHeight: 19, color: Colors.textBlack },
});
