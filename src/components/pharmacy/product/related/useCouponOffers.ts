import { fetchCouponsPDP } from '@/api/coupons';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { getPackageIds } from '@/helpers/coupons';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

/** The coupons that the user could take for a product. */
export function useCouponOffers(details: ProductDetails | undefined) {
  const sku = details?.sku ?? '';
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  const { activeUserSubscriptions } = useAppCommonData();
  const packageId = getPackageIds(activeUserSubscriptions).join(',');
  const { state, answer: offers = [] } = useLoad(
    'ProductDetails_fetchCouponData',
    async () => (await fetchCouponsPDP({ packageId, mobile, sku, type: 'Pharmacy' })).data.response ?? [],
    // The user's plans may be known only after the product.
    { key: sku && `${sku} ${mobile} ${packageId}`, params: details, isAwaited: true },
  );
  return { offers, isLoading: sku !== '' && state === 'loading' };
}
