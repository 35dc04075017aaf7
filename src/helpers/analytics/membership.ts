import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { monthDiff } from '@/helpers/dates';

/** The two keys that pharmacy events carry for the membership. */
export type MembershipAttributes = {
  'Orvana Membership Added'?: unknown;
  'Orvana Membership Value'?: unknown;
};

/** A member's subscription and plan, as the consultation screens know it. */
export type Membership = { orvanaSubscriptionId?: Maybe<string>; orvanaSubPlanId?: Maybe<string> };

export function getCleverTapOrvanaMemberValues(added: unknown) {
  if (added === 'Yes') return 'Added';
  return added === 'No' ? 'Not Added' : 'Existing';
}

/** Counted in calendar months, whatever the days. */
export function setOrvanaMembershipType(start: Date | string, end: Date | string) {
  const months = monthDiff(dayjs(start).toDate(), dayjs(end).toDate());
  if (months < 6) return 'Monthly';
  return months === 6 ? 'Half Yearly' : 'Annual';
}
