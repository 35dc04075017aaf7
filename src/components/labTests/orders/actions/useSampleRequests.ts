import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { createRejectedItemsCartItems } from '@/helpers/labTests/lines';
import { getDiagnosticOrderSampleRejectedItems } from '@/helpers/labTests/orderCards';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { resetCart } from '../../newBooking';
import type { OrderDetails } from '../order';

/** What the patient can ask for where the laboratory could not use a sample: the money, or another visit. */
export function useSampleRequests() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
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
