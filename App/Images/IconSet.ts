/*
 * Maps icon names to drawing descriptions, each in one of the four shapes of Drawing: a line, a
 * symbol on a disc, a scene with a badge, or a complete picture component. An entry holds
 * functions that return components, with colours and a viewBox as plain data, so nothing is
 * rendered here. The shapes have no common tag and are told apart by their keys: line, symbol,
 * scene or picture. The imports are used only inside those functions, which lets a bundler that
 * inlines imports put off loading a drawing until its function is called. The closing satisfies
 * checks each entry and still keeps the exact names as keys.
 */
import Angry from 'lucide-react-native/icons/angry';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Award from 'lucide-react-native/icons/award';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BadgeIndianRupee from 'lucide-react-native/icons/badge-indian-rupee';
import Banknote from 'lucide-react-native/icons/banknote';
import Bell from 'lucide-react-native/icons/bell';
import BellRing from 'lucide-react-native/icons/bell-ring';
import Building2 from 'lucide-react-native/icons/building-2';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Check from 'lucide-react-native/icons/check';
import CheckCheck from 'lucide-react-native/icons/check-check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Eye from 'lucide-react-native/icons/eye';
import FileCheck from 'lucide-react-native/icons/file-check';
import FileDown from 'lucide-react-native/icons/file-down';
import FileQuestionMark from 'lucide-react-native/icons/file-question-mark';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import Frown from 'lucide-react-native/icons/frown';
import Gavel from 'lucide-react-native/icons/gavel';
import Globe from 'lucide-react-native/icons/globe';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Handshake from 'lucide-react-native/icons/handshake';
import HardHat from 'lucide-react-native/icons/hard-hat';
import Heart from 'lucide-react-native/icons/heart';
import History from 'lucide-react-native/icons/history';
import Hourglass from 'lucide-react-native/icons/hourglass';
import IndianRupee from 'lucide-react-native/icons/indian-rupee';
import Info from 'lucide-react-native/icons/info';
import Landmark from 'lucide-react-native/icons/landmark';
import Laugh from 'lucide-react-native/icons/laugh';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import LogIn from 'lucide-react-native/icons/log-in';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Meh from 'lucide-react-native/icons/meh';
import Menu from 'lucide-react-native/icons/menu';
import Minus from 'lucide-react-native/icons/minus';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Package from 'lucide-react-native/icons/package';
import PackageSearch from 'lucide-react-native/icons/package-search';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Search from 'lucide-react-native/icons/search';
import Share2 from 'lucide-react-native/icons/share-2';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smile from 'lucide-react-native/icons/smile';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import Star from 'lucide-react-native/icons/star';
import Tags from 'lucide-react-native/icons/tags';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Truck from 'lucide-react-native/icons/truck';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import Wallet from 'lucide-react-native/icons/wallet';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import Wrench from 'lucide-react-native/icons/wrench';
import X from 'lucide-react-native/icons/x';
import { Colors } from '../Themes/Colors';
import type { Drawing } from './Drawing';
import { Logo } from './Logo';
import { LogoMark } from './LogoMark';
import { WhatsAppLogo } from './WhatsAppLogo';
import { WhatsAppMark } from './WhatsAppMark';

/** Arrows, ticks and crosses are asked for at the size of their strokes, without a margin. */
const TIGHT = '4 4 16 16';
/**
 * The part of the drawing that a downward chevron fills: x from 5 to 19 and y from 8 to 16. The
 * chevron's points span 6 to 18 and 9 to 15, and half of its stroke of 2 adds one unit on each
 * side, so a smaller box would cut the stroke. The box is wider than it is high: under SVG's
 * default fitting, an icon of 28 by 28 gets a scale of 2, and the chevron takes 28 by 16 with 6
 * left free above and below. ArrowDropDown has no viewBox and shows the same chevron with its full
 * margin.
 */
const FLAT = '5 8 14 8';
/**
 * The pale disc under symbols in Colors.accentBlue. It is a literal and does not follow that
 * colour: when the fixtures setting turns accentBlue to red, the disc stays pale blue. The table
 * in Images.ts has its own constant with the same value, so a new shade has to be set in both
 * places to keep the discs alike.
 */
const SKY = '#e0f0ff';
/**
 * The pale disc under symbols in Colors.greenDarkColor, such as LoanApplications and LowestPrice.
 * Images.ts repeats this value as well, and the two need to change together. It is opaque, so the
 * disc looks the same on a white card and on a coloured background.
 */
const MINT = '#d1f5ee';
/**
 * The pale disc under symbols in Colors.yellowDark, used by Failed and YellowMail. Unlike the two
 * shades above, it comes from the palette, so a change to warningYellowLight there reaches these
 * discs without an edit here. The value is read once, while this module loads.
 */
const CREAM = Colors.warningYellowLight;

/** The icons by the names that screens and stored records use. */
export const IconSet = {
  AcquisitionJourneyInfoModalIcon: {
    // The function returns the component itself and not a rendered element, because
    // Load<LucideIcon> asks for something that yields the icon when it is called. Size and colour
    // are therefore still open at this point. Naming Search without the arrow would hand over the
    // component where its loader is expected.
    scene: () => Search,
    color: Colors.accentBlue,
    // A scene needs its badge: an entry with only scene and color matches none of the four shapes,
    // and the satisfies check rejects it. The badge also tells apart scenes with the same subject:
    // the magnifier has a tick here and a cross in SearchError.
    badge: () => Check,
  },
  AddCompanyDetails: { symbol: () => Building2, color: Colors.accentBlue, disc: SKY },
  AddOffering: { line: () => CirclePlus },
  AmountPref: { symbol: () => Wallet, color: Colors.accentBlue, disc: SKY },
  AocClock: { line: () => Clock },
  ArrowDropDown: { line: () => ChevronDown },
  ArrowForward: { line: () => ArrowRight, viewBox: TIGHT },
  AttachEmail: { line: () => Mail },
  AuctionProcurementType: { line: () => Gavel },
  AwardBadge: { line: () => Award, color: Colors.yellowDark },
  BackArrow: { line: () => ArrowLeft, viewBox: TIGHT },
  BackArrowNew: { line: () => ArrowLeft, viewBox: TIGHT },
  BackArrowPrimary: { line: () => ArrowLeft, viewBox: TIGHT, color: Colors.accentBlue },
  BackArrowThick: { line: () => ArrowLeft, viewBox: TIGHT },
  BlueArrowDown: { line: () => ChevronDown, color: Colors.accentBlue },
  Bulb: { line: () => Lightbulb, color: Colors.yellowDark },
  BurgerMenu: { line: () => Menu },
  CalendarIcon: { line: () => Calendar },
  CashCredit: { line: () => Banknote, color: Colors.greenDarkColor },
  Check: { line: () => Check, viewBox: TIGHT },
  CheckBoxChecked: { line: () => SquareCheck },
  CheckBoxUnchecked: { line: () => Square },
  CheckedCircle: { line: () => CircleCheck },
  Clock: { line: () => Clock },
  CloseBlackIcon: { line: () => X, viewBox: TIGHT, color: Colors.textBlack },
  ContractCongratulations: {
    // The green scenes of this table, this one with DeleteAccountTick and Thanks, all pair
    // greenDarkColor with a tick, while the other scenes use accentBlue. Keeping to that pairing
    // lets a new finished state look like the existing ones.
    scene: () => PartyPopper,
    color: Colors.greenDarkColor,
    // This is the same tick as in the Check and Tick entries, but those crop it to the middle 16
    // of 24 units. A Scene declares no viewBox, so the badge is described by its whole drawing,
    // margin included.
    badge: () => Check,
  },
  ContractDocumentTypes: { line: () => Files },
  ContractInterest: { line: () => BadgeCheck, color: Colors.greenDarkColor },
  ContractUploaded: { line: () => FileCheck, color: Colors.greenDarkColor },
  CorvaniteColorLogo: { picture: () => LogoMark },
  CorvaniteLogo: { picture: () => Logo },
  Cross: { line: () => X, viewBox: TIGHT },
  DeleteAccount: { scene: () => UserRound, color: Colors.accentBlue, badge: () => Trash2 },
  DeleteAccountTick: {
    // The counterpart of DeleteAccount, which shows a plain person in accentBlue with a bin as its
    // badge. Here the figure, the colour and the badge all change, so a change to the look of one
    // entry usually concerns the other too.
    scene: () => UserRoundCheck,
    color: Colors.greenDarkColor,
    // The figure above already includes a small tick of its own, yet the badge cannot be left out,
    // since Scene declares it as required.
    badge: () => Check,
  },
  DeleteContact: { line: () => Trash2, color: Colors.secondaryRed },
  DocIcon: { line: () => FileText },
  Dollar: { line: () => DollarSign, color: Colors.colorBorderDark },
  DownArrow: { line: () => ChevronDown, viewBox: FLAT },
  DownloadedIcon: { line: () => FileDown },
  DownloadIcon: { line: () => Download },
  DownloadIconNew: { line: () => Download },
  Edit: { line: () => Pencil },
  Email: { line: () => Mail },
  ExcelIcon: { line: () => FileSpreadsheet, color: Colors.greenDarkColor },
  ExclamationDeleteAccount: {
    // The colours are the reverse of the other discs: a white symbol on a strong red, where the
    // others put a strong symbol on a pale disc. Both have to change together, because a pale disc
    // would make the white triangle hard to see. Failed shows the same triangle in yellow on
    // cream, and WarningIcon shows it without a disc. The compiler does not notice a mixed entry
    // such as a disc beside a scene, since a union accepts keys that any of its members knows.
    symbol: () => TriangleAlert,
    color: Colors.white,
    disc: Colors.secondaryRed,
  },
  Failed: { symbol: () => TriangleAlert, color: Colors.yellowDark, disc: CREAM },
  Faq: { line: () => CircleQuestionMark },
  Favicon: { picture: () => LogoMark },
  ForwardArrow: { line: () => ArrowRight, viewBox: TIGHT },
  ForwardArrow2: { line: () => ChevronRight, viewBox: TIGHT },
  GlobalIconNotification: { line: () => Globe },
  GoodsProcurementType: { line: () => Package },
  Hand: { line: () => Handshake },
  Heart2: { line: () => Heart, isSolid: true },
  Heart2New: { line: () => Heart, isSolid: true },
  Heart3: { line: () => Heart },
  Heart3New: { line: () => Heart },
  Heart4: { line: () => Heart },
  IndianIconNotification: { line: () => FileText, color: Colors.accentBlue },
  Info: { line: () => Info },
  InfoIcon: { line: () => Info },
  Keyword: { symbol: () => Tags, color: Colors.accentBlue, disc: SKY },
  LoanApplications: { symbol: () => HandCoins, color: Colors.greenDarkColor, disc: MINT },
  LocationIcon: { line: () => MapPin },
  LocationPin: { line: () => MapPin },
  LocationPref: { symbol: () => MapPinned, color: Colors.accentBlue, disc: SKY },
  LocationTarget: { line: () => LocateFixed },
  LoginIcon: { line: () => LogIn },
  Logout: { line: () => LogOut },
  LowestPrice: { symbol: () => BadgeIndianRupee, color: Colors.greenDarkColor, disc: MINT },
  MagnifySearch: { line: () => Search, color: Colors.lightRed },
  Minus: { line: () => Minus, viewBox: TIGHT },
  MoreIcon: { line: () => Ellipsis, color: Colors.white },
  MultiDeviceIcon: { line: () => MonitorSmartphone },
  NewCalendarDateIcon: { line: () => CalendarDays },
  NewCalendarIcon: { line: () => CalendarDays },
  NewSearchIcon: { line: () => Search },
  NewShare: { line: () => Share2 },
  Notifications: { line: () => Bell },
  NotificationsEmpty: { scene: () => Bell, color: Colors.accentBlue, badge: () => Check },
  NotificationSettings: { line: () => BellRing },
  Offline: { symbol: () => WifiOff, color: Colors.accentBlue, disc: SKY },
  PdfIcon: { line: () => FileText },
  Phone: { line: () => Phone },
  PhoneCallNew: { line: () => PhoneCall },
  Rating: { line: () => Star },
  Rating1: { line: () => Angry, color: Colors.secondaryRed },
  Rating2: { line: () => Frown, color: Colors.bloodOrange },
  Rating3: { line: () => Meh, color: Colors.yellowDark },
  Rating4: { line: () => Smile, color: Colors.primaryGreen },
  Rating5: { line: () => Laugh, color: Colors.greenDarkColor },
  Recent: { line: () => History },
  ReportMissing: { symbol: () => FileQuestionMark, color: Colors.accentBlue, disc: SKY },
  RewardCoin: { line: () => Coins, color: Colors.yellowDark },
  RightArrow: { line: () => ChevronRight, viewBox: TIGHT },
  Rupee: { line: () => IndianRupee, color: Colors.colorBorderDark },
  SearchError: { scene: () => Search, color: Colors.accentBlue, badge: () => X },
  SearchIcon: { line: () => Search },
  SearchIconNew: { line: () => Search },
  Seen: { line: () => CheckCheck },
  ServicesProcurementType: { line: () => Wrench },
  SetAuthorities: { line: () => Landmark },
  SetGeographies: { line: () => Globe },
  SetKeywords: { line: () => Tags },
  SetLocation: { line: () => MapPin },
  Share: { line: () => Share2 },
  SignIn: { line: () => LogIn },
  SortFilterWhite: { line: () => SlidersHorizontal, color: Colors.white },
  Star: { line: () => Star, isSolid: true },
  Term: { line: () => ScrollText },
  TextIcon: { line: () => FileText },
  Thanks: { scene: () => ThumbsUp, color: Colors.greenDarkColor, badge: () => Check },
  Tick: { line: () => Check, viewBox: TIGHT },
  TickGst: { line: () => Check, viewBox: TIGHT, color: Colors.white },
  Truck: { line: () => Truck, color: Colors.yellowDark },
  UnderReviewOffering: { line: () => Hourglass, color: Colors.yellowDark },
  UserIcon: { line: () => UserRound },
  UserIconFill: { line: () => UserRound, isSolid: true },
  UserQuery: { symbol: () => PackageSearch, color: Colors.accentBlue, disc: SKY },
  VerticalDots: { line: () => EllipsisVertical },
  ViewedIcon: { line: () => Eye },
  WarningIcon: { line: () => TriangleAlert, color: Colors.yellowDark },
  WhatsAppFloater: { picture: () => WhatsAppMark },
  WhatsAppLogo: { picture: () => WhatsAppLogo },
  WorksProcurementType: { line: () => HardHat },
  YellowMail: { symbol: () => Mail, color: Colors.yellowDark, disc: CREAM },
} satisfies Record<string, Drawing>;
