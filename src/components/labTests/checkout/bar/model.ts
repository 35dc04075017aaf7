import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { slotStart } from '@/helpers/slots';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';

dayjs.extend(advancedFormat);

const DAY = 'Do MMM';
const TIME = 'hh:mm a';

export type ChosenSlot = Pick<DiagnosticSlot, 'date' | 'slotStartTime'>;
/** A placed order to which tests are added: its visit stays as it is. */
export type PlacedVisit = { slotDateTimeInUTC?: string | null };

/** Such as "26th Dec | 09:30 am - 10:00 am". */
export function visitText(
  slot: Partial<ChosenSlot> | undefined,
  order: PlacedVisit | undefined,
  slotDuration = 0,
) {
  if (!order && !slot?.slotStartTime) return `${dayjs(slot?.date).format(DAY)} | No slot selected`;
  const start = order
    ? dayjs(order.slotDateTimeInUTC ?? null)
    : slotStart(slot?.date, slot?.slotStartTime ?? '');
  if (!start.isValid()) return '';
  const head = `${start.format(DAY)} | ${start.format(TIME)}`;
  return slotDuration ? `${head} - ${start.add(slotDuration, 'minute').format(TIME)}` : head;
}
