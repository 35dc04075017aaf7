/*
 * Keeps the latest enquiry as JSON in the device's storage, and reports submitted tickets to
 * analytics. There is a single key, so each save replaces the one before.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { storage } from '@/platform/storage';

const KEY = 'com.velorahub.helpTicket';

/** Which order the latest enquiry of this device concerns. */
export type LastTicket = { orderId: string; orderType: string; createdDate: string };

export const saveNeedHelpQuery = (ticket: LastTicket) => storage.set(KEY, JSON.stringify(ticket));

/**
 * Undefined as long as nothing is saved. The cast checks nothing, so a changed LastTicket can
 * still meet records stored in the former shape.
 */
export async function getNeedHelpQuery() {
  const stored = await storage.get(KEY);
  return stored ? (JSON.parse(stored) as LastTicket) : undefined;
}

type Submitted = { BU?: string; Order_Status?: string | null; Reason?: string; Source_Page?: string };

export const helpTicketSubmitted = (attributes: Submitted) =>
  postCleverTapEvent(CleverTapEventName.HELP_TICKET_SUBMITTED, attributes);
