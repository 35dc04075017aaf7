import { fetchCouponsPDP } from '@/api/coupons';
import { getPackageIds } from '@/helpers/coupons';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { useKeyedLoad } from './useKeyedLoad';

type Subscriptions = Parameters<typeof getPackageIds>[0];

/** The coupons that the user could take for a product. */
export function useCouponOffers(sku: string) {
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  const { activeUserSubscriptions } = useAppCommonData();
  const packageId = getPackageIds(activeUserSubscriptions as Subscriptions).join(',');
  const { value, isLoading } = useKeyedLoad(
    // Which plans the user has may be known later than the product.
    sku && `${sku} ${mobile} ${packageId}`,
    async () => (await fetchCouponsPDP({ packageId, mobile, sku, type: 'Pharmacy' })).data.response ?? [],
    (error) => void CommonBugFender('ProductDetails_fetchCouponData', error),
  );
  return { offers: value ?? [], isLoading };
}
