import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { ChoiceList } from '../../ui/choices/ChoiceList';
import { FootBar } from '../../ui/FootBar';
import { SearchField } from '../../ui/SearchField';
import type { useFollowedNames } from './useFollowedNames';

interface Props extends Omit<ComponentProps<typeof ChoiceList>, 'chosen'> {
  readonly placeholder: string;
  readonly text: string;
  readonly onType: (text: string) => void;
  readonly editor: ReturnType<typeof useFollowedNames>;
}

/** A long list to tick, with its search above and its save below. */
export const PickerScreen = ({ placeholder, text, onType, editor, ...list }: Props) => (
  <View style={styles.screen}>
    <View style={styles.search}>
      <SearchField onChangeText={onType} placeholder={placeholder} value={text} />
    </View>
    <ChoiceList {...list} chosen={editor.chosen} />
    <FootBar
      buttons={[{ text: 'Save', onPress: editor.submit, isBusy: editor.isBusy }]}
      refusal={editor.error}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  search: { padding: 16, paddingBottom: 8 },
});
