/*
 * Gathers what the cart page shows and does. Plan and coupon come from the store, `saleOf` joins
 * them into a sale, and `proceed` hands that sale to `usePurchase`. The coupon is dropped when the
 * page unmounts, so it does not outlive this visit.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { saleOf } from '@/components/shared/plans/purchase/model';
import { useBackPress } from '@/components/ui/useBackPress';
import { AppConfig } from '@/config/AppConfig';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { navigateToHome } from '@/helpers/navigation';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAllCurrentPatients } from '@/providers/patients';
import { orvanaMembershipSelector, planForSale } from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { goesToPay } from './events';
import { usePurchase } from './usePurchase';

/** `action` is "PAY" where a page about the membership asked to pay at once. */
export type SubscriptionCartParams = { orvanaEventSource?: string; action?: string };
type Route = RouteProp<{ SubscriptionCart: SubscriptionCartParams | undefined }>;

const removeCoupon = () => void store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));

export function useSubscriptionCart() {
  const navigation = useNavigation<Navigation>();
  const { orvanaEventSource, action } = useRoute<Route>().params ?? {};
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { orvanaPlanSelected, orvanaPlanValidity: validity } = useSelector(orvanaMembershipSelector);
  const plan = useSelector(planForSale);
  const coupon = useSelector(pharmacyHomepageSelector).subscriptionCoupon;
  const kit = usePaymentKit(AppConfig.Configuration.merchantId);
  // The callback runs just before the payment methods open, so an order that is already paid or
  // costs nothing does not reach it.
  const buy = usePurchase(kit.customerId, () =>
    goesToPay({ patient, family, validity }, orvanaEventSource, orvanaPlanSelected),
  );
  // Worked out on each render, so a changed plan or coupon changes the sale too. Without a plan
  // there is no sale.
  const sale = plan && saleOf(plan, coupon);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.orvanaCartPage), []);

  // Also after a swipe or a link: the coupon is for this purchase.
  useEffect(() => removeCoupon, []);

  // With "PAY" the way out is home, even where there is a page to go back to.
  function leave() {
    if (action === 'PAY' || !navigation.canGoBack()) navigateToHome();
    else navigation.goBack();
  }
  // The cart can stay mounted under a page opened from it, so it handles the back press only while
  // it has the focus.
  useBackPress(useIsFocused(), leave);

  return {
    sale,
    isReady: kit.isReady,
    leave,
    openCoupons: () =>
      navigation.navigate(AppRoutes.ViewCoupons, { movedFrom: 'subscription', coupon: coupon?.coupon }),
    removeCoupon,
    // Does nothing until there is a sale.
    proceed: () => sale && void buy(sale),
  };
}
