import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { resetCart } from '@/components/shared/labTestCart/newBooking';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { DiagnosticAddTestClicked } from '@/helpers/analytics/labTests/orders';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

/** Lets the user look for tests that join a placed order. */
export function useAddTests() {
  const navigation = useNavigation<StackNavigation>();
  const patient = useCurrentPatient();
  const cart = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();

  return (order: ShownOrder) => {
    const { id, orderStatus, patientId, diagnosticOrderLineItems } = order;
    const isMember = cart.isDiagnosticOrvanaSubscription;
    DiagnosticAddTestClicked({ patient, isMember, orderId: id, orderStatus });
    const lines = shownItems(diagnosticOrderLineItems);
    const orderedIds = lines.map(({ itemId }) => Number(itemId));
    const duplicateIds = orderedIds.filter((one) => cart.cartItems.some((item) => Number(item.id) === one));

    function openSearch() {
      resetCart(cart);
      // What was taken out of the order does not come back with the new tests.
      cart.setModifiedOrder({ ...order, diagnosticOrderLineItems: lines });
      cart.setModifiedOrderItemIds(orderedIds);
      for (const itemId of duplicateIds) cart.removePatientCartItem(patientId ?? '', itemId);
      cart.setCartItems([]);
      navigation.push(AppRoutes.SearchTestScene, {
        searchText: '',
        duplicateOrderId: duplicateIds,
        movedFrom: AppRoutes.YourOrdersTest,
      });
    }

    if (!duplicateIds.length) return openSearch();
    showVelAlert({
      title: common.uhOh,
      description: diagnostics.modifyItemAlreadyExist,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        openSearch();
      },
    });
  };
}
