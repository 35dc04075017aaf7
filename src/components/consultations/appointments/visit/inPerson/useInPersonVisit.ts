import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useEachMinute } from '@/helpers/useEachMinute';
import { CommonLogEvent } from '@/platform/logging';
import { useAllCurrentPatients } from '@/providers/patients';
import { mayBeMoved } from '../../changes/model';
import { cancelQuestion, type CancelQuestion } from '../../changes/texts';
import { LAST_CALL } from '../../startTime';
import { useMinutesToStart } from '../../useMinutesToStart';
import { balanceOf, LATE_AFTER, type VisitParams } from '../model';
import { useVisit } from '../useVisit';

const ROUTE = AppRoutes.AppointmentDetailsPhysical;

/** The question whether to cancel a paid visit when the doctor has not kept the time. */
const withRefund: CancelQuestion = {
  text: 'We regret the inconvenience caused. We’ll issue you a full refund.',
};

export function useInPersonVisit(params: VisitParams) {
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const visit = useVisit(params, { route: ROUTE, screen: 'appointment_details_physical' });
  const { appointment, reschedule, cancel } = visit;
  const minutesToStart = useMinutesToStart(appointment.appointmentDateTime);
  const closeMenu = () => setIsMenuOpen(false);
  // Most visits are paid for at the hospital.
  const hasPaid = (balanceOf(appointment) ?? 0) < (appointment.discountedAmount ?? 0);

  return {
    ...visit,
    minutesToStart,
    mayMove: useEachMinute(() => mayBeMoved(appointment, LATE_AFTER)),
    question: minutesToStart < LAST_CALL && hasPaid ? withRefund : cancelQuestion(appointment),
    visitor: family.find(({ id }) => id === appointment.patientId),
    isMenuOpen,
    openMenu() {
      void CommonLogEvent(AppRoutes.AppointmentDetails, 'UPCOMING CLINIC VISIT Clicked');
      setIsMenuOpen(true);
    },
    closeMenu,
    pressCancel() {
      void CommonLogEvent(AppRoutes.AppointmentOnlineDetails, 'CancelAppointment Clicked');
      closeMenu();
      cancel.start();
    },
    pressReschedule() {
      reschedule.reportPress();
      closeMenu();
      reschedule.start();
    },
    openDoctor: () =>
      navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId: appointment.doctorId ?? appointment.doctorInfo?.id ?? '',
      }),
  };
}
