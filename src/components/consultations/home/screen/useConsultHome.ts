/*
 * Drives the consultation home page by gathering the reader, route parameters, search, tabs and
 * starting loads into one object for rendering. Coming to the front, or getting other parameters
 * while there, runs `arrive`, which settles the search text; losing focus or unmounting runs
 * `leave`, which clears the search and resets two refs shared through the consultation data. The
 * effect events read current values when called, so each effect depends only on what should start
 * it.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useReader } from '@/components/shared/booking/useReader';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { fetchConsultSegmentForScreens } from '@/helpers/consultations/consultSegment';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { useSectionLoads } from '../loads/useSectionLoads';
import { useStartLoads } from '../loads/useStartLoads';
import { useTabs } from '../loads/useTabs';
import { useTopSpecialities } from '../loads/useTopSpecialities';
import { useSearch } from '../search/useSearch';
import type { ConsultHomeParams } from '../types';
import { postPageNotLoading, postPageViewed } from './events';

/**
 * One shared object keeps `params` identical between renders when the route has none. A fresh
 * default on each render would rerun the arrival effect and clear the text being typed.
 */
const noParams: ConsultHomeParams = {};

export function useConsultHome() {
  const { params = noParams } = useRoute<RouteProp<{ Home: ConsultHomeParams | undefined }>>();
  const isInFront = useIsFocused();
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { locationDetails: place, userCurrentLocation: placeRef } = useAppCommonData();
  const data = useConsultData();
  const { shouldCallConsultConfigApi: reloadRef, consultBottomBarClicked: pressedRef } = data;
  const reader = useReader();
  const { patient } = reader;
  const search = useSearch(reader, params.searchText);

  const cameFrom = () => {
    if (pressedRef.current) return 'Bottom Bar';
    return data.isFromConsultDoctor.current ? 'Medicines- Video Consult' : 'Medicines- Hospital Visit';
  };
  const tabs = useTabs(params, {
    viewed: (layout) => postPageViewed(patient, cameFrom(), layout),
    notLoading: () => postPageNotLoading(patient, params.isFromDeeplink),
  });
  const start = useStartLoads();
  useSectionLoads();
  useTopSpecialities(start.specialities);

  const patientId = patient?.id;
  const askSegment = () => void fetchConsultSegmentForScreens(client, data.setConsultHomeScreenIdentifier);
  const meetPatient = useEffectEvent(() => {
    if (patientId) askSegment();
    else void getPatientApiCall().catch(() => {});
  });
  useEffect(() => meetPatient(), [patientId]);

  // Asks again only while no segment identifier is held, so returning to the app does not repeat
  // an answered request.
  const resume = useEffectEvent(() => {
    if (patientId && !data.consultHomeScreenIdentifier) askSegment();
  });
  useEffect(() => {
    if (!isInFront) return undefined;
    const application = AppState.addEventListener('change', (state) => {
      if (state === 'active') resume();
    });
    return () => application.remove();
  }, [isInFront]);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultHomepage), []);

  const arrivedWith = useRef<ConsultHomeParams>(undefined);
  const arrive = useEffectEvent(() => {
    // On the first arrival `arrivedWith` is still undefined, and the patient effect above has
    // already dealt with the segment.
    if (arrivedWith.current && reloadRef.current) resume();
    // The bar of tabs hands on the parameters of the last visit, whose search is over.
    const isNew = arrivedWith.current !== params && !pressedRef.current;
    // New parameters with "  cardio " type "cardio". Coming back with the same object, or through
    // the bottom bar, yields no text, so any leftover search is cleared instead.
    const text = (isNew && params.searchText?.trim()) || '';
    arrivedWith.current = params;
    if (text) search.type(text);
    else if (search.text) search.clear();
  });
  const leave = useEffectEvent(() => {
    // Both refs are reset on leaving rather than on arriving, because `arrive` and `cameFrom`
    // still have to read them during the visit.
    reloadRef.current = false;
    pressedRef.current = false;
    search.clear();
  });
  useEffect(() => {
    if (isInFront) arrive();
  }, [isInFront, params]);
  useEffect(() => (isInFront ? () => leave() : undefined), [isInFront]);
  useEffect(() => {
    if (isInFront && place) placeRef.current = place;
  }, [isInFront, place, placeRef]);

  return { params, isInFront, reader, search, tabs, start };
}

export type ConsultHome = ReturnType<typeof useConsultHome>;
