import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { fetchValidatedCoupons, type CouponCategory } from '@/api/coupons';
import { AppRoutes } from '@/common/routes';
import { couponContext } from '@/components/shared/offers/coupons/couponContext';
import { postCouponClickedEvent } from '@/helpers/analytics/cartEvents';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartAddress } from '../shared/useCartAddress';
import { useCartChange } from '../shared/useCartChange';
import { useCartPlace } from '../totals/useCartPlace';

/** The coupons that there are for the cart, and the ways to put one in and take it out. */
export function useCartCoupons(isOrvanaCart: boolean, setShowCouponImage: (isShown: boolean) => void) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { authToken } = useAuth();
  const { activeUserSubscriptions } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const address = useCartAddress();
  const { hasAddress } = useCartPlace();
  const change = useCartChange();
  const isOpening = useRef(false);

  const context = couponContext(cart, {
    patient,
    subscriptions: activeUserSubscriptions,
    pincode: cart.cartLocationDetails?.zipcode || address?.zipcode || '',
  });
  // While the coupons of a changed cart load the former ones stay, so that the page does not move under a finger.
  const [validatedCoupons, setValidatedCoupons] = useState<CouponCategory[]>([]);
  useLoad(
    'fetchingValidatedCoupons',
    async () => (await fetchValidatedCoupons(context, authToken)).data.response ?? [],
    {
      key: cart.serverCartItems?.length ? JSON.stringify(context) : '',
      // Coupons run out, and new ones come: each answer about the cart asks for them anew.
      params: cart.serverCartItems ?? undefined,
      onAnswer: setValidatedCoupons,
      onFailure: () => setValidatedCoupons([]),
    },
  );

  /** Without a coupon the membership's benefits apply again. */
  const remove = () =>
    change('COUPON_REMOVED_FROM_CART', { coupon: '', subscription: { subscriptionApplied: isOrvanaCart } });

  return {
    validatedCoupons,
    remove: () => void remove(),
    /** Opens the list, which would take a coupon that is still in the cart for the one that was chosen on it. */
    async choose() {
      if (!hasAddress || isOpening.current) return;
      isOpening.current = true;
      postCouponClickedEvent();
      const isRemoved = await remove();
      isOpening.current = false;
      if (!isRemoved || !navigation.isFocused()) return;
      navigation.navigate(AppRoutes.ViewCouponsList, { setShowCouponImage, validatedCoupons });
    },
  };
}
