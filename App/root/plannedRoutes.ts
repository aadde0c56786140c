/*
 * Derives the `PlannedRoute` type and the run-time list `PLANNED_NAMES` from one table, so that an
 * entry added or removed there changes both.
 */
import type { RouteName } from '../navigation/routes';

/** The routes whose screens are still to be built, and what is above them until then. */
export const plannedRoutes = {
  TenderBy: 'Tenders by',
  ReportMissing: 'Report missing',
  AccountTendersScreen: 'Viewed and downloaded',
  Preferences: 'Preferences',
  PreferenceStates: 'Location',
  PreferenceAuthorities: 'Authority',
  Keywords: 'Preference Keyword',
  NotificationSettings: 'Notification Settings',
  Notifications: 'Notifications',
  ContactUs: 'Contact Us',
  Profile: 'Profile',
  StaticPage: '',
  WelcomeScreen: '',
  AddContract: 'Contract',
  ReportError: 'Report error',
  SelectCategory: 'Categories',
  AddContractDoc: 'Documents',
} as const satisfies { readonly [Name in RouteName]?: string };

export type PlannedRoute = keyof typeof plannedRoutes;

/**
 * `Object.hasOwn` refuses inherited names such as `toString`, which `in` would let through.
 */
const isPlanned = (name: string): name is PlannedRoute => Object.hasOwn(plannedRoutes, name);

/**
 * `Object.keys` gives plain strings; the guard drops none of them and only narrows their type.
 */
export const PLANNED_NAMES: readonly PlannedRoute[] = Object.keys(plannedRoutes).filter(isPlanned);
