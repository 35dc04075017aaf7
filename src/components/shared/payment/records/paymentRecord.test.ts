/*
 * Checks how consultations, plans and medicine orders are reduced to one payment record, and how a
 * missing date is written. Small builders make partial orders, two tables pair each order with the
 * outcome expected, and one assertion per table runs the summary. The rows matter most where
 * sources compete: a newer payment against the older list, recorded refunds against an announced
 * one, and the order's status against its refunds.
 */
import {
  getConsultPaymentSummary,
  medicinePayment,
  momentOf,
  type ConsultOrder,
  type MedicineOrder,
} from './paymentRecord';

/**
 * Each refund gets its position as its id, so the first is always 'R0'; a row can then tell a
 * refund's reference from the payment's 'P1'.
 */
const refund = (...statuses: (string | null)[]) =>
  statuses.map((refundStatus, at) => ({
    refundStatus,
    refundId: `R${at}`,
    txnTimestamp: '2026-03-04T09:00:00Z',
  }));
const paid = { paymentRefId: 'P1', paymentStatus: 'TXN_SUCCESS', amountPaid: 499 };

/**
 * The cast lets a row name only the fields it is about. `more` is spread last, so it can replace
 * `orderType`, as `plan` does.
 */
const consultation = (payment: object | null, more: object = {}) =>
  ({ orderType: 'CONSULT', PaymentOrders: payment, ...more }) as unknown as ConsultOrder;
/**
 * A plan has no payment of its own kind: its amount and status come from `payment_reference`, and
 * its `_id` serves as the reference. With an empty `payment_reference` the plan's status 'active'
 * is upper-cased to the code 'ACTIVE', which counts as paid.
 */
const plan = (payment_reference: object, more: object = {}) =>
  consultation(null, {
    orderType: 'SUBSCRIPTION',
    subscriptionOrderDetails: { _id: 'S1', status: 'active', payment_reference },
    ...more,
  });

// The third column is the status a message told. It changes the outcome only for a paid order with
// no refund on record: 'REFUND_REQUEST_NOT_RAISED' is a record, so that order stays paid. Refunds
// that disagree, one successful and one failed, give two distinct states and so 'refundInitiated'.
test.each<[string, ConsultOrder, string | undefined, object]>([
  [
    'is paid',
    consultation(paid),
    undefined,
    { state: 'paid', code: 'TXN_SUCCESS', reference: 'P1', amount: 499 },
  ],
  [
    'has no payment',
    consultation(null),
    'TXN_REFUND',
    { state: 'pending', code: 'PENDING', amount: undefined },
  ],
  [
    'has the payment in the older list',
    consultation({ refund: [] }, { appointmentPayments: [{ ...paid, paymentStatus: 'AUTO_FAILED' }] }),
    undefined,
    { state: 'failed', code: 'AUTO_FAILED' },
  ],
  [
    'waits for its refund',
    consultation({ ...paid, refund: refund('REFUND_REQUEST_RAISED') }),
    undefined,
    { state: 'refundInitiated', code: 'TXN_REFUND' },
  ],
  [
    'has its refund in the older list',
    consultation({ ...paid, refund: [] }, { appointmentRefunds: refund('SUCCESS') }),
    undefined,
    { state: 'refunded' },
  ],
  [
    'could not be refunded',
    consultation({ ...paid, refund: refund('REFUND_FAILED') }),
    undefined,
    { state: 'refundFailed' },
  ],
  [
    'is refunded in part',
    consultation({ ...paid, refund: refund('REFUND_SUCCESSFUL', 'REFUND_FAILED') }),
    undefined,
    { state: 'refundInitiated' },
  ],
  [
    'has a refund that nobody asked for',
    consultation({ ...paid, refund: refund('REFUND_REQUEST_NOT_RAISED') }),
    'TXN_REFUND',
    { state: 'paid' },
  ],
  [
    'is announced to be refunded',
    consultation(paid),
    'TXN_REFUND',
    { state: 'refundInitiated', code: 'TXN_REFUND' },
  ],
  [
    'was never paid, though a refund is announced',
    consultation({ ...paid, paymentStatus: 'TXN_FAILURE' }),
    'TXN_REFUND',
    { state: 'failed', code: 'TXN_FAILURE' },
  ],
  [
    'is a plan',
    plan({ payment_status: 'TXN_SUCCESS', amount_paid: 199 }),
    undefined,
    { state: 'paid', reference: 'S1', amount: 199 },
  ],
  ['is a plan that runs', plan({}), undefined, { state: 'paid', code: 'ACTIVE' }],
  [
    'is a plan that was refunded',
    plan(
      { payment_status: 'TXN_SUCCESS', amount_paid: 199 },
      { appointmentRefunds: refund('REFUND_SUCCESSFUL') },
    ),
    undefined,
    { state: 'refunded', amount: 199 },
  ],
])('a consultation that %s', (_name, order, told, expected) => {
  // `toMatchObject` ignores fields that a row leaves out, so each row states only what it is
  // about.
  expect(getConsultPaymentSummary(order, told)).toMatchObject(expected);
});

/**
 * `own` is the newer payment and `first` the only entry of the older list. The older one is read
 * when `own` has no status, but it still tells the kind of card when `own` is used.
 */
const medicines = (own: object | null, first: object | null, more: object = {}) =>
  ({
    estimatedAmount: 350,
    PaymentOrdersPharma: own,
    medicineOrderPayments: first ? [first] : [],
    ...more,
  }) as unknown as MedicineOrder;
/**
 * The zero is deliberate for the rows below: a paid amount of 0 falls back to the estimated 350.
 */
const inCash = { paymentStatus: 'COD_COMPLETE', paymentMode: 'COD', amountPaid: 0 };
const byCard = { ...paid, paymentMode: 'CARD' };

// Refunds count only for a cancelled order. The same successful refund gives 'refunded' with
// reference 'R0' under 'CANCELLED', but 'paid' with 'P1' under 'DELIVERED'. A payment of its own
// without a reference gives an empty one and does not borrow 'P2' from the older list.
test.each<[string, MedicineOrder, object]>([
  ['by debit card', medicines(byCard, { paymentMode: 'DEBIT_CARD' }), { state: 'paid', mode: 'Debit Card' }],
  ['in a way that has no name', medicines({ ...paid, paymentMode: 'EMI' }, null), { mode: '' }],
  ['without a mode', medicines(null, { ...paid, paymentType: 'CASHLESS' }), { mode: 'CASHLESS' }],
  ['in cash', medicines(null, inCash), { state: 'inCash', code: 'COD_COMPLETE', mode: 'COD', amount: 350 }],
  [
    'in cash at the door',
    medicines(null, inCash, { currentStatus: 'RVP_ASSIGNED' }),
    { state: 'paid', amount: 350 },
  ],
  [
    'without a reference of its own',
    medicines({ ...paid, paymentRefId: null }, { paymentRefId: 'P2', paymentStatus: 'PENDING' }),
    { state: 'paid', reference: '' },
  ],
  ['by nobody', medicines(null, null), { state: 'pending', amount: 0, reference: '', mode: '' }],
  [
    'and was cancelled',
    medicines({ ...paid, refund: refund('REFUND_SUCCESSFUL') }, null, { currentStatus: 'CANCELLED' }),
    { state: 'refunded', reference: 'R0', refundedAt: '2026-03-04T09:00:00Z' },
  ],
  [
    'and came in part',
    medicines({ ...paid, refund: refund('REFUND_SUCCESSFUL') }, null, { currentStatus: 'DELIVERED' }),
    { state: 'paid', reference: 'P1' },
  ],
])('an order of medicines that was paid %s', (_name, order, expected) => {
  expect(medicinePayment(order)).toMatchObject(expected);
});

test('a missing date is not today', () => {
  expect([momentOf(null), momentOf('2024-01-05T15:07:00')]).toEqual(['--', '05 Jan 2024, 3:07 PM']);
});
