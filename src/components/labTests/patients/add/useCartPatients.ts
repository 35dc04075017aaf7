/*
 * Joins the tests of the cart with the patients of the family and gives the page its rows, the
 * number of patients and the handlers for choosing. Choices are written straight to the shared
 * cart, and the rows are derived from that cart again on the next render. Three effects also
 * change the cart without a press: they pass new tests on to the patients, choose somebody who is
 * alone, and take a patient out when the limit is exceeded.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isIn, itemsForNew, selectedOf, withNewItems } from '@/helpers/labTests/itemRules';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import {
  checkUhidForAllPatient,
  filteredPatientsList,
  isDiagnosticSelectedCartEmpty,
} from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PatientLimit } from '../limit';
import { patientRows } from '../patientRows';
import { usePatientChoice } from '../usePatientChoice';
import { useChosenEvents } from './events';

/** Who gets which tests of the cart. */
export function useCartPatients({ most, message }: PatientLimit) {
  const cart = useDiagnosticsCart();
  const { cartItems, patientCartItems, isSinglePatientDeselected } = cart;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  const tell = useChosenEvents();
  const choice = usePatientChoice({
    carts: patientCartItems,
    put: (patientId, items) => cart.addPatientCartItem(patientId, items),
    drop: cart.removePatientItem,
  });

  const profiles = filteredPatientsList(family);
  const patients = checkUhidForAllPatient(profiles);
  const count = isDiagnosticSelectedCartEmpty(patientCartItems).length;

  const isFocused = useIsFocused();
  const takeNewItems = useEffectEvent(() => {
    const known = patientCartItems.flatMap((own) => own.cartItems);
    // Without known items nobody has been given tests yet, so there is nothing to extend. If the
    // patients have tests 7 and 9 and the cart has 7, 9 and 12, the 12 sets this off.
    if (known.length && cartItems.some((item) => !isIn(known, item)))
      cart.setPatientCartItems(withNewItems(patientCartItems, cartItems, family));
  });
  // A boolean as dependency keeps a new family array with the same people from starting the effect
  // again.
  const isFamilyKnown = family.length > 0;
  useEffect(() => {
    if (isFocused && isFamilyKnown) takeNewItems();
  }, [isFocused, isFamilyKnown, cartItems]);

  const sole = patients.length === 1 ? patients[0] : undefined;
  const chooseSole = useEffectEvent(() => {
    if (!sole) return;
    const items = itemsForNew(sole, cartItems);
    // Somebody for whom no test ends up selected is not put into the cart, but the event is told
    // either way.
    if (selectedOf(items).length) cart.addPatientCartItem(sole.id, items);
    tell.automatic(sole);
  });
  // Becomes undefined as soon as the cart has an entry for a patient, so the choice made by the
  // effect does not repeat itself.
  const soleToChoose =
    cartItems.length > 0 && !patientCartItems.length && !isSinglePatientDeselected ? sole?.id : undefined;
  useEffect(() => {
    if (soleToChoose) chooseSole();
  }, [soleToChoose, cartItems]);

  /** The patient who was added last comes first. */
  const dropLast = useEffectEvent(() => {
    // Entries without a selected test are passed over: if B has none and A has one, A at index 1
    // is taken out.
    const last = patientCartItems.findIndex(({ cartItems: own }) => own.some(({ isSelected }) => isSelected));
    cart.setPatientCartItems(patientCartItems.toSpliced(last, 1));
    showVelAlert({ title: common.uhOh, description: message });
  });
  useEffect(() => {
    // While the limit is still loading, most is 0 and nobody is dropped.
    if (most && count > most) dropLast();
  }, [most, count]);

  return {
    choice,
    count,
    patients,
    /** The user has to register with the hospital before anything can be booked. */
    isUnregistered: profiles.length === 1 && !profiles[0]?.uhid,
    rows: patientRows(patients, {
      orderedBy: patientCartItems,
      addedIds: choice.addedIds,
      carts: patientCartItems,
      cartItems,
      isMember: cart.paysMemberPrices,
    }),
  };
}
