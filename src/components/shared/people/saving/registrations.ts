import type { VeloraClient } from '@/graphql/client/client';
import { getDeviceTokenCount } from '@/graphql/calls/account';
import { uniqueId } from '@/platform/device';

/** Names the device to the back end. Nobody is kept from signing up because it has no name. */
export const deviceCode = () =>
  uniqueId()
    .then((id) => id.trim())
    .catch(() => '');

/** Whether a referral can still be rewarded on this device: it has registered nobody, or one person. */
export async function canBeReferred(client: VeloraClient) {
  const { data: answer } = await getDeviceTokenCount(client, await deviceCode());
  const count = answer.data.getDeviceCodeCount?.deviceCount;
  return Number.parseInt(String(count), 10) < 2;
}
