/*
 * Posts the analytics event of an enquiry, then writes its order to the device as JSON under a
 * single key, so a newer ticket replaces the older one.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import type { Enquiry } from './sendTicket';

/** Reports an enquiry; the device keeps which order the latest one concerns. */
export function noteSubmitted(
  { orderId, orderType, category, reason }: Enquiry,
  orderStatus: string | null | undefined,
  sourcePage: string,
) {
  postCleverTapEvent(CleverTapEventName.HELP_TICKET_SUBMITTED, {
    BU: category,
    Order_Status: orderStatus,
    Reason: reason,
    Source_Page: sourcePage,
  });
  // An enquiry about no order, with an orderId of 0, is still reported but leaves the stored
  // ticket as it was.
  if (!orderId || !orderType) return;
  const ticket = { orderId: String(orderId), orderType, createdDate: new Date().toISOString() };
  // The write is not awaited, so a failure is logged and never reaches the caller.
  storage
    .set('com.velorahub.helpTicket', JSON.stringify(ticket))
    .catch((error: unknown) => CommonBugFender('saveNeedHelpQuery', error));
}
