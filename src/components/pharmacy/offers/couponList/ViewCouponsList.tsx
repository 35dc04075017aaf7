/*
 * Joins the cart's coupon logic to the shared coupon page; the page's back control and
 * useBackPress both use the same close.
 */
import { useIsFocused } from '@react-navigation/native';
import { CouponPage } from '@/components/shared/offers/coupons/CouponPage';
import { useBackPress } from '@/components/ui/useBackPress';
import { useViewCouponsList } from './useViewCouponsList';

export function ViewCouponsList() {
  const { picker, categories, isBusy, close } = useViewCouponsList();
  useBackPress(useIsFocused(), close);
  return <CouponPage picker={picker} categories={categories} isBusy={isBusy} onBack={close} />;
}
