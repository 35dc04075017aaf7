import { Linking } from 'react-native';
import { StorageKeys } from '@/common/storageKeys';
import { AppConfig } from '@/config/AppConfig';
import { navigateBannerCTAActions } from '@/helpers/home/bannerActions';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';

const findHomeCtaConfig = (id: number) =>
  AppConfig.Configuration.HOME_CTA_CONFIG?.find((entry) => entry.id === id);

async function followAppLink(url: string) {
  const isOrvanaMember = await storage.get(StorageKeys.isOrvanaMember).catch(() => null);
  const { isOrvanaMembershipExpired } = store.getState().orvanaMembership;
  navigateBannerCTAActions({ url }, { isOrvanaMember, isOrvanaMembershipExpired });
}

/** Does what the operator set for a call to action of home, or else what it does by itself. */
export function getHomeCTAAction(id: number, fallback: () => void) {
  const link = findHomeCtaConfig(id)?.action_deeplink;
  if (link?.startsWith('vudovuderovozi://')) void followAppLink(link);
  else if (link && mayOpenAddress(link)) Linking.openURL(link).catch(fallback);
  else fallback();
}
