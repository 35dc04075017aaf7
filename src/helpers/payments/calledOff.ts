/*
 * Finds out which of the things a payment covers have been cancelled, and answers with their names
 * in `goods`. `calledOffIn` picks one ask by the payment's business line; that ask queries the
 * back end and turns cancelled orders into names. `latestOf` strikes these from `paysFor` by plain
 * text comparison, so they must be built through `goods` just as they were when the payment was
 * handed over.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { getInternalOrder } from '@/graphql/calls/payments';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { isOrder } from '@/helpers/orderStatus';
import { goods, type BankPayment } from './bankPayments';

/** A payment as the payment screen has it. */
export type PaidThings = Pick<BankPayment, 'paymentId' | 'businessLine' | 'orderDetails'> & {
  paysFor?: readonly string[];
};

type Ask = (client: VeloraClient, payment: PaidThings) => Promise<readonly string[]>;

/**
 * Goes by the orders of the payment, not by `paysFor`. Each line is named with the patient of its
 * own order, as one payment may cover several.
 */
const tests: Ask = async (client, { paymentId }) => {
  const orders = (await getInternalOrder(client, paymentId)).DiagnosticsPaymentDetails?.ordersList ?? [];
  return orders
    .filter((order) => DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(order?.orderStatus ?? ''))
    .flatMap((order) =>
      (order?.diagnosticOrderLineItems ?? []).map((line) => goods.labTest(order?.patientId, line?.itemId)),
    );
};

const medicines: Ask = async (client, { orderDetails }) => {
  const [patientId] = (orderDetails.patientIds ?? []) as string[];
  const placed = (orderDetails.orders ?? []) as { orderAutoId?: number }[];
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: { patientId } });
  // The query knows only the patient, so the list is narrowed to this payment's orders first. With
  // order 7 placed here, a cancelled order 5 for the same SKU must not strike that medicine.
  return (data.getMedicineOrdersOMSList?.medicineOrdersList ?? [])
    .filter((order) => placed.some(({ orderAutoId }) => orderAutoId === order?.orderAutoId))
    .filter((order) => isOrder('calledOff', order?.currentStatus))
    .flatMap((order) =>
      (order?.medicineOrderLineItems ?? []).map((line) => goods.medicine(patientId, line?.medicineSKU)),
    );
};

const consultation: Ask = async (client, { orderDetails, paysFor = [] }) => {
  const variables = { appointmentId: String(orderDetails.orderId) };
  const { data } = await client.query({ query: GET_APPOINTMENT_DATA, variables });
  const isOff = data.getAppointmentData?.appointmentsHistory?.[0]?.status === 'CANCELLED';
  // A membership that was bought along stays.
  return isOff ? paysFor.filter((thing) => thing !== goods.membership) : [];
};

/**
 * All or nothing, and unlike a consultation it takes a membership along.
 */
const plan: Ask = async (client, { paymentId, paysFor = [] }) => {
  const { SubscriptionOrderDetails: bought } = await getInternalOrder(client, paymentId);
  return bought?.status === 'CANCELLED' ? paysFor : [];
};

const asks: Partial<Record<string, Ask>> = {
  diagnostics: tests,
  pharma: medicines,
  consult: consultation,
  subscription: plan,
  doctorPackage: plan,
};

/**
 * What a payment is for and does not stand any more, by its names in `goods`, as the orders themselves tell it. All of
 * it counts as standing where they cannot be asked.
 */
export const calledOffIn: Ask = async (client, payment) => {
  const asked = asks[payment.businessLine]?.(client, payment);
  // `latestOf` awaits this together with the payment's status, so a rejection here would lose the
  // status as well. A business line without an ask ends in the same empty list.
  return (await asked?.catch(() => undefined)) ?? [];
};
