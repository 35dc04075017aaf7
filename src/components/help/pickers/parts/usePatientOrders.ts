import { useState } from 'react';
import { useLoad } from '@/helpers/useLoad';
import { usePatientOf } from '@/providers/patients';

/** What one of the family has ordered. */
export function usePatientOrders<Order>(tag: string, ask: (patientId: string) => Promise<readonly Order[]>) {
  const [chosenId, setChosenId] = useState<string>();
  const patientId = usePatientOf(chosenId)?.id ?? '';
  const list = useLoad(tag, () => ask(patientId), { key: patientId, isLive: true });

  return {
    patientId,
    choosePatient: setChosenId,
    orders: list.answer ?? [],
    isLoading: list.state === 'loading',
    /** Only when they could not be loaded. */
    retry: list.state === 'failed' ? list.retry : undefined,
  };
}

export type PatientOrders<Order> = ReturnType<typeof usePatientOrders<Order>>;
