/*
 * Checks the rules of the change sheet without drawing it: how many moves are left, what a reason
 * to cancel offers, what the request for slots holds, and how failures are worded. Most tests call
 * plain functions with small made-up orders and reasons. The one about missing reasons signs in
 * and asks through a client whose answer has been disturbed.
 */
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { SaveError } from '@/helpers/settle';
import { disturb } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { whyNotCancelled, whyNotMoved } from './changes';
import { loadReasons } from './loads';
import { movesText, offerOf, reasonToMove, slotInputOf, type CancelReason } from './model';

/**
 * The cast lets a test name just the fields it is about; those in `part` win over the status given
 * here.
 */
const orderWith = (part: object) => ({ orderStatus: 'PICKUP_REQUESTED', ...part }) as ShownOrder;

// A missing count is taken as 0. With a limit of 3, the move being made now leaves 3 - 1 - 0 = 2,
// and after two moves 3 - 1 - 2 = 0. At 3 the other text takes over.
test.each([
  [null, /will have 2 reschedule/],
  [2, /will have 0 reschedule/],
  [3, /^You have rescheduled thrice/],
])('after %s moves', (rescheduleCount, text) => {
  expect(movesText({ rescheduleCount })).toMatch(text);
});

const none = { cta: '', ctas: [], multiCtas: [], displayText: '', userCommentsEnabled: false };
/**
 * Null options stay null rather than turning into the empty set, so that a reason without any
 * options is covered too.
 */
const reasonWith = (ctaOptions: object | null) =>
  ({
    reason: 'A reason',
    isDirectCancellation: true,
    ctaOptions: ctaOptions && { ...none, ...ctaOptions },
  }) as CancelReason;

// Columns are the name, the options of the reason, the order and the expected offer. In the last
// row two codes are given: `MODIFY_PATIENT` becomes a link, `SAME_DAY` has no way and is dropped,
// and the button yields to the list.
test.each([
  ['nothing', null, {}, undefined],
  ['details without a question', { multiCtas: ['Dear'] }, {}, undefined],
  ['another time', { cta: 'RESCHEDULE' }, {}, { button: { title: 'RESCHEDULE', way: 'reschedule' } }],
  ['another time, which was changed too often', { cta: 'RESCHEDULE' }, { rescheduleCount: 3 }, undefined],
  [
    'people',
    { cta: 'RESCHEDULE', ctas: ['MODIFY_PATIENT', 'SAME_DAY'] },
    {},
    { button: undefined, links: [{ title: 'MODIFY PATIENT', way: 'correctPatient' }] },
  ],
])('a reason to cancel can offer %s', (_, options, order, offer) => {
  // Both sides are wrapped in arrays because `toMatchObject` does not take undefined itself, which
  // is what several rows expect.
  expect([offerOf(reasonWith(options), orderWith(order))]).toMatchObject([offer]);
});

// Both lists are taken out of the answer, so each has to fall back to the reason that the user
// types.
test('who is given no reasons writes one', async () => {
  const { client } = await signInForTests('9800090016');
  disturb('getRescheduleAndCancellationReasons', { without: ['rescheduleReasons', 'cancellationReasonsv2'] });
  const own = 'Others (Please specify)';
  expect(await loadReasons(client, new Date().toISOString())).toMatchObject({
    toReschedule: [own],
    toCancel: [{ reason: own }],
  });
});

test('a better price is no reason to move a visit', () => {
  expect(reasonToMove('Velora Agent arrived late')).toBe('Velora Agent arrived late');
  expect(reasonToMove('I found a better price')).toBe('');
});

// The removed third line counts nowhere, so the total is 300 + 500 = 800. The first line takes its
// `mrp` of 350 from the plan that matches its `groupPlan`; the second takes 900 from the package,
// which goes before the 400 of its plan.
test('asks for slots with what was ordered', () => {
  const pricingObj = [
    { groupPlan: 'ALL', mrp: 400 },
    { groupPlan: 'ORVANA', mrp: 350 },
  ];
  const lines = [
    { itemId: 1, price: 300, groupPlan: 'ORVANA', pricingObj },
    { itemId: 2, price: 500, groupPlan: 'ALL', pricingObj, itemObj: { packageCalculatedMrp: 900 } },
    { itemId: 3, price: 100, isRemoved: true },
  ];
  const order = {
    id: 'o',
    patientId: 'p',
    patientAddressId: 'a',
    cityId: 9,
    diagnosticOrderLineItems: lines,
  };
  expect(slotInputOf(orderWith(order))).toMatchObject({
    orderId: 'o',
    total: 800,
    addressObject: { patientAddressID: 'a', zipcode: '0', latitude: 0 },
    lineItems: [{ patientID: 'p', totalPrice: 800, lineItems: [{ mrp: 350 }, { mrp: 900 }] }],
    serviceabilityObj: { cityID: 9, stateID: 0 },
  });
});

// The outcome matters as well as the message: a refusal with no known code gets the general text,
// while an unsure outcome speaks of the lost connection.
test.each([
  ['refused', 'GraphQL error: RESCHEDULE_COUNT_EXCEEDED', /^You have rescheduled thrice/],
  ['refused', 'SLOT_ALREADY_BOOKED', /^Cannot book same slot/],
  ['refused', '', /^Something went wrong, please try again/],
  ['unsure', 'Network error', /^The connection was lost/],
] as const)('a visit that was not moved: %s %s', (outcome, message, text) => {
  expect(whyNotMoved(new SaveError(outcome, message))).toMatch(text);
});

// An empty text makes `useChangeRequests` fall back to the general error alert.
test('codes are not for users', () => {
  const refusal = new SaveError('refused', 'GraphQL error: INVALID_ORDER_ID', 'INVALID_ORDER_ID');
  expect(whyNotCancelled(refusal)).toBe('');
});
