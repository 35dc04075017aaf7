/*
 * Keeps the small values of home in step between three places: the server, the caches on the
 * device and what is on screen. A start shows cached values first, then each load replaces its own
 * value and writes it back for the next start. Balance and banners go to the application's common
 * data, the rest stays in local state. Since the cache keys carry no patient id, answers about a
 * patient are checked against the selection before they are kept, and forgetLastPatient must
 * finish before another patient's loads begin.
 */
import { useEffect, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { HEALTH_CREDITS } from '@/common/storageKeys';
import type { Banner } from '@/components/shared/plans/cards/banners/types';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { banner_context } from '@/config/strings/codes';
import { getUserBannersList } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USER_AVAILABLE_HC } from '@/graphql/documents/membership/membership';
import { appGlobalCache, homeCache } from '@/helpers/cache';
import { getHealthCredits, persistHealthCredits } from '@/helpers/payments/healthCredits';
import { CommonBugFender } from '@/platform/logging';
import { remote } from '@/helpers/remoteConfig';
import { storage } from '@/platform/storage';
import { fetchAppointmentCounts } from './appointmentCounts';
import { useIsSelected } from './useIsSelected';

const UNTIL_BANNERS_TURN = 3000;

/** Credits, banners and the count of consultations: what home shows of the user at one glance. */
export function useHomeValues() {
  const client = useClient();
  const patient = useCurrentPatient();
  const isSelected = useIsSelected();
  const { setHealthCredits, setBannerData, setBannerDataHome } = useAppCommonData();
  const [activeAppointmentCount, setActiveAppointmentCount] = useState('0');
  const [isHealthCreditLoading, setIsHealthCreditLoading] = useState(true);
  const [bannerFirstImage, setBannerFirstImage] = useState<Banner>();
  const [isReferralBannerShown, setIsReferralBannerShown] = useState(false);
  const [isBannerPlaceholderShown, setIsBannerPlaceholderShown] = useState(true);
  useEffect(() => {
    // The placeholder goes after three seconds whether or not banners have arrived.
    const timer = setTimeout(() => setIsBannerPlaceholderShown(false), UNTIL_BANNERS_TURN);
    return () => clearTimeout(timer);
  }, []);

  return {
    activeAppointmentCount,
    // Without a patient no credits are being loaded.
    isHealthCreditLoading: isHealthCreditLoading && patient !== undefined,
    bannerFirstImage,
    isReferralBannerShown,
    isBannerPlaceholderShown,

    /** Shows the values that the device has kept until the new answers are there. */
    async restoreCachedHomeData() {
      const [firstImage, credits, kept] = await Promise.all([
        homeCache.get<Banner>('bannerFirstImage'),
        homeCache.get<number>('healthCredits'),
        appGlobalCache.getAll(),
      ]);
      if (firstImage) setBannerFirstImage(firstImage);
      // Another page may have learned of a newer balance.
      if (credits) setHealthCredits((known) => (known === '' ? credits : known));
      setIsHealthCreditLoading(false);
      // loadActiveAppointmentCount keeps the count as JSON text: 2 is stored as '2', parsed to 2
      // and shown as '2'. With nothing kept the result is '0'.
      setActiveAppointmentCount(String(JSON.parse(String(kept.appointmentCount?.value ?? '0'))));
      const banners = kept.bannerData?.value as JsonRecord[] | undefined;
      if (banners?.length) setBannerData(banners);
    },

    async loadHealthCredits({ isOutdated }: { isOutdated?: boolean } = {}) {
      // With isOutdated the stored balance is passed over and the server is asked, as the catch-up
      // in usePatientChange needs.
      const stored = isOutdated ? undefined : await getHealthCredits();
      if (stored) {
        // A balance of 0 stays 0; only null or undefined becomes the empty string, which stands
        // for an unknown balance.
        setHealthCredits(stored.healthCredit ?? '');
        setIsHealthCreditLoading(false);
        return;
      }
      if (!patient?.id) return;
      const { id } = patient;
      try {
        const query = GET_ONEVELORA_USER_AVAILABLE_HC;
        const variables = { patientId: id };
        const { data } = await client.query({ query, variables });
        // If another patient was selected during the query, this balance is dropped before it
        // reaches the screen or the caches.
        if (!isSelected(id)) return;
        const balance = data.getOneVeloraUser?.availableHC ?? 0;
        setHealthCredits(balance);
        persistHealthCredits(balance);
        await homeCache.set('healthCredits', balance);
      } catch (error) {
        void CommonBugFender('HomeScreen_fetchHealthCredits', error);
      } finally {
        // Checked here as well: a late answer about the patient before must not end the loading
        // state that forgetLastPatient began for the next one.
        if (isSelected(id)) setIsHealthCreditLoading(false);
      }
    },

    async loadHomeBanners() {
      try {
        const banners = await getUserBannersList(client, patient, banner_context.HOME, ['banner', 'card']);
        // Without a list the banners on screen stay. An error, by contrast, empties both lists
        // below.
        if (!banners) return;
        setBannerDataHome(banners);
        setBannerData(banners);
        await appGlobalCache.set('bannerData', banners);
        // Kept for a later start: bannerFirstImage itself is set only by restoreCachedHomeData.
        await homeCache.set('bannerFirstImage', banners[0]);
      } catch {
        setBannerDataHome([]);
        setBannerData([]);
      }
    },

    async loadActiveAppointmentCount() {
      if (!patient) return;
      const { id } = patient;
      // A failure is not caught here but goes to the caller; usePatientLoads runs this through
      // useLoad.
      const counts = await fetchAppointmentCounts(client, id);
      if (!isSelected(id)) return;
      const count = counts?.activeConsultsCount ?? 0;
      setActiveAppointmentCount(String(count));
      await appGlobalCache.set('appointmentCount', JSON.stringify(count));
    },

    loadReferralBannerFlag() {
      const name = AppConfig.APP_ENV === AppEnv.PROD ? 'Referrer_Banner' : 'QA_Referrer_Banner';
      setIsReferralBannerShown(remote.switch(name) ?? false);
    },

    /** Deletes the values that were kept for the patient who was selected before. */
    async forgetLastPatient() {
      // The screen is reset before the first await, so the old values vanish at once. Callers wait
      // for the removals, since one that ran late could delete a balance just kept for the new
      // patient.
      setActiveAppointmentCount('0');
      setHealthCredits('');
      setIsHealthCreditLoading(true);
      await Promise.all([
        storage.remove(HEALTH_CREDITS),
        homeCache.remove('healthCredits'),
        appGlobalCache.remove('appointmentCount'),
      ]);
    },
  };
}
