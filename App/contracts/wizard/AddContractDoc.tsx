/*
 * Renders the last step of the contract wizard: documents, company and contact details, and the
 * button that publishes. useDocumentsForm holds the values, errors and flags, and fieldsOf turns
 * them into the props of each text box. Publish calls the hook, and once isPublished is set
 * PublishedView appears, which gets the contract and a handler to close it. That view stands
 * beside the ScreenView and not within it, so the lock on the form does not reach it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { RootParams } from '../../navigation/routes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { GstTextBox } from '../../ui/form/GstTextBox';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { TitledCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import { DocumentPanels } from './DocumentPanels';
import { isNeeded, type TextField } from './documentsForm';
import { PublishedView } from './PublishedView';
import { type DocumentsFormState, useDocumentsForm } from './useDocumentsForm';
import { MANAGE_CONTRACTS, useWizardTitle } from './useWizardTitle';

/**
 * Works in two steps: it takes the state once per render and gives back a function that makes the
 * props for one field. For 'gstNumber' these are form.gstNumber as the value, errors.gstNumber as
 * the error and a change handler that calls type with 'gstNumber'. A field can be edited only if
 * isEditable allows it and nothing is being saved.
 */
const fieldsOf =
  ({ form, errors, isBusy, isEditable, type }: DocumentsFormState) =>
  (field: TextField, label: string, placeholder: string) => ({
    label,
    placeholder,
    value: form[field],
    mandatory: isNeeded(field),
    error: errors[field],
    hasError: errors[field] !== undefined,
    editable: isEditable(field) && !isBusy,
    // Keeps the field's name, so the text box passes on just its text.
    onChange: (text: string) => type(field, text),
  });

/** The last step: documents, the company and whom to contact. Then the contract is published. */
export const AddContractDoc = () => {
  // The number of steps below is read with an optional access, so a route without params counts as
  // a new contract with 4 steps.
  const { params } = useRoute<RouteProp<RootParams, 'AddContractDoc'>>();
  // This is step 3, after AddContract, which gives 2 to the same hook.
  useWizardTitle(3, params);
  // Takes no params, unlike the form of the step before.
  const state = useDocumentsForm();
  // Two flags with separate uses: isBusy locks the content and the fields, while isPublishing
  // alone marks the Publish button as busy.
  const { isBusy, isPublishing } = state;
  // Made anew at each render, so the fields show the current values and errors.
  const field = fieldsOf(state);
  return (
    <>
      <ScreenView
        isWaiting={state.isWaiting}
        floatingFoooter={
          <FootBar buttons={[{ text: 'Publish', isBusy: isPublishing, onPress: state.publish }]} />
        }
      >
        {/* What is changed during the save would not go along. */}
        <View pointerEvents={isBusy ? 'none' : 'auto'} style={styles.content}>
          <TitledCard title="Contract Documents">
            <Text style={styles.hint}>
              Contracts with Documents & pictures attached related to the Work Requirements, get 70%
              more responses.
            </Text>
            <DocumentPanels state={state} />
          </TitledCard>
          <TitledCard title="Company Details">
            <View>
              <GstTextBox
                {...field('gstNumber', 'GST (For verification)', 'Enter your gst number')}
                gstState={state.gstState}
              />
              <CustomTextBox
                {...field('companyName', 'Company Name', 'Enter company name')}
                lead={
                  <View style={styles.mark}>
                    <Icon fill={Colors.subText} name="ContractDocumentTypes" width={18} />
                  </View>
                }
              />
            </View>
          </TitledCard>
          <TitledCard title="Contact Details">
            <View>
              <CustomTextBox {...field('contactName', 'Contact Name', 'Enter contact name')} />
              <CustomPhoneBox
                {...field('contactNumber', 'Contact Number', 'Enter 10 digit mobile number')}
                countryCode="+91"
              />
              <CustomTextBox
                {...field('contactEmail', 'Contact Email', 'Enter contact email address')}
                autoCapitalize="none"
                inputMode="email"
              />
              <CustomTextBox {...field('siteAddress', 'Site Address', 'Enter site address')} />
            </View>
          </TitledCard>
        </View>
      </ScreenView>
      {/* Its buttons lead on, also while another contract is sent. */}
      <PublishedView
        contract={state.contract}
        isVisible={state.isPublished}
        onClose={state.closePublished}
        // A new contract begins with the welcome screen.
        steps={params?.page === MANAGE_CONTRACTS ? 3 : 4}
      />
    </>
  );
};

/**
 * The padding at the end of the content leaves room below the last card.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Metrics.doubleBasePadding },
  hint: { ...Fonts.make({ size: 13 }), lineHeight: 19, color: Colors.subText },
  mark: { alignItems: 'center' },
});
