import { useIsFocused } from '@react-navigation/native';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/** What the selected patient has ordered, as it stands whenever the user comes to the page. */
export function usePatientOrders<Order>(tag: string, ask: (patientId: string) => Promise<readonly Order[]>) {
  const isFocused = useIsFocused();
  const patientId = useCurrentPatient()?.id ?? '';
  const list = useLoad(tag, () => ask(patientId), { key: patientId, isWanted: isFocused });

  return {
    orders: list.answer ?? [],
    isLoading: list.state === 'loading',
    /** Only when they could not be loaded. */
    retry: list.state === 'failed' ? list.retry : undefined,
  };
}

export type PatientOrders<Order> = ReturnType<typeof usePatientOrders<Order>>;
