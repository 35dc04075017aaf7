/*
 * Runs the coupon page of the lab test checkout: it loads the coupon list, judges the coupon that
 * is tapped or typed, and writes the outcome to the diagnostics cart. A choice enters through the
 * picker, which calls apply. A valid verdict puts the coupon in the cart and leaves the page; any
 * other verdict takes the coupon off the cart and hands the reason back through refuse. One
 * question, built from the route's items and pincode, feeds both the list and the check, so both
 * concern the same booking.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useCouponList } from '@/components/shared/offers/coupons/useCouponList';
import {
  useCouponPicker,
  type CouponChoice,
  type CouponPicker,
} from '@/components/shared/offers/coupons/useCouponPicker';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { diagnosticsCoupons } from '@/config/strings/labTestCart';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonLogEvent } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { ItemGroup } from '../review/types';
import { putCoupon, removeCoupon } from './cartCoupon';
import { useCouponEvents } from './events';
import { contextOf, discountOf, judgeCoupon } from './judge';
import { useCouponQuestion } from './useCouponQuestion';

export type CouponScreenParams = {
  /** The booked items, grouped by the patients who share them. */
  lineItemWithQuantity?: ItemGroup[];
  /** Where the samples are collected. */
  pincode?: number;
  toPayPrice?: number;
};

export function useCouponScreen() {
  const { lineItemWithQuantity = [], pincode } = (useRoute().params ?? {}) as CouponScreenParams;
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const { authToken } = useAuth();
  const { setLoading } = useUIElements();
  const question = useCouponQuestion(lineItemWithQuantity, pincode);
  const events = useCouponEvents();
  const checks = useNewestWins();
  // A ref changes at once, while isChecking changes only with the next render, so this is the one
  // that can stop a second call made in between.
  const isRunning = useRef(false);
  const [isChecking, setIsChecking] = useState(false);
  // Turns a list that did not come into an empty one; without it categories would stay undefined
  // and the loader would never go.
  const [hasNoList, setHasNoList] = useState(false);

  // Goes back only while this page has focus, so a verdict that comes after the user has moved on
  // does not pop some other page.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  useBackPress(useIsFocused(), close);

  const loaded = useCouponList({ ...contextOf(question), type: 'diag' }, () => setHasNoList(true));
  const tellList = useEffectEvent((list: typeof loaded) => {
    if (list?.length) events.listViewed(list);
  });
  // The effect event reads the newest events without being a dependency, so a list is reported
  // when it changes and not on each render.
  useEffect(() => tellList(loaded), [loaded]);
  const categories = loaded ?? (hasNoList ? [] : undefined);
  const isLoading = !categories;
  // The cleanup takes the loader away both when the list arrives and when the page is left before
  // that.
  useEffect(() => {
    if (!isLoading) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isLoading, setLoading]);

  const descriptionOf = (code: string) =>
    categories?.flatMap(({ couponDescList }) => couponDescList ?? []).find(({ coupon }) => coupon === code)
      ?.message ?? '';

  function apply({ code, isTyped }: CouponChoice, refuse: CouponPicker['refuse']) {
    // A second tap may come before the loader covers the page.
    if (isRunning.current) return;
    isRunning.current = true;
    setIsChecking(true);
    const attempt = { code, isTyped, description: isTyped ? '' : descriptionOf(code) };
    cart.setCouponAppliedFromList(!isTyped);
    if (!isTyped) cart.setCouponDescription(attempt.description);
    const issue = 'validateAppliedCoupon_CouponScreen';
    const tellAsked = () => void CommonLogEvent('CouponScreen', 'Select coupon');
    checks.run(() => judgeCoupon(code, question, authToken, issue, tellAsked), {
      onAnswer(verdict) {
        isRunning.current = false;
        setIsChecking(false);
        if (verdict.kind === 'valid') {
          putCoupon(verdict.coupon, question.isMember, cart);
          events.accepted(attempt, discountOf(verdict.coupon));
          return close();
        }
        const { invalidCouponCode, unableToValidate } = diagnosticsCoupons;
        // An empty reason or message falls back to the standard text as well, because || passes
        // over empty strings.
        const reason =
          verdict.kind === 'refused'
            ? verdict.reason || invalidCouponCode
            : verdict.message || unableToValidate;
        removeCoupon(cart);
        // In the list only the service's own word on the coupon stands beside it.
        refuse(code, reason, verdict.kind === 'refused' ? reason : '');
        events.refused(attempt, reason);
      },
    });
  }
  const picker = useCouponPicker(apply);

  return { picker, categories, isChecking, close };
}
