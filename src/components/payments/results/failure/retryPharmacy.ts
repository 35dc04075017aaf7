/*
 * Places a failed medicine order once more and turns the answer into parameters for the payment
 * screen. The mutation names the old payment, and if the answer asks for a fresh cart, the cart is
 * fetched and the mutation sent a second time. A refusal with a message reaches the caller as
 * `OrderRefused`, other unusable answers as a general error.
 */
import type { OrderDetails, PaymentParams } from '@/components/shared/payment/types';
import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import { deviceType } from '@/graphql/thisDevice';
import { twoDecimals } from '@/helpers/money';
import { appVersion } from '@/platform/device';
import type { JsonRecord } from '@/providers/appCommonValues';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { inTime, OrderRefused, type Failed } from './failed';

const UNABLE = 'Unable to proceed now';

type FailedMedicines = Failed & {
  /** "CONSULT" for an order that waits for a doctor's prescription, which may be for another patient. */
  cartPrescriptionType: string | null;
  consultProfile: JsonRecord | null;
  orderDetails: OrderDetails;
};

/** Places the medicine order again, from the cart that the back end holds, under a new payment order. */
export async function onRetryPharmaPayment(
  client: VeloraClient,
  failed: FailedMedicines,
): Promise<PaymentParams> {
  const { transactionId, orders, paymentAttrs } = await placeAgain(client, failed);
  // A missing amount counts as 0, and no orders give a sum of 0. Two parcels of 120.5 and 79.25
  // make 199.75.
  const amounts = orders?.map((order) => order?.estimatedAmount ?? 0) ?? [];
  if (!paymentAttrs?.paymentOrderId) throw new Error(UNABLE);
  return {
    paymentId: paymentAttrs.paymentOrderId,
    amount: twoDecimals(amounts.reduce((sum, amount) => sum + amount, 0)),
    businessLine: 'pharma',
    customerId: failed.customerID,
    orderDetails: { ...failed.orderDetails, displayId: transactionId, orders },
    disableCOD: paymentAttrs.isCodEligible !== true,
    paymentCodMessage: paymentAttrs.codMessage,
  };
}

async function placeAgain(client: VeloraClient, failed: FailedMedicines) {
  const { currentPatient, cartPrescriptionType, consultProfile } = failed;
  const patientId = currentPatient?.id ?? '';
  // Gives `false` or undefined unless the cart is of this type and the profile has an id; the `||`
  // below then falls back to the current patient.
  const forConsulted = cartPrescriptionType === 'CONSULT' && (consultProfile?.id as string | undefined);
  const medicineOrderInput = {
    patientId: forConsulted || patientId,
    cartType: 'CART_ORDER',
    source: 'MOBILE',
    deviceType,
    appVersion,
    customerComment: '',
    showPrescriptionAtStore: false,
    paymentOrderId: failed.paymentId,
  } as const;
  // Each call starts a time limit of its own, so the second attempt is not cut short by the first.
  const place = async () => {
    const variables = { medicineOrderInput };
    const placement = client.mutate({
      mutation: SAVE_MEDICINE_ORDER_V4,
      variables,
    });
    return (await inTime(placement)).data.saveMedicineOrderV4;
  };

  let answer = await place();
  if (answer?.status === false && answer.refreshCart) {
    // Fetching the cart has the back end price it anew.
    const { data } = await inTime(fetchCartServerCall({ client, patientId }));
    if (!data.fetchCartV2) throw new Error(UNABLE);
    answer = await place();
    // A second request for a refresh ends the attempt, which keeps this from looping.
    if (answer?.refreshCart) throw new Error(UNABLE);
  }
  // Checked after the possible second attempt, so the user reads the latest reason and not the one
  // that the refresh settled.
  if (answer?.status === false && answer.message?.value) throw new OrderRefused(answer.message.value);
  if (!answer?.data) throw new Error(UNABLE);
  return answer.data;
}
