import { useEffect, useEffectEvent, useRef } from 'react';
import { onPatientGone } from '@/common/patientGone';
import { askForFamily } from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { useAllCurrentPatients } from '@/providers/patients';

/**
 * When somebody of the family is deleted on another phone, the user is told as soon as anything is refused for them. If
 * they were selected, somebody else is, with all that is theirs.
 */
export function PatientDeleted() {
  const { allCurrentPatients: family, currentPatient, currentPatientId } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();
  const client = useClient();
  const { refreshAfterDelete } = useFamily();
  const { showVelAlert } = useUIElements();
  const lastKnownId = useRef<string>(null);

  const follow = useEffectEvent(() => {
    if (family.some(({ id }) => id === currentPatientId)) lastKnownId.current = currentPatientId;
    // A new profile is selected before the family is read with it: that one is not gone.
    else if (currentPatient && lastKnownId.current === currentPatientId) switchPatient(currentPatient);
  });
  useEffect(() => follow(), [family, currentPatientId]);

  const lookForGone = useEffectEvent(async () => {
    const now = await askForFamily(client);
    const gone = family.find((one) => now.every(({ id }) => id !== one.id));
    if (!gone) return;
    await refreshAfterDelete(gone.id);
    showVelAlert({ title: common.uhOh, description: common.patientGone });
  });
  useEffect(() => onPatientGone(() => void lookForGone().catch(() => {})), []);
  return null;
}
