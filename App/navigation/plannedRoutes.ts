import type { RouteName } from './routes';

/** The routes whose screens are still to be built. Each leaves this list when its screen comes. */
export const plannedRoutes = [
  'TenderBy',
  'Detail',
  'ReportMissing',
  'AccountTendersScreen',
  'Preferences',
  'PreferenceStates',
  'PreferenceAuthorities',
  'Keywords',
  'NotificationSettings',
  'Notifications',
  'ContactUs',
  'Profile',
  'StaticPage',
  'WelcomeScreen',
  'AddContract',
  'ReportError',
  'SelectCategory',
  'AddContractDoc',
] as const satisfies readonly RouteName[];
