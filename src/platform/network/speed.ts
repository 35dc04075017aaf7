import { inTime } from '@/common/inTime';
import { settings } from '@/config/settings';

/** A network that needs longer for a kilobyte carries no picture of a call. */
const SLOW = 1_950;

/** Whether the network is too slow for a call, or gone. */
export async function isTooSlowForCalls() {
  const address = `${settings.hosts.videoEvents}/probe.svg?nnn=${Date.now()}`;
  const load = async () => (await fetch(address, { cache: 'no-store' })).text();
  return inTime(load(), 'The probe of the network', SLOW).then(
    () => false,
    () => true,
  );
}
