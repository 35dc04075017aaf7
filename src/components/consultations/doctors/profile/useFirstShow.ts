import { useEffect, useEffectEvent } from 'react';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';

/** Tags the screen for session recordings, and loads the profiles when there is no patient. */
export function useFirstShow(patient?: Patient) {
  const { getPatientApiCall } = useAuth();
  const loadPatients = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultDoctorProfilePage), []);
  useEffect(() => {
    if (!patient) loadPatients();
  }, [patient]);
}
