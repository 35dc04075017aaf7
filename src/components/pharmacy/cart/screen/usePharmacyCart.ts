/*
 * Joins the separate concerns of the cart page into the one object that the page and its sections
 * share. Reading the cart, extras, coupons, ordering and addresses each have their own hook; this
 * one connects them, passing the celebration's setter to the coupons and the addresses to the
 * messages. It also holds the flags of the overlays and decides where Back leads. Data comes from
 * the store through those hooks, and changes go back through the functions returned.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { goTo } from '@/helpers/goTo';
import { navigateToHome } from '@/helpers/navigation';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { isMemberCart, pharmacyCartSelector, setConsultProfile } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartAddresses } from '../shared/useCartAddresses';
import { useCartMessage } from '../shared/useCartMessage';
import { useOrdering } from '../shared/useOrdering';
import { useCartCoupons } from './useCartCoupons';
import { useCartExtras } from './useCartExtras';
import { useCartFetch } from './useCartFetch';
import { useFlash } from './useFlash';

export type PharmacyCartParams = {
  /** The way back leads to the orders. */
  isFromReorder?: boolean | string;
  /** A refill reminder that the user followed: the back end puts its medicines into the cart. */
  reminderId?: string;
};

export function usePharmacyCart() {
  const { params } = useRoute<RouteProp<{ PharmacyCart: PharmacyCartParams | undefined }>>();
  const navigation = useNavigation<StackNavigation>();
  const { serverCartItems, consultProfile } = useSelector(pharmacyCartSelector);
  // Stays open until it is closed, unlike the two flags from useFlash below.
  const [showMembershipPlans, setShowMembershipPlans] = useState(false);
  const [isReminderChoiceShown, setShowConfigureOverlay] = useState(false);
  // The toast goes by itself after 3 seconds and the coupon's celebration after 5; setting either
  // to false ends it sooner.
  const [isMembershipAdded, setShowMembershipAddedToast] = useFlash(3000);
  const [isCouponCelebrated, setShowCouponImage] = useFlash(5000);
  const isOrvanaCart = useSelector(isMemberCart);
  const status = useCartFetch(params?.reminderId ?? '');
  const extras = useCartExtras();
  // Needs the two values made above: the kind of cart, to restore the benefits when a coupon is
  // removed, and the setter, which travels on to the list of coupons.
  const coupons = useCartCoupons(isOrvanaCart, setShowCouponImage);
  const ordering = useOrdering();
  const addresses = useCartAddresses();
  useCartMessage({ screen: 'cart', addresses });

  // A profile is outdated when the cart has items and none calls for a prescription any more. An
  // empty or unread cart leaves the profile alone.
  const isProfileOutdated =
    Boolean(serverCartItems?.length && consultProfile) && !isPrescriptionRequiredForCart(serverCartItems);
  // The store is changed in an effect, not while rendering. Clearing the profile makes the
  // condition false, so this does not repeat.
  useEffect(() => {
    if (isProfileOutdated) store.dispatch(setConsultProfile(null));
  }, [isProfileOutdated]);

  function goBack() {
    // A reorder comes first, even if there is a page to go back to. Otherwise the former page is
    // shown, or home when the cart was opened with nothing beneath it.
    if (params?.isFromReorder)
      navigation.navigate(AppRoutes.MyOrdersScreen, {
        goToHomeOnBack: true,
      });
    else if (navigation.canGoBack()) navigation.goBack();
    else navigateToHome();
  }
  // The list may have stayed open while the user added an address: then the key closes it.
  useBackPress(useIsFocused() && !addresses.isListOpen, goBack);

  return {
    status,
    ...extras,
    isFromReminder: Boolean(params?.reminderId),
    isOrvanaCart,
    coupons,
    ordering,
    addresses,
    showMembershipPlans,
    setShowMembershipPlans,
    isMembershipAdded,
    setShowMembershipAddedToast,
    isReminderChoiceShown,
    setShowConfigureOverlay,
    isCouponCelebrated,
    setShowCouponImage,
    addMedicines: () => goTo({ name: AppRoutes.MEDICINES }),
    goBack,
  };
}

/**
 * Derived from the hook, so that sections learn of a changed field through the type check without
 * a second list to maintain.
 */
export type PharmacyCartState = ReturnType<typeof usePharmacyCart>;
