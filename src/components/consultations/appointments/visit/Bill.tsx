import { View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { linesOf } from '../online/model';
import { PaymentDetails } from '../online/PaymentDetails';
import type { AppointmentRecord } from '../record';
import { useSummary } from '../useSummary';

/** How a visit was paid for in advance, and what of it comes back. */
export function Bill({ appointment }: { appointment: AppointmentRecord }) {
  const { summary, retry } = useSummary(appointment.id);
  return (
    <View>
      {retry && <FailureCard text="The payment details could not be loaded." onPress={retry} />}
      {summary && <PaymentDetails appointment={appointment} lines={linesOf(summary)} />}
    </View>
  );
}
