import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { pageCard } from '../ui/TitledCard';

const LINES = ['40%', '100%', '75%'] as const;

/** Stands for the boxes of a record that is still on its way. */
export const LoadingBoxes = () => (
  <View aria-busy aria-label="Loading the details" role="progressbar">
    {LINES.map((box) => (
      <View key={box} style={pageCard}>
        {LINES.map((width) => (
          <View key={width} style={[styles.line, { width }]} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { height: 12, borderRadius: 6, backgroundColor: Colors.colorBorderShadowGrey },
});
