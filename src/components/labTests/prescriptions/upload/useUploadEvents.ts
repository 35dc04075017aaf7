/*
 * Sends analytics events as the state of the upload page changes, and returns one more report for
 * the booking to use. The page view goes out on mount, the patient when the id changes, and the
 * records when the held list changes. The effects call effect events, which read the latest props
 * and cart without making these a reason to report again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { common } from '@/config/strings/common';
import {
  DIAGNOSTIC_PATIENT_SELECTED_TYPE as SelectionType,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE as Source,
} from '@/config/tables/labTestWords';
import { DiagnosticPrescriptionTypeUpload as Kind } from '@/graphql/enums/labTests';
import {
  DiagnosticPatientSelected,
  DiagnosticPatientSelectionPageViewed,
} from '@/helpers/analytics/labTests/checkout';
import { DiagnosticPrescriptionFileUploaded } from '@/helpers/analytics/labTests/prescriptions';
import { keptUserType } from '@/helpers/labTests/userType';
import { extractPatientDetails } from '@/helpers/profiles';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { isFile, type HeldPrescription } from '../booking/types';

export type UploadKind = (typeof Kind)[keyof typeof Kind];

type Upload = {
  patient?: Patient;
  /** The user has asked for another patient than the application's. */
  isManual: boolean;
  profileCount: number;
  kind?: UploadKind;
  held: readonly HeldPrescription[];
};

/** Reports the page, for whom the tests are, and what is uploaded. */
export function useUploadEvents({ patient, isManual, profileCount, kind, held }: Upload) {
  const currentPatient = useCurrentPatient();
  const { cartItems, isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { locationDetails } = useAppCommonData();
  // An empty city falls back to the substitute text just like a missing one.
  const city = locationDetails?.city || common.notAvailable;
  const source = Source.UPLOAD_PRESCRIPTION;

  /** The page is reported before the patient. */
  const viewed = useRef<Promise<void>>(undefined);
  const tellViewed = useEffectEvent(async () =>
    DiagnosticPatientSelectionPageViewed({
      patient: currentPatient,
      items: cartItems,
      patientCount: profileCount,
      source,
      userType: await keptUserType(),
      city,
    }),
  );
  // Has to stay above the patient's effect: effects run in the order they are declared, and on
  // mount the promise must be in the ref before tellPatient awaits it.
  useEffect(() => {
    viewed.current = tellViewed();
  }, []);

  const patientId = patient?.id;
  const tellPatient = useEffectEvent(async () => {
    // The patient, isManual and kind used after this wait are those from when the effect ran, even
    // if the user has chosen somebody else meanwhile.
    await viewed.current;
    if (!patient) return;
    const ids = cartItems.filter(({ isSelected }) => isSelected).map(({ id }) => id);
    DiagnosticPatientSelected({
      patientUhids: [patient.uhid],
      patientName: extractPatientDetails(patient).patientName,
      city,
      cartItems: ids,
      urlItems: ids,
      selectionType: isManual ? SelectionType.MANUAL : SelectionType.AUTOMATIC,
      prescriptionType: kind,
      source,
    });
  });
  // Depends on the id, so a new object for the same patient reports nothing. The void keeps the
  // promise from being returned to React, which expects a cleanup function or nothing.
  useEffect(() => void tellPatient(), [patientId]);

  const tellRecords = useEffectEvent(() => {
    // Reports only while everything held is a record: two records are reported, two records and a
    // picture are not.
    if (!held.length || held.some(isFile)) return;
    DiagnosticPrescriptionFileUploaded({ patient, isMember, prescriptionType: Kind.EPRESCRIPTION });
  });
  useEffect(() => tellRecords(), [held]);

  return {
    tellFiled: () =>
      DiagnosticPrescriptionFileUploaded({
        patient,
        isMember,
        prescriptionType: Kind.GALLERY,
      }),
  };
}
