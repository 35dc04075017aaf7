/*
 * Judges coupon codes for the membership plan on sale and leaves an accepted one in the pharmacy
 * homepage slice. One context, built from the cart, the patient, the subscriptions and the plan,
 * feeds both the list of coupons and each check. The picker hands a code to `check`; the answer
 * then either goes into the store and closes the page, or returns to the picker through `refuse`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { validateConsultCoupon } from '@/api/coupons';
import { inTime } from '@/common/inTime';
import { couponContext } from '@/components/shared/offers/coupons/couponContext';
import { useCouponList } from '@/components/shared/offers/coupons/useCouponList';
import { useCouponPicker, type CouponPicker } from '@/components/shared/offers/coupons/useCouponPicker';
import { AppConfig } from '@/config/AppConfig';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector, planForSale } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pincodeOf, runningPlans } from './model';

const UNAVAILABLE = 'Sorry, unable to validate coupon right now.';

/** The coupons for the plan that the user is about to buy. The accepted one waits in the store. */
export function useMembershipCoupons(applied: string | undefined) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { authToken } = useAuth();
  const common = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const pharmacy = useSelector(pharmacyHomepageSelector);
  const membership = useSelector(orvanaMembershipSelector);
  const checks = useNewestWins();
  const [isBusy, setIsBusy] = useState(false);
  const plan = useSelector(planForSale);

  // The answer to a check can arrive after the user has left. Without the focus test `goBack`
  // would then take away whichever page lies on top.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // The plan's own fields stand after the spread, so they win over fields of the same name from
  // `couponContext`. With a plan whose `subPlanId` is 'orvana-12', `subscriptionType` becomes
  // 'VELORA:orvana-12'.
  const context = {
    ...couponContext(cart, {
      patient,
      subscriptions: common.activeUserSubscriptions,
      pincode: pincodeOf(cart, pharmacy),
    }),
    type: 'Subs',
    billAmount: plan?.currentSellingPrice,
    subscriptionType: `VELORA:${plan?.subPlanId}`,
  };

  function check(code: string, refuse: CouponPicker['refuse']) {
    void CommonLogEvent('ViewCoupons', 'Select coupon');
    setIsBusy(true);
    // `type` serves the list only and is taken out of the request for a check. `packageIds` is
    // added here instead, and is an empty list when no plan runs.
    const { type: _, ...asked } = context;
    const request = { ...asked, coupon: code, packageIds: runningPlans(common, pharmacy, membership) };
    checks.run(() => inTime(validateConsultCoupon(request, authToken), 'Validating a coupon'), {
      onAnswer({ data: { errorCode, errorMsg = '', response } }) {
        setIsBusy(false);
        // An error code outweighs `valid`, so such an answer is refused whatever its response
        // says, and it is also logged. A plain refusal is not logged.
        if (errorCode) {
          void CommonBugFender('validatingPharmaCoupon', errorMsg);
          refuse(code, errorMsg || UNAVAILABLE);
        } else if (response?.valid) {
          // A missing success message becomes '' before the coupon is stored.
          const coupon = { ...response, successMessage: response.successMessage ?? '' };
          store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(coupon));
          close();
        } else refuse(code, response?.reason || UNAVAILABLE);
      },
      onFailure(error) {
        setIsBusy(false);
        const address = `${AppConfig.Configuration.CONSULT_COUPON_BASE_URL}/validate`;
        postCTConsultAPIError(patient, 'view_coupons', address, error);
        void CommonBugFender('validatingPharmaCoupon', error);
        refuse(code, UNAVAILABLE);
      },
    });
  }

  return {
    picker: useCouponPicker(({ code }, refuse) => check(code, refuse), {
      initialCode: applied,
      isForgiving: true,
    }),
    categories: useCouponList(context, close),
    isBusy,
    close,
  };
}
