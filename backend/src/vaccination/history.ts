import type { Account } from '../core/accounts.ts';
import { hasCorporatePlan } from '../membership/corporate.ts';
import { pastSlot, sitesIn } from './sites.ts';

/** What somebody with an employer who pays has behind them: a vaccination, and a booking that the site refused. */
export function earlierBookings({ mobile, people }: Account) {
  const [self, partner] = people;
  const [site] = sitesIn('Delhi');
  if (!hasCorporatePlan(mobile) || !self || !partner || !site) return [];
  return [
    { patient: self, slot: pastSlot(site, 90, false), dose: 'FIRST', status: 'COMPLETED' as const },
    { patient: partner, slot: pastSlot(site, 60, true), dose: 'FIRST', status: 'REJECTED' as const },
  ];
}
