import { useState } from 'react';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { divideSlots } from '@/helpers/slots';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import type { SlotSource } from './freeSlots';
import { useFreeSlots, type SlotRequest } from './useFreeSlots';

type Options = {
  source: SlotSource;
  /** Chooses a time on every day, not only the doctor's next one. */
  takesFirst: boolean;
  /** How failures to load online times are logged. */
  logName?: string;
};

const requests: Record<SlotRequest, [tag: string, operation: string]> = {
  next: ['checkAvailabilitySlot', 'getDoctorNextAvailableSlot'],
  online: ['fetchSlots', 'getDoctorAvailableSlots'],
  visit: ['fetchPhysicalSlots', 'getDoctorPhysicalAvailableSlots'],
};

/** A day of a doctor's calendar, and the time that is chosen on it. After a failure the user picks the day again. */
export function useSlotPicker({ source, takesFirst, logName = 'ConsultDoctorOnline' }: Options) {
  const patient = useCurrentPatient();
  const [choice, setChoice] = useState<{ part?: string; slot?: string }>({});
  const isVisit = source.mode === 'PHYSICAL';
  /** Analytics hear only of the online times that replace others. */
  const isReported = !isVisit && logName === 'ConsultDoctorOnline';

  const free = useFreeSlots((request, error) => {
    const [tag, operation] = requests[request];
    handleGraphQlError(error);
    void CommonBugFender(`${isVisit ? 'ConsultPhysical' : logName}_${tag}`, error);
    if (isReported)
      postCTConsultAPIError(patient, 'consult_doctor_online', operation, error, source.doctorId);
  }, source);

  const parts = divideSlots(free.slots ?? [], free.day);
  const slots = parts.flatMap(({ time }) => time);
  const proposed = slots.includes(free.next) ? free.next : takesFirst ? slots[0] : undefined;
  const slot = choice.slot ?? proposed ?? '';
  const part = choice.part ?? parts.find(({ time }) => time.includes(slot))?.label ?? parts[0]?.label ?? '';

  return {
    ...free,
    parts,
    part,
    slot,
    choosePart: (label: string) => setChoice({ part: label, slot: choice.slot }),
    choose: (chosen: string) => setChoice({ part, slot: chosen }),
    chooseDay: (day: string) => {
      if (isReported) void CommonLogEvent('CONSULT_DOCTOR_ONLINE', 'ConsultDoctorOnline_Clicked');
      setChoice({});
      free.chooseDay(day);
    },
    open: (other: SlotSource) => {
      setChoice({});
      free.open(other);
    },
    /** Asks for the times of the day again; a chosen one stays chosen. */
    reopenDay: () => {
      setChoice({ slot: choice.slot });
      free.chooseDay(free.day);
    },
    /** After a time turned out to be taken. */
    reload: () => {
      setChoice({});
      free.chooseDay(free.day);
    },
  };
}

export type SlotPickerState = ReturnType<typeof useSlotPicker>;
