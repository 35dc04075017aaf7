/*
 * Checks the pure decisions of the sign-in with plain objects, without network or storage: where
 * the user goes, which type of patient they are, and what is kept of offers and packages.
 */
import { packagesOf } from '@/helpers/consultations/heldPackages';
import { destinationOf, userTypeOf } from './model';
import { offersOf } from './personalisedOffers';

/**
 * The state with nothing parked; each row below overrides only the texts it is about.
 */
const nothing = { deferred: null, routeName: null, id: null, dealId: null };
const home = { kind: 'home' };

// Each row gives a name, the parked texts and the expected destination. Unreadable or routeless
// deferred texts must lead home rather than throw.
test.each([
  ['no link', {}, home],
  ['a plain start', { routeName: 'ConsultRoom' }, home],
  [
    'a parked route',
    { routeName: 'Doctor', id: '7' },
    { kind: 'link', link: { routeName: 'Doctor', id: '7' } },
  ],
  [
    'a deferred link, before a parked route',
    { deferred: '{"routeName":"ChatRoom"}', routeName: 'Doctor' },
    { kind: 'consultations' },
  ],
  ['a deferred link home', { deferred: '{"routeName":"ConsultRoom"}' }, home],
  ['a deferred link without a route', { deferred: '{}' }, home],
  ['a deferred link that cannot be read', { deferred: '{"routeName' }, home],
  ['a deferred link of another kind', { deferred: 'null' }, home],
  [
    'any other deferred link',
    { deferred: '{"routeName":"Test","id":"9"}' },
    { kind: 'deferredLink', link: { routeName: 'Test', id: '9' } },
  ],
])('%s', (_name, parked, destination) => {
  expect(destinationOf({ ...nothing, ...parked })).toEqual(destination);
});

test('tells new, known and hospital patients apart', () => {
  // The second profile has a relation but no `uhid` and still counts as new, which shows that
  // `uhid` is tested first.
  const types = [{}, { relation: 'ME' }, { uhid: 'A1', relation: 'ME' }, { uhid: 'A1' }].map((profile) =>
    userTypeOf({ id: '1', ...profile }),
  );
  expect(types).toEqual(['New', 'New', 'Repeat', 'Lumyx']);
});

test('puts the heading on each offer, and tells an empty list from none', () => {
  const answer = (personalized_data: object) => ({
    getPersonalizedOffers: { response: { personalized_data } },
  });
  expect(
    offersOf(
      answer({ offers_for_you: [{ offer_id: 1 }], offers_for_you_metadata: { section_heading: 'For you' } }),
    ),
  ).toEqual([{ offer_id: 1, heading: 'For you' }]);
  // The difference matters to the loader: an empty list removes the cached offers, while undefined
  // leaves them alone.
  expect([offersOf(answer({ offers_for_you: [] })), offersOf(answer({}))]).toEqual([[], undefined]);
});

test('keeps the active consultation packages with the uses of all their benefits', () => {
  const plan = {
    plan_vertical: 'Consult',
    status: 'active',
    sub_plan_id: 'p1',
    subscription_id: 's1',
    name: 'Family',
  };
  const benefits = [{ attribute_type: { used: 1 } }, { attribute_type: { used: 2 } }];
  // Three of the four plans each break one condition of the filter, so dropping any condition
  // would let an extra package through.
  const packages = packagesOf({
    VELORA_CONSULT: [
      { ...plan, benefits },
      { ...plan, status: 'expired' },
      { ...plan, plan_vertical: 'Pharma' },
      { ...plan, is_one_tap_consultation_plan: true },
    ],
  });
  // `booked` is 1 + 2, the sum over both benefits.
  expect(packages).toEqual([
    expect.objectContaining({ packageId: 'p1', subscriptionId: 's1', name: 'Family', booked: 3 }),
  ]);
});
