import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { getComponentSequence, getWhatsappReminderConfigurationFromCDN } from '@/api/staticFiles';
import { AppConfig } from '@/config/AppConfig';
import { fetchOrvanaSavings } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { GET_USER_PROFILE_TYPE } from '@/graphql/documents/account/segments';
import { useNewestWins } from '@/helpers/newestWins';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyCartSelector, setWhatsappReminderConfig } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

/** What the cart's sections want to know besides the cart. Each of them does without. */
export function useCartExtras() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const { pharmacyUserType, setPharmacyUserType } = useAppCommonData();
  const { cartSubscriptionDetails, whatsappReminderSettings, whatsappReminderConfig } =
    useSelector(pharmacyCartSelector);
  const [sections, setSections] = useState(AppConfig.PHARMACY_CART_COMPONENT_ORDERING);
  const [membershipPlans, setMembershipPlans] = useState<MembershipPlan[]>([]);
  const [orvanaSavings, setOrvanaSavings] = useState(0);
  const plans = useNewestWins();
  const savings = useNewestWins();
  const userTypes = useNewestWins();

  const loadForEverybody = useEffectEvent(() => {
    tagScreenForUxCam('Pharmacy Cart');
    if (!cartSubscriptionDetails?.userSubscriptionId)
      plans.run(() => plansOnSale(client), {
        onAnswer: setMembershipPlans,
        onFailure: (error) => void CommonBugFender('CareSelectPlans_GetPlanDetailsByPlanId', error),
      });
    store.dispatch({ type: PharmacyActionTypes.LAST_MINUTE_BUYS, payload: { client } });
    if (!sections.length)
      void getComponentSequence()
        .then(({ data }) => data.length && setSections(data))
        .catch(() => {});
  });
  useEffect(() => loadForEverybody(), []);

  const loadForUser = useEffectEvent(() => {
    savings.run(() => fetchOrvanaSavings(mobileNumber, client), {
      onAnswer: (answer) => setOrvanaSavings(answer?.totalSavings ?? 0),
    });
    if (pharmacyUserType) return;
    userTypes.run(
      () =>
        client.query({
          query: GET_USER_PROFILE_TYPE,
          variables: { mobileNumber },
          fetchPolicy: 'cache-first',
        }),
      {
        onAnswer: ({ data }) => setPharmacyUserType(data.getUserProfileType?.profile ?? ''),
        onFailure: (error) => void CommonBugFender('PharmacyCart_getUserProfileType', error),
      },
    );
  });
  useEffect(() => {
    if (mobileNumber) loadForUser();
  }, [mobileNumber]);

  const { isFeatureEnabled, isUserDenied } = whatsappReminderSettings ?? {};
  const wantsReminderTexts = !whatsappReminderConfig && isFeatureEnabled && !isUserDenied;
  useEffect(() => {
    if (!wantsReminderTexts) return;
    void getWhatsappReminderConfigurationFromCDN()
      .then(({ data }) => store.dispatch(setWhatsappReminderConfig(data)))
      // The usual texts stand in for it.
      .catch(() => {});
  }, [wantsReminderTexts]);

  return { sections, membershipPlans, orvanaSavings, pharmacyUserType };
}
