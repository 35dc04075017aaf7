import { useIsFocused } from '@react-navigation/native';
import { CouponPage } from '@/components/shared/offers/coupons/CouponPage';
import { useBackPress } from '@/components/ui/useBackPress';
import { useMembershipCoupons } from './useMembershipCoupons';

/** The coupons for a plan of the membership. `coupon` is the applied code. */
export function MembershipCoupons({ coupon }: { coupon?: string }) {
  const { picker, categories, isBusy, close } = useMembershipCoupons(coupon);
  useBackPress(useIsFocused(), close);
  return <CouponPage picker={picker} categories={categories} isBusy={isBusy} onBack={close} />;
}
