import type { OrderRecord } from '@/components/shared/help/records';
import { usePatientOf } from '@/providers/patients';

/** Whom help is about: the owner of the order, else the selected patient. */
export const useHelpedPatient = (order: OrderRecord | '' | null | undefined) =>
  usePatientOf((order && (order.patientId ?? order.patient?.id ?? order.patientObj?.id)) || undefined);
