/*
 * Gathers the state and actions of the product page into one object for the screen. The route
 * parameters yield the details, and these feed the cart, related lists, substitutes, bundle,
 * coupons and delivery check. The delivery answer and the lists then decide the main action.
 * Alongside this the hook reports views, address additions and button presses to analytics, and
 * keeps the breadcrumbs in the store up to date. All hooks run on each render, also while the
 * details are missing, so everything derived from them copes with undefined.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { formatAddress } from '@/helpers/address';
import { getDiffInDays } from '@/helpers/dates';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { postPharmacyAddNewAddressCompleted } from '@/components/shared/addresses/pharmacyEvents';
import { cartAddressOf } from '../cart/shared/useCartAddress';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { useDeliveryCheck, type Delivery } from '../places/useDeliveryCheck';
import { useDeliveryPlace } from '../places/useDeliveryPlace';
import { useStockPromise } from '../places/useStockPromise';
import { breadcrumbsOf } from './breadcrumbs';
import { mainActionOf } from './cart/model';
import { useAddToCart } from './cart/useAddToCart';
import {
  fireProductDetailPincodeCheckEvent,
  fireTatApiCalledEvent,
  onNotifyMeClickPDP,
  postProductPageViewedEvent,
  type NotifyType,
} from './events';
import { isPharma, type ProductPageParams } from './model';
import { useBoughtTogether } from './related/useBoughtTogether';
import { useCouponOffers } from './related/useCouponOffers';
import { useFastSubstitutes } from './related/useFastSubstitutes';
import { useRelatedLists } from './related/useRelatedLists';
import { useProductDetails } from './useProductDetails';
import { useScrollPlaces } from './useScrollPlaces';

export function useProductDetailPage(params: ProductPageParams) {
  const isFocused = useIsFocused();
  const patientId = useCurrentPatient()?.id;
  const { pharmacyUserType: userType } = useAppCommonData();
  const promiseStock = useStockPromise();
  const product = useProductDetails(params);
  const { details, source } = product;
  // Empty until the details arrive.
  const sku = details?.sku ?? '';
  const cart = useAddToCart(details, params.sectionName);
  const lists = useRelatedLists(details, product.status !== 'loading');
  const fastSubstitutes = useFastSubstitutes(sku, isPharma(details));
  const bundle = useBoughtTogether(details);
  const coupons = useCouponOffers(details);
  const scrolling = useScrollPlaces();
  const [isExplaining, setIsExplaining] = useState(false);

  // tellAddressAdded is hoisted, but it reads deliveryAt, which is set a few lines below. It may
  // therefore run after this render, not during the call to useDeliveryPlace.
  const place = useDeliveryPlace({ page: 'product', onAdded: tellAddressAdded });
  const { pincode } = place.place;
  // The SKU is withheld until the product has a price.
  const delivery = useDeliveryCheck(details?.price ? sku : undefined, place.repeats, tellViewed);
  const { isInStock, deliveryAt } = delivery;

  function tellViewed(answer: Delivery, isNewPlace: boolean) {
    if (!details) return;
    // The pincode event needs all three: a new place, a pincode that is the one the user chose,
    // and a delivery date in the answer. The two events below go out for every answer that finds
    // details.
    if (isNewPlace && pincode === place.chosenPincode && answer.deliveryAt)
      fireProductDetailPincodeCheckEvent(pincode, answer.deliveryAt, details, patientId);
    fireTatApiCalledEvent(details, place.place, answer.tatResponse);
    postProductPageViewedEvent({
      product: details,
      source,
      params,
      pincode,
      isInStock: Boolean(answer.isInStock),
      deliveryAt: answer.deliveryAt,
      userType,
    });
  }

  function tellAddressAdded() {
    // Reads the store directly, so it gets the address as it is at the time of the call rather
    // than the one from the last render.
    const address = cartAddressOf(store.getState());
    if (!address) return;
    // Uses the delivery date known at the last render, which is not a fresh answer for the added
    // address.
    const days = getDiffInDays(deliveryAt);
    postPharmacyAddNewAddressCompleted(
      'PDP',
      address.zipcode,
      formatAddress(address),
      deliveryAt,
      days,
      'Yes',
    );
  }

  // The arrow passes the call's result to React, which takes a returned function as the cleanup.
  useEffect(() => tagScreenForUxCam(uxCamScreenName.pharmacyProductPage), []);
  useCartErrorAlert();
  useBackPress(isFocused, () => publish(PubSubTypes.Back));

  const name = details?.name;
  // Waits for both values and depends on them alone, so other changes to the details do not
  // dispatch again.
  useEffect(() => {
    if (source && name)
      store.dispatch(pharmacyHomepageActions.setPdpBreadCrumbs(breadcrumbsOf(source, name)));
  }, [source, name]);

  // Does nothing without details, so the callers need no check of their own.
  const tell = (type: NotifyType) => details && onNotifyMeClickPDP(type, details, pincode);

  function notify() {
    tell('Pharmacy Notify Me');
    promiseStock(name);
  }

  function showOthers() {
    const { similar, substitutes } = lists;
    // Medicines prefer substitutes and fall back to similar products; other goods do the reverse.
    // A medicine with 2 substitutes and 3 similar products scrolls to "substitutes", yet both
    // events below are sent, since each depends on its own list.
    const hasWanted = isPharma(details) ? !substitutes.length : similar.length > 0;
    scrolling.scrollTo(hasWanted ? 'similar' : 'substitutes');
    if (similar.length) tell('View Similar');
    if (substitutes.length) tell('View Substitute');
  }

  // Undefined until the details are there, which also makes act do nothing.
  const action = details && mainActionOf(details, isInStock, lists);
  return {
    ...product,
    sku,
    cart,
    lists,
    fastSubstitutes,
    bundle,
    coupons,
    scrolling,
    place,
    delivery,
    action,
    /** Nothing can be put into the cart at the moment. */
    isBusy: cart.isSaving || product.isChanging,
    // The keys must match the values that action.does can take; the type checker holds the two
    // together.
    act: () => action && { add: cart.add, notify, showOthers }[action.does](),
    notify,
    // Sends the same event as notify, but without the stock promise.
    request: () => tell('Pharmacy Notify Me'),
    isExplaining,
    explain: () => setIsExplaining(true),
    endExplanation: () => setIsExplaining(false),
  };
}
