import { useState } from 'react';
import type { FreeSlots } from '@/components/shared/booking/slots/useFreeSlots';
import { timeTo12HrFormat } from '@/helpers/dates';
import { quartersOf } from './model';

type Choice = { label?: string; slot?: string; isByUser?: boolean };

/** The time to book: the first one of the day until the user chooses another. */
export function useChosenSlot(free: FreeSlots) {
  const [choice, setChoice] = useState<Choice>({});
  const quarters = quartersOf(free);
  const first = quarters.find(({ time }) => time.length > 0);
  const open = quarters.find(({ label }) => label === choice.label) ?? first ?? quarters[0];
  // Somebody else may have booked the chosen time meanwhile.
  const chosen = quarters.find(({ time }) => time.includes(choice.slot ?? '')) && choice.slot;
  const slot = chosen ?? open?.time[0] ?? '';

  return {
    quarters,
    openLabel: open?.label,
    slot,
    /** The time that is chosen by default; empty once the user has chosen one. */
    defaultTime: first && !choice.isByUser ? timeTo12HrFormat(first.time[0]) : '',
    choose: (time: string) => setChoice({ label: open?.label, slot: time, isByUser: true }),
    openQuarter: (label: string) => setChoice(({ isByUser }) => ({ label, isByUser })),
    forget: () => setChoice({}),
  };
}
