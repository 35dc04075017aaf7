/*
 * Takes a sale to its end by one of three ways. An order that is already paid, or a sale that
 * costs nothing, ends in the welcome at the consult room; otherwise the payment methods open with
 * the order's details. The function handed back wraps all this in `run` and the loading state.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { completeOrder } from '@/components/shared/payment/completeOrder';
import type { PaymentParams } from '@/components/shared/payment/types';
import type { Sale } from '@/components/shared/plans/purchase/model';
import type { PlanOrder } from '@/components/shared/plans/purchase/planOrder';
import { useEndOfPurchase } from '@/components/shared/plans/purchase/useEndOfPurchase';
import { useOpenOrder } from '@/components/shared/plans/purchase/useOpenOrder';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { goToConsultRoom } from '@/helpers/navigation';
import { goods } from '@/helpers/payments/bankPayments';
import { useSaving } from '@/helpers/useSaving';

/** Home welcomes the new member by this, once it comes with the status "success". */
const welcomeFor = ({ endDate }: PlanOrder) => ({ orvanaActivated: true, orvanaPlanValidity: endDate });

/** Buys a membership once, however often it is tried. */
export function usePurchase(customerId: string, onToPay: () => void) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const endPurchase = useEndOfPurchase();
  const openOrder = useOpenOrder();
  const { run } = useSaving(() =>
    showVelAlert({ title: general.genericErrorTitle, description: general.genericError }),
  );

  function welcome(order: PlanOrder) {
    endPurchase('paid');
    goToConsultRoom({ ...welcomeFor(order), paymentStatus: 'success' });
  }

  async function buy(sale: Sale) {
    const open = await openOrder(sale);
    // Without an open order nothing is completed and no page is opened from here.
    if (!open) return;
    const { order, isPaid } = open;
    // Looked at before the amount, so that an order already paid is not sent on to be paid again.
    if (isPaid) return welcome(order);
    // With 0 to pay there is nothing to collect, so the order is completed directly. A failure
    // there skips the welcome.
    if (sale.toPay === 0) {
      await completeOrder(client, order.paymentId);
      return welcome(order);
    }
    onToPay();
    const params: PaymentParams = {
      paymentId: order.paymentId,
      amount: sale.toPay,
      orderDetails: { orderId: order.subscriptionId, orvanaParams: welcomeFor(order) },
      businessLine: 'subscription',
      paysFor: [goods.membership],
      customerId,
    };
    return navigation.navigate(AppRoutes.PaymentMethods, params);
  }

  return (sale: Sale) =>
    run('Orvana_Purchase_Initiation_Failed', async () => {
      setLoading(true);
      try {
        // Awaited inside the `try`; otherwise `finally` would end the loading state while the
        // order is still being opened.
        await buy(sale);
      } finally {
        setLoading(false);
      }
    });
}
