import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getConsultWidgetPackages, getVeloraVisualStories } from '@/api/content';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import { useClient } from '@/graphql/client/context';
import { GET_PERSONALIZED_OFFERS } from '@/graphql/documents/pharmacy/discovery';
import { getNetStatus } from '@/helpers/netStatus';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import type { Speciality } from '../../doctors/search/model';
import { applyLoad, type Load } from './applyLoad';
import { boughtPackages, sortPackages } from './model';
import { fetchConsultedDoctors, fetchPastSearches, fetchSpecialities } from './queries';
import { SCREEN } from './screen';

const issueOf = (name: string) => `ConsultHomeScreen_${name}`;

/** What the sections show beyond the layout. Each appears when its answer is there. */
export function useStartLoads() {
  const client = useClient();
  const app = useAppCommonData();
  const data = useConsultData();
  const patient = useCurrentPatient();
  const { id: patientId, mobileNumber } = patient ?? {};
  const [specialities, setSpecialities] = useState<Speciality[]>([]);
  const [isOffline, setIsOffline] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const isInFront = useIsFocused();
  const [wasInFront, setWasInFront] = useState(isInFront);
  const [isIncomplete, setIsIncomplete] = useState(false);
  const shownPatient = useRef(patientId);

  if (isInFront !== wasInFront) {
    setWasInFront(isInFront);
    // The page stays open behind others: what did not come the last time is asked for when the user is back.
    if (isInFront && isIncomplete) {
      setIsIncomplete(false);
      setAttempt(attempt + 1);
    }
  }

  const ofPatient = (id: string): Load[] => [
    {
      operation: 'getPatientPastSearches',
      issue: issueOf('fetchPastSearches'),
      load: async () => {
        const searches = await fetchPastSearches(client, id);
        return () => data.setPastSearches((searches ?? []) as JsonRecord[]);
      },
    },
    {
      operation: 'getPatientAllConsultedDoctors',
      load: async () => {
        const doctors = await fetchConsultedDoctors(client, id);
        return () => data.setConsultedDoctors(doctors as JsonRecord[]);
      },
    },
  ];

  const ofPlans = (mobile: string): Load => ({
    operation: 'GetAllUserSubscriptionsWithPlanBenefitsV2',
    load: async () => {
      // Afresh: a package may have been bought or used a moment ago.
      const plans = await fetchPlanBenefitSubscriptions(client, mobile, { app, consult: data }, true);
      if (!plans) throw new Error('The answer holds no plans');
      return () => data.setConsultPurchasedPackages(boughtPackages(plans.VELORA_CONSULT));
    },
  });

  const ofUser: Load[] = [
    {
      operation: 'getAllSpecialties',
      issue: issueOf('fetchSpecialities'),
      load: async () => {
        const all = await fetchSpecialities(client);
        return () => setSpecialities(all ?? []);
      },
    },
    {
      operation: 'getpackagestobuy',
      issue: 'GetConsultWidget_CmsError',
      load: async () => {
        const { oneTap, others } = sortPackages((await getConsultWidgetPackages()).data.data ?? []);
        return () => {
          if (oneTap) data.setOneTapPackage(oneTap);
          if (oneTap || others.length > 0) data.setPackages(others);
        };
      },
    },
    {
      operation: 'banner/article',
      issue: 'fetchVeloraVisualStories',
      load: async () => {
        const { data: answer } = await getVeloraVisualStories();
        return () => data.setVisualStories(answer.data?.articleVisualStory ?? []);
      },
    },
    {
      operation: 'getPersonalizedOffers',
      issue: 'fetchConsultOffers',
      load: async () => {
        const { data: answer } = await client.query({
          query: GET_PERSONALIZED_OFFERS,
          variables: { vertical: 'CONSULT' },
        });
        const offers = answer.getPersonalizedOffers?.response?.personalized_data?.offers_for_you;
        return () => {
          if (offers?.length) data.setConsultOffers(offers.filter((offer) => offer !== null));
        };
      },
    },
  ];

  const start = (loads: Load[], isLatest: () => boolean) =>
    void getNetStatus().then(async (isConnected) => {
      if (!isLatest()) return;
      setIsOffline(!isConnected);
      const options = { patient, screen: SCREEN, isLatest };
      const came = isConnected && (await Promise.all(loads.map((load) => applyLoad(load, options))));
      if (isLatest() && !(came && came.every(Boolean))) setIsIncomplete(true);
    });
  const startForPatient = useEffectEvent((id: string, isLatest: () => boolean) => {
    if (shownPatient.current !== id) {
      // Nobody shall take for their own what somebody else has looked for.
      data.setPastSearches(null);
      data.setConsultedDoctors([]);
    }
    shownPatient.current = id;
    start(ofPatient(id), isLatest);
  });
  const startForUser = useEffectEvent((isLatest: () => boolean) => start(ofUser, isLatest));
  const startForPlans = useEffectEvent((mobile: string, isLatest: () => boolean) =>
    start([ofPlans(mobile)], isLatest),
  );

  useEffect(() => {
    if (!patientId) return undefined;
    let isLatest = true;
    startForPatient(patientId, () => isLatest);
    return () => {
      isLatest = false;
    };
  }, [patientId, attempt]);

  useEffect(() => {
    if (!mobileNumber) return undefined;
    let isLatest = true;
    startForUser(() => isLatest);
    return () => {
      isLatest = false;
    };
  }, [mobileNumber, attempt]);

  useEffect(() => {
    if (!mobileNumber || !isInFront) return undefined;
    let isLatest = true;
    startForPlans(mobileNumber, () => isLatest);
    return () => {
      isLatest = false;
    };
  }, [mobileNumber, attempt, isInFront]);

  return {
    specialities,
    isOffline,
    closeOfflineNotice: () => setIsOffline(false),
    loadAgain: () => setAttempt((last) => last + 1),
  };
}
