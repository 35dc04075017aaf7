/*
 * Looks through loaded appointments for an online one that is still ahead and, if there is one,
 * runs `callPermissions`. On Android it passes along a callback that opens an explanation with the
 * patient's and the doctor's names.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { instantRead } from '@/helpers/dates';
import { callPermissions, overlyCallPermissions } from '@/helpers/permissions';
import { osName } from '@/platform/os';
import { useAllCurrentPatients } from '@/providers/patients';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import type { Selection } from './model';

const SCREEN = 'Appointment Screen';

/** Has camera and microphone allowed before a doctor calls. */
export function useCallQuestions(selection: Selection) {
  const { currentPatient } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();

  return function askBeforeCalls(page: AppointmentRecord[]) {
    // Takes the first match in the order of the page, which need not be the soonest. One that
    // began a minute ago no longer counts.
    const next = page.find(
      (appointment) => isOnline(appointment) && instantRead(appointment.appointmentDateTime) > Date.now(),
    );
    if (!next) return;
    // The selected patient is named only if the appointment found is theirs; otherwise, and for
    // 'ALL', the current patient is.
    const isSelected = selection !== 'ALL' && next.patientId === selection.id;
    const explain = () =>
      void overlyCallPermissions({
        patient: isSelected ? selection : currentPatient,
        doctor: next.doctorInfo?.displayName ?? '',
        showVelAlert,
        hideVelAlert,
        isUnDismissable: true,
        screenName: SCREEN,
      });
    void callPermissions(osName === 'android' ? explain : undefined, SCREEN, currentPatient);
  };
}
