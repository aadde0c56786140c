import { StyleSheet, View } from 'react-native';
import { Documents } from '../../documents/Documents';
import type { BoxProps } from '../frame/boxProps';
import { HideDetailField } from '../frame/HideDetailField';

export const DocumentsBox = ({ record, tenderMode, tenderIndex, access }: BoxProps) =>
  access === 'walled' ? (
    <HideDetailField title="Documents" />
  ) : (
    <View style={styles.box}>
      <Documents
        docs={record.documents}
        tenderIndex={tenderIndex}
        tenderMode={tenderMode}
        tenderSummary={record}
      />
    </View>
  );

const styles = StyleSheet.create({ box: { marginTop: 12, marginHorizontal: 12 } });
