import { useEffect, useEffectEvent } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '../../shared/useLoad';

/** What the selected patient has ordered. What another one has never shows. */
export function usePatientOrders<Order>(tag: string, ask: (patientId: string) => Promise<readonly Order[]>) {
  const patientId = useCurrentPatient()?.id;
  const { answer, hasFailed, load, retry } = useLoad(tag, async () => ({
    patientId,
    orders: await ask(patientId ?? ''),
  }));

  const start = useEffectEvent(load);
  useEffect(() => {
    if (patientId) start();
  }, [patientId]);

  const own = answer?.patientId === patientId ? answer : undefined;
  return {
    orders: own?.orders ?? [],
    isLoading: !own && !hasFailed,
    /** Only when they could not be loaded. */
    retry: hasFailed ? retry : undefined,
  };
}

export type PatientOrders<Order> = ReturnType<typeof usePatientOrders<Order>>;
