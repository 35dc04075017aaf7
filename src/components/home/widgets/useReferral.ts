import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { GET_CAMPAIGN_ID_FOR_REFERRER, GET_REWARD_ID } from '@/graphql/documents/account/referral';
import { setCampaignId, setCampaignName, setRewardId } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { useHomeEvents } from '../events';
import type { HomeNavigation } from '../types';

const fetchPolicy = 'no-cache';

/** Opens the page with the user's own referral link, once the campaign of today is known. */
export function useReferral(screenName: string) {
  const navigation = useNavigation<HomeNavigation>();
  const client = useClient();
  const { postReferralBannerClicked } = useHomeEvents();

  return async function openReferral() {
    postReferralBannerClicked(screenName);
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
