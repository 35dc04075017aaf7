import { inTime } from '@/common/inTime';
import type { PaymentParams } from '@/components/shared/payment/types';
import { cartFailures } from '@/config/strings/cartFailures';
import { callSaveMedicineOrderV4 } from '@/graphql/calls/pharmacy';
import type { VeloraClient } from '@/graphql/client/client';
import { deviceType } from '@/graphql/thisDevice';
import { twoDecimals } from '@/helpers/money';
import { whatChanged } from '@/helpers/payments/shownTerms';
import { userAgentHeaders } from '@/helpers/pharmacy/userAgentHeaders';
import { appVersion } from '@/platform/device';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { medicineTerms } from '@/store/pharmacyCart/terms';
import { store } from '@/store/store';
import { OrderRefused, type FailedPayment } from '@/components/shared/payment/orderAgain';
import { orderedFor } from '../cart/shared/orderedFor';

const UNABLE = 'Unable to proceed now';

/**
 * Places the medicine order again, from the cart that the back end holds, under a new payment order. One that was
 * placed without an answer is replaced by the next one.
 */
export async function onRetryPharmaPayment(
  client: VeloraClient,
  failed: FailedPayment,
): Promise<PaymentParams> {
  await confirmMedicines(client, failed);
  const { transactionId, orders, paymentAttrs } = await placePharmaOrderForRetry(client, failed);
  const amounts = orders?.map((order) => order?.estimatedAmount ?? 0) ?? [];
  if (!paymentAttrs?.paymentOrderId) throw new Error(UNABLE);
  return {
    paymentId: paymentAttrs.paymentOrderId,
    amount: twoDecimals(amounts.reduce((sum, amount) => sum + amount, 0)),
    businessLine: 'pharma',
    customerId: failed.customerId,
    orderDetails: { ...failed.orderDetails, displayId: transactionId, orders },
    disableCOD: paymentAttrs.isCodEligible !== true,
    paymentCodMessage: paymentAttrs.codMessage,
  };
}

/** Somebody else of the family may have ordered and paid for the same cart since the payment failed, or changed it. */
async function confirmMedicines(client: VeloraClient, { currentPatient, orderDetails }: FailedPayment) {
  const { data } = await inTime(
    fetchCartServerCall({ client, patientId: currentPatient?.id ?? '' }),
    'Reading the cart',
  );
  if (!data.fetchCartV2) throw new Error(UNABLE);
  const now = medicineTerms(data.fetchCartV2.data?.medicineOrderCartLineItems);
  if (!Object.keys(now).length) throw new OrderRefused(cartFailures.emptiedElsewhere);
  const changes = whatChanged(orderDetails.medicines ?? now, now);
  if (changes) throw new OrderRefused(changes);
}

async function placePharmaOrderForRetry(client: VeloraClient, failed: FailedPayment) {
  const { currentPatient } = failed;
  const patientId = currentPatient?.id ?? '';
  const medicineOrderInput = {
    patientId:
      failed.orderDetails.patientIds?.[0] ??
      orderedFor(pharmacyCartSelector(store.getState()), currentPatient) ??
      '',
    cartType: 'CART_ORDER',
    source: 'MOBILE',
    deviceType,
    appVersion,
    customerComment: '',
    showPrescriptionAtStore: false,
    paymentOrderId: failed.paymentId,
  } as const;
  const headers = await userAgentHeaders();
  const place = () => inTime(callSaveMedicineOrderV4(client, medicineOrderInput, headers), 'Ordering again');

  let answer = await place();
  if (answer?.status === false && answer.refreshCart) {
    // Loading the cart makes the back end price it anew.
    const { data } = await inTime(fetchCartServerCall({ client, patientId }), 'Pricing the cart');
    if (!data.fetchCartV2) throw new Error(UNABLE);
    answer = await place();
    if (answer?.refreshCart) throw new Error(UNABLE);
  }
  if (answer?.status === false && answer.message?.value) throw new OrderRefused(answer.message.value);
  if (answer?.status === false || !answer?.data) throw new Error(UNABLE);
  return answer.data;
}
