/*
 * Builds the function that orders again after a failed payment. The business line picks the retry
 * function, which gets the shared ids together with the membership or cart data that it needs. A
 * usable answer goes through change into the payment as its new order; an error is logged and
 * shown, and no new order is set. The attempts object and the loading flag enclose the request.
 */
import { useSelector } from 'react-redux';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { onRetryConsultPayment, onRetryDiagPayment, onRetryPharmaPayment } from '../failure/retry';
import { OrderRefused } from '../failure/retryPharmacy';
import type { Payment } from '../methods/usePayment';
import type { Attempts } from '../paying/attempts';
import type { PaymentParams } from '../types';

/** A failed payment spends its order: the user goes on with a new one in its place. */
export function useRetry({ order, patient: currentPatient, change }: Payment, attempts: Attempts) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const { orvanaSubscriptionId, orvanaPlanSelected } = useSelector(orvanaMembershipSelector);
  const { cartPrescriptionType, consultProfile } = useSelector(pharmacyCartSelector);
  const { isOrvanaAddedToCart, selectedOrvanaPlan, modifiedOrder } = useDiagnosticsCart();

  const { paymentId, orderDetails, customerId: customerID } = order;
  const common = { currentPatient, customerID, paymentId };
  // Partial, because a business line may have no entry; its retry then ends without a request.
  const ways: Partial<Record<PaymentParams['businessLine'], () => Promise<PaymentParams>>> = {
    consult: () =>
      onRetryConsultPayment(client, { ...common, orvanaSubscriptionId, orvanaPlanSelected, orderDetails }),
    diagnostics: () =>
      onRetryDiagPayment(client, {
        ...common,
        isOrvanaAddedToCart,
        selectedOrvanaPlan,
        modifiedOrder,
      }),
    pharma: () =>
      onRetryPharmaPayment(client, { ...common, cartPrescriptionType, consultProfile, orderDetails }),
  };

  return async () => {
    // Comes before the checks, so the credits are dropped even when no new order is requested.
    change({ type: 'creditsDropped' });
    const orderAgain = ways[order.businessLine];
    // The missing way is tested first, so that no attempt is begun that the finally block would
    // not end.
    if (!orderAgain || !attempts.begin()) return;
    setLoading(true);
    try {
      const again = await orderAgain();
      // A new order needs a payment id and at least one detail; an empty object has no keys and
      // leaves the order as it was. An amount of 0 falls back to the former amount, whereas a
      // disableCOD of false is kept, because ?? replaces only null and undefined.
      if (again.paymentId && Object.keys(again.orderDetails ?? {}).length)
        change({
          type: 'reordered',
          order: {
            paymentId: again.paymentId,
            orderDetails: again.orderDetails,
            amount: again.amount || order.amount,
            disableCOD: again.disableCOD ?? order.disableCOD,
            paymentCodMessage: again.paymentCodMessage ?? order.paymentCodMessage,
          },
        });
    } catch (error) {
      void CommonBugFender('PaymentMethods_retry', error);
      // Only an OrderRefused brings its own message to the user; any other error shows the general
      // text, and its details go to the log alone.
      showVelAlert({
        title: general.genericErrorTitle,
        description: error instanceof OrderRefused ? error.message : failures.genericError,
      });
    } finally {
      // Runs after success, an error and an unusable answer alike, so neither the attempt nor the
      // loading flag stays on.
      attempts.end();
      setLoading(false);
    }
  };
}
