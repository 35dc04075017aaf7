import { useRef, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import type { LocationDetails } from '@/helpers/address';
import { CommonBugFender, setBugFenderLog } from '@/platform/logging';
import { useNewestWins } from '@/helpers/newestWins';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { doctorsOfTab, filterInput, type FilterInput } from './model';
import { openingCriteriaOf, type Criteria, type ListingParams, type Tab } from './params';

type DoctorList = {
  status: 'loading' | 'shown' | 'failed';
  /** The doctors of all pages so far, for both tabs. */
  doctors: readonly DoctorRecord[];
  /** The question that brought those pages. */
  input?: FilterInput;
  page: number;
  counts: Record<Tab, number>;
  nextPage: 'idle' | 'loading' | 'failed';
  /** The last page has come, even if the counts promise more doctors. */
  isWhole: boolean;
};

const nothingYet: DoctorList = {
  status: 'loading',
  doctors: [],
  page: 0,
  counts: { VELORA: 0, PARTNERS: 0 },
  nextPage: 'idle',
  isWhole: false,
};

export type LoadOptions = {
  /** A place that the user has just chosen; without it the last known one counts. */
  place?: LocationDetails;
  /** Asks for nothing when the list shows, or is loading, with the same criteria. */
  onlyIfNew?: boolean;
};

export type Load = (change?: Partial<Criteria>, options?: LoadOptions) => void;

/**
 * The doctors that fit the newest criteria, page by page. No `useLoad`: criteria change in quick succession, and the
 * former doctors show until those that fit are there.
 */
export function useDoctorList(params: ListingParams, onFailure: () => void) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { locationDetails } = useAppCommonData();
  const { run } = useNewestWins();
  const [criteria, setCriteria] = useState(() => openingCriteriaOf(params));
  const [list, setList] = useState(nothingYet);
  // Places are picked and sortings looked up while the user goes on: every change builds on the newest criteria.
  const newest = useRef({ criteria, asked: '' });

  async function fetchPage(input: FilterInput) {
    void setBugFenderLog('DOCTOR_FILTER_INPUT', input);
    const question = { query: GET_DOCTOR_LIST, variables: { filterInput: input } };
    const request = client.query(question);
    const { data } = await inTime(request, 'Loading doctors');
    const { doctors, veloraDoctorCount, partnerDoctorCount } = data.getDoctorList ?? {};
    return {
      doctors: ((doctors ?? []) as (DoctorRecord | null)[]).filter((doctor) => doctor !== null),
      counts: { VELORA: veloraDoctorCount ?? 0, PARTNERS: partnerDoctorCount ?? 0 },
    };
  }

  function tell(error: unknown) {
    void CommonBugFender('DoctorSearchListing_fetchSpecialityFilterData', error);
    onFailure();
  }

  /** Takes criteria over without asking for their doctors yet. */
  function keep(change?: Partial<Criteria>) {
    newest.current.criteria = { ...newest.current.criteria, ...change };
    setCriteria(newest.current.criteria);
    return newest.current.criteria;
  }

  const load: Load = (change, { place = locationDetails, onlyIfNew } = {}) => {
    const input = filterInput(keep(change), { params, patientId, place });
    const asked = JSON.stringify(input);
    if (onlyIfNew && asked === newest.current.asked) return;

    newest.current.asked = asked;
    setList((shown) => ({ ...shown, status: 'loading', nextPage: 'idle' }));
    run(() => fetchPage(input), {
      onAnswer: ({ doctors, counts }) =>
        setList({ ...nothingYet, status: 'shown', doctors, counts, input, page: 1 }),
      onFailure: (error) => {
        postpone();
        tell(error);
      },
    });
  };

  /** Leaves the doctors of newly kept criteria until the connection is back, like those that could not be loaded. */
  function postpone() {
    newest.current.asked = '';
    setList((shown) => ({ ...shown, status: 'failed' }));
  }

  const hasMore = (tab: Tab) => !list.isWhole && doctorsOfTab(list.doctors, tab).length < list.counts[tab];

  function loadMore(tab: Tab) {
    if (!list.input || list.status === 'loading' || list.nextPage === 'loading' || !hasMore(tab)) return;
    const page = list.page + 1;
    const input = { ...list.input, pageNo: page };
    setList((shown) => ({ ...shown, nextPage: 'loading' }));
    run(() => fetchPage(input), {
      onAnswer: ({ doctors, counts }) =>
        setList((shown) => ({
          ...shown,
          doctors: [...shown.doctors, ...doctors],
          counts: { ...shown.counts, PARTNERS: counts.PARTNERS },
          page,
          nextPage: 'idle',
          isWhole: doctors.length === 0,
        })),
      onFailure: (error) => {
        setList((shown) => ({ ...shown, nextPage: 'failed' }));
        tell(error);
      },
    });
  }

  return { criteria, list, keep, load, postpone, loadMore, hasMore };
}
