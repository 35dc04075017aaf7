/*
 * Loads what surrounds the items on the cart page: section order, membership plans, savings, the
 * kind of pharmacy user and the texts for reminders. The loads run independently, and the values
 * returned have a fallback where one is needed, so the page can draw before they answer or if they
 * fail. Some answers come back as return values, while others go to the store or to the app's
 * common data, where further components read them.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { getComponentSequence, getWhatsappReminderConfigurationFromCDN } from '@/api/staticFiles';
import { AppConfig } from '@/config/AppConfig';
import { fetchOrvanaSavings } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { GET_USER_PROFILE_TYPE } from '@/graphql/documents/account/segments';
import { plansOnSale } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { belongsToMember, pharmacyCartSelector, setWhatsappReminderConfig } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

/** What the sections of the cart show besides the cart. Each section can do without. */
export function useCartExtras() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const { pharmacyUserType, setPharmacyUserType } = useAppCommonData();
  const { whatsappReminderSettings, whatsappReminderConfig } = useSelector(pharmacyCartSelector);
  const isMembers = useSelector(belongsToMember);

  // An effect event sees the current client without being a dependency, so the products are asked
  // for on mount and not again when the client changes.
  const begin = useEffectEvent(() =>
    store.dispatch({ type: PharmacyActionTypes.LAST_MINUTE_BUYS, payload: { client } }),
  );
  useEffect(() => void begin(), []);

  // An order in the app's configuration wins and saves the request. If it is empty the published
  // one is fetched, and until that arrives there are no sections to draw.
  const usual = AppConfig.PHARMACY_CART_COMPONENT_ORDERING;
  const { answer: sections = usual } = useLoad('', async () => (await getComponentSequence()).data, {
    isWanted: !usual.length,
  });
  // Plans are loaded for those who could buy one; for a member's cart the list stays empty.
  const { answer: membershipPlans = [] } = useLoad(
    'CareSelectPlans_GetPlanDetailsByPlanId',
    () => plansOnSale(client),
    { isWanted: !isMembers },
  );
  const savings = useLoad(
    'PharmacyCart_fetchOrvanaSavingsApi',
    () => fetchOrvanaSavings(mobileNumber, client),
    { key: mobileNumber },
  );
  // Counts as 0 while loading and after a failure, so the offers can be drawn with a number.
  const orvanaSavings = savings.answer?.totalSavings ?? 0;

  // Who has not been to the pharmacy's home, which loads it too, would not be offered their credits.
  useLoad(
    '',
    async () => {
      // A missing profile becomes an empty text, so the setter receives a string in either case.
      const { data } = await client.query({ query: GET_USER_PROFILE_TYPE, variables: { mobileNumber } });
      return data.getUserProfileType?.profile ?? '';
    },
    { key: mobileNumber, isWanted: !pharmacyUserType, onAnswer: setPharmacyUserType },
  );

  const reminderTexts = useLoad('', async () => (await getWhatsappReminderConfigurationFromCDN()).data, {
    onAnswer: (texts) => store.dispatch(setWhatsappReminderConfig(texts)),
  });
  const { isFeatureEnabled, isUserDenied } = whatsappReminderSettings ?? {};
  // True when reminders are enabled, the user has not declined them and the store has no texts.
  const lacksTexts = Boolean(isFeatureEnabled && !isUserDenied && !whatsappReminderConfig);
  const loadTexts = useEffectEvent(() => reminderTexts.load());
  // Runs when the need arises, not on each render. If loading fails the flag stays true and the
  // effect does not run again, so there is no endless retry.
  useEffect(() => {
    if (lacksTexts) loadTexts();
  }, [lacksTexts]);

  return { sections, membershipPlans, orvanaSavings, pharmacyUserType };
}
