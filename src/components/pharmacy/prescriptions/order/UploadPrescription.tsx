import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { ReUploadPrescription } from './ReUploadPrescription';
import { SubmitPrescription } from './SubmitPrescription';
import type { ReUpload } from './useReUpload';

/** Links open the screen without parameters. */
export type UploadPrescriptionParams =
  (ReUpload & { isReUpload?: boolean; showOptions?: boolean }) | undefined;

/** An order by prescription: a new one, or one that waits for a better prescription. */
export function UploadPrescription() {
  const { params = {} } = useRoute<RouteProp<{ UploadPrescription: UploadPrescriptionParams }>>();
  useEffect(() => tagScreenForUxCam(uxCamScreenName.pharmacyUploadPrescPage), []);
  return params.isReUpload ? (
    <ReUploadPrescription {...params} />
  ) : (
    <SubmitPrescription showOptions={params.showOptions !== false} />
  );
}
