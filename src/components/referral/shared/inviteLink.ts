import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { attribution } from '@/platform/attribution';
import { loadCampaign } from '@/store/referralProgram/campaign';
import { setReferrerLink } from '@/store/referralProgram/slice';
import { store } from '@/store/store';

const slice = () => store.getState().referralProgram;

async function generate(client: VeloraClient, referrerId: string) {
  // The screens that lead here load the campaign; a user who came by a link has passed none of them.
  if (!slice().campaignId || !slice().rewardId) await loadCampaign(client);
  const { campaignId, campaignName, rewardId } = slice();
  if (!campaignId || !rewardId) throw new Error('There is no campaign that a link could stand for');
  return attribution.generateInviteLink({
    template: '775G',
    channel: 'gmail',
    campaign: campaignName,
    customerId: referrerId,
    subParameter: 'AppReferral',
    values: { rewardId, linkToUse: 'ForReferrarInstall', referrerId, campaignId },
  });
}

/** Makes the link that credits the user for whoever signs up by it. The other pages find it in the store. */
export async function makeInviteLink(client: VeloraClient, referrerId: string) {
  const link = await inTime(generate(client, referrerId), 'Making the referral link');
  store.dispatch(setReferrerLink(link));
}

export const knownInviteLink = () => slice().referrerLink;
