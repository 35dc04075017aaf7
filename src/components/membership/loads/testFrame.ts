import { settings } from '@/config/settings';
import type { VeloraClient } from '@/graphql/client/client';
import {
  API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
  API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
} from '@/graphql/documents/membership/membership';

/** For tests: the code that was mailed last to somebody's work address. */
export async function mailedCode(mobile: string) {
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const sent = (await outbox.json()) as { channel: string; text: string }[];
  const mail = sent.findLast(({ channel }) => channel === 'email');
  return /\b\d{6}\b/.exec(mail?.text ?? '')?.[0] ?? '';
}

/** For tests: gives somebody the plan of an employer, as their work address and its code would. */
export async function joinEmployer(client: VeloraClient, mobile: string) {
  const who = { email: 'asha@example.com', mobile_number: mobile };
  await client.mutate({
    mutation: API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
    variables: who,
  });
  await client.mutate({
    mutation: API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
    variables: { ...who, otp: await mailedCode(mobile), login_type: 'EMAIL' },
  });
}
