/*
 * Keeps a copy of the booking in local state, so presses change the page but not the shared cart.
 * The start comes from the route params, the limit from the cart, and usePatientChoice turns
 * presses into put and drop. The caller reads carts and hands them over when the user confirms.
 */
import { useState } from 'react';
import { DIAGNOSTIC_MODIFY_CART_CT_ACTION as Action } from '@/config/tables/labTestWords';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { withItems } from '@/providers/diagnosticsCartPatients';
import { useAllCurrentPatients } from '@/providers/patients';
import { limitOf } from '../limit';
import { patientRows } from '../patientRows';
import { usePatientChoice, type ChangeAction } from '../usePatientChoice';
import { patientsToShow, type ModifyPatientTestParams } from './model';

/** Who gets which tests, changed on this page only until the user confirms it. */
export function usePendingCart(params: ModifyPatientTestParams) {
  const cart = useDiagnosticsCart();
  const { cartItems } = cart;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const patients = patientsToShow(family, params);
  const limit = limitOf(cart.maxPatientSelectionCount, cart.maxPatientSelectionText);

  // The initial function runs on the first render only, so later changes of the params or the
  // family do not refill the booking. Carts and action share one state, so both change in the same
  // render.
  const [{ carts, action }, setPending] = useState(() => {
    const { initialCartMapping: given = [] } = params;
    const [sole, ...others] = patients;
    // Somebody alone gets all tests of the cart if the review handed over no booking, the patient
    // has a uhid and isSinglePatientDeselected is not set. With two patients nobody is chosen
    // here.
    const isToFill =
      cartItems.length && !given.length && sole?.uhid && !others.length && !cart.isSinglePatientDeselected;
    return {
      carts: isToFill ? [{ patientId: sole.id, cartItems }] : given,
      /** The last thing that the user has done. */
      action: Action.PAGE_VIEWED as ChangeAction | typeof Action.PAGE_VIEWED,
    };
  });

  const choice = usePatientChoice({
    carts,
    limit,
    // The setter replaces the whole state, so both fields have to be given each time.
    put: (patientId, items, done) => setPending({ carts: withItems(carts, patientId, items), action: done }),
    drop: (patientId) =>
      setPending({
        carts: carts.filter((one) => one.patientId !== patientId),
        action: Action.ITEM_REMOVED,
      }),
  });

  // The order comes from the shared cart, which pending changes leave alone, while the chosen
  // tests come from the pending carts.
  return {
    carts,
    action,
    choice,
    most: limit.most,
    hasItems: isDiagnosticSelectedCartEmpty(carts).length > 0,
    rows: patientRows(patients, {
      orderedBy: cart.patientCartItems,
      addedIds: choice.addedIds,
      carts,
      cartItems,
      isMember: cart.paysMemberPrices,
    }),
  };
}
