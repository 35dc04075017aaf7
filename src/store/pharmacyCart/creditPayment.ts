import { isUnsure, settle } from '@/helpers/settle';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PAYMENT_STATUS, ONE_CLICK_PAYMENT } from '@/graphql/documents/payments/orders';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { cartVersion } from './changes';

export type CreditPayment = VariablesOf<typeof ONE_CLICK_PAYMENT>;
type Answer = ResultOf<typeof ONE_CLICK_PAYMENT>['oneClickPayment'];

/** Orders that were placed together share the number of their payment. */
async function latestPayment(client: VeloraClient, patientId: string) {
  const variables = { patientId, pageSize: 1 };
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables });
  return data.getMedicineOrdersOMSList?.medicineOrdersList?.[0]?.transactionId;
}

/** Makes up for a lost answer: the payment, if the patient has paid for an order after that of `before`. */
async function paidSince(
  before: number | null | undefined,
  client: VeloraClient,
  patientId: string,
): Promise<Answer> {
  const latest = await latestPayment(client, patientId);
  if (!latest || latest === before) return null;
  const paymentOrderID = String(latest);
  const variables = { order_id: paymentOrderID };
  const { data } = await client.query({ query: GET_PAYMENT_STATUS, variables });
  const paymentStatus = data.getOrderInternal?.payment_status;
  if (paymentStatus !== 'TXN_SUCCESS') return null;
  return { status: true, errorMessage: null, data: { paymentStatus, paymentOrderID } };
}

/** A payment of which nobody knows whether it went through, and for which cart. */
let open: { patientId: string; version: number; before: number | null | undefined } | undefined;

const isOpenFor = (patientId: string) =>
  open?.patientId === patientId && open.version === cartVersion(patientId);

/** What has become since of a payment for this cart whose answer was lost; nothing where it did not go through. */
export async function earlierPayment(client: VeloraClient, payment: CreditPayment): Promise<Answer> {
  const patientId = payment.oneClickPayment?.patientID ?? '';
  const paid = isOpenFor(patientId) ? await paidSince(open?.before, client, patientId) : null;
  if (paid) open = undefined;
  return paid;
}

/** Pays for the cart with health credits, once: after a lost answer the back end is asked what became of it. */
export async function payWithCredits(client: VeloraClient, payment: CreditPayment): Promise<Answer> {
  const patientId = payment.oneClickPayment?.patientID ?? '';
  const version = cartVersion(patientId);
  const before = isOpenFor(patientId) ? open?.before : await latestPayment(client, patientId);
  const ask = () => paidSince(before, client, patientId);
  open = undefined;
  try {
    return await settle({
      send: async () => {
        const { data } = await client.mutate({
          mutation: ONE_CLICK_PAYMENT,
          variables: payment,
        });
        return data.oneClickPayment;
      },
      ask,
      resultIn: (paid) => paid ?? undefined,
    });
  } catch (error) {
    if (isUnsure(error)) open = { patientId, version, before };
    throw error;
  }
}
