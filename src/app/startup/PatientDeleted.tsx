import { useEffect, useEffectEvent, useRef } from 'react';
import { onPatientGone } from '@/common/patientGone';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';

/**
 * When somebody of the family is deleted on another phone, the user is told as soon as anything is refused for them. If
 * they were selected, somebody else is, with all that is theirs.
 */
export function PatientDeleted() {
  const { allCurrentPatients: family, currentPatient, currentPatientId } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { showVelAlert } = useUIElements();
  const lastKnownId = useRef<string>(null);

  const follow = useEffectEvent(() => {
    if (family.some(({ id }) => id === currentPatientId)) lastKnownId.current = currentPatientId;
    // A new profile is selected before the family is read with it: that one is not gone.
    else if (currentPatient && lastKnownId.current === currentPatientId) switchPatient(currentPatient);
  });
  useEffect(() => follow(), [family, currentPatientId]);

  const isOutdated = useEffectEvent((now: Patient[]) =>
    family.some(({ id }) => now.every((one) => one.id !== id)),
  );
  const lookForGone = useEffectEvent(async () => {
    // Loaded when needed: this stands at every start.
    const [{ askForFamily }, { common }] = await Promise.all([
      import('@/components/shared/people/saving/changes'),
      import('@/config/strings/common'),
    ]);
    // Whoever was deleted here may have left the list by the time of the answer.
    if (!isOutdated(await askForFamily(client))) return;
    await getPatientApiCall();
    showVelAlert({ title: common.uhOh, description: common.patientGone });
  });
  useEffect(() => onPatientGone(() => void lookForGone().catch(() => {})), []);
  return null;
}
