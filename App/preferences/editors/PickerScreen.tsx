/*
 * Lays out a search field above a list to tick and a Save button, with a loading state in place of
 * the last two while the editor waits. It keeps no state: the text belongs to the parent, while
 * ticks, busy flag, refusal and save come from the editor.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { BarGround } from '../../ui/BarGround';
import { ChoiceList } from '../../ui/choices/ChoiceList';
import { FootBar } from '../../ui/FootBar';
import { SearchField } from '../../ui/SearchField';
import { Loading } from '../../ui/states/Loading';
import type { useFollowedNames } from './useFollowedNames';

/**
 * The parent cannot pass chosen, because the ticks must come from the same draft that Save sends.
 */
interface Props extends Omit<ComponentProps<typeof ChoiceList>, 'chosen'> {
  readonly placeholder: string;
  readonly text: string;
  /**
   * The parent decides what typing does, such as filtering rows it has or asking the server.
   */
  readonly onType: (text: string) => void;
  readonly editor: ReturnType<typeof useFollowedNames>;
}

/** A long list to tick, with its search above and its save below. */
export const PickerScreen = ({ placeholder, text, onType, editor, ...list }: Props) => (
  <View style={styles.screen}>
    {/* Goes on from the header, which is wider than the list in a wide window. */}
    <BarGround style={[styles.band, { width: useWindowDimensions().width }]}>
      <View style={[columns.list, styles.search]}>
        <SearchField onChangeText={onType} placeholder={placeholder} value={text} />
      </View>
    </BarGround>
    {editor.isWaiting ? (
      <Loading />
    ) : (
      <>
        <ChoiceList {...list} chosen={editor.chosen} />
        <FootBar
          buttons={[{ text: 'Save', onPress: editor.submit, isBusy: editor.isBusy }]}
          refusal={editor.error}
        />
      </>
    )}
  </View>
);

/**
 * Centred, the band as wide as the window sticks out equally on both sides of a narrower screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  band: { alignSelf: 'center' },
  search: { paddingHorizontal: 12, paddingTop: 2, paddingBottom: 12 },
});
