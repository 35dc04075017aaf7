/*
 * Ties the moving and cancelling of an online consultation to the page that shows it. One host
 * object, made of the page's own settings and some fixed ones, goes to both flows. The same check
 * of the status stands before each flow: once the consultation is underway or done, the user gets
 * an explaining alert instead. A flow starts from a press, or by itself when `from` asks for it.
 * Whether the menu is open is kept here too, because a press on cancel also decides that.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes, type RouteName } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { appointments } from '@/config/strings/appointments';
import { LATE_AFTER } from '@/config/tables/appointmentLimits';
import { useEachMinute } from '@/helpers/useEachMinute';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { isConsultUnderwayOrDone } from '../../room/core/model';
import { isCalledOff, mayBeMoved } from '../changes/model';
import type { ChangeHost } from '../changes/types';
import { useCancel } from '../changes/useCancel';
import { useReschedule } from '../changes/useReschedule';
import { useEnterRoom } from '../useEnterRoom';
import { useSecretary } from '../useSecretary';
import type { OnlineAppointment, OnlineDetailsParams } from './model';

const SCREEN = 'appointment_online_details';

/**
 * Everything here except `params` is passed on to both flows, so they work with the current
 * `appointment` and not with the older one in `params.data`.
 */
type Page = Pick<ChangeHost, 'waitsForReader' | 'clearsStack' | 'darkness'> & {
  route: RouteName;
  /** The parameters of the page. */
  params: OnlineDetailsParams;
  /** The appointment with every change since the page was opened. */
  appointment: OnlineAppointment;
  timeText: string;
};

/** The actions on both pages of an online consultation: to move, to cancel, and to enter its room. */
export function useDetailActions({ params, ...page }: Page) {
  const { route, appointment } = page;
  const { data, from } = params;
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { doctorInfo: doctor } = appointment;
  const status = appointment.status ?? '';
  const secretary = useSecretary(SCREEN, doctor?.id);
  const enterRoom = useEnterRoom({ route, appointment, secretary });
  const mayMove = useEachMinute(() => mayBeMoved(appointment, LATE_AFTER.online));

  const host = {
    ...page,
    screen: SCREEN,
    lateAfter: LATE_AFTER.online,
    secretary,
    usesFirstName: true,
  };
  const reschedule = useReschedule(host);
  const cancel = useCancel(host);

  const log = (text: string) => void CommonLogEvent(route, text);

  function startMove() {
    if (!isConsultUnderwayOrDone(status)) return reschedule.start();
    return showVelAlert({ title: appointments.apptReschedule, description: appointments.apptRescheduleText });
  }

  function startCancellation() {
    if (!isConsultUnderwayOrDone(status)) return cancel.start();
    return showVelAlert({
      title: appointments.apptCancellation,
      description: appointments.apptCancellationText,
    });
  }

  // As an effect event this reads the newest `appointment` and `from` without making them
  // dependencies. As plain dependencies, a change of the appointment while the page is open would
  // start the flow once more. A called-off appointment starts neither flow, whatever `from` says.
  const begin = useEffectEvent(() => {
    if (isCalledOff(appointment)) return;
    if (from === 'notification') startMove();
    if (from === 'cancel') startCancellation();
  });
  // Runs again when a push message about the same appointment brings new parameters.
  useEffect(() => begin(), [data]);

  return {
    appointment,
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
      // The menu closes when the cancellation really starts. It stays open behind the alert when
      // the consultation is underway or done, as the check then gives true.
      setIsMenuOpen(isConsultUnderwayOrDone(status));
      startCancellation();
    },
    pressReschedule() {
      // Reported only for a press: a move that `begin` starts goes straight to `startMove`.
      reschedule.reportPress();
      startMove();
    },
    openDoctor: () => navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor?.id ?? '' }),
    enterRoom,
  };
}

export type DetailActions = ReturnType<typeof useDetailActions>;
