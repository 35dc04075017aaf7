/*
 * Shows why a booking was refused and, where tests overlap, revises the cart after the user has
 * read the reason. `reviseCart` works out the overlaps, has `takeOut` remove the tests, reports
 * the removal and then shows a second alert with the outcome. That alert leads to the slots, or
 * away from the page if no test is left to book. The returned function does not wait for an
 * answer: it ends once the first alert is shown, and the rest runs from the alerts' buttons.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { DiagnosticRemoveFromCartClicked } from '@/helpers/analytics/labTests/cart';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { usePackageTaking } from '../../cart/packageOffers/usePackageTaking';
import type { Review } from '../review/types';
import {
  changedOrderText,
  overlapsIn,
  refusalOf,
  revisedCartText,
  type BookingResult,
  type Overlap,
} from './refusal';

const REVISED = 'Your cart has been revised!';

/** Explains why the back end did not take an order, and leads on from there. */
export function useRefusal(review: Review) {
  const { mode, order, selectedCart } = review;
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const taking = usePackageTaking();
  const isChange = mode === 'modify';

  /** The visit of a placed order stays as it is, so that there is no slot to choose. */
  function chooseSlotAgain() {
    hideVelAlert();
    if (isChange) return;
    // Not reached for a changed order, whose slot has to stay as it was booked.
    cart.setDiagnosticSlot(undefined);
    review.editSlot();
  }

  function namesOf(ids: readonly number[]) {
    const named = [
      ...cart.cartItems.map(({ id, name }) => ({ id, name })),
      ...(order?.diagnosticOrderLineItems ?? []).map((line) => ({ id: line?.itemId, name: line?.itemName })),
    ];
    // Ids are compared as numbers because the two sources may hold them in another form. One
    // without a name adds nothing, so the texts have no gaps.
    return ids.flatMap((wanted) => named.find(({ id }) => Number(id) === wanted)?.name || []);
  }

  // With a single patient there is nobody to tell apart, so no name is given to the text.
  const nameOf = (patientId: string) =>
    selectedCart.length > 1 ? getPatientDetailsById(family, patientId)?.firstName : undefined;

  // Removes the tests and gives back what returns to the cart in their place. The caller needs
  // that list twice: for the text, and to tell whether anything is left. A changed order gives an
  // empty list.
  function takeOut(overlaps: readonly Overlap[], removedIds: ReadonlySet<number>) {
    if (isChange) {
      const items = selectedCart.flatMap(({ cartItems }) =>
        cartItems.filter(({ id }) => !removedIds.has(Number(id))),
      );
      // The flat list and the patient's cart are both written from the same `items`, so that they
      // cannot disagree.
      cart.setCartItems(items);
      cart.setModifiedPatientCart([{ patientId: order?.patientId ?? '', cartItems: items }]);
      return [];
    }
    // Overlaps are first gathered by patient, so that each cart is revised once: two overlaps of
    // one patient that remove [101] and [103] make one call with [101, 103].
    return [...new Set(overlaps.map((one) => one.patientId))].flatMap((patientId) => {
      const ids = overlaps.flatMap((one) => (one.patientId === patientId ? one.removedIds : []));
      cart.removeDuplicatePatientCartItems(patientId, ids);
      return taking.inPlaceOf(patientId, ids);
    });
  }

  function reviseCart(results: readonly BookingResult[]) {
    const overlaps = overlapsIn(
      results,
      isChange
        ? { patientId: order?.patientId ?? '', addedItems: selectedCart.flatMap((one) => one.cartItems) }
        : undefined,
    );
    const removedIds = new Set(overlaps.flatMap((overlap) => overlap.removedIds));
    // Looked up before `takeOut` runs, while the tests are still in the cart.
    const removed = namesOf([...removedIds]);
    const kept = namesOf(overlaps.flatMap(({ keptIds }) => keptIds));
    const returned = takeOut(overlaps, removedIds);
    DiagnosticRemoveFromCartClicked({
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      itemId: [...removedIds].join(', '),
      itemName: removed.join(', '),
      pincode: review.address?.zipcode,
      mode: 'Automated',
      cartItems: cart.cartItems,
    });
    cart.setDuplicateItemsArray(
      overlaps.map(({ patientId, ...ids }) => ({
        patientId,
        itemsToRemovalName: namesOf(ids.removedIds).join(':: '),
        toKeepItemIds: ids.keptIds.join(''),
      })),
    );
    // `selectedCart` still holds the tests from before the removal, hence the comparison with
    // `removedIds`. Carts of [101] and [103] are emptied if both ids are removed, and not if only
    // 101 is. Anything that was returned also means that the cart is not empty.
    const isEmptied =
      !returned.length &&
      selectedCart.every(({ cartItems }) => cartItems.every(({ id }) => removedIds.has(Number(id))));
    const text = isChange
      ? changedOrderText(removed, kept)
      : revisedCartText(overlaps, cart.cartItems, returned, nameOf);
    showVelAlert({
      title: REVISED,
      description: isChange && isEmptied ? diagnosticsCartPage.modifyNoTestAvailablePostConflict : text,
      unDismissable: true,
      onPressOk() {
        // A slot is worth choosing only while there is something to book. Otherwise a changed
        // order leads back to the user's orders, and a new one to the tests.
        if (!isEmptied) return chooseSlotAgain();
        hideVelAlert();
        navigation.navigate(isChange ? AppRoutes.YourOrdersTest : AppRoutes.TESTS);
      },
    });
  }

  return (results: readonly BookingResult[]) => {
    const { kind, message } = refusalOf(results);
    const alert = { title: common.uhOh, description: message };
    // Cannot be dismissed, because the button is what revises the cart: without it the same
    // overlap would still be there at the next attempt.
    if (kind === 'conflict')
      showVelAlert({ ...alert, unDismissable: true, onPressOk: () => reviseCart(results) });
    else if (kind === 'slot')
      showVelAlert({ ...alert, onPressOk: chooseSlotAgain, onPressOutside: chooseSlotAgain });
    else if (kind === 'cart') showVelAlert({ ...alert, unDismissable: true, onPressOk: chooseSlotAgain });
    else showVelAlert(alert);
  };
}
