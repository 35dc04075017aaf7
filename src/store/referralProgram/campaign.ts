/*
 * Asks the server for the campaign and then for the reward, and stores each only if it has an id;
 * a missing one leaves the earlier value in place.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { GET_CAMPAIGN_ID_FOR_REFERRER, GET_REWARD_ID } from '@/graphql/documents/account/referral';
import { store } from '../store';
import { setCampaignId, setCampaignName, setRewardId } from './slice';

/** Finds out which campaign and reward the user's referral link stands for today. */
export async function loadCampaign(client: VeloraClient) {
  const { data: campaigns } = await client.query({ query: GET_CAMPAIGN_ID_FOR_REFERRER });
  // Both answers are in before the first dispatch, so if either query rejects nothing is stored.
  const { data: rewards } = await client.query({ query: GET_REWARD_ID, variables: { reward: 'HC' } });
  const campaign = campaigns.getCampaignInfo;
  const rewardId = rewards.getRewardInfoByRewardType?.id;
  if (campaign?.id) {
    store.dispatch(setCampaignId(campaign.id));
    store.dispatch(setCampaignName(campaign.campaignType ?? ''));
  }
  if (rewardId) store.dispatch(setRewardId(rewardId));
}
