/*
 * Plays a referral from both ends: one account joins through another's identifier, then orders
 * medicines while a faked clock moves on. The friend's welcome credits are there at once; the
 * referrer's depend on what earnedBy makes of the friend's orders at the moment of asking. Orders
 * that miss the terms come first, so that the one that meets them can be seen to bring the reward.
 * A second test ties LEAST_ORDER to the wording shown to users.
 */
import { refAndEarn } from '@/config/strings/referral';
import { accountOf } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { cancelMedicineOrderOMS } from '../pharmacy/cancellation.ts';
import { storeOf } from '../pharmacy/delivery.ts';
import { journeyFrom, keepOrders, newOrder } from '../pharmacy/orders.ts';
import { getCurrentPatients } from './profiles.ts';
import { addReferralRecord, getReferralRewardDetails, LEAST_ORDER } from './referral.ts';

function user(mobile: string) {
  const context: Context = { account: accountOf(mobile), headers: new Headers() };
  const id = getCurrentPatients(null, {}, context).patients[0]!.id;
  // A function, since the answer depends on the clock and on the friend's orders at the time of
  // the call.
  return { context, id, rewards: () => getReferralRewardDetails(null, { id }, context) };
}

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['performance'] }));
afterEach(() => void jest.useRealTimers());

test('a friend has credits at once, who sent the link once an order that is large enough stays with the friend', () => {
  const referrer = user('8811000041');
  const friend = user('8811000042');
  const join = (referrerId: string) =>
    addReferralRecord(null, { referralInput: { refereeId: friend.id, referrerId } }, friend.context);
  // Refused before any referee is noted, so the join below can still succeed.
  expect(() => join(friend.id)).toThrow('INVALID_REFERRER');
  join(referrer.id);
  expect(() => join(referrer.id)).toThrow('ALREADY_REFERRED');
  expect(friend.rewards().referee).toMatchObject({ rewardEligibility: true, rewardValue: 100 });
  const credits = ({ context }: typeof friend) => creditsOf(context.account!).available;
  expect([credits(friend), credits(referrer)]).toEqual([100, 0]);

  const account = friend.context.account!;
  const buy = (amount: number) => {
    const events = journeyFrom('plain', Date.now());
    const order = newOrder(account, account.people[0]!, {
      store: storeOf(null),
      promisedAt: 0,
      amount,
      events,
    });
    keepOrders(account, [order]);
    return order;
  };
  buy(299);
  // The return takes 201 of 500 and leaves 299, one short of LEAST_ORDER, like the order above.
  const returned = buy(500);
  returned.returnRequest = {
    id: 'R1',
    at: Date.now(),
    items: [{ id: 'I1', sku: '', name: '', quantity: 1, value: 201, needsPictures: false, pictures: [] }],
    mode: 'UPI',
    feedback: null,
  };
  const medicineOrderCancelOMSInput = { orderNo: buy(500).number, cancelReasonCode: 'CR21' };
  cancelMedicineOrderOMS(null, { medicineOrderCancelOMSInput }, friend.context);
  // Longer than the 3 days and 10 minutes that suffice below, so it is not time that holds the
  // reward back.
  jest.advanceTimersByTime(4 * DAY);
  expect(referrer.rewards()).toMatchObject({ totalRewardValue: 0, claimed: [], pending: [{}] });
  buy(300);
  jest.advanceTimersByTime(3 * DAY);
  expect(credits(referrer)).toBe(0);
  jest.advanceTimersByTime(10 * MINUTE);
  expect(referrer.rewards()).toMatchObject({ totalRewardValue: 100, claimed: [{}], pending: [] });
  // Read twice, since asking again must not add the 100 once more.
  expect([credits(referrer), credits(referrer)]).toEqual([100, 100]);
});

test('the terms that users read name the order that counts', () => {
  const terms = refAndEarn.refererTermsAndCondition.map(({ condition }) => condition);
  expect(terms.join()).toContain(`worth at least ₹${LEAST_ORDER}.`);
});
