import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { goTo } from '@/helpers/goTo';
import { navigateToHome } from '@/helpers/navigation';
import { stillToPay } from '@/helpers/payments/paymentStates';
import { storage } from '@/platform/storage';
import { ANSWER_LIMIT, type LinkHost } from '../linkHost';

const REFUSED = 'Payment can’t be made for this order. Please check my order section for more details.';

async function fetchOrder(host: LinkHost, order_id: string) {
  const client = host.buildGraphQLClient(await host.returnAuthToken().catch(() => undefined));
  const { data } = await client.query({
    query: GET_ORDER_INFO,
    variables: { order_id },
  });
  return data.getOrderInternal;
}

/** Opens the payment of an order, when there is something left to pay. */
export async function openPaymentLink(host: LinkHost, orderId: string) {
  const isSignedIn = (await storage.get(StorageKeys.userLoggedIn)) === 'true';
  const openLogin = () => goTo({ name: AppRoutes.Login, isReset: true });

  const order = await inTime(fetchOrder(host, orderId), 'Fetching the order', ANSWER_LIMIT).catch(() => null);
  if (!order && !isSignedIn) {
    // The back end may refuse because nobody is signed in: the link is followed after the sign-in.
    await storage.set(
      StorageKeys.deferredDeepLink,
      JSON.stringify({ routeName: 'PaymentMethods', id: orderId }),
    );
    return openLogin();
  }

  const tests = order?.DiagnosticsPaymentDetails?.ordersList ?? [];
  const refused = tests.find((one) => one?.allowPayment !== true);
  if (order && !refused && stillToPay(order) > 0) {
    const params = {
      paymentId: orderId,
      amount: order.total_amount,
      orderDetails: { orderId: order.id },
      businessLine: 'paymentLink',
      customerId: order.customer_id,
      isDiagOrder: tests.length > 0,
      isPharmaOrder: Boolean(order.PharmaOrderDetails?.medicineOrderDetails?.length),
      movedFrom: 'deeplink',
      isWithBank: order.payment_status === 'PENDING',
    };
    // Deletes an earlier link that waits for the sign-in, or that one would be followed instead.
    if (!isSignedIn) await storage.remove(StorageKeys.deferredDeepLink);
    return host.openRoute({ routeName: 'PaymentMethods', params });
  }

  if (!isSignedIn) {
    await storage.remove(StorageKeys.deferredDeepLink);
    return openLogin();
  }
  navigateToHome();
  if (refused)
    host.showVelAlert({
      title: 'Uh oh.. :(',
      description: refused.paymentNotAllowedErrorString || REFUSED,
      // Home may ask for something as soon as it shows.
      untilAnswered: true,
    });
}
