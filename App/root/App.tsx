/*
 * Starts the app and draws its root. While the module loads, it sets up crash reporting, fonts and
 * the focus ring, creates the store, and then turns to links. `App` puts that store and the safe
 * area around `RootContainer`, and starts in effects what needs a mounted tree.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import {
  initialWindowMetrics,
  type Metrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { processSlots } from '../core/store/processSlots';
import { followLaunchLink, startUrlListener } from '../links/linkSources';
import { watchForUpdates } from '../platform/device/appUpdates';
import { buildSetting } from '../platform/device/buildSettings';
import { provideFocusRing } from '../platform/input/focusRing';
import { keepFocus } from '../platform/input/keepFocus';
import { pressByKeys } from '../platform/input/pressKeys';
import { reportError, startCrashReporting } from '../platform/services/crashReporting';
import { provideFonts } from '../platform/views/fonts';
import { Colors } from '../Themes/Colors';
import { announceUpdate } from './appUpdate/appUpdateNotice';
import { RootContainer } from './RootContainer';
import { listenFestivePromotionStatus } from './startup/remoteSettings';
import { createAppStore } from './store';

// Ahead of the other steps, so that an error in one of them finds reporting started.
startCrashReporting({
  dsn: buildSetting('CRASH_REPORTING_DSN'),
  environment: buildSetting('ENVIRONMENT'),
});
provideFonts();
provideFocusRing();

// Before the first component, so that the first list is asked for while the screen is being built.
const store = createAppStore();
// Code that is no component reaches the store through this slot, so it is filled before the links
// are handled.
processSlots.store = store;
followLaunchLink();
startUrlListener();

/** Without these the first frame would be an empty one, drawn only to measure it. */
const firstMetrics = (): Metrics => {
  const { width, height } = Dimensions.get('window');
  // `initialWindowMetrics` may be null; the window's size without insets then serves until the
  // provider has measured.
  return (
    initialWindowMetrics ?? {
      frame: { x: 0, y: 0, width, height },
      insets: { top: 0, right: 0, bottom: 0, left: 0 },
    }
  );
};

export const App = () => {
  // Nobody awaits the announcement, so a rejection has to be caught here.
  useEffect(() => watchForUpdates(() => void announceUpdate().catch(reportError)), []);
  useEffect(listenFestivePromotionStatus, []);
  // The second call: effects of children run before those of their parent, so the navigator is
  // mounted by now, which it wasn't on load.
  useEffect(followLaunchLink, []);
  useEffect(pressByKeys, []);
  useEffect(keepFocus, []);
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={firstMetrics()} style={styles.screen}>
        <StatusBar style="light" />
        <SafeAreaView edges={['left', 'right']} style={styles.screen}>
          <RootContainer />
        </SafeAreaView>
      </SafeAreaProvider>
    </Provider>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
