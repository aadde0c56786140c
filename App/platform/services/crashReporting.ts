/*
 * Passes errors, breadcrumbs and the user to Sentry. The shared filters are handed over once, at
 * the start, and Sentry then calls them for each breadcrumb and report, so the other functions
 * pass their values on uncleaned.
 */
import * as Sentry from '@sentry/react-native';
import { crashFilters } from './crashSecrets';

export interface CrashReportingSettings {
  readonly dsn: string;
  readonly environment: string;
}

/** The iPhone would note every request a second time, past the filters. */
const IOS_SETTINGS = { enableNetworkBreadcrumbs: false };

export const startCrashReporting = ({ dsn, environment }: CrashReportingSettings): void => {
  // An empty dsn skips the setup, so nothing is sent.
  if (dsn) Sentry.init({ dsn, environment, ...crashFilters, ...IOS_SETTINGS });
};

/**
 * Null clears the user, as after a logout.
 */
export const setCrashUser = (user: { id: string; username: string } | null): void =>
  Sentry.setUser(user);

export const addBreadcrumb = (message: string, data?: Record<string, unknown>): void =>
  Sentry.addBreadcrumb({ message, data });

export const reportError = (error: unknown): void => {
  if (__DEV__) console.warn(error);
  Sentry.captureException(error);
};
