import { EVENT_TYPES } from '../analytics/analyticsEvents';
import type { EventProperties } from '../analytics/eventValues';
import { recordEvent } from '../analytics/recordEvent';
import { CUSTOMER_CARE_WHATSAPP } from '../core/Constants';
import { openLink } from '../platform/services/linkOpener';

/** The event is on its way by then. */
const CHAT_AFTER_MS = 1000;

export const openWhatsappOfSupport = (): void => {
  const phone = CUSTOMER_CARE_WHATSAPP.replace(/\D/g, '');
  openLink(`https://api.whatsapp.com/send?phone=${phone}`).catch(() => {
    // Without anything that opens the address there is nothing to show.
  });
};

/** Opens a chat with the support team. */
export const openSupportChat = (event: EventProperties): void => {
  void recordEvent(EVENT_TYPES.CHAT_CLICKED, event);
  setTimeout(openWhatsappOfSupport, CHAT_AFTER_MS);
};
