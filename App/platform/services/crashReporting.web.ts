import type { CrashReportingSettings } from './crashReporting';
import { crashFilters } from './crashSecrets';

type Service = typeof import('@sentry/react');

/** Absent in a build without a reporting address, which then never loads the service. */
let service: Promise<Service> | undefined;

const withService = (use: (service: Service) => void): void => {
  // A browser that can't load the service still runs the app.
  service?.then(use).catch(() => {});
};

export const startCrashReporting = ({ dsn, environment }: CrashReportingSettings): void => {
  if (!dsn) return;
  service = import('@sentry/react');
  withService((sentry) => sentry.init({ dsn, environment, ...crashFilters }));
};

export const setCrashUser = (user: { id: string; username: string } | null): void =>
  withService((sentry) => sentry.setUser(user));

export const addBreadcrumb = (message: string, data?: Record<string, unknown>): void =>
  withService((sentry) => sentry.addBreadcrumb({ message, data }));

export const reportError = (error: unknown): void => {
  if (__DEV__) console.warn(error);
  withService((sentry) => sentry.captureException(error));
};
