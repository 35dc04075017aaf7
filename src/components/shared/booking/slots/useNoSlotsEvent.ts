/*
 * Sends an analytics event when the selected part of a loaded day turns out to have no times. An
 * effect watches the picker, and an effect event reads the patient, doctor and mode as they are at
 * that moment.
 */
import { useEffect, useEffectEvent } from 'react';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { useCurrentPatient } from '@/providers/patients';
import type { SlotDoctor } from '../types';
import type { SlotPickerState } from './useSlotPicker';

/** Tells analytics that the user looks at a part of the day in which the doctor has no free time. */
export function useNoSlotsEvent(picker: SlotPickerState, doctor: SlotDoctor, mode?: 'Online' | 'Physical') {
  const patient = useCurrentPatient();
  const { status, slots, part } = picker;
  const tell = useEffectEvent(() => {
    const isEmpty = !picker.parts.find(({ label }) => label === part)?.time.length;
    // Times that are still loading or failed to load do not count as missing.
    if (!mode || status !== 'ready' || !isEmpty) return;
    const hospital = doctor.doctorHospital?.[0]?.facility;
    postCleverTapEvent(CleverTapEventName.CONSULT_NO_SLOTS_FOUND, {
      'Doctor Name': doctor.displayName,
      'Speciality ID': doctor.specialty?.id,
      'Speciality Name': doctor.specialty?.name,
      'Doctor Category': doctor.doctorType,
      'Consult Date Time': new Date(),
      'Consult Mode': mode,
      'Hospital Name': hospital?.name,
      'Hospital City': hospital?.city,
      ...aboutConsultPatient(patient),
    });
  });
  // Picking another day clears the slots and loads again, so each empty day is told anew. A change
  // of patient or doctor alone tells nothing.
  useEffect(() => tell(), [status, slots, part]);
}
