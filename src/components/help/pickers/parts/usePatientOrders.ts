import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/** What the selected patient has ordered, as it stands whenever the user comes to the page. */
export function usePatientOrders<Order>(tag: string, ask: (patientId: string) => Promise<readonly Order[]>) {
  const isFocused = useIsFocused();
  const patientId = useCurrentPatient()?.id ?? '';
  const list = useLoad(tag, () => ask(patientId), { of: patientId });

  const start = useEffectEvent(list.load);
  useEffect(() => {
    if (isFocused && patientId) start();
  }, [isFocused, patientId]);

  return {
    orders: list.answer ?? [],
    isLoading: !list.isSettled,
    /** Only when they could not be loaded. */
    retry: list.hasFailed ? list.retry : undefined,
  };
}

export type PatientOrders<Order> = ReturnType<typeof usePatientOrders<Order>>;
