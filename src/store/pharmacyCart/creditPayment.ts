import { isUnsure, noResult, settle } from '@/helpers/settle';
import type { VeloraClient } from '@/graphql/client/client';
import { ONE_CLICK_PAYMENT } from '@/graphql/documents/payments/orders';
import {
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
  GET_MEDICINE_ORDERS_OMS__LIST,
} from '@/graphql/documents/pharmacy/orders';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { cartVersion } from './changes';

export type CreditPayment = VariablesOf<typeof ONE_CLICK_PAYMENT>;
type Answer = NonNullable<ResultOf<typeof ONE_CLICK_PAYMENT>['oneClickPayment']>;

/** What came of a payment. Where its answer was lost, only the order that it has paid for is known. */
type Outcome = Answer & { order?: { orderID: number; orderedAt?: string; paymentType: string } };

async function latestOrder(client: VeloraClient, patientId: string) {
  const variables = { patientId, pageSize: 1 };
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables });
  return data.getMedicineOrdersOMSList?.medicineOrdersList?.[0]?.orderAutoId;
}

/** Makes up for a lost answer: finds out whether the patient has paid for an order after that of `before`. */
async function paidSince(
  before: number | null | undefined,
  client: VeloraClient,
  patientId: string,
): Promise<Outcome | null> {
  const orderId = await latestOrder(client, patientId);
  if (!orderId || orderId === before) return null;
  const variables = { patientId, orderAutoId: orderId, billNumber: '' };
  const { data } = await client.query({ query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS, variables });
  const order = data.getMedicineOrderOMSDetailsWithAddress?.medicineOrderDetails;
  if (!order?.medicineOrderPayments?.[0]?.healthCreditsRedeemed) return null;
  return {
    status: true,
    errorMessage: null,
    data: null,
    order: { orderID: orderId, orderedAt: order.createdDate ?? undefined, paymentType: 'Health Credits' },
  };
}

/** A payment of which nobody knows whether it went through, and for which cart. */
let open: { patientId: string; version: number; before: number | null | undefined } | undefined;

const isOpenFor = (patientId: string) =>
  open?.patientId === patientId && open.version === cartVersion(patientId);

/** What has become since of a payment for this cart whose answer was lost; nothing where it did not go through. */
export async function earlierPayment(client: VeloraClient, payment: CreditPayment): Promise<Outcome | null> {
  const patientId = payment.oneClickPayment?.patientID ?? '';
  const paid = isOpenFor(patientId) ? await paidSince(open?.before, client, patientId) : null;
  if (paid) open = undefined;
  return paid;
}

/** Pays for the cart with health credits, once: after a lost answer the back end is asked what became of it. */
export async function proceedToOneClickPayment(
  client: VeloraClient,
  payment: CreditPayment,
): Promise<Outcome | null> {
  const patientId = payment.oneClickPayment?.patientID ?? '';
  const version = cartVersion(patientId);
  const before = isOpenFor(patientId) ? open?.before : await latestOrder(client, patientId);
  const ask = () => paidSince(before, client, patientId);
  open = undefined;
  try {
    return await settle<Outcome | null, Outcome | null>({
      send: async () => {
        const { data } = await client.mutate({
          mutation: ONE_CLICK_PAYMENT,
          variables: payment,
        });
        const answer = data.oneClickPayment;
        const isRefused = answer?.status === false || answer?.errorMessage?.length;
        const isPaid = answer?.status && answer.data?.paymentStatus && answer.data.paymentOrderID;
        if (!isRefused && !isPaid) throw noResult();
        return answer;
      },
      ask,
      resultIn: (paid) => paid ?? undefined,
    });
  } catch (error) {
    if (isUnsure(error)) open = { patientId, version, before };
    throw error;
  }
}
