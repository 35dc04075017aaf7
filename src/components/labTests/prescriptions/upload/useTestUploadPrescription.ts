/*
 * Joins the state of the upload page with the hooks for patient, address, place and booking. Files
 * from the gallery or the camera are appended to held, while records replace the records chosen
 * before. The address and the latest way of uploading feed the place check, whose answer decides,
 * together with a held prescription, a patient and an address, whether the user can proceed.
 * Updates of held work on the latest list, so a callback that comes late from another screen loses
 * nothing added in the meantime.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticsUploadPrescription } from '@/config/strings/labTestPrescriptions';
import { diagnostics } from '@/config/strings/labTests';
import { MAX_FILE_SIZE, NON_CART_PRESCRIPTION_UPLOAD_LIMIT as MOST } from '@/config/tables/uploads';
import { DiagnosticPrescriptionTypeUpload as Kind } from '@/graphql/enums/labTests';
import { offerSettings, storagePermissions } from '@/helpers/permissions';
import { pickFiles } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { askForCamera, takePhoto } from '@/platform/photos';
import type { Patient } from '@/providers/appCommonValues';
import type { HeldFile, HeldPrescription, HeldRecord } from '../booking/types';
import { useFileChoice } from '../booking/useFileChoice';
import { usePrescriptionBooking } from '../booking/usePrescriptionBooking';
import { useVisitAddress } from '../booking/useVisitAddress';
import { useVisitPlace } from '../booking/useVisitPlace';
import { recordIds, withRecords } from './held';
import { useBookingPatient } from './useBookingPatient';
import { useUploadEvents, type UploadKind } from './useUploadEvents';

const { pleaseSelectPatient } = diagnosticsUploadPrescription;
const NO_CAMERA = 'Enable camera from settings for taking a picture.';

export function useTestUploadPrescription() {
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const [held, setHeld] = useState<readonly HeldPrescription[]>([]);
  /** Each way that was taken, once for as long as the user stayed with it. */
  const [kinds, setKinds] = useState<readonly UploadKind[]>([]);
  // The latest way taken, undefined until the first upload is started.
  const kind = kinds.at(-1);

  // Prescriptions on record are somebody's; pictures may be anybody's.
  const whom = useBookingPatient(() => setHeld((all) => withRecords(all, [])));
  const { patient, profileCount } = whom;
  const where = useVisitAddress('fetching_Addresses_on_TestUploadPrescription');
  const { address } = where;
  const place = useVisitPlace(address, { isManual: where.isManual, prescriptionType: kind });
  const choose = useFileChoice();
  const { tellFiled } = useUploadEvents({ patient, isManual: whom.isManual, profileCount, kind, held });
  const book = usePrescriptionBooking('TestUploadPrescription', tellFiled);

  // Only a repeat of the last entry is dropped: gallery, gallery, camera, gallery is kept as
  // gallery, camera, gallery. For a repeat the same array is returned, so the state does not
  // change.
  const start = (next: UploadKind) => setKinds((all) => (all.at(-1) === next ? all : [...all, next]));
  const add = (files: readonly HeldFile[]) => setHeld((all) => [...all, ...files]);

  // A file of exactly MAX_FILE_SIZE is refused too, and one such file is enough to refuse the list
  // it came in.
  const refusalOf = (files: readonly LocalFile[]): [string, string] | undefined =>
    files.some(({ size }) => size >= MAX_FILE_SIZE) ? [common.uhOh, diagnostics.invalidFileSize] : undefined;

  // Without permission the user is offered the settings, and the result is an empty list rather
  // than an error.
  async function askForPhoto() {
    if (await askForCamera()) return takePhoto();
    offerSettings('camera', NO_CAMERA);
    return [];
  }

  return {
    held,
    isFull: held.length >= MOST,
    // Compares by identity, so of two separate files with the same title only the one pressed is
    // removed.
    remove: (removed: HeldPrescription) => setHeld((all) => all.filter((one) => one !== removed)),
    whom,
    where,
    place: place.state,
    pickFromGallery() {
      start(Kind.GALLERY);
      void storagePermissions(
        () =>
          void choose({
            issue: 'SubmittedPrescription_onClickGallery',
            pick: () => pickFiles(['pdf', 'image']),
            refusalOf,
            keepsNames: true,
            onPicked: add,
          }),
      );
    },
    takePicture() {
      start(Kind.CAMERA);
      void choose({
        pick: askForPhoto,
        // The photos are not held yet at this point. The camera screen receives them along with
        // add, and held grows only when that screen calls it.
        onPicked: (responseData) =>
          navigation.navigate(AppRoutes.PrescriptionCamera, {
            responseData,
            goBackCallback: add,
          }),
      });
    },
    pickFromRecords() {
      // Checked before start, so a press without a patient leaves the list of kinds as it was.
      if (!patient) return showVelAlert({ title: common.uhOh, description: pleaseSelectPatient });
      start(Kind.EPRESCRIPTION);
      return navigation.navigate(AppRoutes.EPrescriptionSelection, {
        selectedPatient: patient,
        selectedPatientId: patient.id,
        selectedEPrescriptions: recordIds(held),
        currentUploadedPrescriptionCount: held.length,
        onGoBackCallBack(chosen: HeldRecord[], other?: Patient) {
          // This must come before the chosen records are stored. For a different patient, take
          // queues the removal of the held records, and the next update adds the chosen ones to
          // what is left. In the opposite order the new records would be removed along with the
          // old.
          if (other) whom.take(other);
          if (chosen.length) setHeld((all) => withRecords(all, chosen));
        },
      });
    },
    canProceed: held.length > 0 && Boolean(patient && address?.id) && place.canBook,
    // If the place check offers askAgain, that takes the press and nothing is booked. Otherwise
    // the kinds are sent as a JSON array, in the order in which they were taken.
    proceed() {
      if (place.askAgain) return place.askAgain();
      if (!patient || !address?.id) return undefined;
      return book({
        patient,
        addressId: address.id,
        prescriptions: held,
        prescriptionType: JSON.stringify(kinds),
      });
    },
  };
}

export type UploadPage = ReturnType<typeof useTestUploadPrescription>;
