import { useEffect, useEffectEvent } from 'react';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useAllCurrentPatients } from '@/providers/patients';

/** When the selected patient is deleted on another phone, somebody else is selected with all that is theirs. */
export function PatientDeleted() {
  const { currentPatient, currentPatientId } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();
  const isDeleted = !!currentPatient && currentPatient.id !== currentPatientId;
  const goOn = useEffectEvent(() => {
    if (currentPatient) switchPatient(currentPatient);
  });
  useEffect(() => {
    if (isDeleted) goOn();
  }, [isDeleted]);
  return null;
}
