import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { DiagnosticReorderClicked } from '@/helpers/analytics/labTests/orders';
import { getSelectedAddress } from '@/helpers/labTests/addresses';
import { fetchTestReportGenDetails } from '@/helpers/labTests/reportDetails';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useCartReset } from '../actions/useCartReset';
import { useOrderWork } from '../actions/useOrderWork';
import type { ShownOrder } from '../card/model';
import { prepareReorder, type Reorder } from './reorder';

type Ready = Extract<Reorder, { kind: 'ready' }>;

/** Books an earlier order again. The cart keeps what it has until the tests are known to be there. */
export function useReorder() {
  const client = useClient();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const user = useCurrentPatient();
  const cart = useDiagnosticsCart();
  const resetCart = useCartReset();
  const { setDiagnosticServiceabilityData } = useAppCommonData();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const run = useOrderWork();

  async function openSlots({ patientId, patientAddressId }: ShownOrder, reorder: Ready) {
    const { cartItems, place } = reorder;
    const itemIds = cartItems.map(({ id }) => id);
    const reportGenDetails = await fetchTestReportGenDetails(itemIds, place.cityId);
    // The addresses of a relative are not in the user's list.
    const isKnown = !cart.addresses.length || getSelectedAddress(cart.addresses, patientAddressId ?? '');
    const hasAddress = Boolean(reorder.isAddressUsable && isKnown);

    resetCart();
    cart.setModifiedOrder({});
    cart.setModifiedOrderItemIds([]);
    cart.setCartItems(cartItems);
    cart.setPatientCartItems([{ patientId: patientId ?? '', cartItems }]);
    cart.setDeliveryAddressId(hasAddress ? (patientAddressId ?? '') : '');
    setDiagnosticServiceabilityData(place);
    navigation.navigate(AppRoutes.TestSlotSelection, {
      reportGenDetails,
      ...(!hasAddress && { isReorderNoAddress: true }),
    });
  }

  /** The user has to have read it before it goes on. */
  const tell = (description: string, goOn: () => void) =>
    showVelAlert({
      title: common.hiWithSmiley,
      description,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        goOn();
      },
    });

  return (order: ShownOrder) => {
    const isMember = cart.isDiagnosticOrvanaSubscription;
    DiagnosticReorderClicked({ order, user, patient: order.patientObj, isMember });
    void run('_checkReorderFlow_YourOrdersTests', async () => {
      const reorder = await prepareReorder(client, order);
      const { kind, message } = reorder;
      if (kind === 'refused') showVelAlert({ title: common.uhOh, description: message });
      else if (kind === 'unavailable') tell(message, () => navigation.navigate(AppRoutes.SearchTestScene));
      else if (message)
        tell(message, () => void run('YourOrdersTest_openSlots', () => openSlots(order, reorder)));
      else await openSlots(order, reorder);
    });
  };
}
