/*
 * Reports an opened list as a notification click, with the campaign taken from the link's query
 * and the year from the store. Nothing is sent unless the user is signed in and both medium and
 * source are given.
 */
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import type { EventProperties } from '../analytics/eventValues';
import { recordEvent } from '../analytics/recordEvent';
import type { LinkQuery } from '../core/linkQuery';
import type { ListKind } from '../core/listKinds';
import { appStore } from '../core/store/processSlots';
import { mapOf, ownValue } from '../core/textMap';

const CAMPAIGN = ['utm_medium', 'utm_source', 'utm_campaign', 'utm_content', 'utm_term'] as const;

/** Tells which message brought a signed-in user to a list. */
export const sendAnalyticsEvents = (query: LinkQuery, kind: ListKind): void => {
  const state = appStore().getState();
  // A missing key, or a value that isn't text, counts as empty.
  const textOf = (key: string): string => {
    const value = ownValue(query, key);
    return typeof value === 'string' ? value : '';
  };
  if (!textOf('utm_medium') || !textOf('utm_source') || !getIsLoggedIn(state)) return;
  const { archivedYear } = state.tenders;
  // Absent campaign parts go out as empty text. An archived list adds its year, as in "archived -
  // 2021".
  const properties: EventProperties = {
    ...mapOf(CAMPAIGN.map((key) => [key, textOf(key)] as const)),
    type: textOf('tenderEntity'),
    'Flow action': 'Clicked',
    'Sub screen': kind === 'archived' ? `${kind} - ${archivedYear}` : kind,
  };
  void recordEvent(EVENT_TYPES.NOTIFICATION_ALERTS_CLICKED, properties);
};
