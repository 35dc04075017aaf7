/*
 * Fits the general useVisit to the page for visits in person. It passes in the names of this page,
 * takes over the result and replaces or adds the time, the cancel question, the visitor and the
 * press handlers. Cancelling and rescheduling themselves stay with the objects that useVisit
 * returns.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { LAST_CALL } from '@/config/tables/appointmentLimits';
import { CommonLogEvent } from '@/platform/logging';
import { usePatientOf } from '@/providers/patients';
import { cancelQuestion, type CancelQuestion } from '../../changes/texts';
import { useKnownPatient } from '../../useKnownPatient';
import { useMinutesToStart } from '../../useMinutesToStart';
import { advanceOf, type VisitParams } from '../model';
import { useVisit } from '../useVisit';

const page = {
  route: AppRoutes.AppointmentDetailsPhysical,
  screen: 'appointment_details_physical',
  moveScreen: 'check_reschedule_popup',
  cancelScreen: 'cancel_reason_popup',
};

/** The question whether to cancel a paid visit when the doctor has not kept the time. */
const withRefund: CancelQuestion = {
  text: 'We regret the inconvenience caused. We’ll issue you a full refund.',
};

export function useInPersonVisit(params: VisitParams) {
  const navigation = useNavigation<Navigation>();
  // Called for its effect alone: it loads the family when no profile is selected yet, as after a
  // link, and usePatientOf below can only find the visitor in a loaded family.
  useKnownPatient();
  const visit = useVisit(params, page);
  const { appointment, reschedule, cancel, closeMenu } = visit;
  const minutesToStart = useMinutesToStart(appointment.appointmentDateTime);
  // Most visits are paid for at the hospital.
  const hasPaid = advanceOf(appointment) > 0;

  // The spread has to stay first, because later members win; placed last, it would put back any
  // member of the same name from useVisit.
  return {
    ...visit,
    minutesToStart,
    question: minutesToStart < LAST_CALL && hasPaid ? withRefund : cancelQuestion(appointment),
    visitor: usePatientOf(appointment.patientId),
    pressCancel() {
      void CommonLogEvent(AppRoutes.AppointmentOnlineDetails, 'CancelAppointment Clicked');
      closeMenu();
      cancel.start();
    },
    // The menu is closed before rescheduling starts, so its popup does not stay open over the next
    // step.
    pressReschedule() {
      reschedule.reportPress();
      closeMenu();
      reschedule.start();
    },
    // The doctor's id is taken from the appointment first and from doctorInfo only when that is
    // null or undefined.
    openDoctor: () =>
      navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId: appointment.doctorId ?? appointment.doctorInfo?.id ?? '',
      }),
  };
}
