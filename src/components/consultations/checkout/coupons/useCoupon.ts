import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { fetchAutoApplyCoupon } from '@/api/coupons';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { showAlert } from '@/platform/alerts';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import type { AtCheckout } from '../parts/events';
import { couponApplied } from './events';
import { CouponRefusal, validateCoupon, type AppliedCoupon, type ConsultCartData } from './validate';

type CouponHost = {
  at: AtCheckout;
  cart: ConsultCartData;
  /** The membership plan that is bought along. */
  planId?: string;
  /** Called when the coupon service has accepted or refused a code. */
  onJudged: () => void;
  onFree: () => void;
};

/** The coupon of a consultation. It is checked again whenever the price or the plan changes. */
export function useCoupon({ at, cart, planId, onJudged, onFree }: CouponHost) {
  const { patient, params } = at;
  const { authToken } = useAuth();
  const { setLoading, showVelAlert } = useUIElements();
  const [applied, setApplied] = useState<AppliedCoupon>();
  const [selectedFrom, setSelectedFrom] = useState('');
  const [isArriving, setIsArriving] = useState(true);
  /** Counts the checks: a late answer to an earlier one changes nothing. */
  const newest = useRef(0);
  const [answers, setAnswers] = useState(0);
  const user = { mobile: patient?.mobileNumber ?? '', email: patient?.emailAddress ?? '' };

  /** Applies a code, or fails with the reason against it. */
  async function apply(coupon: string) {
    const own = ++newest.current;
    const validation = validateCoupon({ coupon, cart, token: authToken, ...user });
    const countAnswer = () => setAnswers((count) => count + 1);
    validation.then(countAnswer, ({ isUnanswered }: CouponRefusal) =>
      isUnanswered ? showVelAlert({ title: common.uhOh, description: common.tryAgainLater }) : countAnswer(),
    );
    const result = await validation;
    if (own === newest.current) {
      setApplied(result);
      if (result.discount >= result.fee) onFree();
    }
    return result;
  }

  function remove() {
    newest.current++;
    setApplied(undefined);
  }

  /** Checks the applied coupon again. One that is refused is taken off, and the user told; resolves with false then. */
  async function renew(): Promise<AppliedCoupon | undefined | false> {
    if (!applied) return undefined;
    const own = newest.current + 1;
    try {
      return await apply(applied.code);
    } catch (error) {
      if (own !== newest.current) return false;
      remove();
      showAlert(common.uhOh, (error as CouponRefusal).message);
      return false;
    }
  }

  async function underOverlay(check: () => Promise<unknown>) {
    setLoading(true);
    await check().finally(() => setLoading(false));
  }

  const arrive = useEffectEvent(async () => {
    const given = params.appliedOrvanaCouponCode;
    if (given) return apply(given).catch(() => {});
    return underOverlay(async () => {
      const coupon = await automaticCoupon({ ...user, packageIds: cart.packageIds });
      if (coupon) await apply(coupon).catch(() => {});
    });
  });
  useEffect(() => void arrive().finally(() => setIsArriving(false)), []);

  // By an effect: the page may have changed since the code was sent.
  const tellJudged = useEffectEvent(onJudged);
  useEffect(() => {
    if (answers) tellJudged();
  }, [answers]);

  const fee = cart.billAmount;
  const isOutdated = applied !== undefined && applied.fee !== fee;
  const checkedPlan = useRef(planId);
  const isFocused = useIsFocused();
  const renewOutdated = useEffectEvent(() => {
    // A plan that goes while the payment page lies above is being paid for.
    if (!isFocused) return;
    const isOtherPlan = checkedPlan.current !== planId;
    checkedPlan.current = planId;
    if (isOutdated || (applied && isOtherPlan)) void underOverlay(renew);
  });
  useEffect(() => renewOutdated(), [isOutdated, fee, planId, isFocused]);

  const code = applied?.code;
  const toldFrom = useRef('');
  const tellApplied = useEffectEvent(() => code && couponApplied(at, code, toldFrom.current));
  // Of a code from the list analytics hear twice: that it is applied, and then how it was chosen.
  useEffect(() => void tellApplied(), [code]);
  useEffect(() => {
    toldFrom.current = selectedFrom;
    void tellApplied();
  }, [selectedFrom]);

  return {
    applied,
    /** A coupon is being checked, so the price may still change. */
    isChecking: isArriving || isOutdated,
    remove,
    renew,
    setSelectedFrom,
    applyFromList: apply,
  };
}

/** The first automatic coupon. When that one is refused no other is tried. */
async function automaticCoupon(asked: { mobile: string; email: string; packageIds: string[] }) {
  const { packageIds, ...user } = asked;
  try {
    const request = fetchAutoApplyCoupon({ ...user, type: 'Consult', packageId: packageIds.join(',') });
    const { data } = await inTime(request, 'Asking for coupons');
    return data.errorCode ? undefined : data.response?.[0]?.coupon;
  } catch (error) {
    void CommonBugFender('fetchingUserSpecificCoupon', error);
    return undefined;
  }
}
