import { linesOf } from '../online/model';
import { PaymentDetails } from '../online/PaymentDetails';
import type { AppointmentRecord } from '../record';
import { useSummary } from '../useSummary';

/** How a visit was paid for in advance, and what of it comes back. */
export function Bill({ appointment }: { appointment: AppointmentRecord }) {
  const { summary } = useSummary(appointment.id);
  return summary && <PaymentDetails appointment={appointment} lines={linesOf(summary)} />;
}
