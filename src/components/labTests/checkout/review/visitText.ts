import dayjs from 'dayjs';
import { dayText, getDate, timeTo12HrFormat } from '@/helpers/dates';
import { slotStart } from '@/helpers/slots';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';

export type ChosenSlot = Pick<DiagnosticSlot, 'date' | 'slotStartTime'>;
/** A placed order to which tests are added: its visit stays as it is. */
export type PlacedVisit = { slotDateTimeInUTC?: string | null };

/** Such as "26 Dec 2026, 9:30 AM - 10:00 AM". */
export function visitText(
  slot: Partial<ChosenSlot> | undefined,
  order: PlacedVisit | undefined,
  slotDuration = 0,
) {
  if (!order && !slot?.slotStartTime) return `${dayText(slot?.date)}, No slot selected`;
  const start = order
    ? dayjs(order.slotDateTimeInUTC ?? null)
    : slotStart(slot?.date, slot?.slotStartTime ?? '');
  if (!start.isValid()) return '';
  const head = getDate(start);
  return slotDuration ? `${head} - ${timeTo12HrFormat(start.add(slotDuration, 'minute'))}` : head;
}
