import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AppState } from '../core/AppState';
import { navigationContainer } from '../navigation/rootNavigation';
import { SnackbarHost } from '../platform/snackbar';
import { StatusModal } from '../ui/StatusModal';
import { AppUpdateDialog } from './appUpdate/AppUpdateDialog';
import { GlobalLoader } from './GlobalLoader';
import { NavigationShell } from './NavigationShell';
import { OnFirstNeed } from './OnFirstNeed';

const isSoftUpdatePending = ({ appUpdate }: AppState) => appUpdate.pendingUpdate.type === 'SOFT';
const isStatusOpen = ({ misc }: AppState) => misc.statusModalOpen;

/** Everything on the screen: the navigator, and above it what any screen may call up. */
export const RootContainer = () => (
  <View style={styles.applicationView}>
    <NavigationContainer documentTitle={{ enabled: false }} ref={navigationContainer}>
      <NavigationShell />
    </NavigationContainer>
    <OnFirstNeed when={isSoftUpdatePending}>{() => <AppUpdateDialog />}</OnFirstNeed>
    <GlobalLoader />
    <OnFirstNeed when={isStatusOpen}>{() => <StatusModal />}</OnFirstNeed>
    <SnackbarHost />
  </View>
);

const styles = StyleSheet.create({ applicationView: { flex: 1 } });
