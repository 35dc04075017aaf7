import {
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { appointments } from '@/config/strings/appointments';
import { postAppointmentCleverTapEvents } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { goTo } from '@/helpers/goTo';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { useEachMinute } from '../../doctors/card/useAvailability';
import { isUnderwayOrDone } from '../../room/core/model';
import { mayBeMoved } from '../changes/model';
import { useCancel } from '../changes/useCancel';
import { useReschedule } from '../changes/useReschedule';
import { useKnownPatient } from '../useKnownPatient';
import { useSecretary } from '../useSecretary';
import { LATE_AFTER, timeText, type OnlineDetailsParams } from './model';
import { useShownAppointment } from './useShownAppointment';

const ROUTE = AppRoutes.AppointmentOnlineDetails;
const SCREEN = 'appointment_online_details';

const log = (text: string) => void CommonLogEvent(ROUTE, text);

export function useOnlineDetails({ data, from }: OnlineDetailsParams) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { showVelAlert } = useUIElements();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const shown = useShownAppointment(data);
  const { appointment } = shown;
  const { doctorInfo: doctor } = appointment;
  const status = appointment.status ?? '';
  const patient = useKnownPatient();
  const secretary = useSecretary(SCREEN, doctor?.id);
  const mayMove = useEachMinute(() => mayBeMoved(appointment, LATE_AFTER));

  const host = {
    appointment,
    route: ROUTE,
    screen: SCREEN,
    lateAfter: LATE_AFTER,
    secretary,
    timeText: timeText(appointment),
    userName: patient?.firstName ?? '',
  };
  const reschedule = useReschedule(host);
  const cancel = useCancel(host);

  function startMove() {
    if (!isUnderwayOrDone(status)) return reschedule.start();
    return showVelAlert({ title: appointments.apptReschedule, description: appointments.apptRescheduleText });
  }

  function startCancellation() {
    if (!isUnderwayOrDone(status)) return cancel.start();
    return showVelAlert({
      title: appointments.apptCancellation,
      description: appointments.apptCancellationText,
    });
  }

  const begin = useEffectEvent(() => {
    if (status === 'CANCELLED') return;
    if (from === 'notification') startMove();
    if (from === 'cancel') startCancellation();
  });
  // A message about the appointment that shows brings its record anew.
  useEffect(() => begin(), [data]);

  return {
    ...shown,
    reschedule,
    cancel,
    mayMove,
    isMenuOpen,
    leave: () => publish(PubSubTypes.Back),
    openMenu() {
      void CommonLogEvent(AppRoutes.AppointmentDetails, 'UPCOMING CLINIC VISIT Clicked');
      setIsMenuOpen(true);
    },
    closeMenu() {
      log('CancelAppointment Clicked');
      setIsMenuOpen(false);
    },
    pressCancel() {
      log('CancelAppointment Clicked');
      setIsMenuOpen(isUnderwayOrDone(status));
      startCancellation();
    },
    pressReschedule() {
      reschedule.reportPress();
      startMove();
    },
    openDoctor: () => navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor?.id ?? '' }),
    openPrescription: () =>
      goTo({
        name: AppRoutes.ConsultDetails,
        isReset: false,
        params: {
          CaseSheet: appointment.id,
          DoctorInfo: doctor,
          PatientId: appointment.patientId,
          FollowUp: appointment.isFollowUp,
          appointmentType: appointment.appointmentType,
          DisplayId: appointment.displayId,
          BlobName: '',
        },
      }),
    enterRoom() {
      if (appointment.isConsultStarted)
        postAppointmentCleverTapEvents(
          CleverTapEventName.CONSULT_CONTINUE_CONSULTATION_CLICKED,
          appointment,
          patient,
          secretary,
        );
      log('START_CONSULTATION_CLICKED');
      const params = { data: appointment, callType: '', prescription: '' };
      navigation.dispatch(StackActions.replace(AppRoutes.ChatRoom, params));
    },
  };
}

export type OnlineDetails = ReturnType<typeof useOnlineDetails>;
