import type { OrderRecord } from '@/components/shared/help/records';
import { usePatientOf } from '@/providers/patients';

type About = { orderDetail?: OrderRecord | '' | null; patientId?: string };

/** Whom of the family help is about: the owner of the order, else whose orders the user was reading. */
export function useHelpedPatient({ orderDetail, patientId }: About) {
  const order = orderDetail || undefined;
  return usePatientOf(order?.patientId ?? order?.patient?.id ?? order?.patientObj?.id ?? patientId);
}
