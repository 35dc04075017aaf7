import { filteredPatientsList } from '@/helpers/labTests/patients';
import type { ReportDetails } from '@/helpers/labTests/lines';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { PlaceAddress } from '../../place/usePlaceCheck';

export type ModifyPatientTestParams = {
  /** Who gets what, as the review of the order shows it. */
  initialCartMapping?: DiagnosticsPatientCartItem[];
  initialGrandTotal?: number;
  /** Where the samples are collected. */
  selectedAddress?: PlaceAddress;
  /** How to prepare for the tests. */
  reportGenDetails?: ReportDetails;
  /** Tests are added to a placed order: its patient alone chooses among them. */
  isModifyFlow?: boolean;
};

/** Who can be chosen. Somebody alone has to be registered with the hospital. */
export function patientsToShow(family: readonly Patient[], params: ModifyPatientTestParams) {
  const { initialCartMapping: carts = [], isModifyFlow } = params;
  const profiles = filteredPatientsList(family);
  if (profiles.length === 1 && !profiles[0]?.uhid) return [];
  return isModifyFlow ? profiles.filter(({ id }) => id === carts[0]?.patientId) : profiles;
}
