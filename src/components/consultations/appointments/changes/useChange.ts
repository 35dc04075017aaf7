import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { useClient } from '@/graphql/client/context';
import { postAppointmentCleverTapEvents, postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { failureOf, type SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import type { Notice } from './texts';
import type { ChangeHost } from './types';

/** Records of crashes have names of their own for these. */
const recordNames = (page: string): Record<string, string | undefined> => ({
  getDoctorNextAvailableSlot:
    page === AppRoutes.AppointmentDetails ? 'nextAvailableSlot' : 'fetchNextDoctorAvailableData',
  bookRescheduleAppointment: 'rescheduleAPI',
  cancelAppointment: 'cancelAppointmentApi',
});

/** The notices, reports and records that moving and cancelling an appointment share. */
export function useChange({ appointment, route, screen, secretary }: ChangeHost) {
  const client = useClient();
  const { patient, membership } = useReader();
  const [notice, setNotice] = useState<Notice>();
  const { isBusy, run } = useSaving();
  /** Records of the pop-ups name the page of online consultations, wherever they show. */
  const recordedPage = screen.endsWith('_popup') ? AppRoutes.AppointmentOnlineDetails : route;

  /** `isQuiet`: analytics do not hear of it. */
  function report(operation: string, error: unknown, isQuiet = false) {
    if (!isQuiet) postCTConsultAPIError(patient, screen, operation, error, appointment.doctorInfo?.id);
    void CommonBugFender(`${recordedPage}_${recordNames(recordedPage)[operation] ?? operation}`, error);
  }

  return {
    client,
    patient,
    isBusy,
    notice,
    tell: setNotice,
    hideNotice: () => setNotice(undefined),
    report,
    recordedPage,
    log: (text: string) => void CommonLogEvent(route, text),
    postEvent: (event: CleverTapEvent, told = secretary) =>
      postAppointmentCleverTapEvents(event, appointment, patient, told, membership),
    /** Runs one change at a time; a failure is recorded, and told by `explain`. */
    attempt: (
      operation: string,
      work: () => Promise<void>,
      explain: (error: SaveError) => void,
      isQuiet?: boolean,
    ) =>
      run(`${route}_${operation}`, async () => {
        try {
          await work();
        } catch (error) {
          report(operation, error, isQuiet);
          explain(failureOf(error));
        }
      }),
  };
}
