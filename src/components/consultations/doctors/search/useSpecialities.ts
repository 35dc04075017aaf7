import { useEffect, useEffectEvent, useState } from 'react';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { within } from '@/common/within';
import { useClient } from '@/graphql/client/context';
import {
  GET_HOME_SCREEN_CONFIGURATION,
  GET_PATIENT_PAST_SEARCHES,
} from '@/graphql/documents/consultations/discovery';
import {
  GET_ALL_SPECIALTIES,
  GET_PATIENT_ALL_CONSULTED_DOCTORS,
} from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import { dataSavedUserID } from '@/helpers/profiles';
import { LIMIT } from '../searching';
import { byName, differentDoctors, onlyTop, topSpecialitiesOf, withoutTop, type Speciality } from './model';

const SCREEN = 'all_specialities';

type Options = { isDeeplink?: boolean; isOnlineConsultMode?: boolean };
type Query = { load: () => Promise<() => void>; operation: string; issue?: string };

/** The specialities, the doctors whom the user knows and what was looked for before. */
export function useSpecialities({ isDeeplink, isOnlineConsultMode }: Options) {
  const client = useClient();
  const patient = useCurrentPatient();
  const patientId = patient?.id;
  const data = useConsultData();
  const { selectedTabSection: sections, setNewConsultHomeScreenTopSpecialities: setTop } = data;
  const { setConsultOtherSpecialities: setOthers } = data;
  const top = data.newConsultHomeScreenTopSpecialities as Speciality[];
  const others = data.consultOtherSpecialities as Speciality[];
  const [all, setAll] = useState<Speciality[]>([]);
  // Usually the consult home has loaded them before it opens the screen.
  const [isLoader] = useState(() => isDeeplink || (top.length === 0 && others.length === 0));
  const [isPending, setIsPending] = useState(isLoader);
  const [attempt, setAttempt] = useState(0);

  const fetchAll = async () => {
    const { data: answer } = await client.query({
      query: GET_ALL_SPECIALTIES,
      variables: { specialtyStatus: 'TRUE' },
      fetchPolicy: 'no-cache',
    });
    const list = answer.getAllSpecialties;
    return () => {
      if (list) setAll((list.filter((one) => one !== null) as Speciality[]).toSorted(byName));
    };
  };

  const fetchSections = async () => {
    const { data: answer } = await client.query({
      query: GET_HOME_SCREEN_CONFIGURATION,
      variables: { screenName: 'consult_home' },
      fetchPolicy: 'no-cache',
    });
    const tabs = answer.getScreenConfiguration?.response?.config?.screen?.tab ?? [];
    const wanted = isOnlineConsultMode ? 'VIDEO_CONSULT' : 'HOSPITAL_VISIT';
    const tab = tabs.find((one) => one?.tab_type === wanted);
    return () => {
      if (tabs.length === 0) return;
      data.setSelectedTabSection((tab?.sections ?? []).filter((one) => one !== null) as JsonRecord[]);
      data.setSelectedConsultTabSectionType(tab?.tab_type ?? '');
    };
  };

  const chosenPatient = async () => (await dataSavedUserID('selectedProfileId')) || patientId!;

  const fetchDoctors = async () => {
    const { data: answer } = await client.query({
      query: GET_PATIENT_ALL_CONSULTED_DOCTORS,
      variables: { patientId: await chosenPatient() },
      fetchPolicy: 'no-cache',
    });
    const appointments = answer.getPatientAllAppointments?.appointments ?? [];
    const doctors = differentDoctors(appointments.flatMap((one) => one?.doctorInfo ?? []));
    return () => data.setConsultedDoctors(doctors as JsonRecord[]);
  };

  const fetchSearches = async () => {
    const { data: answer } = await client.query({
      query: GET_PATIENT_PAST_SEARCHES,
      variables: { patientId: await chosenPatient() },
      fetchPolicy: 'no-cache',
    });
    const searches = answer.getPatientPastSearches;
    return () => {
      if (searches) data.setPastSearches(searches as JsonRecord[]);
    };
  };

  /** What comes after the user has changed the patient is for the other one. */
  async function apply({ load, operation, issue }: Query, isLatest: () => boolean) {
    try {
      const show = await within(LIMIT, load(), operation);
      if (isLatest()) show();
    } catch (error) {
      if (issue) void CommonBugFender(`AllSpecialities_${issue}`, error);
      postCTConsultAPIError(patient, SCREEN, operation, error);
    }
  }

  const load = useEffectEvent(async (isLatest: () => boolean) => {
    const page = [
      apply({ load: fetchAll, operation: 'getAllSpecialties', issue: 'fetchSpecialities' }, isLatest),
      apply(
        {
          load: fetchSections,
          operation: 'getScreenConfiguration',
          issue: 'fetchHomeScreenConfiguration',
        },
        isLatest,
      ),
    ];
    void apply({ load: fetchDoctors, operation: 'getPatientAllAppointments' }, isLatest);
    void apply(
      { load: fetchSearches, operation: 'getPatientPastSearches', issue: 'fetchPastSearches' },
      isLatest,
    );
    await Promise.all(page);
  });

  useEffect(() => {
    if (!patientId || !isLoader) return undefined;
    let isLatest = true;
    void load(() => isLatest).then(() => isLatest && setIsPending(false));
    return () => {
      isLatest = false;
    };
  }, [patientId, isLoader, attempt]);

  useEffect(() => {
    const entries = topSpecialitiesOf(sections);
    if (all.length === 0 || !entries?.length) return;
    setTop(onlyTop(all, entries));
    setOthers(withoutTop(all, entries));
  }, [all, sections, setTop, setOthers]);

  const isLoading = isPending && Boolean(patientId);
  // Nobody told which ones are the top ones: better all of them in one list than none.
  const listed = others.length > 0 || isPending ? others : all;
  return {
    top,
    others: listed,
    isLoading,
    hasFailed: isLoader && !isPending && top.length === 0 && listed.length === 0,
    loadAgain: () => {
      setIsPending(true);
      setAttempt(attempt + 1);
    },
  };
}
