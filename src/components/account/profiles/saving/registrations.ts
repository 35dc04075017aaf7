import type { VeloraClient } from '@/graphql/client/client';
import { getDeviceTokenCount } from '@/graphql/calls/account';
import { uniqueId } from '@/platform/device';

/** Whether a referral can still be rewarded on this device: it has registered nobody, or one person. */
export async function canBeReferred(client: VeloraClient) {
  const { data: answer } = await getDeviceTokenCount(client, (await uniqueId()).trim());
  const count = answer.data.getDeviceCodeCount?.deviceCount;
  return Number.parseInt(String(count), 10) < 2;
}
