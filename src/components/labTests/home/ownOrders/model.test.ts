/*
 * Checks the sentence and actions that cardOf derives from the status of an order, when it offers
 * payment, and which orders ordersToShow picks. The tables name only the fields that matter to a
 * row, and `order` fills in the rest. Promised report times are relative to the moment of the run,
 * while the slot is a fixed date.
 */
import dayjs from 'dayjs';
import { cardOf } from './model';
import { ordersToShow } from './loads';
import type { TestOrder } from './types';

/**
 * `more` is spread last, so its fields win over the defaults. The slot carries no time zone and is
 * expected in the sentences as “02 Mar, 06:30 am”.
 */
const order = (id: string, orderStatus: TestOrder['orderStatus'], more?: Partial<TestOrder>): TestOrder => ({
  id,
  displayId: 7,
  orderStatus,
  slotDateTimeInUTC: '2030-03-02T06:30:00',
  labReportURL: null,
  patientObj: { firstName: 'Asha', lastName: 'Rao' },
  attributesObj: null,
  diagnosticOrderLineItems: null,
  ...more,
});

/**
 * A negative number makes a promise already missed, a positive one a promise still open: -5 leads
 * to “getting delayed”, 5 to “before” and a time.
 */
const promised = (hours: number) => ({
  attributesObj: { expectedReportGenerationTime: dayjs().add(hours, 'hour').toISOString() },
});
/**
 * Has to follow the format of the sentences, as rows below build their patterns from it. `Do`
 * belongs to the advancedFormat plugin of dayjs, which must be loaded before this line runs.
 */
const later = dayjs().add(5, 'hour').format('Do MMM, hh:mm a');
/**
 * The cast spares the other fields of the type. A null rating is what lets the PHLEBO_COMPLETED
 * row expect the action to rate.
 */
const visit = {
  phleboOTP: '4411',
  phleboRating: null,
} as TestOrder['diagnosticOrderPhlebotomists'];
/**
 * Once a rating is there, the SAMPLE_COLLECTED row expects the invoice as the sole action.
 */
const rated = { ...visit, phleboRating: 5 } as TestOrder['diagnosticOrderPhlebotomists'];

// The columns are status, overridden fields, pattern of the sentence and expected actions, the
// second action first. A `$` pins the end: the PHLEBO_CHECK_IN row without a visit would fail if a
// sentence about the OTP followed.
test.each<[TestOrder['orderStatus'], Partial<TestOrder>, RegExp, string[]]>([
  ['SAMPLE_SUBMITTED', promised(-5), /getting delayed, but will be released soon\.$/, []],
  ['SAMPLE_SUBMITTED', promised(5), new RegExp(`will be released before ${later}\\.$`), []],
  ['SAMPLE_SUBMITTED', {}, /All test reports will be released soon\.$/, []],
  [
    'SAMPLE_COLLECTED',
    { invoiceURL: 'https://a.test/i.pdf', diagnosticOrderPhlebotomists: rated },
    /receive your 12-24 hr\.$/,
    ['DOWNLOAD INVOICE'],
  ],
  [
    'PHLEBO_CHECK_IN',
    { diagnosticOrderPhlebotomists: visit },
    /share OTP 4411 after/,
    ['Track Velora Agent'],
  ],
  ['PHLEBO_CHECK_IN', {}, /for sample collection\.$/, ['Track Velora Agent']],
  [
    'PHLEBO_COMPLETED',
    { ...promised(5), diagnosticOrderPhlebotomists: visit },
    new RegExp(`before ${later}$`),
    ['RATE VELORA AGENT'],
  ],
  ['ORDER_COMPLETED', promised(-5), /^All your reports have been generated/, ['View Report']],
  ['PARTIAL_ORDER_COMPLETED', promised(-5), /Pending reports are getting delayed/, ['View Report']],
  ['PICKUP_REQUESTED', {}, /scheduled on 02 Mar, 06:30 am$/, ['TRACK ORDER']],
  ['PAYMENT_PENDING', {}, /appointment on 02 Mar, 06:30 am\.$/, ['Track Order']],
])('tells of an order in %s, %j', (status, more, sentence, actions) => {
  const card = cardOf(order('1', status, more));
  expect(card.sentence).toMatch(sentence);
  // Absent actions are dropped before the comparison, so an empty list means that the card offers
  // neither.
  expect([card.secondAction, card.action].filter(Boolean)).toEqual(actions);
});

const paymentLink = { paymentLinkURL: 'x', paymentLinkMessage: 'Pay to confirm' };

// Both rows carry the same link and differ only in the payment order's id, which shows that a
// message alone does not bring up the offer.
test.each([
  [
    'an order that can be paid',
    { paymentOrderId: 'p', diagnosticOrderPaymentLinks: paymentLink },
    'Pay to confirm',
  ],
  ['a link without a payment', { paymentOrderId: null, diagnosticOrderPaymentLinks: paymentLink }, undefined],
])('offers to pay for %s', (_, more, payment) => {
  expect(cardOf(order('1', 'PAYMENT_PENDING', more)).payment).toBe(payment);
});

/**
 * Four of them, one more than is shown, so that the limit is put to the test even where no order
 * runs: 9 must not appear.
 */
const completed = ['6', '7', '8', '9'].map((id) => order(id, 'ORDER_COMPLETED'));
/**
 * Those called off lead the list on purpose of the check: cutting to three before filtering would
 * leave 4, 5 and 6, and of these only 6 would survive.
 */
const closed = [order('4', 'ORDER_CANCELLED'), order('5', 'PAYMENT_FAILED'), ...completed];

// In the last row the single open order is itself one that came to nothing, so the result equals
// that of an empty open list.
test.each([
  ['running ones first', [order('1', 'PICKUP_REQUESTED'), order('2', 'SAMPLE_TESTED')], ['1', '2', '6']],
  ['those that have ended, where none runs', [], ['6', '7', '8']],
  ['none that came to nothing', [order('1', 'CANCELLATION_REQUESTED')], ['6', '7', '8']],
])('shows three orders: %s', (_, open, shown) => {
  expect(ordersToShow(open, closed).map(({ id }) => id)).toEqual(shown);
});
