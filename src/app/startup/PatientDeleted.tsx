import { useEffect, useEffectEvent, useRef } from 'react';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useAllCurrentPatients } from '@/providers/patients';

/** When the selected patient is deleted on another phone, somebody else is selected with all that is theirs. */
export function PatientDeleted() {
  const { allCurrentPatients: family, currentPatient, currentPatientId } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();
  const lastKnownId = useRef<string>(null);

  const follow = useEffectEvent(() => {
    if (family.some(({ id }) => id === currentPatientId)) lastKnownId.current = currentPatientId;
    // A new profile is selected before the family is read with it: that one is not gone.
    else if (currentPatient && lastKnownId.current === currentPatientId) switchPatient(currentPatient);
  });
  useEffect(() => follow(), [family, currentPatientId]);
  return null;
}
