/*
 * Lays out the company form: a header that leaves it, a box for each field that the form state
 * lists, and a foot bar that submits and shows a refusal. The state and the rules live in the form
 * hook; this component only hands them on to the boxes.
 */
import { StyleSheet, View } from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { ScreenView } from '../../ui/ScreenView';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { useNameTables } from '../useNameTables';
import { CompanyBox } from './CompanyBox';
import { useCompanyForm } from './useCompanyForm';

/** What the profile tells of the company; at home its GST number fills in the most of it. */
export const CompanyForm = ({ onClose }: { readonly onClose: () => void }) => {
  // Asked for once here and shared, so that the boxes don't each ask for the tables themselves.
  const tables = useNameTables();
  const form = useCompanyForm(onClose);
  const { shown, fields, submit, leave } = form;
  return (
    <ScreenView
      isWaiting={fields.isWaiting}
      floatingFoooter={
        <FootBar
          buttons={[{ text: 'Submit', isBusy: fields.isBusy, onPress: submit }]}
          refusal={fields.refusal}
        />
      }
      floatingHeader={<SheetHeader onClose={leave} title="Add Company Overview" />}
    >
      <View style={styles.fields}>
        {shown.map((name) => (
          <CompanyBox form={form} key={name} name={name} tables={tables} />
        ))}
      </View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({ fields: { padding: Metrics.doubleBasePadding } });
