import {
  Pressable,
  type PressableStateCallbackType,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { initiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/sessionSelectors';
import type { AppState } from '../core/AppState';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import { onItemPress } from '../lists/switchList';
import { rootNavigation } from '../navigation/rootNavigation';
import type { RootParams } from '../navigation/routes';
import { GLOBAL_MODES, TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { BarGround } from '../ui/BarGround';
import { Icon } from '../ui/Icon';
import { IconButton } from '../ui/IconButton';
import { Text } from '../ui/Text';
import { sideMenuIndexes } from './sideMenuIndexes';

const MODES: readonly TenderMode[] = [
  'ALL_TENDERS',
  'GLOBAL_TENDERS',
  'TENDERS_RESULTS',
  'GLOBAL_TENDERS_RESULTS',
];

/** The menu has left the screen by then. */
const ACT_AFTER_MS = 300;

const signUp = (): void => {
  appStore().dispatch(MiscActions.setRegistrationCtValue('Hamburger'));
  setTimeout(initiateLogin, ACT_AFTER_MS);
};

const openAccount = (): void => {
  setTimeout(() => rootNavigation.navigate('Account'), ACT_AFTER_MS);
};

const openIndex = (index: RootParams['TenderBy']): void => {
  setTimeout(() => rootNavigation.navigate('TenderBy', index), ACT_AFTER_MS);
};

interface EntryProps {
  readonly title: string;
  /** Leads to all of a mode; the entries under it to its indexes. */
  readonly isMain?: boolean;
  readonly onPress: () => void;
}

const Entry = ({ title, isMain, onPress }: EntryProps) => (
  <Pressable onPress={onPress} role="link" style={entryStyle}>
    <Text style={isMain ? styles.mainTitle : styles.title}>{title}</Text>
    <Icon fill={Colors.subText} name="ArrowForward" width={isMain ? 14 : 10} />
  </Pressable>
);

/** The shortcuts into the lists, under the name of who is signed in. */
export const SideMenu = ({ onClose }: { readonly onClose: () => void }) => {
  const { top } = useSafeAreaInsets();
  const isSignedIn = useSelector(getIsLoggedIn);
  const name = useSelector(({ login }: AppState) => login.account?.name);
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const labels = TENDER_ENTITY(isIndianUser);
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  return (
    <View style={styles.menu}>
      <BarGround style={[styles.user, { paddingTop: top + 12 }]}>
        <Pressable
          onPress={closeAnd(isSignedIn ? openAccount : signUp)}
          role="button"
          style={styles.person}
        >
          <Icon fill={Colors.white} name="UserIcon" width={24} />
          <Text numberOfLines={1} style={styles.name}>
            {isSignedIn ? name || 'Hello, User' : 'Sign Up'}
          </Text>
        </Pressable>
        <IconButton
          fill={Colors.white}
          label="Close menu"
          name="Cross"
          onPress={onClose}
          size={14}
        />
      </BarGround>
      <ScrollView>
        {(isIndianUser ? MODES : GLOBAL_MODES).map((mode) => (
          <View aria-label={labels[mode].displayName} key={mode} role="group">
            <Entry
              isMain
              onPress={closeAnd(() => onItemPress(mode))}
              title={`All ${labels[mode].displayName}`}
            />
            {sideMenuIndexes[mode]?.map(({ title, subMode }) => (
              <Entry
                key={subMode}
                onPress={closeAnd(() => openIndex({ mode, subMode }))}
                title={title}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  menu: { flex: 1 },
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  name: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), flex: 1, color: Colors.white },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 46,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: '#f1f5f9',
  },
  pressed: { opacity: 0.6 },
  mainTitle: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.textBlack },
  title: { ...Fonts.make({ size: 14 }), paddingLeft: 12, color: Colors.textBlack },
});

const entryStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.entry,
  pressed && styles.pressed,
];
