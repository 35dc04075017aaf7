/*
 * Adds to useVisit what the page of an upcoming visit does on its own: logging, the answer to a
 * press on RESCHEDULE and the way into the consultation room. The flows for moving and cancelling
 * live in useVisit; this hook starts them.
 */
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { ifKnown } from '@/helpers/text';
import { CommonLogEvent } from '@/platform/logging';
import { useEnterRoom } from '../../useEnterRoom';
import { useKnownPatient } from '../../useKnownPatient';
import type { VisitParams } from '../model';
import { useVisit } from '../useVisit';

const page = {
  route: AppRoutes.AppointmentDetails,
  screen: 'appointment_details',
  usesFirstName: true,
  asksNoReason: true,
  waitsForReader: true,
  offersFromItsDay: true,
};

const log = (text: string) => void CommonLogEvent(page.route, text);

export function useUpcomingVisit(params: VisitParams) {
  const { showVelAlert } = useUIElements();
  const patient = useKnownPatient();
  const visit = useVisit(params, page);
  const { appointment, secretary, mayMove, reschedule, cancel } = visit;

  // The spread has to come first, so that the logging closeMenu below replaces the plain one.
  return {
    ...visit,
    closeMenu() {
      log('AppointmentDetails Cancel Clicked');
      visit.closeMenu();
    },
    // Closes through useVisit's own closeMenu, so this press does not write the log line of the
    // closeMenu above.
    pressCancel() {
      visit.closeMenu();
      cancel.start();
    },
    pressReschedule() {
      reschedule.reportPress();
      // Checked before mayMove, so that a completed visit is answered with an alert; for others
      // mayMove decides.
      if (appointment.status === 'COMPLETED')
        return showVelAlert({
          title: `Hi${ifKnown`, ${patient?.firstName}`} :)`,
          description: 'Opps ! Already the appointment is completed',
        });
      log('RESCHEDULE APPOINTMENT DETAILS CLICKED');
      return mayMove ? reschedule.start() : undefined;
    },
    enterRoom: useEnterRoom({ route: page.route, appointment, secretary, staysBelow: true }),
  };
}

export type UpcomingVisit = ReturnType<typeof useUpcomingVisit>;
