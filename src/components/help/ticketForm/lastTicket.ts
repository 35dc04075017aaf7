import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { storage } from '@/platform/storage';

type LastTicket = { orderId: string; orderType: string; createdDate: string };

/** The device keeps which order its latest enquiry concerns. */
export const saveNeedHelpQuery = (ticket: LastTicket) =>
  storage.set('com.velorahub.helpTicket', JSON.stringify(ticket));

type Submitted = {
  BU?: string | null;
  Order_Status?: string | null;
  Reason?: string | null;
  Source_Page: string;
};

export const helpTicketSubmitted = (attributes: Submitted) =>
  postCleverTapEvent(CleverTapEventName.HELP_TICKET_SUBMITTED, attributes);
