/*
 * Builds the pages of an account's order history: consultations with bought plans in one list,
 * medicine orders in another. Both resolvers first look the patient up with `ownPerson`, then
 * gather entries, cut the page with `pageOf` and build records just for what is on it. Payment
 * status, amount and refunds are derived from the purchase or order behind an entry, and while a
 * bank is undecided the amount it was asked for is shown.
 */
import { appointmentsOf, toPay, type Appointment } from '../consultations/appointments.ts';
import { momentText } from '../consultations/slots.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { givenIn } from '../core/ledger.ts';
import { round } from '../core/money.ts';
import { refundStatus } from '../core/paidRecord.ts';
import {
  isNeverPaid,
  owedFor,
  paidFor,
  paymentStatus,
  type Payment,
  type Purchase,
} from '../core/purchases.ts';
import { refundsFor } from '../core/refunds.ts';
import { isUndecided, paidOrAskedFor } from './paymentOrders.ts';
import { ordersOf, statusOf, type Order } from '../pharmacy/orders.ts';
import { knownAmount, paymentsOf, refundsOf, shareIdsOf } from '../pharmacy/orderRecord.ts';
import { boughtPlansOf, boughtRecord, type Bought } from '../membership/subscriptions.ts';

type PageArguments = { patientId: string; pageNo: number; pageSize: number };

/**
 * Sizes are held between 1 and 50 and pages start at 1, so page 2 of size 8 takes the entries with
 * index 8 to 15, and a size of 500 takes 50. `meta` repeats the numbers as they were asked, and a
 * page past the end is empty.
 */
function pageOf<Entry>(all: Entry[], { pageNo, pageSize }: PageArguments) {
  const size = Math.min(Math.max(pageSize, 1), 50);
  const from = (Math.max(pageNo, 1) - 1) * size;
  return { meta: { pageNo, pageSize, total: all.length }, entries: all.slice(from, from + size) };
}

const refundEntries = (purchase: Purchase) =>
  refundsFor(purchase).map((refund) => ({
    refundId: refund.id,
    refundAmount: refund.amount,
    refundStatus: refundStatus(refund),
    txnTimestamp: refund.at,
  }));

function statusOfPayment(purchase: Purchase, payment: Payment) {
  // In cash, which is still to come.
  if (payment.status === 'TXN_SUCCESS' && owedFor(purchase).length) return 'PENDING';
  return paymentStatus(payment);
}

/** What was given, or what a bank that still decides is asked for; before that, the price. */
const amountOf = (purchase: Purchase) =>
  (isUndecided(purchase) ? paidOrAskedFor(purchase).bank : givenIn(paidFor(purchase))) || purchase.amount;

/**
 * Null before a payment exists; the callers turn that into empty lists or null fields.
 */
function paymentEntry(purchase: Purchase) {
  const { payment } = purchase;
  if (!payment) return null;
  return {
    paymentRefId: purchase.paymentOrderId,
    paymentStatus: statusOfPayment(purchase, payment),
    amountPaid: amountOf(purchase),
    refund: refundEntries(purchase),
  };
}

function consultEntry(appointment: Appointment) {
  const { doctor, purchase } = appointment;
  // One payment record serves three fields: the list of payments, the refunds and `PaymentOrders`.
  const payment = purchase ? paymentEntry(purchase) : null;
  return {
    id: appointment.id,
    orderType: 'CONSULT',
    doctorId: doctor.id,
    displayId: appointment.displayId,
    appointmentDateTime: momentText(appointment.at),
    appointmentType: appointment.mode,
    actualAmount: appointment.costs.price,
    discountedAmount: toPay(appointment),
    status: appointment.status,
    subscriptionOrderDetails: null,
    appointmentPayments: payment ? [payment] : [],
    appointmentRefunds: payment?.refund ?? [],
    PaymentOrders: payment,
    doctor: { name: doctor.name },
  };
}

/**
 * Spreads the record of the plan first and then overrides the paid amount and status in its
 * `payment_reference`, where health credits are left out: 199 paid with 49 of it in credits
 * becomes 150.
 */
function planEntry(context: Context, plan: Bought) {
  const payment = paymentEntry(plan.purchase);
  const record = boughtRecord(context, plan);
  return {
    id: plan.id,
    orderType: 'SUBSCRIPTION',
    actualAmount: plan.price,
    discountedAmount: plan.purchase.amount,
    appointmentDateTime: plan.at.toISOString(),
    subscriptionOrderDetails: {
      ...record,
      payment_reference: {
        ...record.payment_reference,
        amount_paid: payment && round(payment.amountPaid - record.payment_reference.HC_used),
        payment_status: payment?.paymentStatus,
      },
    },
    appointmentPayments: [],
    appointmentRefunds: refundEntries(plan.purchase),
    PaymentOrders: payment,
    doctor: null,
  };
}

/** Plans belong to the number, and stand with each of its people. */
export function consultOrders(_: unknown, page: PageArguments, context: Context) {
  const account = signedIn(context);
  const { id } = ownPerson(context, page.patientId);
  // The record waits in a function, so sorting needs just the time, and consultations off the page
  // are not built.
  const consultations = appointmentsOf(account)
    // The colleague who took a consultation over has its payment.
    .filter(({ patient, purchase, status }) => patient.id === id && purchase && status !== 'TRANSFERRED')
    .map((one) => ({ at: one.bookedAt, record: () => consultEntry(one) }));
  const plans = boughtPlansOf(account)
    .filter(({ purchase }) => purchase.payment && !isNeverPaid(purchase))
    .map((one) => ({ at: one.at.getTime(), record: () => planEntry(context, one) }));
  // The newest booking or purchase comes first; the time at which the consultation itself takes
  // place plays no part.
  const all = [...consultations, ...plans].toSorted((one, other) => other.at - one.at);
  const { meta, entries } = pageOf(all, page);
  return { meta, appointments: entries.map(({ record }) => record()) };
}

/**
 * The refunds belong to the order and not to one payment, so the same list goes with each payment
 * and with `PaymentOrdersPharma`. Health credits given back count as 0 in the amount.
 */
function medicineEntry(order: Order) {
  const refund = refundsOf(order).map((one) => ({
    refundId: one.refundId,
    refundAmount: one.mode === 'HEALTH_CREDITS' ? 0 : one.refundAmount,
    refundStatus: one.refundStatus,
    createdDate: one.createdDate,
    txnTimestamp: one.createdDate,
    txnId: one.rrn,
  }));
  const { purchase } = order;
  const shareIds = shareIdsOf(order);
  // While the bank is undecided, the amount it was asked for stands, as PENDING. Otherwise an
  // `amountPaid` of 0 falls back to the order's amount less credits: 500 with 100 in credits gives
  // 400.
  const payments = paymentsOf(order).map((payment) => ({
    ...payment,
    ...(purchase && isUndecided(purchase, ...shareIds)
      ? { amountPaid: paidOrAskedFor(purchase, ...shareIds).bank, paymentStatus: 'PENDING' }
      : {
          // What was not paid online is still to be paid, or was at the door.
          amountPaid: payment.amountPaid || round(knownAmount(order) - payment.healthCreditsRedeemed),
          paymentStatus: payment.paymentMode === 'COD' ? 'COD_COMPLETE' : payment.paymentStatus,
        }),
    medicineOrderRefunds: refund,
  }));
  // Just the first payment fills `PaymentOrdersPharma`; without payments the field is undefined.
  const [payment] = payments;
  const createdAt = new Date(order.createdAt).toISOString();
  return {
    id: order.id,
    orderAutoId: order.number,
    estimatedAmount: knownAmount(order),
    devliveryCharges: order.deliveryCharges,
    bookingSource: 'MOBILE',
    appointmentId: null,
    currentStatus: statusOf(order),
    orderType: order.type,
    orderDateTime: createdAt,
    quoteDateTime: createdAt,
    medicineOrderPayments: payments,
    PaymentOrdersPharma: payment && {
      ...payment,
      // Here a credit card and a debit card are both "CARD"; `medicineOrderPayments` tells which it was.
      paymentMode: payment.paymentMode.replace(/^\w+_CARD$/, 'CARD'),
      refund,
    },
  };
}

export function pharmacyOrders(_: unknown, page: PageArguments, context: Context) {
  const { id } = ownPerson(context, page.patientId);
  // Unlike consultations these are not sorted here: the page is cut in the order that `ordersOf`
  // returns.
  const { meta, entries } = pageOf(ordersOf(signedIn(context), id), page);
  return { meta, pharmaOrders: entries.map(medicineEntry) };
}
