import { StorageKeys } from '@/common/storageKeys';
import { navigateBannerCTAActions, type BannerAction } from '@/helpers/home/bannerActions';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';

/** Opens what a banner, an offer or a link of the operator leads to; for members that may be another page. */
export async function followBanner(action: BannerAction) {
  const isOrvanaMember = await storage.get(StorageKeys.isOrvanaMember).catch(() => null);
  const { isOrvanaMembershipExpired } = store.getState().orvanaMembership;
  navigateBannerCTAActions(action, { isOrvanaMember, isOrvanaMembershipExpired });
}
