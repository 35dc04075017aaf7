import { useEffect, useEffectEvent } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { checkPermissions, overlyCallPermissions } from '@/helpers/permissions';
import { useCurrentPatient } from '@/providers/patients';
import type { LocationCapture } from '../locationCapture/useLocationCapture';

/** Asks for camera and microphone for the doctor's call, and then for the patient's location if it is not known. */
export function useFirstQuestions(doctorName: string, { isKnown, prompt }: LocationCapture) {
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();

  const ask = useEffectEvent(async () => {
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
    // When the phone cannot tell which permissions are given, the call itself asks for them.
    ask().catch(() => {});
  }, []);
}
