/*
 * Starts the first load of the doctor list and settles its sorting. On mount, one effect applies
 * the consultation type and tab that were asked for, and a second one loads by the route, the link
 * or the operator's configuration. The second relies on the first having run, which holds because
 * effects run in the order in which they are declared. Lookups of the speciality and of the
 * operator's order go on side by side, and their answers lead to further loads, many marked
 * onlyIfNew.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchDoctorSearchConfig } from '@/api/staticFiles';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { inTime } from '@/common/inTime';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { GET_ALL_SPECIALTIES } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { createFreshLoads } from '@/helpers/freshLoads';
import { useNewestWins } from '@/helpers/newestWins';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { checkIfValidUUID } from '@/helpers/validation';
import { useAskVeloraLead } from '../request/useAskVeloraLead';
import { sortings } from '../sort/sortings';
import type { useSorting } from '../sort/useSorting';
import { postOpenedFromDeal } from './events';
import { specialityNamed } from './model';
import { askedTabOf, valuesInLink, type Criteria, type ListingParams, type Tab } from './params';
import type { Load } from './useDoctorList';

/**
 * 10 * 60_000 milliseconds are ten minutes. This stands outside the hook, so that later openings
 * of the screen use the same loads.
 */
const shared = createFreshLoads(10 * 60_000);
/** Milliseconds to wait for the operator's order of the list; without an answer the usual order counts. */
const SORTINGS_LIMIT = 5000;
const operatorSortings = () =>
  shared('sortings', async () => {
    // An answer without an app section becomes an empty object, from which operatorSort falls
    // through to 'availability'.
    const request = fetchDoctorSearchConfig();
    return (await inTime(request, 'Asking how to sort', SORTINGS_LIMIT)).data.app ?? {};
  });

type Opening = {
  params: ListingParams;
  criteria: Criteria;
  sorting: ReturnType<typeof useSorting>;
  load: Load;
  selectTab: (tab: Tab) => void;
};

/** Loads the first list, in the order that the route, the link or the operator asks for. */
export function useOpening({ params, criteria, sorting, load, selectTab }: Opening) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { getPatientApiCall } = useAuth();
  const { locationDetails } = useAppCommonData();
  const { getAskVeloraLeadConfig } = useAskVeloraLead();
  const order = useNewestWins();
  const names = useNewestWins();

  const report = (operation: string, error: unknown) =>
    postCTConsultAPIError(patient, 'doctor_listing_screen', operation, error);

  // The entry of the speciality goes before the default entry: if the speciality has 'location'
  // and the default 'availability', the result is 'location'.
  const operatorSort = async () => {
    const sortings = await operatorSortings();
    return sortings[criteria.speciality]?.sort ?? sortings.default_speciality?.sort ?? 'availability';
  };

  // The answer comes some time after the screen has opened, so place, patient and sorting are read only now.
  const sortAsOperatorSays = useEffectEvent((sort?: string) => {
    // A sorting that the user has chosen in the meantime must not be replaced by a late answer.
    if (sorting.hasChosen()) return;
    // Without a sort the operator's answer has failed. If a place is known, the load then leaves
    // the sorting as it is; if not, it sets availability.
    const keepsSorting = !sort && Boolean(locationDetails);
    if (sort !== 'location')
      return load(keepsSorting ? {} : { sorting: sortings.availability }, { onlyIfNew: true });
    // By distance, under the name of the order by place.
    load({ sorting: { ...sortings.nearby, label: sortings.location.label } });
    if (!locationDetails) sorting.choose('location');
  });
  const sortWithoutOperator = useEffectEvent((error: unknown) => {
    report('doctorSortConfig', error);
    sortAsOperatorSays();
  });

  const askForSpecialities = async () => {
    const { data } = await client.query({ query: GET_ALL_SPECIALTIES });
    return specialityNamed(criteria.speciality, data.getAllSpecialties);
  };
  // A name that matches no speciality loads nothing. A match also empties the search text, so the
  // list is asked for by the speciality alone.
  const takeSpeciality = useEffectEvent((speciality?: string) => {
    if (speciality) load({ speciality, searchText: '' }, { onlyIfNew: true });
  });
  const missSpecialities = useEffectEvent((error: unknown) => report('getAllSpecialties', error));

  // For another patient the list begins anew as the page or the link has asked.
  const beginForPatient = useEffectEvent(() => {
    // This has to come before begin, which returns early for a given consultation type and leaves
    // the sorting to this line.
    if (params.typeOfConsult) sorting.choose('availability', { mode: 'ONLINE' });
    const tab = askedTabOf(params);
    if (tab) selectTab(tab);
    if (!patient) void getPatientApiCall().catch(() => {});
  });
  // Runs on mount and again when the id changes, also from no patient to the first one that
  // getPatientApiCall may bring.
  useEffect(() => beginForPatient(), [patient?.id]);

  const begin = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.consultDoctorListingPage);
    void getAskVeloraLeadConfig();
    if (params.isDeeplink && criteria.speciality) load({}, { onlyIfNew: true });

    const isNamed = !checkIfValidUUID(criteria.speciality);
    if (isNamed) names.run(askForSpecialities, { onAnswer: takeSpeciality, onFailure: missSpecialities });
    if (params.typeOfConsult) return;
    if (criteria.sorting.value === sortings.location.value) {
      if (locationDetails) load({}, { onlyIfNew: true });
      else sorting.choose('location');
    } else if (valuesInLink(params, 'sortBy')[0] === sortings.nearby.value) sorting.choose('nearby');
    else {
      // The early load below is left out for a speciality known by name, as its id is still being
      // looked up. An empty speciality doesn't hold the load back.
      order.run(operatorSort, { onAnswer: sortAsOperatorSays, onFailure: sortWithoutOperator });
      // Nearly always the operator wants the usual order, too: the doctors are on their way meanwhile.
      if (!(criteria.speciality && isNamed) && criteria.sorting.value === sortings.availability.value)
        load({}, { onlyIfNew: true });
    }
  });
  useEffect(() => begin(), []);

  const { movedFromDealPage, dealId } = params;
  useEffect(() => {
    if (movedFromDealPage && dealId) postOpenedFromDeal(dealId);
  }, [movedFromDealPage, dealId]);
}
