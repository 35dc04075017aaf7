import type { Open } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { payment as texts } from '@/config/strings/payments';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isPayable } from '@/helpers/payments/paymentStates';
import { CommonBugFender } from '@/platform/logging';
import { createHyperServiceObject, initiateSDK, terminateSDK } from '@/platform/payments';

/** The kit serves one customer and one merchant at a time. */
export function initiateHyperSDK(customerId: string, merchantId: string) {
  try {
    terminateSDK();
    createHyperServiceObject();
    initiateSDK(customerId, customerId, merchantId);
  } catch (error) {
    // The payment screen starts the kit itself if it does not run yet.
    void CommonBugFender('HomePageOrderStatusCard_initiateHyperSDK', error);
  }
}

type Handover = {
  paymentOrderId: string;
  navigation: { navigate: Open; isFocused: () => boolean };
  /** What the payment screen is to know of the order. */
  order: Record<string, unknown>;
  /** A value of `DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK`. */
  source: string;
  displayIds?: string;
};

let isOpening = false;

/** Opens the payment of a lab-test order that was placed before. One that cannot be paid any more says so. */
export async function navigateToPayment(client: VeloraClient, handover: Handover) {
  if (isOpening) return;
  isOpening = true;
  try {
    await open(client, handover);
  } catch (error) {
    handleGraphQlError(error);
  } finally {
    isOpening = false;
  }
}

async function open(client: VeloraClient, { paymentOrderId, navigation, ...handover }: Handover) {
  const { data } = await client.query({
    query: GET_ORDER_INFO,
    variables: { order_id: paymentOrderId },
  });
  // Whoever has left meanwhile does not come to a payment by itself.
  if (!navigation.isFocused()) return;
  const payment = data.getOrderInternal;
  const tests = payment?.DiagnosticsPaymentDetails?.ordersList ?? [];
  const refused = tests.find((one) => !one?.allowPayment);
  if (!payment || refused || !isPayable(payment.payment_status)) {
    const isWithBank = payment?.payment_status === 'PENDING';
    const otherwise = isWithBank ? texts.checkingWithBankThisMayTakeTime : common.unableToCreatePayment;
    handleGraphQlError(undefined, refused?.paymentNotAllowedErrorString || otherwise);
    return;
  }
  const { encrypted_payment_order_id: paymentId, total_amount: amount } = payment;
  if (!paymentId || !amount) return handleGraphQlError(undefined, common.unableToCreatePayment);
  const { pharmaMerchantId, merchantId } = AppConfig.Configuration;
  const isPharmaOrder = Boolean(payment.PharmaOrderDetails?.medicineOrderDetails?.length);
  // Whoever of the family is selected, the order is paid by the customer who placed it.
  initiateHyperSDK(payment.customer_id ?? '', isPharmaOrder ? pharmaMerchantId : merchantId);
  navigation.navigate(AppRoutes.PaymentMethods, {
    paymentId,
    amount,
    orderDetails: { orderId: payment.id, ctDisplayIds: handover.displayIds, ...handover.order },
    businessLine: 'paymentLink',
    customerId: payment.customer_id,
    isDiagOrder: tests.length > 0,
    isPharmaOrder,
    ctsource: handover.source,
  });
}

/** How a lab test can be paid for in a city. */
export function getDiagnosticCityLevelPaymentOptions(cityId: number | string) {
  const settings = AppConfig.Configuration;
  const city = settings.DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION.find(
    (option) => Number(option.cityId) === Number(cityId),
  );
  return city
    ? { prepaid: city.prepaid, cod: city.cod }
    : { prepaid: settings.Enable_Diagnostics_Prepaid, cod: settings.Enable_Diagnostics_COD };
}
