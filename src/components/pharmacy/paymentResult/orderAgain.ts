import { inTime } from '@/common/inTime';
import type { OrderDetails, PaymentParams } from '@/components/shared/payment/types';
import { cartFailures } from '@/config/strings/cartFailures';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { callSaveMedicineOrderV4 } from '@/graphql/calls/pharmacy';
import type { VeloraClient } from '@/graphql/client/client';
import { deviceType } from '@/graphql/thisDevice';
import { twoDecimals } from '@/helpers/money';
import { whatChanged } from '@/helpers/payments/shownTerms';
import { userAgentHeaders } from '@/helpers/pharmacy/userAgentHeaders';
import { appVersion } from '@/platform/device';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { fieldsOf } from '@/store/pharmacyCart/slice';
import { cartTerms } from '@/store/pharmacyCart/terms';
import { store } from '@/store/store';
import { OrderRefused, type FailedPayment } from '@/components/shared/payment/orderAgain';

const UNABLE = 'Unable to proceed now';

/**
 * Places the medicine order again, from the cart that the back end holds, under a new payment order. One that was
 * placed without an answer is replaced by the next one.
 */
export async function onRetryPharmaPayment(
  client: VeloraClient,
  failed: FailedPayment,
): Promise<PaymentParams> {
  const { cart } = failed.orderDetails;
  const patientId = cart?.patientId ?? failed.currentPatient?.id ?? '';
  await confirmCart(client, patientId, cart);
  const { transactionId, orders, paymentAttrs } = await placePharmaOrderForRetry(client, patientId, failed);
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
async function confirmCart(client: VeloraClient, patientId: string, ordered: OrderDetails['cart']) {
  const [{ data }, { data: saved }] = await inTime(
    Promise.all([fetchCartServerCall({ client, patientId }), fetchPatientAddressList(client, patientId)]),
    'Reading the cart',
  );
  if (!data.fetchCartV2) throw new Error(UNABLE);
  const cart = fieldsOf(data.fetchCartV2.data ?? null);
  if (!cart.serverCartItems?.length) throw new OrderRefused(cartFailures.emptiedElsewhere);
  // The application may show another patient's by now.
  const { pharmacyCart, pharmacyHomepage } = store.getState();
  const now = cartTerms({
    pharmacyCart: { ...pharmacyCart, ...cart, consultProfile: ordered?.consultProfile ?? null },
    pharmacyHomepage: { ...pharmacyHomepage, addresses: saved.getPatientAddressList?.addressList ?? [] },
  });
  const changes = whatChanged(ordered?.terms ?? now, now);
  if (changes) throw new OrderRefused(changes);
}

async function placePharmaOrderForRetry(client: VeloraClient, patientId: string, failed: FailedPayment) {
  const medicineOrderInput = {
    // A doctor may be to prescribe for another relative than whose cart it is.
    patientId: failed.orderDetails.patientIds?.[0] ?? patientId,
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
