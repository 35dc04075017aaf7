import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { networkRead } from '@/helpers/days';
import { slotStart } from '@/helpers/slots';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';

dayjs.extend(advancedFormat);

export type ChosenSlot = Pick<DiagnosticSlot, 'date' | 'slotStartTime'>;
/** A placed order to which tests are added: its visit stays as it is. */
export type PlacedVisit = { slotDateTimeInUTC?: string | null };

/** Such as "26th Dec | 09:30 am - 10:00 am". */
export function visitText(
  slot: Partial<ChosenSlot> | undefined,
  order: PlacedVisit | undefined,
  slotDuration = 0,
) {
  if (!order && !slot?.slotStartTime) return `${dayjs(slot?.date).format('Do MMM')} | No slot selected`;
  const start = order
    ? networkRead(order.slotDateTimeInUTC)
    : slotStart(slot?.date, slot?.slotStartTime ?? '');
  if (!start.isValid()) return '';
  const head = start.format('Do MMM | hh:mm a');
  return slotDuration ? `${head} - ${start.add(slotDuration, 'minute').format('hh:mm a')}` : head;
}
