import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { WithAccount } from '../../accounts/WithAccount';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { RootParams } from '../../navigation/routes';
import { useLeave } from '../../navigation/useLeave';
import { generateHaptic } from '../../platform/device/haptics';
import { Metrics } from '../../Themes/Metrics';
import { filterLists } from '../../tenders/filters/chips/filterText';
import {
  currentSelectedTenderTypeSelector,
  getSafeSeacrh,
} from '../../tenders/slice/tendersSelectors';
import { TENDER_ENTITY } from '../../tenders/tenderModes';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { useFields } from '../../ui/form/useFields';
import { ScreenView } from '../../ui/ScreenView';
import {
  labelOf,
  type MissingField,
  type MissingValues,
  missingFields,
  missingProblems,
  missingReport,
  NOTHING_TYPED,
} from './missingReport';
import { NameField } from './NameField';
import { recordMissing } from './recordMissing';
import ReportMissingActions from './reportMissingSlice';
import { useNameSearch } from './useNameSearch';

type Params = RootParams['ReportMissing'];

const settingsOf = (field: MissingField) =>
  field === 'tenderAmount' || field === 'contractAmount'
    ? ({ inputMode: 'tel' } as const)
    : ({ autoCapitalize: 'none' } as const);

interface Props {
  readonly params: Params;
  readonly onReset: () => void;
  readonly onSent: () => void;
}

const MissingForm = ({ params, onReset, onSent }: Props) => {
  const { tenderMode } = params;
  const { getState } = useStore<AppState>();
  const form = useFields<MissingValues>(NOTHING_TYPED, {
    problemsOf: missingProblems(tenderMode),
    name: `missing from ${tenderMode}`,
    thanks: 'Thank you for Update',
  });
  const authorities = useNameSearch('authority', 0);
  const countries = useNameSearch('country', 0);
  const searches = { authority: authorities, regionOrCountry: countries };
  const closeLists = () => {
    authorities.close();
    countries.close();
  };

  const reset = () => {
    form.forget();
    onReset();
  };
  const report = () => {
    Keyboard.dismiss();
    const isSent = form.submit(async (values) => {
      const { tenders } = getState();
      const tenderType = currentSelectedTenderTypeSelector(tenders);
      const { filter } = getSafeSeacrh(tenders, { tenderMode, tenderType });
      const body = missingReport(tenderMode, values, filterLists(filter));
      await asyncDispatch(ReportMissingActions.reportMissing(body));
      recordMissing('Reported', params);
    }, onSent);
    if (!isSent) generateHaptic('notification');
  };

  return (
    <ScreenView
      isWaiting={form.isWaiting}
      floatingFoooter={
        <FootBar
          buttons={[
            { text: 'Reset', isOutlined: true, isDisabled: form.isBusy, onPress: reset },
            { text: 'Report', isBusy: form.isBusy, onPress: report },
          ]}
          refusal={form.refusal}
        />
      }
    >
      <View style={styles.fields}>
        {missingFields(tenderMode).map((name) => {
          const field = {
            autoCorrect: false,
            ...settingsOf(name),
            ...form.field(name),
            ...labelOf(name, tenderMode),
            onFocus: closeLists,
          };
          return name === 'authority' || name === 'regionOrCountry' ? (
            <NameField
              {...field}
              autoFocus={name === 'authority'}
              key={name}
              search={searches[name]}
            />
          ) : (
            <CustomTextBox {...field} key={name} />
          );
        })}
      </View>
    </ScreenView>
  );
};

/** Takes what is known of a tender or a result that the list lacks. */
export const ReportMissing = () => {
  const { params } = useRoute<RouteProp<RootParams, 'ReportMissing'>>();
  const { tenderMode, onSuccessCb } = params;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [round, setRound] = useState(0);
  const leave = useLeave(0, onSuccessCb);
  useLayoutEffect(() => {
    navigation.setOptions({ title: `Report missing ${TENDER_ENTITY()[tenderMode].singular} ` });
  }, [navigation, tenderMode]);
  const [opened] = useState(params);
  useEffect(() => {
    recordMissing('Initiated', opened);
    return () => {
      dispatch(ReportMissingActions.restore());
    };
  }, [dispatch, opened]);
  const reset = useCallback(() => {
    Keyboard.dismiss();
    setRound((before) => before + 1);
  }, []);
  return (
    <WithAccount style={styles.fields}>
      {() => <MissingForm key={round} onReset={reset} onSent={leave} params={params} />}
    </WithAccount>
  );
};

const styles = StyleSheet.create({ fields: { padding: Metrics.doubleBasePadding } });
