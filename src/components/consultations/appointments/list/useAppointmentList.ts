import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import type { AppointmentRecord } from '../record';
import { fetchPage } from './fetchPage';
import { idOf, type ListState, type Selection } from './model';

const PAGE = 5;

type Load = 'first' | 'more' | 'again';

/**
 * The appointments of the family or of one patient. The last list of all stays for the next time that the screen
 * opens, until it is loaded anew. No `useLoad`: the list outlives the screen, and either its next page
 * is asked for or all that it shows.
 */
export function useAppointmentList(
  selection: Selection,
  onPage: (page: AppointmentRecord[], isFirst: boolean) => void,
) {
  const client = useClient();
  const patient = useCurrentPatient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const { allAppointments, setAllAppointments } = useConsultData();
  const { allAppointmentApiResponse, setAllAppointmentApiResponse } = useAppCommonData();
  const patientId = idOf(selection);
  /** The patient whose appointments are loaded, empty for the whole family; undefined before the first load. */
  const [heldFor, setHeldFor] = useState(allAppointmentApiResponse ? '' : undefined);
  const isHeld = heldFor === patientId;
  const rows = isHeld ? (allAppointments as AppointmentRecord[]) : [];
  const [total, setTotal] = useState(0);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [failure, setFailure] = useState<{ kind: Load; patientId: string }>();
  const failed = failure?.patientId === patientId ? failure.kind : undefined;
  /** Counts how often the user has come back: each time the list scrolls to the card that they had opened. */
  const [returns, setReturns] = useState(0);

  function keep(list: AppointmentRecord[]) {
    setAllAppointments(list);
    setAllAppointmentApiResponse(patientId ? null : list);
    setHeldFor(patientId);
  }

  function load(kind: Load) {
    const offset = kind === 'more' ? rows.length : 0;
    const limit = kind === 'again' ? rows.length || PAGE : PAGE;
    loads.run(() => fetchPage(client, { patientId, offset, limit }), {
      onAnswer({ page, total: count }) {
        setIsLoadingMore(false);
        setFailure(undefined);
        setTotal(count);
        keep(page ? [...(kind === 'more' ? rows : []), ...page] : rows);
        if (kind === 'again') setReturns((known) => known + 1);
        onPage(page ?? [], kind === 'first');
      },
      onFailure(error) {
        setIsLoadingMore(false);
        setFailure({ kind, patientId });
        postCTConsultAPIError(patient, 'appointment_listing_screen', 'getPatientAllAppointments', error);
      },
    });
  }

  const open = useEffectEvent(() => load('first'));
  useEffect(() => open(), [patientId]);

  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => load('again'));
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) comeBack();
  }, [isFocused]);

  function endOfRows() {
    if (isLoadingMore) return 'loadingMore';
    if (!total || total === rows.length) return undefined;
    return failed === 'more' ? 'moreFailed' : 'more';
  }

  function currentState(): ListState {
    if (rows.length)
      return { kind: 'rows', rows, end: endOfRows(), isOutdated: !!failed && failed !== 'more' };
    if (failed) return { kind: 'failed' };
    return { kind: isHeld ? 'empty' : 'waiting' };
  }

  return {
    state: currentState(),
    /** The number of all appointments, also of those that are not listed yet. */
    total,
    returns,
    loadFirst: () => load('first'),
    loadMore() {
      setIsLoadingMore(true);
      load('more');
    },
    /** Loads again after a failure. */
    loadAgain() {
      setFailure(undefined);
      load('again');
    },
  };
}

export type AppointmentList = ReturnType<typeof useAppointmentList>;
