import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { postAppointmentCleverTapEvents } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { useEachMinute } from '@/helpers/useEachMinute';
import { CommonLogEvent } from '@/platform/logging';
import { mayBeMoved } from '../../changes/model';
import { LATE_AFTER, type VisitParams } from '../model';
import { useVisit } from '../useVisit';

const ROUTE = AppRoutes.AppointmentDetails;

const log = (text: string) => void CommonLogEvent(ROUTE, text);

export function useUpcomingVisit(params: VisitParams) {
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const visit = useVisit(params, { route: ROUTE, screen: 'appointment_details', asksNoReason: true });
  const { appointment, patient, secretary, reschedule, cancel } = visit;
  const mayMove = useEachMinute(() => mayBeMoved(appointment, LATE_AFTER));

  return {
    ...visit,
    mayMove,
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
      reschedule.reportPress();
      if (appointment.status === 'COMPLETED')
        return showVelAlert({
          title: `Hi, ${patient?.firstName ?? ''} :)`,
          description: 'Opps ! Already the appointment is completed',
        });
      log('RESCHEDULE APPOINTMENT DETAILS CLICKED');
      return mayMove ? reschedule.start() : undefined;
    },
    enterRoom() {
      if (appointment.isConsultStarted)
        postAppointmentCleverTapEvents(
          CleverTapEventName.CONSULT_CONTINUE_CONSULTATION_CLICKED,
          appointment,
          patient,
          secretary,
        );
      log('START_CONSULTATION_CLICKED');
      navigation.navigate(AppRoutes.ChatRoom, { data: appointment, callType: '' });
    },
  };
}

export type UpcomingVisit = ReturnType<typeof useUpcomingVisit>;
