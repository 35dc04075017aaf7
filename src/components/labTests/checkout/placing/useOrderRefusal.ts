/*
 * Turns the results of a refused booking into an alert, and into changes to the cart where tests
 * overlap. A conflict takes two alerts in turn: the first explains the refusal, and its button
 * revises the cart and opens the second, which tells what was removed and leads on to the slots.
 * The returned promise stays pending until that first button is pressed, so a caller that awaits
 * it stays busy meanwhile. For the other kinds it resolves as soon as the alert is shown.
 */
import { useUIElements, type VelAlertOptions } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { DiagnosticRemoveFromCartClicked } from '@/helpers/analytics/labTests/cart';
import { getSelectedAddress } from '@/helpers/labTests/addresses';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { usePackageTaking } from '../../cart/packageOffers/usePackageTaking';
import type { Review } from '../review/types';
import { changedOrderText, overlapsIn, refusalOf, revisedCartText, type BookingResult } from './refusal';

const REVISED = 'Your cart has been revised!';

/** Explains why the back end did not take an order, and leads on from there. */
export function useOrderRefusal(review: Review) {
  const { mode, order, selectedCart } = review;
  const cart = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert, takeBackAlert } = useUIElements();
  const taking = usePackageTaking();
  const isChange = mode === 'modify';

  /** The visit of a placed order stays as it is, so that there is no slot to choose. */
  function leaveFor(openSlots: () => void) {
    hideVelAlert();
    if (isChange) return;
    // The refused slot is dropped before the slots open, so that it does not stay chosen while the
    // user looks for another.
    cart.setDiagnosticSlot(undefined);
    openSlots();
  }
  const chooseSlotAgain = () => leaveFor(review.editSlot);
  const beginAgain = () => leaveFor(review.beginAgain);

  // The lines of the placed order are searched as well, since a test that is kept may be there and
  // not in the cart. Where both have the id, the cart's name wins because it comes first. An id
  // without a name is left out, so the result can be shorter than `ids`.
  function namesOf(ids: readonly number[]) {
    const named = [
      ...cart.cartItems.map(({ id, name }) => ({ id, name })),
      ...(order?.diagnosticOrderLineItems ?? []).map((line) => ({ id: line?.itemId, name: line?.itemName })),
    ];
    return ids.flatMap((wanted) => named.find(({ id }) => Number(id) === wanted)?.name || []);
  }

  function reviseCart(results: readonly BookingResult[]) {
    const overlaps = overlapsIn(
      results,
      isChange
        ? { patientId: order?.patientId ?? '', addedItems: selectedCart.flatMap((one) => one.cartItems) }
        : undefined,
    );
    // The same test may be removed for several patients but is named and reported once: removals
    // of [101] and [101, 103] give 101 and 103.
    const removedIds = new Set(overlaps.flatMap((overlap) => overlap.removedIds));
    const removed = namesOf([...removedIds]);
    const kept = namesOf(overlaps.flatMap(({ keptIds }) => keptIds));
    // A changed order has one patient, so filtering the flat list by id is enough. A new order is
    // revised patient by patient, because a test that one of them loses may be kept for another.
    if (isChange) cart.setCartItems((items) => items.filter(({ id }) => !removedIds.has(Number(id))));
    else
      for (const { patientId, removedIds: ids } of overlaps) {
        // What a package had taken the place of is ordered again.
        for (const id of ids) taking.undo(id, patientId);
        cart.removeDuplicatePatientCartItems(patientId, ids);
      }
    const conflicts = overlaps.map(({ patientId, ...ids }) => ({
      patientId,
      itemsToRemovalName: namesOf(ids.removedIds).join(':: '),
      toKeepItemIds: ids.keptIds.join(''),
    }));
    DiagnosticRemoveFromCartClicked({
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      itemId: [...removedIds].join(', '),
      itemName: conflicts.map(({ itemsToRemovalName }) => itemsToRemovalName).join(', '),
      pincode: getSelectedAddress(cart.addresses, cart.deliveryAddressId)?.zipcode,
      mode: 'Automated',
      cartItems: cart.cartItems,
    });
    cart.setDuplicateItemsArray(conflicts);
    // It cannot be dismissed, so the only way on is the button that has the slot chosen again for
    // the revised cart.
    showVelAlert({
      title: REVISED,
      description: isChange ? changedOrderText(removed, kept) : revisedCartText(overlaps, cart.cartItems),
      unDismissable: true,
      onPressOk: chooseSlotAgain,
    });
  }

  /** Resolves once the user has read it, and the cart is revised. */
  const explainConflict = (alert: VelAlertOptions, results: readonly BookingResult[]) =>
    new Promise<void>((resolve) => {
      // Held in a constant because its own handler has to hand the same object to `takeBackAlert`.
      const explanation: VelAlertOptions = {
        ...alert,
        unDismissable: true,
        // The loader turns meanwhile: no other alert may take this one's place.
        untilAnswered: true,
        onPressOk() {
          // Has to come before `reviseCart`, which shows an alert of its own: until this one is
          // taken back, no other may take its place.
          takeBackAlert(explanation);
          reviseCart(results);
          resolve();
        },
      };
      showVelAlert(explanation);
    });

  return async (results: readonly BookingResult[]) => {
    const { kind, message } = refusalOf(results);
    const alert = { title: common.uhOh, description: message };
    // The one kind that is awaited, as the cart changes only after the user's answer.
    if (kind === 'conflict') await explainConflict(alert, results);
    else if (kind === 'slot')
      showVelAlert({ ...alert, onPressOk: chooseSlotAgain, onPressOutside: chooseSlotAgain });
    else if (kind === 'cart' || (isChange && results[0]?.errorMessageToDisplay))
      showVelAlert({ ...alert, unDismissable: true, onPressOk: beginAgain });
    else showVelAlert(alert);
  };
}
