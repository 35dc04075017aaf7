/*
 * Covers what an order's card offers and says, the sums for rejected samples and the choice of
 * orders to rate, together with the clean-up of PDF addresses and the lookup of test preparations.
 * Most cases are tables of an order's state and the expected outcome, so a new status can be
 * covered by adding a row.
 */
import * as cards from './orderCards';
import { formatPdfUrls } from './prescriptions';
import { fetchTestReportGenDetails } from './reportDetails';

// Preparation text is present in each row, so `showPreTesting` follows `showReschedule` here.
// Editing the profile has its own list of statuses and outlasts rescheduling by one step.
test.each([
  ['PICKUP_REQUESTED', { showReschedule: true, showPreTesting: true, showEditProfileOption: true }],
  ['PICKUP_CONFIRMED', { showReschedule: false, showPreTesting: false, showEditProfileOption: true }],
  ['ORDER_COMPLETED', { showReschedule: false, showPreTesting: false, showEditProfileOption: false }],
])('an order in %s offers what can still be done', (orderStatus, offered) => {
  const diagnosticOrderLineItems = [{ itemObj: { testPreparationData: 'Fast' } }];
  const order = { id: '1', orderStatus, diagnosticOrderLineItems };
  expect(cards.diagnosticOrderStatusCardHelper(order, null)).toMatchObject(offered);
});

/**
 * Cancelled, but without any details: on its own this shows no line, as the last row expects. The
 * other rows override single fields.
 */
const cancelled = { orderStatus: 'ORDER_CANCELLED', isCancelled: true, rejectedNames: [] };
test.each([
  [{ ...cancelled, isCancelled: false, rejectedNames: ['A'] }, 'Sample for A is rejected'],
  [{ ...cancelled, isCancelled: false, rejectedNames: ['A', 'B'] }, 'Sample for A, B are rejected'],
  [
    {
      ...cancelled,
      cancellation: { comments: '', cancellationReason: 'DIAGNOSTIC_STATUS_UPDATED_FROM_LABDESK' },
    },
    'Order was cancelled :  Canceled by Velora Agent as per the request',
  ],
  [{ ...cancelled, cancellation: { cancellationReason: 'Travelling' } }, 'Order was cancelled :  Travelling'],
  [
    { ...cancelled, orderStatus: 'CANCELLATION_REQUESTED' },
    'Cancellation Request In Progress. Velora Agent will contact you soon.',
  ],
  [cancelled, undefined],
])('%j reads %s', (order, text) => {
  const { isPresent, textToShow } = cards.getAdditionalViewInfoDetails(order);
  // A text is built even when nothing is to be shown, so it counts only together with `isPresent`.
  expect(isPresent ? textToShow : undefined).toBe(text);
});

test('what was paid for rejected samples can be told, and who came can be rated once', () => {
  const paid = (effectiveAmountPaid: number) => ({ effectiveAmountPaid });
  // The `null` line must be skipped. Rejected items add up to 100 + 50 = 150, and the refundable
  // 50 is summed apart from them.
  const lines = [{ rejectedItems: [paid(100), paid(50)] }, null, { refundEligibleItems: [paid(50)] }];
  expect(cards.getDiagnosticOrderSampleRejectedItems(lines)).toMatchObject({
    refundAmount: 150,
    refundEligibleLineItemsRefundAmount: 50,
  });
  const visit = { diagnosticPhlebotomists: { id: 'P' } };
  // A rating of 4 already given stops the question, and so does a `displayId` of 0, which counts
  // as missing.
  const asks = (displayId: number, phleboRating?: number) =>
    cards.checkOrderForPhleboRating({ displayId, diagnosticOrderPhlebotomists: { ...visit, phleboRating } });
  expect([asks(1), asks(1, 4), asks(0)]).toEqual([true, false, false]);
});

// The first address loses what was appended after the file name, while the second keeps its real
// query and has only %20 decoded. In the third, the lone percent sign is no valid escape, so
// decoding would throw and the address has to stay as it is.
test.each([
  ['https://a.example/f.pdf.application/pdf&UHID=V.1', 'https://a.example/f.pdf'],
  ['https://a.example/my%20file.pdf?a=1&b=2', 'https://a.example/my file.pdf?a=1&b=2'],
  ['https://a.example/100%.pdf', 'https://a.example/100%.pdf'],
])('%s is stored as %s', (address, clean) => {
  expect(formatPdfUrls(address)).toBe(clean);
});

test('preparations come by number, however the numbers are written', async () => {
  // The numbers may come as one text with commas and spaces or as a list; an empty list gives an
  // empty result.
  const found = await fetchTestReportGenDetails('101, 201', 'none');
  expect(found.map(({ itemId }) => Number(itemId))).toEqual([101, 201]);
  expect(await fetchTestReportGenDetails([])).toEqual([]);
});

test('orders are rated once, after the sample was taken', async () => {
  const orders = ['ORDER_COMPLETED', 'SAMPLE_SUBMITTED', 'PICKUP_CONFIRMED'].map((orderStatus, index) => ({
    orderStatus,
    displayId: index,
  }));
  // Order 0 is already rated and order 2 has only a confirmed pickup, which leaves order 1. With
  // `null` for the rated ones, orders 0 and 1 both remain.
  expect(await cards.fetchOrderForRating([{ displayId: 0 }], orders)).toEqual([orders[1]]);
  expect(await cards.fetchOrderForRating(null, orders)).toEqual(orders.slice(0, 2));
  expect(await cards.fetchOrderForRating([], undefined)).toEqual([]);
  // An object in place of a list has no `map`; the error is caught and gives an empty list.
  expect(await cards.fetchOrderForRating(JSON.parse('{"displayId":0}'), orders)).toEqual([]);
});
