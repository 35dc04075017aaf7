import { itemRows } from '@/helpers/labTests/itemNotices';
import { isUnavailable } from '@/helpers/labTests/itemRules';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { getPatientOrderingList } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { extractPatientDetails } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';

type Shown = {
  /** Patients with something in these carts come first. */
  orderedBy: readonly DiagnosticsPatientCartItem[];
  /** Patients who were chosen on this visit keep their place. */
  idsInPlace: readonly string[];
  /** The items of each patient. */
  carts: readonly DiagnosticsPatientCartItem[];
  cartItems: readonly DiagnosticsCartItem[];
  isMember: boolean;
};

export const patientRows = (patients: readonly Patient[], shown: Shown) =>
  getPatientOrderingList(shown.orderedBy, shown.idsInPlace, patients).map((patient) => {
    const { patientSalutation, patientName, genderAgeText } = extractPatientDetails(patient);
    const items = shown.carts.find(({ patientId }) => patientId === patient.id)?.cartItems ?? [];
    return {
      patient,
      name: `${patientSalutation} ${patientName}`.trim(),
      details: genderAgeText,
      isChosen: items.some(({ isSelected }) => isSelected),
      isUnavailable: isUnavailable(patient, shown.cartItems),
      isChild: checkPatientAge(patient),
      items: itemRows(patient, items, shown.isMember),
    };
  });

export type PatientRow = ReturnType<typeof patientRows>[number];
