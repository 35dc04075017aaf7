/*
 * Checks how the two loaders of plans turn an answer of the back end into the membership slice of
 * the store, the flags in device storage and calls to the setters of the shared data. Some tests
 * sign in and load through a real client; others hand in a client whose `query` gives a made-up
 * answer, for states that are hard to reach otherwise. All tests share one store, so the slice is
 * reset before each of them.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { storage } from '@/platform/storage';
import { resetOrvanaMembershipSlice } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { signInForTests } from '../../../../jest/signIn';
import { joinEmployer } from './testFrame';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';

/**
 * New mocks at each call, so that what one load reports is not mixed with the calls of an earlier
 * one.
 */
const receivers = () => ({
  app: {
    setCorporateSubscriptions: jest.fn(),
    setVaraUserSubscriptions: jest.fn(),
    setOrvanaSubscription: jest.fn(),
    setActiveUserSubscriptions: jest.fn(),
    setOrvanaPlanId: jest.fn(),
    setOrvanaStatus: jest.fn(),
    setVaraPlanId: jest.fn(),
    setVaraStatus: jest.fn(),
    setVaraUpgradeUserSubscriptions: jest.fn(),
  },
  consult: { setIsCorporateUser: jest.fn(), setOtherConsultPackages: jest.fn() },
});
const membership = () => store.getState().orvanaMembership;

beforeEach(() => void store.dispatch(resetOrvanaMembershipSlice()));

/**
 * Waits for the first loader before it starts the second: both write to the same slice, and the
 * checks should see the result of one fixed order.
 */
async function load(client: VeloraClient, mobile: string) {
  const given = receivers();
  await fetchPlanBenefitSubscriptions(client, `+91${mobile}`, given, true);
  await fetchSubscriptionsByStatus(client, `+91${mobile}`, given.app, true);
  return given;
}

test('a member who banks with the partner, at every start the same', async () => {
  const { client } = await signInForTests('9800000417');
  const { app, consult } = await load(client, '9800000417');
  expect(membership()).toMatchObject({ isOrvanaSubscription: true, isOrvanaExpired: false, renewNow: 'no' });
  expect(membership().orvanaSubscriptionId).not.toBe('');
  expect(
    await storage.getMany(['isOrvanaMember', 'isOrvanaMembershipExpired', 'isCorporateSubscribed']),
  ).toEqual(['yes', 'no', 'no']);
  expect(app.setVaraUserSubscriptions).toHaveBeenCalledWith(expect.objectContaining({ isActive: true }));
  expect(consult.setOtherConsultPackages).toHaveBeenCalledWith([
    expect.objectContaining({ status: 'active' }),
  ]);

  const names = () => membership().upgradePlans.map(({ name }) => name);
  const upgrades = names();
  // Two empty lists would be equal as well, so the comparison after the second load proves
  // something only if there is at least one name.
  expect(upgrades.length).toBeGreaterThan(0);
  // A loader that added to the upgrade plans already in the store, instead of replacing them,
  // would fail here with each name listed twice.
  await load(client, '9800000417');
  expect(names()).toEqual(upgrades);
});

test("an employer's plan, for somebody who is no member", async () => {
  const mobile = '9700000418';
  const { client } = await signInForTests(mobile);
  // Has to come before the load, which would otherwise find no plan of an employer.
  await joinEmployer(client, mobile);

  const { app, consult } = await load(client, mobile);
  expect(consult.setIsCorporateUser).toHaveBeenCalledWith(true);
  expect(app.setCorporateSubscriptions).toHaveBeenCalledWith([
    expect.objectContaining({ isCorporate: true, corporateIcon: expect.stringContaining('http') }),
  ]);
  // The two flags are independent: an employer's plan sets the corporate one to 'yes' and leaves
  // the person a non-member.
  expect(await storage.getMany(['isOrvanaMember', 'isCorporateSubscribed'])).toEqual(['no', 'yes']);
  expect(membership()).toMatchObject({ isOrvanaSubscription: false, orvanaSubscriptionId: '' });
});

test('a plan without its group makes nobody an employee, and is not shown as the plan of the bank', async () => {
  // The plan has an id and a name but no group. It stands under EMPLOYER and VARA alike, so one
  // load covers both cases: an empty list for the employer, null for the other.
  const plan = { _id: 'p1', name: 'Staff plan' };
  const response = { EMPLOYER: [plan], VARA: [plan] };
  const query = async () => ({ data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response } } });
  const { app, consult } = receivers();
  const client = { query } as unknown as VeloraClient;
  await fetchPlanBenefitSubscriptions(client, '+919700000420', { app, consult }, true);
  expect(consult.setIsCorporateUser).toHaveBeenCalledWith(false);
  expect(app.setCorporateSubscriptions).toHaveBeenCalledWith([]);
  expect(app.setVaraUserSubscriptions).toHaveBeenCalledWith(null);
});

/** States into which the demonstration brings nobody. */
test.each([
  ['deferred_active', { isOrvanaMember: 'yes', isOrvanaMembershipExpired: 'no' }, false],
  ['disabled', { isOrvanaMember: 'yes', isOrvanaMembershipExpired: 'yes' }, true],
])('a membership that is %s', async (status, stored, isOrvanaExpired) => {
  // The payment reference arrives as JSON text and must reach the store parsed:
  // '{"amount_paid":199}' becomes an object with the number 199. Both statuses still store 'yes'
  // for the member, yet neither leaves a subscription id, and only `disabled` counts as expired.
  const response = { VELORA: [{ _id: 'm1', status, payment_reference: '{"amount_paid":199}' }] };
  const query = async () => ({ data: { GetSubscriptionsOfUserByStatus: { response } } });
  const { app } = receivers();
  await fetchSubscriptionsByStatus({ query } as unknown as VeloraClient, '+919800000419', app, true);
  expect(await storage.getMany(Object.keys(stored))).toEqual(Object.values(stored));
  expect(membership()).toMatchObject({
    isOrvanaExpired,
    orvanaSubscriptionId: '',
    orvanaPaymentReference: { amount_paid: 199 },
  });
  expect(app.setActiveUserSubscriptions).toHaveBeenCalledWith({});
});

test('a member is one also where an ended membership stands before the running one', async () => {
  // The ended membership comes first on purpose: a loader that simply took the first entry would
  // report the id `old` and an expired membership.
  const response = {
    VELORA: [
      { _id: 'old', status: 'disabled' },
      { _id: 'new', status: 'active' },
    ],
  };
  // Both answers lie in one object, so the same client can serve either loader.
  const data = {
    GetSubscriptionsOfUserByStatus: { response },
    GetAllUserSubscriptionsWithPlanBenefitsV2: { response },
  };
  const client = { query: async () => ({ data }) } as unknown as VeloraClient;
  const given = receivers();
  // Either answer may come last.
  for (const ask of [
    () => fetchSubscriptionsByStatus(client, '+919800000421', given.app, true),
    () => fetchPlanBenefitSubscriptions(client, '+919800000421', given, true),
  ]) {
    // The store is not reset between the two loaders, so the second round also checks that a later
    // answer does not undo the first.
    await ask();
    expect(membership()).toMatchObject({ isOrvanaExpired: false, orvanaSubscriptionId: 'new' });
  }
});

test('a member without a connection stays one, until the back end says otherwise', async () => {
  const { client } = await signInForTests('9800000420');
  const ask = (via: VeloraClient) => fetchSubscriptionsByStatus(via, '+919800000420', receivers().app, true);
  await ask(client);
  const { orvanaSubscriptionId } = membership();
  expect(orvanaSubscriptionId).not.toBe('');

  // Empties the slice as a new start of the app would, so the id found after the failed call
  // cannot be a leftover in the store.
  store.dispatch(resetOrvanaMembershipSlice());
  // Rejects only once; the next call takes the answer that is queued further down.
  const query = jest.fn().mockRejectedValueOnce(new Error('Network error: gone'));
  await ask({ query } as unknown as VeloraClient);
  expect(membership()).toMatchObject({ orvanaSubscriptionId, isMembershipUnknown: true });

  // An empty answer differs from a failed one: the back end has spoken, so the id is cleared and
  // the membership is no longer unknown.
  query.mockResolvedValueOnce({ data: { GetSubscriptionsOfUserByStatus: { response: {} } } });
  await ask({ query } as unknown as VeloraClient);
  expect(membership()).toMatchObject({ orvanaSubscriptionId: '', isMembershipUnknown: false });
});
