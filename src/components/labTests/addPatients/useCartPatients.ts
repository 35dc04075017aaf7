/*
 * Keeps the selection of patients, each with their own copy of the cart's tests, in line with the
 * cart while the user taps. The selection itself lives in the cart provider; this hook holds just
 * the ids of patients added by tapping. Effects react to the cart, the family and the focus: one
 * brings the selections up to date, one chooses a sole patient, one enforces the limit. Taps on a
 * patient or a test write to the same provider, and the rows are worked out anew from it at each
 * render.
 */
import { useIsFocused } from '@react-navigation/native';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import {
  checkUhidForAllPatient,
  filteredPatientsList,
  isDiagnosticSelectedCartEmpty,
} from '@/helpers/labTests/patients';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { inStep, itemsAfterTap, itemsForChosen, itemsForNew, type ItemRow } from '../patients/itemRules';
import { patientRows } from '../patients/patientRows';
import { usePatientChoice } from '../patients/usePatientChoice';
import { useChosenEvents } from './events';
import type { PatientLimit } from './usePatientLimit';

/** Who gets which tests of the cart. */
export function useCartPatients({ most, message }: PatientLimit) {
  const cart = useDiagnosticsCart();
  const { cartItems, patientCartItems, isSinglePatientDeselected } = cart;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  const isFocused = useIsFocused();
  const tell = useChosenEvents();
  const [idsInPlace, setIdsInPlace] = useState<string[]>([]);

  const profiles = filteredPatientsList(family);
  const patients = checkUhidForAllPatient(profiles);
  const sole = patients.length === 1 ? patients[0] : undefined;
  const count = isDiagnosticSelectedCartEmpty(patientCartItems).length;

  // As an effect event it reads the newest selections without being run again by them. The
  // comparison skips the write when nothing has changed.
  const follow = useEffectEvent(() => {
    const carts = inStep(patientCartItems, cartItems, family);
    if (!isEqual(carts, patientCartItems)) cart.setPatientCartItems(carts);
  });
  // Until the family is loaded, `inStep` would be given an empty list of patients, so the effect
  // waits.
  const isFamilyKnown = family.length > 0;
  useEffect(() => {
    if (isFocused && isFamilyKnown) follow();
  }, [isFocused, isFamilyKnown, cartItems]);

  function give(patient: Patient) {
    const items = itemsForNew(patient, cartItems);
    if (items) cart.addPatientCartItem(patient.id, items);
  }

  const chooseSole = useEffectEvent(() => {
    if (!sole) return;
    give(sole);
    tell.automatic(sole);
  });
  // An id and not the patient, because strings compare by value: a new patient object with the
  // same id does not start the effect again.
  const isSoleToChoose =
    cartItems.length > 0 && !patientCartItems.length && !isSinglePatientDeselected ? sole?.id : undefined;
  useEffect(() => {
    if (isSoleToChoose) chooseSole();
  }, [isSoleToChoose, cartItems]);

  /** The patient who was added last comes first. */
  const dropLast = useEffectEvent(() => {
    // Finds the first entry with a selected test, passing over those without: for A with none, B
    // and C with some, it is 1 and B goes.
    const last = patientCartItems.findIndex(({ cartItems: own }) => own.some(({ isSelected }) => isSelected));
    cart.setPatientCartItems(patientCartItems.toSpliced(last, 1));
    showVelAlert({ title: common.uhOh, description: message });
  });
  useEffect(() => {
    // A limit of 0 or undefined means no limit.
    if (most && count > most) dropLast();
  }, [most, count]);

  const choice = usePatientChoice({
    toggle(patient) {
      if (patientCartItems.some(({ patientId }) => patientId === patient.id)) {
        // Set along with the removal, since an emptied selection would otherwise let the effect
        // above choose a sole patient again at once.
        cart.setIsSinglePatientDeselected(true);
        cart.removePatientCartItem(patient.id);
      } else {
        cart.addPatientCartItem(patient.id, itemsForChosen(patient, cartItems));
        setIdsInPlace((ids) => [...ids, patient.id]);
      }
    },
    welcome: give,
  });

  function pressItem(patient: Patient, { item, isForPatient, isIncluded }: ItemRow) {
    if (isIncluded) return;
    choice.forgetRecommendations();
    const own = patientCartItems.find(({ patientId }) => patientId === patient.id);
    if (!own || !isForPatient) return;
    const items = itemsAfterTap(patient, own.cartItems, item);
    // A patient keeps an entry as long as one test is selected; unselecting the last one takes the
    // patient out, with the same flag as in `toggle`.
    if (items.some(({ isSelected }) => isSelected)) cart.addPatientCartItem(patient.id, items);
    else {
      cart.setIsSinglePatientDeselected(true);
      cart.removePatientItem(patient.id);
    }
  }

  return {
    choice,
    count,
    patients,
    /** The user has to register with the hospital before anything can be booked. */
    isUnregistered: profiles.length === 1 && !profiles[0]?.uhid,
    rows: patientRows(patients, {
      orderedBy: patientCartItems,
      idsInPlace,
      carts: patientCartItems,
      cartItems,
      isMember: cart.isDiagnosticOrvanaSubscription,
    }),
    pressItem,
  };
}
