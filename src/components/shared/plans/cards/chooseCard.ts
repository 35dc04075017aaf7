import { timeDiffDaysFromNow, type Instant } from '@/helpers/dates';

type Membership = {
  status: string;
  /** The back end's mark that the plan is about to end. */
  isRenewing: boolean;
  savings: number;
  endDate?: Instant;
};

type Choice = {
  card: 1 | 2 | 3 | 4 | 5 | 6;
  state: 'About to Expire' | 'Not Expiring' | 'Expired';
  action: 'renew' | 'MEMBERSHIP_DETAIL_ORVANA';
};

const renew = (card: Choice['card'], state: Choice['state']): Choice => ({ card, state, action: 'renew' });

/** Which card tells a member how the membership stands; none for who has no membership. */
export function chooseCard({ status, isRenewing, savings, endDate }: Membership): Choice | undefined {
  // What is active without a known end runs.
  const daysLeft = endDate ? timeDiffDaysFromNow(endDate) : Infinity;
  if (status === 'disabled') return renew(savings > 0 ? 5 : 6, 'Expired');
  if (status !== 'active') return undefined;
  if (daysLeft > 0) {
    if (isRenewing) return renew(savings > 0 ? 1 : 2, 'About to Expire');
    return { card: savings ? 3 : 4, state: 'Not Expiring', action: 'MEMBERSHIP_DETAIL_ORVANA' };
  }
  return isRenewing ? undefined : renew(5, 'Expired');
}
