import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { AppointmentRecord } from '../record';
import { fetchPage } from './fetchPage';
import { idOf, type ListState, type Selection } from './model';

const PAGE = 5;

type Listed = { rows: AppointmentRecord[]; total: number };

const nothing: Listed = { rows: [], total: 0 };

/**
 * The appointments of the family or of one patient. The last list of all stays for the next time that the screen
 * opens, until it is loaded anew.
 */
export function useAppointmentList(selection: Selection, onRows: (rows: AppointmentRecord[]) => void) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { allAppointmentApiResponse: kept, setAllAppointmentApiResponse: keep } = useAppCommonData();
  const patientId = idOf(selection);

  const load = useLoad(
    'Consult_appointments',
    async ({ rows }: Listed = nothing, isMore = false): Promise<Listed> => {
      const offset = isMore ? rows.length : 0;
      const limit = isMore ? PAGE : Math.max(rows.length, PAGE);
      const { page, total } = await fetchPage(client, { patientId, offset, limit });
      return { rows: page ? [...rows.slice(0, offset), ...page] : rows, total };
    },
    {
      key: `of ${patientId}`,
      isLive: true,
      onAnswer({ rows }) {
        if (!patientId) keep(rows);
        onRows(rows);
      },
      onFailure: (error) =>
        postCTConsultAPIError(patient, 'appointment_listing_screen', 'getPatientAllAppointments', error),
    },
  );
  const { rows, total } = load.answer ?? {
    rows: patientId ? [] : ((kept ?? []) as AppointmentRecord[]),
    total: 0,
  };

  function endOfRows() {
    if (load.isMore) return load.state === 'failed' ? 'moreFailed' : 'loadingMore';
    return total > rows.length ? 'more' : undefined;
  }

  function currentState(): ListState {
    if (rows.length)
      return { kind: 'rows', rows, end: endOfRows(), isOutdated: load.state === 'failed' && !load.isMore };
    if (load.state === 'loaded') return { kind: 'empty' };
    return { kind: load.state === 'failed' ? 'failed' : 'waiting' };
  }

  return {
    state: currentState(),
    /** The number of all appointments, also of those that are not listed yet. */
    total,
    loadMore: load.more,
    loadAgain: load.retry,
  };
}

export type AppointmentList = ReturnType<typeof useAppointmentList>;
