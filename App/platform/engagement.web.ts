/*
 * Stands in for the engagement service by keeping each call in one array in memory, which other
 * modules can read through the export.
 */
import type { EngagementValues } from './engagement';

const KEPT = 500;

interface Sent {
  readonly name: string;
  readonly properties: EngagementValues | readonly string[];
}

/** What a phone would have sent, newest last; nothing leaves the browser. */
export const sentToEngagement: Sent[] = [];

const keep = (name: string, properties: Sent['properties']): void => {
  sentToEngagement.push({ name, properties });
  // The 501st entry pushes out the oldest, so a long session doesn't grow the array without end.
  if (sentToEngagement.length > KEPT) sentToEngagement.shift();
};

export const recordEngagementEvent = (name: string, properties: EngagementValues): void =>
  keep(name, properties);

export const loginEngagementUser = (profile: EngagementValues): void => keep('User login', profile);

export const updateEngagementProfile = (profile: EngagementValues): void =>
  keep('Profile update', profile);

/**
 * A list is recorded under its key, where the other calls use an event name or a fixed label.
 */
export const setEngagementList = (key: string, values: readonly string[]): void =>
  keep(key, values);
