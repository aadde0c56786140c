/*
 * Maps the kind of an inbox message to the icon drawn for it. Lookup goes by event name in one
 * table; an event that is missing or not listed falls through to the colour logo at width 22, so a
 * caller gets an icon for any text.
 */
import { NOTIFICATION_EVENT } from '../../core/Constants';
import { ownValue, type TextMap } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import type { IconName } from '../../ui/Icon';

interface NotificationIcon {
  readonly name: IconName;
  readonly width: number;
  /** Without one, the icon's own. */
  readonly fill?: string;
}

/**
 * Shared by both events about followed records, so a change here shows on both.
 */
const FOLLOWED: NotificationIcon = { name: 'Heart2', width: 20, fill: Colors.red };
const ABROAD: NotificationIcon = { name: 'GlobalIconNotification', width: 22, fill: Colors.red };

const ICONS: TextMap<NotificationIcon> = {
  [NOTIFICATION_EVENT.TENDER_CHANGE_NOTIFICATION_EVENT]: FOLLOWED,
  [NOTIFICATION_EVENT.BIDAWARD_CHANGE_NOTIFICATION_EVENT]: FOLLOWED,
  [NOTIFICATION_EVENT.MATCH_MAKING]: { name: 'Hand', width: 24, fill: Colors.red },
  [NOTIFICATION_EVENT.GLOBAL_TENDERS_INBOX_IOS_ANDROID]: ABROAD,
  [NOTIFICATION_EVENT.GLOBAL_BIDAWARD_INBOX_IOS_ANDROID]: ABROAD,
  [NOTIFICATION_EVENT.NEW_TENDER_NOTIFICATION]: { name: 'IndianIconNotification', width: 22 },
};

export const notificationIcon = (event = ''): NotificationIcon =>
  ownValue(ICONS, event) ?? { name: 'CorvaniteColorLogo', width: 22 };
