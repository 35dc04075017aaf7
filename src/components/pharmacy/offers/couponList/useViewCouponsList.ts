/*
 * Runs the coupon list of the medicine cart. A chosen code goes from the picker to useApplyCoupon,
 * whose returned verdict is dropped here; the outcome is read from cartCoupon in the store
 * instead. An accepted coupon is reported, announced to the opener and closes the list, while a
 * refused one goes back to the picker with its message.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import type { CouponCategory } from '@/api/coupons';
import { getPackageIds } from '@/helpers/coupons';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { couponJudged } from './events';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { useApplyCoupon } from './useApplyCoupon';
import { useCouponList } from '@/components/shared/offers/coupons/useCouponList';
import { useCouponPicker } from '@/components/shared/offers/coupons/useCouponPicker';

export type ViewCouponsListParams = {
  /** The coupons that the cart has loaded already. */
  validatedCoupons?: CouponCategory[];
  /** Called once a coupon is accepted. */
  setShowCouponImage?: (isShown: boolean) => void;
};

export function useViewCouponsList() {
  const { params } = useRoute<RouteProp<{ ViewCouponsList: ViewCouponsListParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { activeUserSubscriptions } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const { cartCoupon, cartSubscriptionDetails: subscription } = cart;

  // The focus check keeps a late or repeated call from popping some other screen after this one
  // has been left.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const context = {
    packageIds: getPackageIds(activeUserSubscriptions, subscription),
    mobile: patient?.mobileNumber ?? '',
    email: patient?.emailAddress ?? '',
    type: 'Pharmacy',
  };
  const categories = useCouponList(context, close, params?.validatedCoupons);
  const apply = useApplyCoupon();
  const picker = useCouponPicker(({ code, orvanaBenefits }) => void apply(code, orvanaBenefits));
  useCartMessage();

  // An effect event sees the latest cart, patient and picker without their being dependencies.
  // Were they dependencies, any change to the cart would report the same verdict again.
  const takeVerdict = useEffectEvent((verdict: typeof cartCoupon) => {
    if (verdict?.valid) {
      couponJudged(cart, true, patient?.id);
      params?.setShowCouponImage?.(true);
      close();
    } else if (verdict?.valid === false && verdict.message) {
      // Reached only with a message to show; a missing verdict, or a refusal without a message,
      // does nothing.
      couponJudged(cart, false, patient?.id);
      picker.refuse(verdict.coupon ?? '', verdict.message);
    }
  });
  // The comparison is by identity, so a new cartCoupon object is judged even if it carries the
  // same code.
  useEffect(() => takeVerdict(cartCoupon), [cartCoupon]);

  return { picker, categories, isBusy: cart.serverCartLoading, close };
}
