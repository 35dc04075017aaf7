/*
 * Turns the carts into lists that are read side by side: the tests at one index belong to the
 * patient at the same index.
 */
import { isDiagnosticSelectedCartEmpty, selectedPatientUhid } from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';

/** Whom tests are booked for, and in the same order the tests of each. */
export function bookingOf(carts: readonly DiagnosticsPatientCartItem[], family: readonly Patient[]) {
  const selected = isDiagnosticSelectedCartEmpty(carts);
  const chosen = selectedPatientUhid(selected, family);
  // The outer loop runs over the patients, not the carts, which gives the tests the patients'
  // order. Several entries of one patient would be joined into one list.
  return {
    patients: chosen.filterSelectedPatients,
    patientUhids: chosen.selectedPatientUhidArray,
    itemIdsPerPatient: chosen.filterSelectedPatients.map(({ id: ownId }) =>
      selected.flatMap(({ patientId, cartItems }) =>
        patientId === ownId ? cartItems.map(({ id }) => id) : [],
      ),
    ),
  };
}
