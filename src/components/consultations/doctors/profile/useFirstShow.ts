import { useEffect, useEffectEvent } from 'react';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';

/** Names the screen for recordings, and sees to it that there is a patient. */
export function useFirstShow(patient?: Patient) {
  const { getPatientApiCall } = useAuth();
  const loadPatients = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultDoctorProfilePage), []);
  useEffect(() => {
    if (!patient) loadPatients();
  }, [patient]);
}
