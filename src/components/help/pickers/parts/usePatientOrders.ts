/*
 * Loads the orders of the selected patient with the caller's ask and reduces the state of the load
 * to two flags.
 */
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/** What the selected patient has ordered. */
export function usePatientOrders<Order>(ask: (patientId: string) => Promise<readonly Order[]>) {
  const patientId = useCurrentPatient()?.id ?? '';
  const list = useLoad('', () => ask(patientId), { key: patientId, isLive: true, isOnce: true });

  // The list is empty during loading and after a failure, so read the flags before taking it for
  // "no orders".
  return {
    orders: list.answer ?? [],
    isLoading: list.state === 'loading',
    hasFailed: list.state === 'failed',
  };
}

export type PatientOrders<Order> = ReturnType<typeof usePatientOrders<Order>>;
