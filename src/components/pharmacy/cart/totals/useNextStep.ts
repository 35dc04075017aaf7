/*
 * Gathers cart, homepage, membership, payment and address state and reduces it to what the bottom
 * bar needs. Two questions are answered apart: whether something blocks the user, which gives the
 * hindrance text and disables the button, and which step comes next, which gives the button its
 * label and handler. The step is worked out even while the user is blocked, so the button keeps
 * its label.
 */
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

  const { isValidCartValue, toAdd } = isValidCart(
    minimumCartValue,
    cart.serverCartAmount?.estimatedAmount,
    orvanaMembershipCharges,
    cart.serverCartAmount?.estimatedAmountPreCoupon,
  );
  const isInStock = areAllItemsInStock(cart.serverCartItems);
  // Only the first hindrance is told: an unsaved billing name, then stock, then the minimum value.
  // The next one appears once the one before it is settled.
  let hindrance: string | undefined;
  if (editName) hindrance = 'Please save the billing name before proceeding';
  else if (!isInStock) hindrance = 'Items are out of stock';
  else if (!isValidCartValue) hindrance = pharmacyStrings.addMoreError.replace('${toAdd}', toAdd);

  // On the review page itself this must be false, or the button would lead back to the same page.
  // A setting other than true skips the review.
  const needsReview = screen !== 'REVIEW' && AppConfig.Configuration.REDIRECT_TO_REVIEW_CART_SCREEN === true;
  // The place brings hasAddress and hasSavedAddresses.
  const step = nextStep({
    ...place,
    needsReview,
    isCoveredByCredits,
    isPrescriptionMissing: isPrescriptionMissing(cart),
  });
  // One entry for each step that nextStep can return, as label and handler. Being const, each
  // entry is a fixed pair, so the two keep their own types when taken apart below. The popup
  // setter is optional, and without it selecting an address does nothing.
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
  // A loading cart also disables the button, so that the user does not go on with amounts that are
  // about to change.
  return { amountToPay, hindrance, text, goOn, isDisabled: Boolean(hindrance) || cart.serverCartLoading };
}
