/*
 * Holds the state behind choosing among a patient's prescriptions: the patient, the ticked ids,
 * the preview and the limit message. Records are recomputed from the loaded answers on each
 * render, and the chosen ones are those whose id is ticked. The page ends through leave, either
 * with the chosen records and the patient or with an empty list.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { NON_CART_PRESCRIPTION_UPLOAD_LIMIT as MOST } from '@/config/tables/uploads';
import { publish } from '@/platform/bus';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import type { HeldRecord } from '../booking/types';
import { prescriptionsOf } from './model';
import { usePatientPrescriptions } from './usePatientPrescriptions';

export type EPrescriptionSelectionParams = {
  selectedPatient?: Patient;
  selectedPatientId?: string;
  /** How many prescriptions of any kind the caller has. */
  currentUploadedPrescriptionCount?: number;
  /** The prescriptions that were chosen on this page before. */
  selectedEPrescriptions?: readonly string[];
  onGoBackCallBack?: (chosen: HeldRecord[], patient?: Patient) => void;
};

export function useEPrescriptionSelection() {
  const params = (useRoute().params ?? {}) as EPrescriptionSelectionParams;
  // The attached ones are already among those held, which matters for the count in press.
  const { selectedEPrescriptions: attached = [], currentUploadedPrescriptionCount: held = 0 } = params;
  const currentPatient = useCurrentPatient();
  const [patient, setPatient] = useState(params.selectedPatient);
  // The patient picked here comes first, then the id from the caller, then the app's current
  // patient.
  const { isLoading, isAnyMissing, ...found } = usePatientPrescriptions(
    patient?.id || params.selectedPatientId || currentPatient?.id || '',
  );
  // Ids are kept rather than records, so earlier choices can be ticked before their records have
  // loaded.
  const [selectedIds, setSelectedIds] = useState(attached);
  const [isLimitTold, setIsLimitTold] = useState(false);
  const [previewed, setPreviewed] = useState<HeldRecord>();

  const records = isLoading ? [] : prescriptionsOf(patient ?? currentPatient, found.uploads, found.consults);
  const isSelected = ({ id }: HeldRecord) => selectedIds.includes(id);
  // Filtering keeps the list's sequence, so the caller gets the newest first and not the order of
  // tapping.
  const chosen = records.filter(isSelected);
  const select = ({ id }: HeldRecord) => setSelectedIds((ids) => [...ids, id]);

  /** The caller is told once this page is gone. */
  function leave(...answer: Parameters<NonNullable<EPrescriptionSelectionParams['onGoBackCallBack']>>) {
    publish(PubSubTypes.Back);
    params.onGoBackCallBack?.(...answer);
  }

  return {
    patient,
    setPatient,
    isLoading,
    isAnyMissing,
    records,
    isSelected,
    press(record: HeldRecord) {
      if (isSelected(record)) return setSelectedIds((ids) => ids.filter((id) => id !== record.id));
      const added = chosen.filter(({ id }) => !attached.includes(id));
      // Ticks from an earlier visit are not counted twice. With 2 held, 1 of them attached, the
      // first new record passes (2 + 0 < 3) and the next one brings the message (2 + 1).
      if (held + added.length < MOST) select(record);
      else setIsLimitTold(true);
      return undefined;
    },
    isLimitTold,
    closeLimit: () => setIsLimitTold(false),
    previewed,
    preview: setPreviewed,
    closePreview: () => setPreviewed(undefined),
    select,
    canUpload: selectedIds.length > 0,
    upload: () => leave(chosen, patient),
    goBack: () => leave([]),
  };
}
