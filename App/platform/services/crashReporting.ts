import * as Sentry from '@sentry/react-native';

export interface CrashReportingSettings {
  readonly dsn: string;
  readonly environment: string;
}

export const startCrashReporting = ({ dsn, environment }: CrashReportingSettings): void => {
  if (dsn) Sentry.init({ dsn, environment });
};

export const setCrashUser = (user: { id: string; username: string } | null): void =>
  Sentry.setUser(user);

export const addBreadcrumb = (message: string, data?: Record<string, unknown>): void =>
  Sentry.addBreadcrumb({ message, data });

export const reportError = (error: unknown): void => {
  if (__DEV__) console.warn(error);
  Sentry.captureException(error);
};
