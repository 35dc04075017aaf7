/*
 * Chooses between the coupons for a consultation and those for a membership plan by the route's
 * params. For a consultation it joins a picker, which holds what the user chose, with a list
 * fetched for the cart, and shows both on one page. A choice goes to the callback in the params:
 * if that resolves the page closes, if it rejects the reason is shown beside the code.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { CouponPage } from '@/components/shared/offers/coupons/CouponPage';
import { useCouponList } from '@/components/shared/offers/coupons/useCouponList';
import {
  useCouponPicker,
  type CouponChoice,
  type CouponPicker,
} from '@/components/shared/offers/coupons/useCouponPicker';
import { useBackPress } from '@/components/ui/useBackPress';
import { getPackageIds } from '@/helpers/coupons';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { MembershipCoupons } from './membership/MembershipCoupons';
import type { ConsultCartData, CouponRefusal } from './validate';

type ConsultCouponsProps = {
  movedFrom: 'consult';
  /** The applied code. */
  coupon: string;
  consultCartData: ConsultCartData;
  /** Applies a code, or rejects with the reason why it does not apply. */
  onApplyCoupon: (code: string) => Promise<unknown>;
  /**
   * Called only after the code was accepted, with "Manual Entry" or "List option".
   */
  couponCodeSelectedFrom: (source: string) => void;
};

export type ViewCouponsParams = ConsultCouponsProps | { movedFrom: 'subscription'; coupon?: string };

/** The coupons for a consultation or a plan of the membership. */
export function ViewCoupons() {
  // The route may be opened without params; that leads to the membership's coupons with no initial
  // code.
  const { params } = useRoute<RouteProp<{ ViewCoupons: ViewCouponsParams | undefined }>>();
  return params?.movedFrom === 'consult' ? (
    <ConsultCoupons {...params} />
  ) : (
    <MembershipCoupons coupon={params?.coupon} />
  );
}

/** The coupons for a consultation. The checkout, which lies below, decides whether one applies. */
function ConsultCoupons(params: ConsultCouponsProps) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { activeUserSubscriptions } = useAppCommonData();
  const { cartSubscriptionDetails } = useSelector(pharmacyCartSelector);
  const plan = useSelector(orvanaMembershipSelector).consultationPlan;
  const [isBusy, setIsBusy] = useState(false);
  // Applying takes time, and the user may have left by the time it ends. Without the focus check,
  // goBack would then close another screen.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // Busy is set before the call and cleared in the finally, so a refusal leaves the page usable
  // for another code.
  async function apply({ code, isTyped }: CouponChoice, refuse: CouponPicker['refuse']) {
    setIsBusy(true);
    try {
      await params.onApplyCoupon(code);
      params.couponCodeSelectedFrom(isTyped ? 'Manual Entry' : 'List option');
      close();
    } catch (error) {
      // The rejection is taken to be a CouponRefusal, and its message is what the picker gets to
      // show.
      refuse(code, (error as CouponRefusal).message);
    } finally {
      setIsBusy(false);
    }
  }

  const picker = useCouponPicker((choice, refuse) => void apply(choice, refuse), {
    initialCode: params.coupon,
    isForgiving: true,
  });
  // The checkout's cart data is spread first, so the fields named below win over any of the same
  // name. With a plan whose subPlanId is orvana-3, subscriptionType becomes VELORA:orvana-3;
  // without a plan it is undefined.
  const context = {
    ...params.consultCartData,
    packageIds: getPackageIds(activeUserSubscriptions, cartSubscriptionDetails),
    mobile: patient?.mobileNumber ?? '',
    email: patient?.emailAddress ?? '',
    type: 'Consult',
    subscriptionType: plan?.subPlanId ? `VELORA:${plan.subPlanId}` : undefined,
  };
  const categories = useCouponList(context, close);
  // The device's back press takes the same guarded way out, and only while this page has the
  // focus.
  useBackPress(useIsFocused(), close);
  return <CouponPage picker={picker} categories={categories} isBusy={isBusy} onBack={close} />;
}
