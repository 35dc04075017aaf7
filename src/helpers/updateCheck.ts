import { AppConfig } from '@/config/AppConfig';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { fetchAndActivate } from '@/platform/remoteSettings';
import { remote } from './remoteConfig';

/** Has the store offer its update, where the operator has switched that on. Without a network nothing happens. */
export async function checkSoftHardUpgrade() {
  const { active, staleDays } = AppConfig.SOFT_HARD_UPGRADE_KEY;
  try {
    await fetchAndActivate();
    if (remote.switch(active)) InAppUpdate.checkUpdate(Number(remote.text(staleDays)) || 0);
  } catch {
    // The next start asks again.
  }
}
