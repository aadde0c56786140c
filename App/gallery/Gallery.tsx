/*
 * Shows one page at a time under a row of tabs, with the names and components taken from pages.
 * The chosen name is the only state. The app's reducer comes in through galleryWith and is handed
 * on to the page, which may build a store from it. Call galleryWith once, outside any render: each
 * call returns a new component, which React would mount afresh.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { provideFonts } from '../platform/views/fonts';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/text/Text';
import type { PageProps } from './pageProps';
import { pages } from './pages';

// Runs as the module loads, before anything is drawn.
provideFonts();

const Gallery = (props: PageProps) => {
  // The first page opens at the start. With no pages the name is empty, no Page is found and the
  // space below the tabs stays blank.
  const [name, setName] = useState(Object.keys(pages)[0] ?? '');
  const Page = pages[name];
  // The key on the ScrollView mounts it anew for each tab, so a page opens at its top, and the one
  // left behind loses its state.
  return (
    <SafeAreaProvider style={styles.screen}>
      <SafeAreaView style={styles.screen}>
        <View role="tablist" style={styles.tabs}>
          {Object.keys(pages).map((page) => (
            <Pressable
              aria-selected={page === name}
              key={page}
              onPress={() => setName(page)}
              role="tab"
              style={styles.tab}
            >
              <Text style={page === name ? styles.selected : styles.label}>{page}</Text>
            </Pressable>
          ))}
        </View>
        <ScrollView contentContainerStyle={styles.page} key={name}>
          {Page && <Page {...props} />}
        </ScrollView>
      </SafeAreaView>
    </SafeAreaProvider>
  );
};

/** Every piece of the kit in its states, for development. */
export const galleryWith = (reducer: PageProps['reducer']) => () => <Gallery reducer={reducer} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: Colors.white },
  tab: { minHeight: Metrics.touchTarget, justifyContent: 'center', paddingHorizontal: 12 },
  label: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  selected: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.accentBlue },
  page: { padding: 12, gap: 12 },
});
