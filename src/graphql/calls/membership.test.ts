/*
 * Checks the membership calls in two ways. The savings sums mostly run against `answering`, a
 * hand-made client whose `query` gives one fixed answer whatever it is asked. Banners, plans and
 * amounts sent as texts go through a client obtained by signing in with a test number.
 */
import { answerTo } from '../../../jest/answerTo';
import { signInForTests } from '../../../jest/signIn';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { fetchOrvanaMembershipPlans, fetchOrvanaSavings, getUserBannersList } from './membership';

const answering = (response: unknown) =>
  ({
    query: () => Promise.resolve({ data: { GetOrvanaSavingsOfUserByMobile: { response } } }),
  }) as unknown as VeloraClient;

/**
 * A missing amount counts as 0, so 10.2 + 0 + 5.5 is 15.7 and goes up to 16. The second row adds
 * up to exactly 10 and must not become 11.
 */
const savings: [string, object, number][] = [
  ['an amount that is missing', { consult: 10.2, pharma: 0, diagnostics: 5.5 }, 16],
  ['whole rupees', { consult: 1.1, pharma: 2.2, diagnostics: 3.3, delivery: 3.4 }, 10],
];
test.each(savings)('adds up what a member saved: %s', async (_name, amounts, totalSavings) => {
  const result = await fetchOrvanaSavings('+919800000000', answering({ savings: amounts, benefits: [] }));
  expect(result).toMatchObject({ totalSavings, orvanabenefits: [] });
});

// 240 + 208.5 + 320 is 768.5, which goes up to 769, and the null delivery counts as 0.
// `fetchOrvanaSavings` converts nothing itself, so this case needs the signed-in client instead of
// `answering`.
test('amounts that come as texts are added, not joined', async () => {
  const { client } = await signInForTests('9816000034');
  const response = { savings: { consult: '240', pharma: '208.5', diagnostics: '320', delivery: null } };
  const answer = { GetOrvanaSavingsOfUserByMobile: { __typename: 'JsonResult', response } };
  const restore = answerTo('/graphql', () => Response.json({ data: answer }));
  const result = await fetchOrvanaSavings('+919816000034', client);
  restore();
  expect(result).toMatchObject({ totalSavings: 769, pharmaSavings: 208.5, deliverySavings: 0 });
});

// A null response makes the destructuring throw, which ends as null; an empty number returns
// before the client is used.
test('tells savings that cannot be loaded from a missing number', async () => {
  expect(await fetchOrvanaSavings('+919800000000', answering(null))).toBeNull();
  expect(await fetchOrvanaSavings('', answering(null))).toBeUndefined();
});

test('banners follow the membership, and a page without any has no list', async () => {
  const idsFor = async (mobile: string) => {
    const { client } = await signInForTests(mobile);
    const patient = { mobileNumber: `+91${mobile}` };
    expect(await getUserBannersList(client, patient, 'NOWHERE')).toBeUndefined();
    expect(await getUserBannersList(client, {}, 'HOME')).toBeUndefined();
    // Without a list, `.map` throws here and the test fails.
    return (await getUserBannersList(client, patient, 'HOME', ['banner', 'card']))!.map(({ _id }) => _id);
  };
  expect(await idsFor('9816000031')).toEqual(expect.arrayContaining(['orvana-benefits', 'records']));
  expect(await idsFor('9716000032')).toContain('join-orvana');
});

test('sells the plans of the configured membership', async () => {
  const { client } = await signInForTests('9716000033');
  const { data } = await fetchOrvanaMembershipPlans(client);
  const plans = data.GetPlanDetailsByPlanId?.response;
  expect(plans?.plan_id).toBe(AppConfig.Configuration.ORVANA_PLAN_ID);
  expect(plans?.plan_summary).toContainEqual(expect.objectContaining({ defaultPack: true }));
});
