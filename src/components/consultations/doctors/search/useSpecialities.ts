import { useEffect, useEffectEvent, useState } from 'react';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { dataSavedUserID } from '@/helpers/profiles';
import { applyLoad, type Load } from '../../home/loads/applyLoad';
import {
  fetchConsultedDoctors,
  fetchLayout,
  fetchPastSearches,
  fetchSpecialities,
} from '../../home/loads/queries';
import { onlyTop, topSpecialitiesOf, withoutTop, type Speciality } from './model';

const SCREEN = 'all_specialities';

type Options = { isDeeplink?: boolean; isOnlineConsultMode?: boolean };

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
    const list = await fetchSpecialities(client);
    return () => {
      if (list) setAll(list);
    };
  };

  const fetchSections = async () => {
    const { tabs } = await fetchLayout(client);
    const wanted = isOnlineConsultMode ? 'VIDEO_CONSULT' : 'HOSPITAL_VISIT';
    const tab = tabs.find((one) => one.tab_type === wanted);
    return () => {
      if (tabs.length === 0) return;
      data.setSelectedTabSection((tab?.sections ?? []) as JsonRecord[]);
      data.setSelectedConsultTabSectionType(tab?.tab_type ?? '');
    };
  };

  const chosenPatient = async () => (await dataSavedUserID('selectedProfileId')) || patientId!;

  const fetchDoctors = async () => {
    const doctors = await fetchConsultedDoctors(client, await chosenPatient());
    return () => data.setConsultedDoctors(doctors as JsonRecord[]);
  };

  const fetchSearches = async () => {
    const searches = await fetchPastSearches(client, await chosenPatient());
    return () => {
      if (searches) data.setPastSearches(searches as JsonRecord[]);
    };
  };

  /** What comes after the user has changed the patient is for the other one. */
  const apply = ({ load, operation, issue }: Load, isLatest: () => boolean) =>
    applyLoad(
      { load, operation, issue: issue && `AllSpecialities_${issue}` },
      { patient, screen: SCREEN, isLatest },
    );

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
