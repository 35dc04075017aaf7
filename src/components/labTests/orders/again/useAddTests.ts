import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { DiagnosticAddTestClicked } from '@/helpers/analytics/labTests/orders';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

/** Lets the user look for tests that join a placed order. */
export function useAddTests() {
  const navigation = useNavigation<StackNavigation>();
  const patient = useCurrentPatient();
  const cart = useDiagnosticsCart();

  return (order: ShownOrder) => {
    const { id, orderStatus, diagnosticOrderLineItems } = order;
    const isMember = cart.isDiagnosticOrvanaSubscription;
    DiagnosticAddTestClicked({ patient, isMember, orderId: id, orderStatus });
    const lines = shownItems(diagnosticOrderLineItems);
    const orderedIds = lines.map(({ itemId }) => Number(itemId));
    // What was taken out of the order does not come back with the new tests.
    cart.beginOrderChange({ ...order, diagnosticOrderLineItems: lines }, orderedIds);
    navigation.push(AppRoutes.SearchTestScene, { searchText: '', movedFrom: AppRoutes.YourOrdersTest });
  };
}
