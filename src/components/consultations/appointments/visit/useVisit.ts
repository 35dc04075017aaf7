import { useEffect, useEffectEvent, useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes, type RouteName } from '@/common/routes';
import { LATE_AFTER } from '@/config/tables/appointmentLimits';
import { useEachMinute } from '@/helpers/useEachMinute';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { isOver, mayBeMoved } from '../changes/model';
import type { ChangeHost } from '../changes/types';
import { useCancel } from '../changes/useCancel';
import { useReschedule } from '../changes/useReschedule';
import { useCurrentAppointment } from '../useCurrentAppointment';
import { useSecretary } from '../useSecretary';
import type { VisitParams } from './model';

type Page = Pick<
  ChangeHost,
  'screen' | 'usesFirstName' | 'asksNoReason' | 'waitsForReader' | 'offersFromItsDay'
> & {
  route: RouteName;
  /** The words for what moves and what cancels the visit, where events of failures do not name the page. */
  moveScreen?: string;
  cancelScreen?: string;
};

/** Moves and cancels a clinic visit for both of its pages; at once when the page was opened for that. */
export function useVisit({ data, from }: VisitParams, page: Page) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const appointment = useCurrentAppointment(data);
  const secretary = useSecretary(page.screen, appointment.doctorInfo?.id);
  const host = { ...page, appointment, secretary, lateAfter: LATE_AFTER.visit };
  const reschedule = useReschedule({ ...host, screen: page.moveScreen ?? page.screen });
  const cancel = useCancel({ ...host, screen: page.cancelScreen ?? page.screen });

  const begin = useEffectEvent(() => {
    if (isOver(appointment)) return;
    if (from === 'notification') reschedule.start();
    if (from === 'cancel') cancel.start();
  });
  // Runs again when a push message about the same visit brings new parameters.
  useEffect(() => begin(), [data]);

  return {
    appointment,
    secretary,
    reschedule,
    cancel,
    mayMove: useEachMinute(() => mayBeMoved(appointment, LATE_AFTER.visit)),
    leave: () => publish(PubSubTypes.Back),
    isMenuOpen,
    openMenu() {
      void CommonLogEvent(AppRoutes.AppointmentDetails, 'UPCOMING CLINIC VISIT Clicked');
      setIsMenuOpen(true);
    },
    closeMenu: () => setIsMenuOpen(false),
  };
}
