/*
 * Connects the pending booking with navigation, analytics and the slot request. The route params
 * start the booking in usePendingCart, and each change there is reported by an effect. Confirming
 * a new booking writes it to the cart and asks whether the chosen time is still offered.
 * Confirming a change to a placed order stores the carts and goes back without such a request.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { DIAGNOSTIC_MODIFY_CART_CT_ACTION as Action } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { createSlotInput } from '@/helpers/labTests/lines';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { findSameSlot } from '../../checkout/collection/sameSlot';
import type { ModifyPatientTestParams } from './model';
import { useModifyEvent } from './useModifyEvent';
import { usePendingCart } from './usePendingCart';

export function useModifyPatientTest() {
  const navigation = useNavigation<StackNavigation>();
  const params = (useRoute().params ?? {}) as ModifyPatientTestParams;
  const { isModifyFlow = false, selectedAddress, reportGenDetails } = params;
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { diagnosticServiceabilityData: city } = useAppCommonData();
  const { setLoading } = useUIElements();
  const pending = usePendingCart(params);
  const { carts, action, most } = pending;
  const tell = useModifyEvent(params, carts);
  const { run } = useSaving(() => handleGraphQlError());

  const tellChange = useEffectEvent(() => tell(action));
  useEffect(() => {
    // Runs on mount too, when the action is still PAGE_VIEWED. A booking without patients or with
    // more than the limit is not reported.
    if (carts.length && carts.length <= most) tellChange();
  }, [carts, most]);

  const goBack = () => navigation.goBack();
  useBackPress(useIsFocused(), goBack);

  /** The chosen slot as it is offered for the changed booking. */
  async function askForSlot() {
    const { diagnosticSlot: slot, isDiagnosticOrvanaSubscription: isMember } = cart;
    // Without a slot or an address there is nothing to ask for, and undefined leads the user to
    // the slots.
    if (!slot || !selectedAddress) return undefined;
    const input = createSlotInput(selectedAddress, city ?? {}, carts, {
      isMember,
      reports: reportGenDetails,
    });
    setLoading(true);
    return findSameSlot(client, input, slot).finally(() => setLoading(false));
  }

  const updateBooking = () =>
    run('ModifyPatientTest_fetchSlots', async () => {
      // Written before the request, so the cart has the new patients even if the request then
      // fails. Pressing again writes the same carts once more.
      cart.setPatientCartItems(carts);
      const slot = await askForSlot();
      // If the time is no longer offered, this clears the old slot, so the booking cannot go on
      // with it.
      cart.setDiagnosticSlot(slot);
      // The user may have left during the request, and navigating now would move the page that is
      // open instead.
      if (!navigation.isFocused()) return;
      // The slots are already in the stack, so popTo returns to that page, and merge keeps its
      // other params.
      if (slot) goBack();
      else navigation.popTo(AppRoutes.TestSlotSelection, { reportGenDetails }, { merge: true });
    });

  return {
    ...pending,
    isModifyFlow,
    goBack,
    addTests() {
      // The event below still carries the old slot, because tell holds the values of this render.
      cart.setDiagnosticSlot(undefined);
      tell(Action.ADD_TEST_PACKAGE_CLICKED);
      // Two pages are left, this one and the one below it. The pending booking is lost with this
      // page.
      if (isModifyFlow) navigation.pop(2);
      else navigation.navigate(AppRoutes.TESTS);
    },
    update() {
      tell(Action.UPDATE_AND_PROCEED_CLICKED);
      if (!isModifyFlow) return void updateBooking();
      cart.setModifiedPatientCart(carts);
      goBack();
    },
  };
}
