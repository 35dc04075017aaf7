/*
 * Checks which kind of page partnerPage picks for the held plan, for higher plans and for an empty
 * name.
 */
import { toPlanSummary } from '@/helpers/membership/heldPlans';
import { partnerPage } from './model';

const plan = (name: string, upgrade_transaction_value: number, subscriptionStatus = '') =>
  toPlanSummary({ name, subscriptionStatus, plan_summary: [{ upgrade_transaction_value }] });
const silver = plan('SILVER+ PLAN', 25_000, 'active');
/**
 * The unlock amount comes from the plan before: 25,000 of Silver for Gold, 100,000 of Gold for
 * Platinum, whose own 0 is not used.
 */
const upgrades = [plan('GOLD+ PLAN', 100_000), plan('PLATINUM+ PLAN', 0)];

test.each([
  ['SILVER+ PLAN', { kind: 'active', plan: silver }],
  ['GOLD+ PLAN', { kind: 'upgrade', plan: upgrades[0], unlockAmount: 25_000 }],
  ['PLATINUM+ PLAN', { kind: 'upgrade', plan: upgrades[1], unlockAmount: 100_000 }],
  ['', { kind: 'inactive', plan: undefined }],
])('"%s" tells of itself', (name, page) => {
  expect(partnerPage(name, silver, upgrades)).toEqual(page);
});
