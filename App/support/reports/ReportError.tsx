import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { WithAccount } from '../../accounts/WithAccount';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { useLeave } from '../../navigation/useLeave';
import { generateHaptic } from '../../platform/device/haptics';
import { showAlert } from '../../platform/views/alert';
import { Metrics } from '../../Themes/Metrics';
import { getEffectiveId } from '../../tenders/records/recordHelpers';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { DateField } from '../../ui/form/DateField';
import { useFields } from '../../ui/form/useFields';
import { ScreenView } from '../../ui/ScreenView';
import { AFTER_LAST_KEY_MS } from '../../ui/useLater';
import {
  type ErrorValues,
  errorProblems,
  errorReport,
  isUnchanged,
  shownValues,
} from './errorReport';
import { NameField } from './NameField';
import ReportMissingActions from './reportMissingSlice';
import { useNameSearch } from './useNameSearch';

const AS_TYPED = { autoCorrect: false, autoCapitalize: 'none' } as const;

const ErrorForm = () => {
  const { item, tenderMode, onSuccessCb } = useRoute<RouteProp<RootParams, 'ReportError'>>().params;
  const dispatch = useDispatch();
  const [shown] = useState(() => shownValues(item, tenderMode, Date.now()));
  const form = useFields<ErrorValues>(shown, {
    problemsOf: errorProblems,
    name: `errors in ${getEffectiveId(item)}`,
  });
  const authorities = useNameSearch('authority', AFTER_LAST_KEY_MS);
  const leave = useLeave(0, onSuccessCb);
  useEffect(
    () => () => {
      dispatch(ReportMissingActions.restore());
    },
    [dispatch],
  );

  const cancel = () => {
    form.forget();
    rootNavigation.goBack();
  };
  const report = () => {
    if (isUnchanged(shown, form.values)) {
      generateHaptic('notification');
      showAlert('Corvanite', 'Please update the fields above having errors to report request.', [
        { text: 'Close' },
      ]);
      return;
    }
    Keyboard.dismiss();
    const isSent = form.submit(
      (values) => asyncDispatch(ReportMissingActions.reportError(errorReport(item, values))),
      leave,
    );
    if (!isSent) generateHaptic('notification');
  };

  const text = (name: keyof ErrorValues) => ({
    ...AS_TYPED,
    ...form.field(name),
    onFocus: authorities.close,
  });
  const date = (name: 'openingDate' | 'closingDate') => ({
    value: Number(form.values[name]),
    onChange: (time: number | '') => form.change({ [name]: String(time) }),
  });
  return (
    <ScreenView
      isWaiting={form.isWaiting}
      floatingFoooter={
        <FootBar
          buttons={[
            { text: 'Cancel', isOutlined: true, onPress: cancel },
            { text: 'Report', isBusy: form.isBusy, onPress: report },
          ]}
          refusal={form.refusal}
        />
      }
    >
      <View style={styles.fields}>
        <NameField
          {...text('authority')}
          boxStyle={styles.twoLines}
          label="Authority"
          mandatory
          multiline
          search={authorities}
        />
        <CustomTextBox {...text('sourceTenderId')} label="Tender ID" mandatory />
        <CustomTextBox {...text('location')} label="Location" />
        <CustomTextBox {...text('tenderAmount')} inputMode="numeric" label="Tender Amount" />
        <CustomTextBox {...text('emd')} inputMode="numeric" label="EMD" />
        <DateField {...date('openingDate')} label="Opening Date" />
        <DateField {...date('closingDate')} label="Closing Date" />
        <CustomTextBox {...text('remarks')} autoFocus label="Remarks" multiline />
      </View>
    </ScreenView>
  );
};

/** Takes the details of a tender as they should be. */
export const ReportError = () => (
  <WithAccount style={styles.fields}>{() => <ErrorForm />}</WithAccount>
);

const styles = StyleSheet.create({
  fields: { padding: Metrics.doubleBasePadding },
  twoLines: { height: 62 },
});
