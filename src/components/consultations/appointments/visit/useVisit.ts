import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { LAST_CALL } from '@/config/tables/appointmentLimits';
import { useEachMinute } from '@/helpers/useEachMinute';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { usePatientOf } from '@/providers/patients';
import { isOver, mayBeMoved } from '../changes/model';
import { cancelQuestion, type CancelQuestion } from '../changes/texts';
import { useCancel } from '../changes/useCancel';
import { useReschedule } from '../changes/useReschedule';
import { useCurrentAppointment } from '../useCurrentAppointment';
import { useEnterRoom } from '../useEnterRoom';
import { useMinutesToStart } from '../useMinutesToStart';
import { useSecretary } from '../useSecretary';
import { advanceOf, LATE_AFTER, type VisitParams } from './model';

/** The question whether to cancel a paid visit when the doctor has not kept the time. */
const withRefund: CancelQuestion = {
  text: 'We regret the inconvenience caused. We’ll issue you a full refund.',
};

const log = (text: string) => void CommonLogEvent(AppRoutes.AppointmentDetails, text);

/** A clinic visit, which the screen may have been opened to move or to cancel at once. */
export function useVisit({ data, from }: VisitParams) {
  const navigation = useNavigation<Navigation>();
  const { name: route } = useRoute();
  const screen =
    route === AppRoutes.AppointmentDetailsPhysical ? 'appointment_details_physical' : 'appointment_details';
  const { showVelAlert } = useUIElements();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const appointment = useCurrentAppointment(data);
  const secretary = useSecretary(screen, appointment.doctorInfo?.id);
  const enterRoom = useEnterRoom({ route: AppRoutes.AppointmentDetails, appointment, secretary });
  const host = { route, screen, appointment, secretary, lateAfter: LATE_AFTER };
  const reschedule = useReschedule(host);
  const cancel = useCancel(host);
  const minutesToStart = useMinutesToStart(appointment.appointmentDateTime);
  const mayMove = useEachMinute(() => mayBeMoved(appointment, LATE_AFTER));
  const visitor = usePatientOf(appointment.patientId);
  // Most visits are paid for at the hospital.
  const hasPaid = advanceOf(appointment) > 0;

  const begin = useEffectEvent(() => {
    if (isOver(appointment)) return;
    if (from === 'notification') reschedule.start();
    if (from === 'cancel') cancel.start();
  });
  // Runs again when a push message about the same visit brings new parameters.
  useEffect(() => begin(), [data]);

  return {
    appointment,
    reschedule,
    cancel,
    minutesToStart,
    mayMove,
    question: minutesToStart < LAST_CALL && hasPaid ? withRefund : cancelQuestion(appointment),
    leave: () => publish(PubSubTypes.Back),
    isMenuOpen,
    openMenu() {
      log('UPCOMING CLINIC VISIT Clicked');
      setIsMenuOpen(true);
    },
    closeMenu() {
      log('AppointmentDetails Cancel Clicked');
      setIsMenuOpen(false);
    },
    pressCancel() {
      setIsMenuOpen(false);
      cancel.start();
    },
    pressReschedule() {
      setIsMenuOpen(false);
      reschedule.reportPress();
      if (appointment.status === 'COMPLETED')
        return showVelAlert({
          title: `Hi, ${visitor?.firstName ?? ''} :)`,
          description: 'Opps ! Already the appointment is completed',
        });
      log('RESCHEDULE APPOINTMENT DETAILS CLICKED');
      return mayMove ? reschedule.start() : undefined;
    },
    enterRoom,
    openDoctor: () =>
      navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId: appointment.doctorId ?? appointment.doctorInfo?.id ?? '',
      }),
  };
}

export type Visit = ReturnType<typeof useVisit>;
