import { useNavigation } from '@react-navigation/native';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { AppRoutes } from '@/app/routes';
import { useClient } from '@/graphql/client/context';
import { GET_CAMPAIGN_ID_FOR_REFERRER, GET_REWARD_ID } from '@/graphql/documents/account/referral';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { setCampaignId, setCampaignName, setRewardId } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import type { HomeNavigation } from '../types';

const fetchPolicy = 'no-cache';

/** Opens the page with the user's own referral link, once the campaign of today is known. */
export function useReferral(screenName: string) {
  const navigation = useNavigation<HomeNavigation>();
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();

  function report() {
    const { 'Orvana Membership Added': added } = pharmacyOrvanaAttributesSelector(store.getState());
    postCleverTapEvent(CleverTapEventName.REFERRAL_HOMEPAGE_BANNER_CLICKED, {
      'Patient name': nameOf(patient),
      'Patient UHID': patient?.uhid,
      Relation: patient?.relation,
      'Patient age': getAge(patient?.dateOfBirth),
      'Patient gender': patient?.gender,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      User_Type: getUserType(allCurrentPatients),
      'Orvana Member': getCleverTapOrvanaMemberValues(added),
      'Nav src': screenName,
    });
  }

  return async function openReferral() {
    report();
    try {
      const { getCampaignInfo: campaign } = (
        await client.query({ query: GET_CAMPAIGN_ID_FOR_REFERRER, variables: {}, fetchPolicy })
      ).data;
      const { getRewardInfoByRewardType: reward } = (
        await client.query({ query: GET_REWARD_ID, variables: { reward: 'HC' }, fetchPolicy })
      ).data;
      if (campaign?.id) {
        store.dispatch(setCampaignId(campaign.id));
        store.dispatch(setCampaignName(campaign.campaignType ?? ''));
      }
      if (reward?.id) store.dispatch(setRewardId(reward.id));
      navigation.navigate(AppRoutes.ShareReferLink, { comingFrom: screenName });
    } catch {
      // Without the campaign there is no link to share; the banner stays and can be tapped again.
    }
  };
}
