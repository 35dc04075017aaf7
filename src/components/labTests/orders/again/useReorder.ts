/*
 * Takes an earlier order to the choice of slots. `reorder` has it prepared and then refuses, sends
 * the user to the search, or goes on to `openSlots`, after a confirmation if some tests are
 * missing. The cart, the delivery address and the service area are shared with other pages, so
 * they are written only at the very end, once everything has been fetched and the page is still in
 * front.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { startBooking } from '@/components/shared/labTestCart/newBooking';
import { useRelativesAddress } from '@/components/shared/labTestCart/useRelativesAddress';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import { DiagnosticReorderClicked } from '@/helpers/analytics/labTests/orders';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { fetchTestReportGenDetails } from '@/helpers/labTests/reportDetails';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderWork } from '../actions/useOrderWork';
import { NOT_AVAILABLE, prepareReorder, type Reorder } from './reorder';

type Ready = Extract<Reorder, { kind: 'ready' }>;

/** Books an earlier order again. The cart keeps what it has until the tests are known to be there. */
export function useReorder() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const user = useCurrentPatient();
  const cart = useDiagnosticsCart();
  const { setDiagnosticServiceabilityData } = useAppCommonData();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const run = useOrderWork();
  const takeAddress = useRelativesAddress();

  const openSearch = () => navigation.navigate(AppRoutes.SearchTestScene);
  const refuse = (description: string) => showVelAlert({ title: common.uhOh, description });
  /** Shows a message that the user has to confirm before the booking goes on. */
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

  async function openSlots(order: ShownOrder, reorder: Ready) {
    const { cartItems, place } = reorder;
    const itemIds = cartItems.map(({ id }) => id);
    // Both waits come before the check of focus below, so that nothing can interrupt the steps
    // that write to the cart.
    const reportGenDetails = await fetchTestReportGenDetails(itemIds, place.cityId);
    // An empty id stands for no address; the slot page is then told through `isReorderNoAddress`.
    const addressId = reorder.isAddressUsable
      ? await takeAddress(order.patientAddressId ?? '', order.patientAddressObj)
      : '';
    // Whoever has left meanwhile keeps the cart as it is.
    if (!navigation.isFocused()) return;

    // The id comes last so that the one of the order wins over any in `patientObj`.
    const patient = { ...order.patientObj, id: order.patientId ?? '' };
    // An empty result means that nothing was booked for this patient. If age is the reason, a
    // message ends the matter; otherwise the user is led to look for other tests.
    if (!startBooking(cart, cartItems, patient).length) {
      if (checkPatientAge(patient)) refuse(diagnostics.minorAgeText);
      else tell(NOT_AVAILABLE, openSearch);
      return;
    }
    cart.setDeliveryAddressId(addressId);
    setDiagnosticServiceabilityData(place);
    navigation.navigate(AppRoutes.TestSlotSelection, {
      reportGenDetails,
      ...(!addressId && { isReorderNoAddress: true }),
    });
  }

  const reorder = (order: ShownOrder) =>
    void run('_checkReorderFlow_YourOrdersTests', async () => {
      const prepared = await prepareReorder(client, order);
      // The user may have left during the requests, and a message or a new page would then turn up
      // in the wrong place.
      if (!navigation.isFocused()) return;
      // `tell` does not wait for the user, so this work ends while the message is up. OK then
      // starts a second `run` for `openSlots`, which brings the loader back and reports failures
      // of its own.
      const { kind, message } = prepared;
      if (kind === 'refused') refuse(message);
      else if (kind === 'unavailable') tell(message, openSearch);
      else if (message)
        tell(message, () => void run('YourOrdersTest_openSlots', () => openSlots(order, prepared)));
      else await openSlots(order, prepared);
    });

  return {
    reorder,
    // For a press on the button: the event is recorded before the outcome is known, so refused
    // orders count as well. `reorder` alone records nothing.
    onPressReorder(order: ShownOrder) {
      const isMember = cart.isDiagnosticOrvanaSubscription;
      DiagnosticReorderClicked({ order, user, patient: order.patientObj, isMember });
      reorder(order);
    },
  };
}
