/*
 * Sends an analytics event when the offer, the day or the time on the screen changes. Three
 * effects watch the values and call one effect event, which reads the latest props, so a new
 * reader or new params alone send nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Reader } from '@/components/shared/booking/useReader';
import { attempt } from '@/helpers/analytics/senders';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { dayChanged, slotsShown, timeSelected, type Offered } from './events';
import { dayName, dayTitle, type SlotSelectionParams } from './model';

type Seen = Offered & {
  params: SlotSelectionParams;
  reader: Reader;
  doctor?: DoctorRecord;
  day: string;
  slot: string;
};

/** Reports the day and the time that show, whether the user or the screen has chosen them. */
export function useSlotEvents(seen: Seen) {
  const { doctor, next, defaultTime, day, slot } = seen;
  // Nothing can be told before the doctor has loaded, which is why the offer's effect also depends
  // on the doctor.
  const tell = useEffectEvent((what: 'offer' | 'day' | 'time') => {
    if (!doctor) return;
    const { reader, params } = seen;
    if (what === 'offer' && next && defaultTime)
      attempt(() => slotsShown(reader, doctor, seen, params), 'SlotSelection_slotSelectionOpenEvent');
    // Today is not reported. The empty pattern does no harm, as only the word is compared.
    if (what === 'day' && dayName(day, '') !== 'Today')
      attempt(() => dayChanged(reader, doctor, dayTitle(day)), 'SlotSelection_postSlotDateChanged');
    if (what === 'time' && slot)
      attempt(() => timeSelected(reader, doctor, dayTitle(day), slot), 'SlotSelection_postSlotTimeChanged');
  });
  useEffect(() => tell('offer'), [doctor, next, defaultTime]);
  useEffect(() => tell('day'), [day]);
  useEffect(() => tell('time'), [slot]);
}
