import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { resetCart } from '@/components/shared/labTestCart/newBooking';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { createRejectedItemsCartItems } from '@/helpers/labTests/lines';
import { getDiagnosticOrderSampleRejectedItems } from '@/helpers/labTests/orderCards';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** What the patient can ask for where the laboratory could not use a sample: the money, or another visit. */
export function useSampleRequests() {
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  return {
    requestRefund(orderDetails: OrderDetails) {
      resetCart(cart);
      navigation.navigate(AppRoutes.RefundOrderDetails, { orderDetails });
    },
    requestResample(order: OrderDetails) {
      resetCart(cart);
      const { refundEligibleLineItems } = getDiagnosticOrderSampleRejectedItems(
        order.diagnosticOrderLineItems,
      );
      cart.setResampleOrder(order);
      cart.setResamplePatientCart([
        {
          patientId: order.patientId ?? '',
          cartItems: createRejectedItemsCartItems(refundEligibleLineItems),
        },
      ]);
      navigation.navigate(AppRoutes.TestSlotSelection);
    },
  };
}
