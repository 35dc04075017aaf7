/*
 * Turns consultation and medicine orders into one common Transaction shape, so that a list can
 * show both alike. Orders that do not belong in the list are filtered out first, then each
 * remaining one is mapped with its payment, title, date and next step. Because of that filter, a
 * page of orders may yield fewer rows than it held, or none. Rows from several pages are merged by
 * id at the end.
 */
import { TRANSACTION_STATUS_CODE } from '@/config/strings/payments';
import { LocalStrings } from '@/config/strings/localStrings';
import { doctorTitled, ifKnown } from '@/helpers/text';
import {
  getConsultPaymentSummary,
  isPlan,
  medicinePayment,
  medicinePaymentOf,
  momentOf,
  type ConsultOrder,
  type MedicineOrder,
  type PaymentRecord,
} from '@/components/shared/payment/records/paymentRecord';
import {
  waysOnFromConsult,
  waysOnFromMedicines,
  type WayOn,
} from '@/components/shared/payment/records/wayOn';

export type Line = 'consult' | 'pharmacy';

/** One card of the list. */
export type Transaction = {
  /**
   * The key for merging: withoutDoubles keeps the place of the first row with an id but the data
   * of the last.
   */
  id: string;
  /** The record itself travels on to its payment status page. */
  item: ConsultOrder | MedicineOrder;
  payment: PaymentRecord;
  notice?: string;
  title: string;
  date: string;
  kind?: string;
  isCancelled: boolean;
  /**
   * Undefined for plans, and for payment codes that have no entry in the lookup.
   */
  wayOn?: WayOn;
};

const { SUCCESS, COD_COMPLETE, REFUND } = TRANSACTION_STATUS_CODE;

/**
 * Needs all three: the order is cancelled, the code is REFUND and the refund has not failed. A
 * cancelled order whose payment has another code gets no notice.
 */
const noticeOf = ({ code, state }: PaymentRecord, isCancelled: boolean) =>
  isCancelled && code === REFUND && state !== 'refundFailed' ? LocalStrings.refundInitiated : undefined;

const doctorName = (name = '') => name && doctorTitled(name);

function consultTransaction(order: ConsultOrder): Transaction {
  const payment = getConsultPaymentSummary(order);
  // Undefined for a plain consultation, so the date below then falls back to appointmentDateTime,
  // as it does for a plan without a transaction time.
  const plan = isPlan(order) ? order.subscriptionOrderDetails : undefined;
  return {
    id: order.id ?? '',
    item: order,
    payment,
    notice: noticeOf(payment, order.status === 'CANCELLED'),
    title: isPlan(order)
      ? (plan?.group_plan?.name ?? '').toUpperCase()
      : doctorName(order.doctor?.name ?? ''),
    date: momentOf(plan?.transaction_date_time ?? order.appointmentDateTime),
    kind: isPlan(order) ? undefined : 'Online Consult',
    isCancelled: payment.code === REFUND,
    wayOn: isPlan(order) ? undefined : waysOnFromConsult('START CONSULTATION')[payment.code],
  };
}

function medicineTransaction(order: MedicineOrder): Transaction {
  // The filter in medicineTransactions has already dropped orders without a payment. COD_COMPLETE
  // is looked up as SUCCESS below, so an order paid in cash gets the same next step as one paid
  // online.
  const payment = medicinePayment(order);
  return {
    id: order.id ?? '',
    item: order,
    payment,
    notice: noticeOf(payment, order.currentStatus === 'CANCELLED'),
    title: ifKnown`Order No. - ${order.orderAutoId}`,
    date: momentOf(order.orderDateTime),
    isCancelled: payment.code === REFUND,
    wayOn: waysOnFromMedicines(order)[payment.code === COD_COMPLETE ? SUCCESS : payment.code],
  };
}

/** Visits at a clinic are paid for there, and stand in no list. */
export const consultTransactions = (orders: readonly ConsultOrder[]) =>
  orders.filter((order) => isPlan(order) || order.appointmentType !== 'PHYSICAL').map(consultTransaction);

/** Orders for which no money was asked stand in no list. */
export const medicineTransactions = (orders: readonly MedicineOrder[]) =>
  orders
    .filter((order) => {
      const payment = medicinePaymentOf(order);
      // Only an amount of exactly 0 is dropped; a null or undefined amount passes this strict
      // comparison and stays listed.
      return payment && payment.amountPaid !== 0;
    })
    .map(medicineTransaction);

/** A new order pushes the last of a page onto the next one. */
export const withoutDoubles = (rows: readonly Transaction[]) => [
  ...new Map(rows.map((row) => [row.id, row])).values(),
];
