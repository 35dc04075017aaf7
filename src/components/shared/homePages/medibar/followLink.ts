import { Linking } from 'react-native';
import { StorageKeys } from '@/common/storageKeys';
import { navigateBannerCTAActions, type BannerAction } from '@/helpers/home/bannerActions';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { isOwnLink } from './model';

/** Some links lead members elsewhere than others. */
export async function followBanner(action: BannerAction) {
  const isOrvanaMember = await storage.get(StorageKeys.isOrvanaMember).catch(() => null);
  const { isOrvanaMembershipExpired } = store.getState().orvanaMembership;
  navigateBannerCTAActions(action, { isOrvanaMember, isOrvanaMembershipExpired });
}

/** Opens what a link of the operator leads to, in the application or outside of it. */
export async function followLink(link: string) {
  if (isOwnLink(link)) await followBanner({ url: link });
  else if (mayOpenAddress(link)) await Linking.openURL(link).catch(() => {});
}
