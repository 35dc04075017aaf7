/*
 * Runs the loads behind the consultation page and writes nearly all their answers to the shared
 * consult data; only the specialities and the offline notice go back to the caller. A connection
 * check on each arrival comes first: it turns the patient's id and mobile number from empty
 * strings into the keys of the loads. The loads are then independent of each other, each with its
 * own operation name and its own handling of empty answers.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getConsultWidgetPackages, getVeloraVisualStories } from '@/api/content';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import { useClient } from '@/graphql/client/context';
import { GET_PERSONALIZED_OFFERS } from '@/graphql/documents/pharmacy/discovery';
import { getNetStatus } from '@/helpers/netStatus';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { boughtPackages, sortPackages } from './model';
import { fetchConsultedDoctors, fetchPastSearches, fetchSpecialities } from './queries';
import { SCREEN } from './screen';
import { useReportedLoad } from './useReportedLoad';

/**
 * The operation and issue pass through to useReportedLoad as what the load is reported under,
 * while key and onAnswer steer the load itself.
 */
type Part<Answer> = { operation: string; issue?: string; key: string; onAnswer?: (answer: Answer) => void };

/** Loads a part of the page when it opens, and again on each return until the part is there. */
function usePart<Answer>(ask: () => Promise<Answer>, { key, onAnswer, ...about }: Part<Answer>) {
  const isInFront = useIsFocused();
  return useReportedLoad({ screen: SCREEN, ...about }, ask, {
    key,
    isWanted: isInFront,
    isOnce: true,
    onAnswer,
  });
}

/** Loads the content of the sections. Each section appears when its answer is there. */
export function useStartLoads() {
  const client = useClient();
  const app = useAppCommonData();
  const data = useConsultData();
  const patient = useCurrentPatient();
  const isInFront = useIsFocused();
  // Starts as false, so the keys below stay empty until the first check has found a connection.
  const [isConnected, setIsConnected] = useState(false);
  const [isOffline, setIsOffline] = useState<boolean>();
  // Without a connection nothing is asked for.
  const patientId = (isConnected && patient?.id) || '';
  // Loads that do not send the number, such as the specialities, still use it as their key, so
  // that they too wait for a patient and a connection.
  const mobileNumber = (isConnected && patient?.mobileNumber) || '';

  const checkConnection = () =>
    void getNetStatus().then((isOnline) => {
      // isConnected follows each check, but isOffline starts unset, which the default turns into
      // true: a first check without connection gives true && true. Once it is false, through a
      // connection or the closed notice, it stays false.
      setIsConnected(Boolean(isOnline));
      // Only the first check tells of it.
      setIsOffline((known = true) => known && !isOnline);
    });
  const arrive = useEffectEvent(checkConnection);
  const hasPatient = Boolean(patient);
  // Depends on whether there is a patient, not on which one, so switching patients does not check
  // the connection again.
  useEffect(() => {
    if (isInFront && hasPatient) arrive();
  }, [isInFront, hasPatient]);
  // Lets the loads start without the user leaving the page and coming back.
  useAgainOnNews(hasPatient && !isConnected, checkConnection);

  // Empties the past searches when another patient is selected.
  const shownPatient = useRef(patient?.id);
  const forgetOthers = useEffectEvent((id: string) => {
    if (shownPatient.current !== id) {
      data.setPastSearches(null);
      data.setConsultedDoctors([]);
    }
    shownPatient.current = id;
  });
  // A moment without a patient is skipped and the ref keeps the last id: going from A to none and
  // back to A clears nothing, going from A to B does.
  useEffect(() => {
    if (patient?.id) forgetOthers(patient.id);
  }, [patient?.id]);

  usePart(() => fetchPastSearches(client, patientId), {
    operation: 'getPatientPastSearches',
    issue: 'ConsultHomeScreen_fetchPastSearches',
    key: patientId,
    onAnswer: (found) => found && data.setPastSearches(found as JsonRecord[]),
  });
  usePart(() => fetchConsultedDoctors(client, patientId), {
    operation: 'getPatientAllConsultedDoctors',
    issue: '',
    key: patientId,
    onAnswer: (found) => data.setConsultedDoctors(found as JsonRecord[]),
  });
  const specialities = usePart(() => fetchSpecialities(client), {
    operation: 'getAllSpecialties',
    issue: 'ConsultHomeScreen_fetchSpecialities',
    key: mobileNumber,
  });
  usePart(async () => sortPackages((await getConsultWidgetPackages()).data.data ?? []), {
    operation: 'getpackagestobuy',
    issue: 'GetConsultWidget_CmsError',
    key: mobileNumber,
    onAnswer({ oneTap, others }) {
      // An answer with a one-tap package alone empties the other packages; one with neither leaves
      // both as they were.
      if (oneTap) data.setOneTapPackage(oneTap);
      if (oneTap || others.length > 0) data.setPackages(others);
    },
  });
  usePart(getVeloraVisualStories, {
    operation: 'banner/article',
    issue: 'fetchVeloraVisualStories',
    key: mobileNumber,
    onAnswer: (answer) => data.setVisualStories(answer.data.data?.articleVisualStory ?? []),
  });
  usePart(() => client.query({ query: GET_PERSONALIZED_OFFERS, variables: { vertical: 'CONSULT' } }), {
    operation: 'getPersonalizedOffers',
    issue: 'fetchConsultOffers',
    key: mobileNumber,
    onAnswer(answer) {
      const found = answer.data.getPersonalizedOffers?.response?.personalized_data?.offers_for_you;
      // A missing or empty list keeps the offers already stored. Nulls are dropped after the
      // length check, so [null] stores an empty list.
      if (found?.length) data.setConsultOffers(found.filter((offer) => offer !== null));
    },
  });
  // Bypasses usePart and its isOnce, because purchases can change while the user is on another
  // route.
  useReportedLoad(
    { screen: SCREEN, operation: 'GetAllUserSubscriptionsWithPlanBenefitsV2', issue: '' },
    async () => {
      // Afresh: a package may have been bought or used a moment ago.
      const found = await fetchPlanBenefitSubscriptions(client, mobileNumber, { app, consult: data }, true);
      // Throwing makes this a failed load, so onAnswer does not overwrite the purchased packages.
      if (!found) throw new Error('The answer holds no plans');
      return boughtPackages(found.VELORA_CONSULT);
    },
    { key: mobileNumber, isLive: true, onAnswer: data.setConsultPurchasedPackages },
  );

  return {
    specialities: specialities.answer ?? [],
    isOffline,
    closeOfflineNotice: () => setIsOffline(false),
  };
}
