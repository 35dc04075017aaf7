/*
 * Supplies the handlers for a doctor's card and holds the state they change: the doctor being
 * requested and a passing note that a plan was added. Opening and consulting report through the
 * given facts, while the other two actions only set state, which is returned beside them for the
 * screen to show.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { postConsultPressed, postDoctorPressed } from './doctorEvents';
import type { Facts } from './events';

const NOTE_SHOWS_FOR = 10_000;

export type DoctorActions = ReturnType<typeof useDoctorActions>['actions'];

/** What a tap on a doctor's card does. `rowId` is missing for the doctor of the hour. */
export function useDoctorActions(facts: Facts) {
  const navigation = useNavigation<Navigation>();
  const [requested, setRequested] = useState<DoctorRecord>();
  const [hasAddedPlan, setHasAddedPlan] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer when the screen goes away, so it can't set state afterwards.
  useEffect(() => () => clearTimeout(hiding.current), []);

  function open(doctor: DoctorRecord, rowId: number | undefined, isOnline: boolean) {
    postDoctorPressed(facts, doctor, rowId);
    navigation.navigate(AppRoutes.DoctorDetails, {
      doctorId: doctor.id,
      callSaveSearch: facts.params.callSaveSearch,
      ...(rowId
        ? { consultModeSelected: doctor.consultMode ?? undefined }
        : { platinumDoctor: true, consultModeSelected: isOnline ? 'ONLINE' : 'PHYSICAL' }),
    });
  }

  function showPlanAdded() {
    setHasAddedPlan(true);
    // Restarts the ten seconds: a second plan added after 8 seconds keeps the note until second
    // 18.
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setHasAddedPlan(false), NOTE_SHOWS_FOR);
  }

  return {
    requested,
    endRequest: () => setRequested(undefined),
    hasAddedPlan,
    actions: {
      open,
      // Only reports the press; it neither navigates nor sets the requested doctor.
      consult: (doctor: DoctorRecord, kind: 'consult-now' | 'book-appointment', rowId?: number) =>
        postConsultPressed(facts, doctor, kind, rowId),
      request: setRequested,
      showPlanAdded,
    },
  };
}
