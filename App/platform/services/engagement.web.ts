import type { EngagementValues } from './engagement';

const KEPT = 500;

interface Sent {
  /** The event's name; "User login" and "User profile" stand for the two ways to tell a profile. */
  readonly name: string;
  readonly properties: EngagementValues | readonly string[];
}

/** What a phone would have sent, newest last; nothing leaves the browser. */
export const sentToEngagement: Sent[] = [];

// For the developer's console and for tests that drive the page.
Object.assign(globalThis, { sentToEngagement });

const keep = (name: string, properties: Sent['properties']): void => {
  sentToEngagement.push({ name, properties });
  if (sentToEngagement.length > KEPT) sentToEngagement.shift();
};

export const recordEngagementEvent = (name: string, properties: EngagementValues): void =>
  keep(name, properties);

export const loginEngagementUser = (profile: EngagementValues): void => keep('User login', profile);

export const updateEngagementProfile = (profile: EngagementValues): void =>
  keep('User profile', profile);

export const setEngagementList = (key: string, values: readonly string[]): void =>
  keep(key, values);

/** A browser gets its messages from one service alone. */
export const listenToEngagementTaps = (): (() => void) => () => {};
