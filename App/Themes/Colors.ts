/*
 * Holds the palette as one constant object, which style sheets and icon tables read while they
 * load. Two entries, accentBlue and lightGreen, depend on DebugConfig.useFixtures, which is read
 * once here: when it is set they become red and white, and everything drawn with them changes too.
 * secondaryBlue has the usual value of accentBlue but stays blue in both cases. The alpha entries
 * are written out as strings of their own, so a new darkSlateBlue, now 22, 50, 92, has to be
 * repeated in each of its alpha entries.
 */
import { DebugConfig } from '../platform/device/DebugConfig';

/**
 * The app's colours. An alpha key is its base colour at that opacity; `colorBorderDarkAlpha70` and
 * `darkSlateBlueAlpha22` keep values that differ from their names.
 */
export const Colors = {
  // Accent blues
  accentBlue: DebugConfig.useFixtures ? 'red' : '#006EFA',
  secondaryBlue: '#006EFA',
  accentBlueAlpha50: 'rgba(0, 112, 210, .5)',
  accentBlueAlpha30: 'rgba(0, 112, 210, .3)',
  accentBlueAlpha01: 'rgba(0, 112, 210, 0.1)',
  colorLighBorderBlue: 'rgba(0, 112, 210, 0.3)',

  // Title blues
  titleBlue: '#447eed',
  titleBlueAlpha005: 'rgba(68, 126, 237, 0.05)',
  titleBlueAlpha01: 'rgba(68, 126, 237, 0.1)',
  titleBlueAlpha30: 'rgba(68, 126, 237, 0.3)',
  titleBlueAlpha50: 'rgba(68, 126, 237, 0.5)',
  titleBlueAlpha90: 'rgba(68, 126, 237, 0.9)',

  // Other blues
  new_blue: '#4e83e9',
  skyBlue: '#009de5',
  skyBlueAlpha20: 'rgba(0, 157, 229, 0.2)',
  colorBackgroundBlue: 'rgba(32, 190, 179, 0.1)',

  // Slate (main text)
  darkSlateBlue: '#16325C',
  darkSlateBlueAlpha80: 'rgba(22, 50, 92, 0.8)',
  darkSlateBlueAlpha70: 'rgba(22, 50, 92, 0.7)',
  darkSlateBlueAlpha60: 'rgba(22, 50, 92, 0.6)',
  darkSlateBlueAlpha50: 'rgba(22, 50, 92, 0.5)',
  darkSlateBlueAlpha40: 'rgba(22, 50, 92, 0.4)',
  darkSlateBlueAlpha22: 'rgba(22, 50, 92, 0.2)',
  darkSlateBlueAlpha14: 'rgba(22, 50, 92, 0.14)',

  // Neutral text
  textBlack: '#334155',
  subHeading: '#334155',
  subText: '#64748B',

  // Greys, borders, backgrounds
  clear: 'rgba(0, 0, 0, 0)',
  blackAlpha20: 'rgba(0, 0, 0, 0.2)',
  white: 'white',
  whiteAlpha50: 'rgba(255, 255, 255, 0.5)',
  colorContainer: '#f4f6fc',
  sectionHeaderColor: '#E0E5EE',
  formBorderColor: '#D0D5DD',
  formBorderColorGrey: '#C7D0E0',
  colorBorderDark: '#a8b7c7',
  colorBorderDarkAlpha10: 'rgba(168,183,199,0.1)',
  colorBorderDarkAlpha70: 'rgba(168,183,199,0.8)',
  colorBorder: '#d8dde6',
  colorBackground: '#F3F7FD',
  colorSeparator: '#7793a0',
  colorGreyBackground: '#f7fafc',
  colorDarkGrey: '#a0aec0',
  colorgreyBorder: 'rgba(160, 174, 192, 0.7)',
  colorShadowGrey: 'rgba(0, 0, 0, 0.1)',
  colorBorderShadowGrey: '#e2e8f0',

  // Greens (success, positive)
  lightGreen: DebugConfig.useFixtures ? 'white' : '#17cfa4',
  lightGreenAlpha20: 'rgba(23, 207, 164, 0.20)',
  greenDarkColor: '#00b256',
  primaryGreen: '#22C55E',

  // Reds and orange (errors, urgency)
  red: 'red',
  lightRed: '#fa3365',
  colorDarkRed: '#fa5d5d',
  secondaryRed: '#E11D48',
  bloodOrange: '#df4f2c',
  alertRedLight: '#ffe7de',
  colorBackgroundLightRed: '#faf0f0',
  backgroundLightRed: '#FFF1F2',

  // Yellows (warnings)
  yellow: 'yellow',
  yellowLight: 'rgba(216, 155, 6, .1)',
  yellowDark: '#edae13',
  warningYellow: '#f4d68b',
  warningYellowLight: '#fff9ea',

  // The one entry that is a function, so a style needs its result and not the entry itself.
  // redAlpha(0.5) gives rgba(255, 0, 0, 0.5), and redAlpha() gives full red. An opacity of 0 is
  // kept, since the default replaces only undefined. The number is not clamped; callers pass 0 to
  // 1.
  redAlpha: (opacity = 1): string => `rgba(255, 0, 0, ${opacity})`,
} as const;
