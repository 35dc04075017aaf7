import { useEffect, useEffectEvent } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { checkPermissions, overlyCallPermissions } from '@/helpers/permissions';
import { useCurrentPatient } from '@/providers/patients';
import type { LocationCapture } from '../locationCapture/useLocationCapture';

/** Asks for what the call with the doctor needs, and then for where the patient is, unless that is known. */
export function useFirstQuestions(doctorName: string, { isKnown, saveKnown, prompt }: LocationCapture) {
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();

  const ask = useEffectEvent(async () => {
    saveKnown();
    const askForLocation = () => {
      if (!isKnown) prompt();
    };
    const { camera, microphone } = await checkPermissions(['camera', 'microphone']);
    if (camera === 'authorized' && microphone === 'authorized') return askForLocation();
    await overlyCallPermissions({
      screenName: 'Payment Confirmation Screen',
      patient,
      doctor: doctorName,
      showVelAlert,
      hideVelAlert,
      isUnDismissable: true,
      onChosen: askForLocation,
    });
  });
  useEffect(() => {
    // Where the phone does not tell what is allowed, the call itself asks.
    ask().catch(() => {});
  }, []);
}
