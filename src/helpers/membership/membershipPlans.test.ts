/*
 * Checks that a user's plans come back as an empty list when there is no membership or the query
 * fails, using hand-made clients, and that plans on sale need a price, using a signed-in one.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { disturb } from '../../../jest/showScreen';
import { signInForTests } from '../../../jest/signIn';
import { getOrvanaPlanDetails, plansOnSale } from './membershipPlans';

const answering = (response: unknown) =>
  ({
    query: async () => ({ data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response } } }),
  }) as unknown as VeloraClient;
const failing = { query: () => Promise.reject(new Error('offline')) } as unknown as VeloraClient;

test.each([
  ['a member', answering({ VELORA: [{ plan_summary: [{ subPlanId: 'S1' }] }] }), [{ subPlanId: 'S1' }]],
  ['somebody without a membership', answering({ VARA: [{}] }), []],
  ['nobody that can be reached', failing, []],
])('the plans of %s', async (_, client, plans) => {
  await expect(getOrvanaPlanDetails('+919111120014', client)).resolves.toEqual(plans);
});

test('a plan whose price is not told is not sold', async () => {
  const { client } = await signInForTests('9700000883');
  // The filter drops a price that is null or undefined; a price of 0 would pass it.
  disturb('GetPlanDetailsByPlanId', { without: ['currentSellingPrice'] });
  expect(await plansOnSale(client)).toEqual([]);
});
