import { useRef } from 'react';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { AppointmentRecord } from '../record';
import { fetchPage } from './fetchPage';
import { idOf, type ListState, type Selection } from './model';

const PAGE = 5;

type Listed = { rows: AppointmentRecord[]; total: number; isFirst?: boolean };

/**
 * The appointments of the family or of one patient. A list of all, if it was the last one, stays for the next time
 * that the screen opens, until it is loaded anew.
 */
export function useAppointmentList(
  selection: Selection,
  onRows: (rows: AppointmentRecord[], isFirst?: boolean) => void,
) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { allAppointmentApiResponse: kept, setAllAppointmentApiResponse: keep } = useAppCommonData();
  const patientId = idOf(selection);
  const beginsAnew = useRef(false);

  const load = useLoad(
    'Consult_appointments',
    async (known?: Listed, isMore = false): Promise<Listed> => {
      const rows = known?.rows ?? [];
      const isFirst = !known || beginsAnew.current;
      beginsAnew.current = false;
      const offset = isMore ? rows.length : 0;
      const limit = (!isMore && !isFirst && rows.length) || PAGE;
      const { page, total } = await fetchPage(client, { patientId, offset, limit });
      return { rows: page ? [...rows.slice(0, offset), ...page] : rows, total, isFirst };
    },
    {
      key: patientId || 'ALL',
      isLive: true,
      onAnswer({ rows, isFirst }) {
        keep(patientId ? null : rows);
        onRows(rows, isFirst);
      },
      onFailure(error) {
        postCTConsultAPIError(patient, 'appointment_listing_screen', 'getPatientAllAppointments', error);
        handleGraphQlError(error);
      },
    },
  );
  const { rows, total } = load.answer ?? {
    rows: patientId ? [] : ((kept ?? []) as AppointmentRecord[]),
    total: 0,
  };

  function endOfRows() {
    if (load.isMore && load.state === 'loading') return 'loadingMore';
    return total > rows.length ? 'more' : undefined;
  }

  function currentState(): ListState {
    if (rows.length) return { kind: 'rows', rows, end: endOfRows() };
    return { kind: load.state === 'loading' ? 'waiting' : 'empty' };
  }

  return {
    state: currentState(),
    /** The number of all appointments, also of those that are not listed yet. */
    total,
    loadMore: load.more,
    /** Shortens the list to its first page, as that is by now. */
    beginAnew() {
      beginsAnew.current = true;
      load.load();
    },
  };
}

export type AppointmentList = ReturnType<typeof useAppointmentList>;
