/*
 * Reads the sections of the selected tab from the shared consult data, builds a query input for
 * each of the two sections it serves, and writes the answers back into that shared data. A section
 * that the tab lacks gives no input and an empty key. The inputs are serialised as keys, so a
 * change in the place or in the section's settings makes a different key.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_HOSPITAL_BY_LOCATION } from '@/graphql/documents/consultations/discovery';
import { GET_DOCTORS_OF_THE_HOUR } from '@/graphql/documents/consultations/doctors';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { sectionOf } from '../../doctors/search/model';
import type { Section } from '../types';
import { SCREEN } from './screen';
import { useReportedLoad } from './useReportedLoad';

const MOST_DOCTORS = 20;

/** A limit of -1 means none. */
const limitOf = ({ max_count: most }: Section, unlimited: number) => (most === -1 ? unlimited : most);

/** Loads the content of two sections of the selected tab: hospitals by distance, and doctors of the hour. */
export function useSectionLoads() {
  const client = useClient();
  const data = useConsultData();
  const { setNearByHospitals: setHospitals } = data;
  const { locationDetails: place } = useAppCommonData();
  const sections = data.selectedTabSection as Section[] | null;

  const byPlace = sectionOf(sections, 'HOSPITALS_NEAR_YOU');
  // The check against null keeps a coordinate of 0, which goes out as "0"; only a missing one
  // becomes null. A `max_count` of -1 is sent as 0 here.
  const hospitalInput = byPlace && {
    hospitalIds: byPlace.metadata?.hospitals?.map(({ hospital_id }) => hospital_id) ?? [],
    maxCount: limitOf(byPlace, 0),
    userLatitude: place?.latitude == null ? null : String(place.latitude),
    userLongitude: place?.longitude == null ? null : String(place.longitude),
  };
  // The `!` on the input counts on the query not being run while the key is empty.
  useReportedLoad(
    { screen: SCREEN, operation: 'getHospitalByLocation', issue: 'fetchHospitalsByLocation' },
    () => client.query({ query: GET_HOSPITAL_BY_LOCATION, variables: { hospitalInput: hospitalInput! } }),
    {
      key: hospitalInput ? JSON.stringify(hospitalInput) : '',
      params: sections ?? undefined,
      // An answer without hospitals clears the list instead of leaving the previous one.
      onAnswer: (answer) => setHospitals(answer.data.getHospitalByLocation?.hospitals ?? []),
    },
  );

  // Those of the former place must not stay when the answer for the new one is late or fails.
  useEffect(() => () => setHospitals([]), [place?.latitude, place?.longitude, setHospitals]);

  const byHour = sectionOf(sections, 'DOCTORS_OF_THE_HOUR');
  // Both -1 and a missing `max_count` end as 20: `limitOf` replaces the first, and the `??` after
  // it catches the second. A count of 5 stays 5.
  const doctorsOfTheHourInput = byHour && {
    specialtyIds: byHour.metadata?.specialities?.map(({ speciality_id }) => speciality_id) ?? [],
    limit: limitOf(byHour, MOST_DOCTORS) ?? MOST_DOCTORS,
  };
  useReportedLoad(
    { screen: SCREEN, operation: 'getDoctorsOfTheHours', issue: 'fetchDoctorsOfTheHour' },
    () =>
      client.query({
        query: GET_DOCTORS_OF_THE_HOUR,
        variables: { doctorsOfTheHourInput: doctorsOfTheHourInput! },
      }),
    {
      key: doctorsOfTheHourInput ? JSON.stringify(doctorsOfTheHourInput) : '',
      isWanted: useIsFocused(),
      isOnce: true,
      onAnswer: (answer) => data.setDoctorsOfTheHour(answer.data.getDoctorsOfTheHours ?? []),
    },
  );
}
