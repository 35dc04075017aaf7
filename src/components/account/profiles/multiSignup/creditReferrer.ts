/*
 * Reads the referral data kept in storage and, if there is any, records it with the back end and
 * sends an analytics event. The stored text is then removed, so a later call finds nothing to
 * credit, and a flag notes the referred installation. Errors end here and do not reach the caller.
 */
import dayjs from 'dayjs';
import type { VeloraClient } from '@/graphql/client/client';
import { INSERT_REFEREE_DATA_TO_REFERRER } from '@/graphql/documents/account/referral';
import { deviceType } from '@/graphql/thisDevice';
import { postAppsFlyerEvent } from '@/helpers/analytics/senders';
import { setRefereeFlagForNewRegisterUser } from '@/helpers/identities';
import { storage } from '@/platform/storage';

/** What the attribution service told of the link that brought the installation. */
type Referral = Partial<
  Record<'af_referrer_customer_id' | 'campaign' | 'rewardId' | 'shortlink' | 'installTime', string | null>
>;

const EVENT = 'Registration_Referrer';

/**
 * Keeps what stands before the first space, which drops the time of day. The fallback to today
 * uses || because an empty text splits into '' and not undefined.
 */
const installDay = (installTime?: string | null) => installTime?.split(' ')[0] || dayjs().format('YYYY-M-D');

/** Credits whoever referred a new user. Confirming a profile does not depend on it. */
export async function creditReferrer(client: VeloraClient, refereeId: string) {
  try {
    const text = await storage.get('app_referral_data');
    // Set before the return, so that a user without a referral is marked as such too.
    setRefereeFlagForNewRegisterUser(Boolean(text));
    if (!text) return;
    // Text that is not valid JSON throws here and goes to the catch, before anything is sent or
    // removed.
    const referral = JSON.parse(text) as Referral;
    // Needs its own catch: it is not awaited, so the surrounding try would not see its rejection.
    void recordReferral(client, refereeId, referral).catch(() => {});
    postAppsFlyerEvent(EVENT, {
      referrer_id: referral.af_referrer_customer_id,
      referee_id: refereeId,
      campaign_id: referral.campaign,
      reward_id: referral.rewardId,
      short_link: referral.shortlink,
      device_os: deviceType,
    });
    await storage.remove('app_referral_data');
    await storage.set('referrerInstall', 'true');
  } catch {
    // The profile is confirmed all the same.
  }
}

/**
 * Details missing from the referral are sent as empty strings, not as null.
 */
async function recordReferral(client: VeloraClient, refereeId: string, referral: Referral) {
  const { data } = await client.mutate({
    mutation: INSERT_REFEREE_DATA_TO_REFERRER,
    variables: {
      referralDataInput: {
        refereeId,
        referrerId: referral.af_referrer_customer_id ?? '',
        rewardId: referral.rewardId ?? '',
        campaignId: referral.campaign ?? '',
        deviceOS: deviceType,
        installTime: installDay(referral.installTime),
        eventName: EVENT,
        shortLink: referral.shortlink ?? '',
      },
    },
  });
  // The answer may hold no record or no status, and then nothing is stored.
  const status = data.addReferralRecord?.rewardStatus;
  if (status) await storage.set('RefereeStatus', status);
}
