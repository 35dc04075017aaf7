/*
 * Offers two follow-ups for an order with rejected samples: one opens the refund page and leaves
 * the cart alone, the other turns the rejected items into a cart before it opens the choice of
 * slots.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { createRejectedItemsCartItems } from '@/helpers/labTests/lines';
import { getDiagnosticOrderSampleRejectedItems } from '@/helpers/labTests/orderCards';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** What the patient can ask for where the laboratory could not use a sample: the money, or another visit. */
export function useSampleRequests() {
  const navigation = useNavigation<StackNavigation>();
  const cart = useDiagnosticsCart();
  return {
    requestRefund(orderDetails: OrderDetails) {
      navigation.navigate(AppRoutes.RefundOrderDetails, { orderDetails });
    },
    requestResample(order: OrderDetails) {
      const { refundEligibleLineItems } = getDiagnosticOrderSampleRejectedItems(
        order.diagnosticOrderLineItems,
      );
      // The cart gets the whole order, but only the rejected lines as its items, and it gets them
      // before the slot page opens.
      cart.beginResample(order, createRejectedItemsCartItems(refundEligibleLineItems));
      navigation.push(AppRoutes.TestSlotSelection);
    },
  };
}
