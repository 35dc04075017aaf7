import { accountOf } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { keepOrders, type Order } from '../pharmacy/orders.ts';
import { getCurrentPatients } from './profiles.ts';
import { addReferralRecord, getReferralRewardDetails } from './referral.ts';

function user(mobile: string) {
  const context: Context = { account: accountOf(mobile), headers: new Headers() };
  const id = getCurrentPatients(null, {}, context).patients[0]!.id;
  return { context, id, rewards: () => getReferralRewardDetails(null, { id }, context) };
}

test('a friend counts once, and pays with the first order that is large enough', () => {
  const referrer = user('8811000041');
  const friend = user('8811000042');
  const join = (referrerId: string) =>
    addReferralRecord(null, { referralInput: { refereeId: friend.id, referrerId } }, friend.context);
  expect(() => join(friend.id)).toThrow('INVALID_REFERRER');
  join(referrer.id);
  expect(() => join(referrer.id)).toThrow('ALREADY_REFERRED');
  expect(friend.rewards().referee).toMatchObject({ rewardEligibility: true, rewardValue: 100 });

  const buy = (amount: number) =>
    keepOrders(friend.context.account!, [{ events: [{}], createdAt: Date.now(), amount } as Order]);
  buy(299);
  expect(referrer.rewards()).toMatchObject({ totalRewardValue: 0, claimed: [], pending: [{}] });
  buy(300);
  expect(referrer.rewards()).toMatchObject({ totalRewardValue: 100, claimed: [{}], pending: [] });
});
