/*
 * Lays out one or two groups of choices for a mode, each built from a filter descriptor whose
 * fixed values become the rows. A pressed row hands its entry to `open`, which turns the name into
 * a single filter and calls `openListAtHome` with it. The group by procurement source is left out
 * for GLOBAL_TENDERS, so only the type of contract remains there.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TenderCountEntry } from '../../core/countEntry';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import {
  getProcurementSourceFilter,
  getTypeOfContractFilter,
} from '../../tenders/filters/filterDescriptors';
import type { FilterDescriptor } from '../../tenders/filters/filterTypes';
import type { TenderMode } from '../../tenders/tenderModes';
import { useFootInset } from '../../ui/footInset';
import { Text } from '../../ui/text/Text';
import { openListAtHome } from '../wayBack';
import { IndexEntry } from './IndexEntry';
import { IndexHeader } from './IndexHeader';
import { screenTitle } from './tenderIndexes';

interface Props {
  readonly mode: TenderMode;
}

/**
 * Values double as React keys, so they must be unique within a descriptor. One without
 * `fixedValue` falls back to an empty array and shows its heading with no rows.
 */
const Choices = ({ mode, filter }: Props & { readonly filter: FilterDescriptor }) => {
  const { tenderFilterName, labelName, fixedValue = [] } = filter;
  // The row shows the value as written, but the filter gets it in capitals: "Works" is sent as
  // "WORKS" under the key held in `tenderFilterName`.
  const open = ({ name = '' }: TenderCountEntry) =>
    openListAtHome({
      tenderMode: mode,
      filters: { [tenderFilterName]: name.toUpperCase() },
    });
  return (
    <>
      <Text aria-level={2} role="heading" style={styles.heading}>
        {labelName}
      </Text>
      {fixedValue.map((name) => (
        <IndexEntry entry={{ name }} key={name} onPress={open} text={name} />
      ))}
    </>
  );
};

/** Browses the tenders of a mode by what is bought, and by where it is published. */
export const TenderByProcurement = ({ mode }: Props) => {
  // Needed for the title alone, since the display name of a mode depends on it.
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  return (
    <View style={styles.screen}>
      <IndexHeader title={screenTitle(mode, isIndianUser, 'Procurement')} />
      <ScrollView
        contentContainerStyle={[columns.list, { paddingBottom: useFootInset() }]}
        role="main"
      >
        <Choices filter={getTypeOfContractFilter(mode)} mode={mode} />
        {mode !== 'GLOBAL_TENDERS' && (
          <Choices filter={getProcurementSourceFilter(mode)} mode={mode} />
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    paddingTop: 24,
    paddingBottom: 10,
    paddingHorizontal: 16,
    color: Colors.darkSlateBlue,
  },
});
