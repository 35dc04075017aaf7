/*
 * Builds what a list of patients shows: the order of the rows, the texts, whether each patient is
 * chosen, unavailable or a child, and the rows of their items. It keeps no state, so the rows have
 * to be built again whenever the carts change.
 */
import { itemRows } from '@/helpers/labTests/itemNotices';
import { isUnavailable } from '@/helpers/labTests/itemRules';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { getPatientOrderingList } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { extractPatientDetails, genderAndAge } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';

type Shown = {
  /** Whoever has something in these carts comes first, but for those who were chosen on this page. */
  orderedBy: readonly DiagnosticsPatientCartItem[];
  addedIds: readonly string[];
  /** The items of each patient. */
  carts: readonly DiagnosticsPatientCartItem[];
  /**
   * Decides who is unavailable, whereas the patient's own entry in carts decides who is chosen.
   */
  cartItems: readonly DiagnosticsCartItem[];
  isMember: boolean;
};

export const patientRows = (patients: readonly Patient[], shown: Shown) =>
  getPatientOrderingList(shown.orderedBy, shown.addedIds, patients).map((patient) => {
    const { patientSalutation, patientName } = extractPatientDetails(patient);
    // A patient without a cart gets an empty list and so is not chosen. One whose items are all
    // deselected is not chosen either.
    const items = shown.carts.find(({ patientId }) => patientId === patient.id)?.cartItems ?? [];
    return {
      patient,
      name: `${patientSalutation} ${patientName}`.trim(),
      details: genderAndAge(patient),
      isChosen: items.some(({ isSelected }) => isSelected),
      isUnavailable: isUnavailable(patient, shown.cartItems),
      isChild: checkPatientAge(patient),
      items: itemRows(patient, items, shown.isMember),
    };
  });

export type PatientRow = ReturnType<typeof patientRows>[number];
