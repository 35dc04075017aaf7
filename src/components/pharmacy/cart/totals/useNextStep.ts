import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isValidCart } from '@/helpers/pharmacy/cartPrices';
import { areAllItemsInStock } from '@/helpers/pharmacy/shipments';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { NOT_SERVED, useIsUnserved } from '../../places/useIsUnserved';
import type { CartBottomContainerProps } from '../sections';
import { useCartPayment } from '../shared/useCartPayment';
import { isPrescriptionMissing, nextStep } from './model';
import { useCartPlace } from './useCartPlace';

/** What stands between the cart and its order: in words, and as the step that the button takes. */
export function useNextStep(props: CartBottomContainerProps) {
  const { screen, editName = false } = props;
  const navigation = useNavigation<Navigation>();
  const cart = useSelector(pharmacyCartSelector);
  const { minimumCartValue } = useSelector(pharmacyHomepageSelector);
  const { orvanaMembershipCharges } = useSelector(orvanaMembershipSelector);
  const { amountToPay, isCoveredByCredits } = useCartPayment();
  const place = useCartPlace();
  const isUnserved = useIsUnserved(cart.cartLocationDetails?.zipcode);
  const amount = cart.serverCartAmount;
  const { estimatedAmount, estimatedAmountPreCoupon, deliveryCharges } = amount ?? {};

  const { isValidCartValue, toAdd } = isValidCart(
    minimumCartValue,
    estimatedAmount,
    orvanaMembershipCharges,
    estimatedAmountPreCoupon,
    deliveryCharges,
  );
  const isInStock = areAllItemsInStock(cart.serverCartItems);
  let hindrance: string | undefined;
  if (!cart.serverCartItems?.length) hindrance = pharmacyStrings.cartIsEmpty;
  else if (editName) hindrance = 'Please save the billing name before proceeding';
  else if (!isInStock) hindrance = isUnserved ? NOT_SERVED : 'Items are out of stock';
  else if (!isValidCartValue) hindrance = pharmacyStrings.addMoreError.replace('${toAdd}', toAdd);

  const needsReview = screen !== 'REVIEW' && AppConfig.Configuration.REDIRECT_TO_REVIEW_CART_SCREEN === true;
  const step = nextStep({
    ...place,
    needsReview,
    isCoveredByCredits,
    isPrescriptionMissing: isPrescriptionMissing(cart),
  });
  const steps = {
    addPrescription: [
      pharmacyStrings.proceed,
      () => navigation.navigate(AppRoutes.PharmacyCartUploadPrescription),
    ],
    review: [pharmacyStrings.reviewOrder, () => navigation.navigate(AppRoutes.ReviewPharmacyCart)],
    placeOrder: [pharmacyStrings.placeOrder, props.onClickPlaceOrder],
    pay: [pharmacyStrings.proceedToPay, props.onClickProceedToPay],
    selectAddress: [pharmacyStrings.selectAddress, () => props.setShowAddressListPopup?.(true)],
    addAddress: [pharmacyStrings.addAddress, props.onPressAddAddress],
  } as const;
  const [text, goOn] = steps[step];
  /** The page that the button leads to is this one. */
  const isThere = step === 'addPrescription' && screen === 'UPLOAD_PRESCRIPTION';
  /** What is to be had depends on the place: the way to another one is always open. */
  const isWayOut = !place.hasAddress;

  return {
    amountToPay,
    deliveryCharge: amount?.isDeliveryFree ? 0 : (deliveryCharges ?? 0),
    hindrance,
    text,
    goOn,
    isDisabled: (Boolean(hindrance) && !isWayOut) || isThere || cart.serverCartLoading || !place.isKnown,
  };
}
