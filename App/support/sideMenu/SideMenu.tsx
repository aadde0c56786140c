/*
 * Lays out the side menu: the user's box on top, a scrolling list of cards in the middle and the
 * support buttons at the foot. The store decides what appears: Indian users get the advisory card
 * and all modes, others just the global modes, and badges come from the settings in misc.meta. The
 * rows and buttons act through closeAnd, which closes the menu first, and the functions of
 * menuActions then hold back their own navigation until the closed layers are gone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { isFormSent } from '../../lists/banners/leadBanners';
import { Colors } from '../../Themes/Colors';
import { newBoxShadow } from '../../Themes/shadows';
import { isGlobalMode, TENDER_ENTITY } from '../../tenders/tenderModes';
import { Button } from '../../ui/buttons/Button';
import { EntryRow, LinkRow } from './MenuRows';
import {
  callSupport,
  chatWithSupport,
  openFullList,
  openGemAdvisory,
  openHelpDesk,
  openMenuLink,
  requestDemo,
} from './menuActions';
import { MENU_ENTRIES, type MenuEntry } from './menuEntries';
import { SideMenuUserInfoBox } from './SideMenuUserInfoBox';

/**
 * Both the title on the row and the key under which its badge is looked up, so a new wording also
 * changes which badge is found.
 */
const ADVISORY = 'GEM & Bid Advisory';

/**
 * Signed-in users who have already sent the form aren't asked again. Signed-out ones don't see
 * this button; the user box has its own for those in India.
 */
const isDemoOffered = (state: AppState): boolean =>
  getIsLoggedIn(state) && !isFormSent(state, 'DEMO_REQUEST');

interface EntryProps {
  readonly entry: MenuEntry;
  /** How users here call the mode. */
  readonly name: string;
  readonly badge?: string;
  readonly closeAnd: (act: () => void) => () => void;
}

/**
 * Each link brings its own divider above it, so one also stands between the main row and the first
 * link. The link's title is the React key, so titles must differ within an entry.
 */
const Entry = ({ entry: { mode, links }, name, badge, closeAnd }: EntryProps) => (
  <View aria-label={name} role="group" style={styles.card}>
    <EntryRow badge={badge} onPress={closeAnd(() => openFullList(mode))} title={`All ${name}`} />
    {links.map((link) => (
      <View key={link.title}>
        <View style={styles.divider} />
        <LinkRow onPress={closeAnd(() => openMenuLink(mode, link))} title={link.title} />
      </View>
    ))}
  </View>
);

/** The shortcuts into the lists, and the ways to reach the support team. */
export const SideMenu = ({ onClose }: { readonly onClose: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  // Without meta or its menu settings no row has a badge. The empty default stands outside the
  // selector, which would otherwise return a new object at each run and cause needless renders.
  const badges = useSelector(({ misc }: AppState) => misc.meta?.sideMenuConfig) ?? {};
  const hasDemo = useSelector(isDemoOffered);
  // The names on screen depend on the kind of user, whereas badges are looked up by the fixed
  // title of the entry.
  const labels = TENDER_ENTITY(isIndianUser);
  const badgeOf = (title: string) => ownValue(badges, title)?.prominentTitle;
  // Returns a handler and runs nothing by itself. The order matters: the actions wait for closed
  // layers to go, so the menu has to be told to close before that wait begins.
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  return (
    <View style={styles.menu}>
      <SideMenuUserInfoBox closeAnd={closeAnd} onClose={onClose} />
      <ScrollView
        contentContainerStyle={styles.entries}
        keyboardDismissMode="on-drag"
        style={styles.list}
      >
        {isIndianUser && (
          <View style={styles.card}>
            <EntryRow
              badge={badgeOf(ADVISORY)}
              onPress={closeAnd(openGemAdvisory)}
              title={ADVISORY}
            />
          </View>
        )}
        {MENU_ENTRIES.filter(({ mode }) => isIndianUser || isGlobalMode(mode)).map((entry) => (
          <Entry
            badge={badgeOf(entry.title)}
            closeAnd={closeAnd}
            entry={entry}
            key={entry.mode}
            name={labels[entry.mode].displayName}
          />
        ))}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 12 }]}>
        {hasDemo && <Button onPress={closeAnd(requestDemo)} text="Request Demo" />}
        <View style={styles.contacts}>
          <Button
            isOutlined
            onPress={closeAnd(isIndianUser ? callSupport : chatWithSupport)}
            style={styles.contact}
            text={isIndianUser ? 'Call Now' : 'Chat With Us'}
          />
          <Button
            isOutlined
            onPress={closeAnd(openHelpDesk)}
            style={styles.contact}
            text="Help Desk"
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: Colors.colorBackground },
  list: { flex: 1 },
  entries: { gap: 12, padding: 12 },
  card: { ...newBoxShadow, borderRadius: 10, backgroundColor: Colors.white },
  divider: { height: 1, marginLeft: 14, backgroundColor: Colors.colorBorderShadowGrey },
  foot: {
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorderShadowGrey,
    backgroundColor: Colors.white,
  },
  contacts: { flexDirection: 'row', gap: 10 },
  contact: { flex: 1, paddingHorizontal: 8 },
});
