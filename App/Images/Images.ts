/*
 * Maps picture names to drawing descriptions in the same four shapes as IconSet, so code that can
 * draw a Drawing can draw entries of either table. Most entries are scenes or discs composed from
 * an icon and colours; bgSmall, corvaniteNew and whatsapp point to complete SVG components
 * instead. Of those, HeaderGround and WhatsAppLogo ignore a fill that is passed to them, while
 * entries with a color bring their own.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Calendar from 'lucide-react-native/icons/calendar';
import Check from 'lucide-react-native/icons/check';
import Clock from 'lucide-react-native/icons/clock';
import Crown from 'lucide-react-native/icons/crown';
import FileUp from 'lucide-react-native/icons/file-up';
import Handshake from 'lucide-react-native/icons/handshake';
import Info from 'lucide-react-native/icons/info';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import ListFilter from 'lucide-react-native/icons/list-filter';
import Lock from 'lucide-react-native/icons/lock';
import MessageSquareCheck from 'lucide-react-native/icons/message-square-check';
import MonitorPlay from 'lucide-react-native/icons/monitor-play';
import Plus from 'lucide-react-native/icons/plus';
import Search from 'lucide-react-native/icons/search';
import Trash2 from 'lucide-react-native/icons/trash-2';
import UsersRound from 'lucide-react-native/icons/users-round';
import X from 'lucide-react-native/icons/x';
import { Colors } from '../Themes/Colors';
import type { Drawing } from './Drawing';
import { HeaderGround } from './HeaderGround';
import { Logo } from './Logo';
import { WhatsAppLogo } from './WhatsAppLogo';

/**
 * Goes with symbols in accentBlue, as in publishContract and getContact. It equals the constant of
 * the same name in IconSet.ts and is kept in step by hand.
 */
const SKY = '#e0f0ff';
/**
 * Goes with symbols in greenDarkColor, as in chooseCategories and manageContract, and likewise has
 * a twin in IconSet.ts.
 */
const MINT = '#d1f5ee';
/**
 * Goes with the secondaryRed bin of deleteOffering. It follows the palette, so changing
 * backgroundLightRed also recolours this disc.
 */
const ROSE = Colors.backgroundLightRed;

/** The larger pictures of single screens. */
export const Images = {
  bgSmall: { picture: () => HeaderGround },
  corvaniteNew: { picture: () => Logo },
  whatsapp: { picture: () => WhatsAppLogo },
  welcomeContract: { scene: () => Handshake, color: Colors.accentBlue, badge: () => Check },
  publishContract: { symbol: () => FileUp, color: Colors.accentBlue, disc: SKY },
  chooseCategories: { symbol: () => LayoutGrid, color: Colors.greenDarkColor, disc: MINT },
  getContact: { symbol: () => MessageSquareCheck, color: Colors.accentBlue, disc: SKY },
  manageContract: { symbol: () => UsersRound, color: Colors.greenDarkColor, disc: MINT },
  smeNetwork: { scene: () => Handshake, color: Colors.greenDarkColor, badge: () => Plus },
  emptyProfile: { scene: () => Building2, color: Colors.accentBlue, badge: () => Plus },
  delete: { line: () => Trash2, color: Colors.subText },
  deleteOffering: { symbol: () => Trash2, color: Colors.secondaryRed, disc: ROSE },
  infoIcon: { line: () => Info, color: Colors.subText },
  lock: { line: () => Lock, color: Colors.subText },
  premiumPlan: { scene: () => Crown, color: Colors.yellowDark, badge: () => Check },
  saveFilterClock: { scene: () => ListFilter, color: Colors.accentBlue, badge: () => Clock },
  noSearchResults: { scene: () => Search, color: Colors.accentBlue, badge: () => X },
  requestDemoBanner: { scene: () => MonitorPlay, color: Colors.accentBlue, badge: () => Calendar },
} satisfies Record<string, Drawing>;
