import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_HOSPITAL_BY_LOCATION } from '@/graphql/documents/consultations/discovery';
import { GET_DOCTORS_OF_THE_HOUR } from '@/graphql/documents/consultations/doctors';
import { useNewestWins } from '@/helpers/newestWins';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { sectionOf } from '../../doctors/search/model';
import type { Section } from '../types';
import { applyLoad } from './applyLoad';
import { SCREEN } from './screen';

const MOST_DOCTORS = 20;

/** A limit of -1 means none. */
const limitOf = ({ max_count: most }: Section, unlimited: number) => (most === -1 ? unlimited : most);

/** What some sections of the selected tab show: hospitals by the way to them, and doctors of the hour. */
export function useSectionLoads() {
  const client = useClient();
  const patient = useCurrentPatient();
  const data = useConsultData();
  const { locationDetails: place } = useAppCommonData();
  const sections = data.selectedTabSection as Section[] | null;
  const isInFront = useIsFocused();
  const hospitals = useNewestWins();
  const doctors = useNewestWins();
  const seen = useRef<{ sections?: typeof sections; place?: typeof place }>({});

  async function fetchHospitals(section: Section) {
    const hospitalInput = {
      hospitalIds: section.metadata?.hospitals?.map(({ hospital_id }) => hospital_id) ?? [],
      maxCount: limitOf(section, 0),
      userLatitude: place?.latitude == null ? null : String(place.latitude),
      userLongitude: place?.longitude == null ? null : String(place.longitude),
    };
    const { data: answer } = await client.query({
      query: GET_HOSPITAL_BY_LOCATION,
      variables: { hospitalInput },
    });
    return () => data.setNearByHospitals(answer.getHospitalByLocation?.hospitals ?? []);
  }

  async function fetchDoctors(section: Section) {
    const doctorsOfTheHourInput = {
      specialtyIds: section.metadata?.specialities?.map(({ speciality_id }) => speciality_id) ?? [],
      limit: limitOf(section, MOST_DOCTORS) ?? MOST_DOCTORS,
    };
    const { data: answer } = await client.query({
      query: GET_DOCTORS_OF_THE_HOUR,
      variables: { doctorsOfTheHourInput },
    });
    return () => data.setDoctorsOfTheHour(answer.getDoctorsOfTheHours ?? []);
  }

  const load = useEffectEvent(() => {
    const last = seen.current;
    seen.current = { sections, place };
    const isNewTab = last.sections !== sections;
    const byPlace = sectionOf(sections, 'HOSPITALS_NEAR_YOU');
    if (byPlace && (isNewTab || last.place !== place))
      hospitals.run((isLatest) =>
        applyLoad(
          {
            load: () => fetchHospitals(byPlace),
            operation: 'getHospitalByLocation',
            issue: 'fetchHospitalsByLocation',
          },
          { patient, screen: SCREEN, isLatest },
        ),
      );
    const byHour = sectionOf(sections, 'DOCTORS_OF_THE_HOUR');
    if (byHour && isNewTab)
      doctors.run((isLatest) =>
        applyLoad(
          {
            load: () => fetchDoctors(byHour),
            operation: 'getDoctorsOfTheHours',
            issue: 'fetchDoctorsOfTheHour',
          },
          { patient, screen: SCREEN, isLatest },
        ),
      );
  });
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront, sections, place]);
}
