/*
 * Reports the referral behind a newly registered user, from the JSON text stored under
 * `app_referral_data`. The engagement login runs with or without a referral; the rest needs the
 * text, and the reports also need a device id. Any failure ends the work quietly, so the caller
 * need not await it.
 */
import dayjs from 'dayjs';
import type { Patient } from '@/providers/appCommonValues';
import { deviceType } from '@/graphql/thisDevice';
import { postAppsFlyerEvent } from '@/helpers/analytics/senders';
import { onCleverTapUserLogin, setRefereeFlagForNewRegisterUser } from '@/helpers/identities';
import { appVersion, systemVersion, uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import { triggerEvent } from '@/platform/referralInstall';
import { storage } from '@/platform/storage';

type Referral = Partial<
  Record<'af_referrer_customer_id' | 'campaign' | 'rewardId' | 'shortlink', string | null>
>;

/** Tells who brought a new user, when a referral link installed the application. */
export async function reportReferrer(profile: Patient) {
  try {
    const text = await storage.get('app_referral_data');
    // Set before the login below, and also set to false when no referral is stored.
    setRefereeFlagForNewRegisterUser(text !== null);
    await onCleverTapUserLogin(profile);
    const deviceId = await uniqueId();
    if (!text) return;
    // The text `null` parses to null and becomes an empty referral. Malformed text throws, which
    // skips the reports and the `referrerInstall` flag.
    const referral = (JSON.parse(text) ?? {}) as Referral;
    if (deviceId) {
      // Android only. `installOf` splits the number after its third character, so `+9112345` gives
      // `+91` and `12345`, and cuts a version such as `1.2.3-b4` to `1.2.3`.
      if (osName === 'android') triggerEvent(JSON.stringify(installOf(profile, referral, deviceId)));
      postAppsFlyerEvent('Registration_Referrer', {
        referrer_id: referral.af_referrer_customer_id,
        referee_id: profile.id,
        campaign_id: referral.campaign,
        reward_id: referral.rewardId,
        short_link: referral.shortlink,
        device_os: deviceType,
      });
    }
    // Also reached without a device id, when neither report was sent.
    await storage.set('referrerInstall', 'true');
  } catch {
    // Signing in does not depend on it.
  }
}

/** The service expects the members in this order. */
const installOf = ({ id, mobileNumber }: Patient, referral: Referral, deviceId: string) => ({
  user_id: id,
  referrer: referral.af_referrer_customer_id,
  phone_number: mobileNumber?.slice(3),
  country_code: mobileNumber?.slice(0, 3),
  email: '',
  device_type: 'ANDROID',
  unique_device_id: deviceId.trim(),
  os_version: systemVersion,
  app_version: /\d+\.\d+\.\d+/.exec(appVersion)?.[0] ?? '',
  appName: 'com.velora.patientapp',
  utm_source: '',
  referral_status: 'referral',
  referral_code: '',
  referral_code_mode: 'Link',
  event_log_time: dayjs().format(),
  event_name: 'ReferralEvent',
});
