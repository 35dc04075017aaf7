/*
 * Turns one section name of the cart page into the component that draws it. The page calls it once
 * per visible section and hands each the same cart state, from which a case passes on what its
 * component needs. What the bill and the last-minute products hold is read from the store instead.
 * Button presses travel back through the handlers of the cart state, so nothing is kept here.
 */
import { useSelector } from 'react-redux';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { FreeDeliveryMessage } from '../../productCards/hotSellers/FreeDeliveryMessage';
import { LastMinuteBuysItemsList } from '../../productCards/hotSellers/LastMinuteBuysItemsList';
import { AddressAndDeliveryTatSection } from '../address/AddressAndDeliveryTatSection';
import { CartItemList } from '../items/CartItemList';
import { OffersAndDiscounts } from '../offers/OffersAndDiscounts';
import { UploadedPrescriptions } from '../prescriptions/UploadedPrescriptions';
import { CartBreakdown } from '../totals/CartBreakdown';
import { CartSavings } from '../totals/CartSavings';
import type { PharmacyCartState } from './usePharmacyCart';

type CartSectionProps = {
  /** The section's name in the order that the operator publishes. */
  name: string;
  cart: PharmacyCartState;
  /**
   * Receives the vertical position of the bill, so that the page can scroll to it when the amount
   * to pay is pressed.
   */
  setBreakdownPosition: (y: number) => void;
};

export function CartSection({ name, cart, setBreakdownPosition }: CartSectionProps) {
  const { isOrvanaCart, membershipPlans, addresses, coupons } = cart;
  const { serverCartAmount, lastMinuteBuyProducts } = useSelector(pharmacyCartSelector);
  // Until there is an amount for the cart, delivery counts as not free, so no free delivery is
  // promised too early.
  const isDeliveryFree = serverCartAmount?.isDeliveryFree ?? false;
  switch (name) {
    case 'address':
      return <AddressAndDeliveryTatSection addresses={addresses} />;
    // This name stands for two components: the message on free delivery goes right below the items
    // and moves with them when the operator reorders the sections.
    case 'cartItems':
      return (
        <>
          <CartItemList
            screen="cart"
            membershipPlans={membershipPlans}
            isOrvanaCart={isOrvanaCart}
            showConfigureOverlay={cart.isReminderChoiceShown}
            setShowConfigureOverlay={cart.setShowConfigureOverlay}
          />
          <FreeDeliveryMessage isFreeDelivery={isDeliveryFree} />
        </>
      );
    case 'peopleAlsoBought':
      return (
        <LastMinuteBuysItemsList
          lastMinuteBuyProducts={lastMinuteBuyProducts}
          isDeliveryFree={isDeliveryFree}
        />
      );
    // Choosing a coupon is asynchronous, because the present coupon is taken out first; void drops
    // the promise, as the button has no use for it.
    case 'offersDiscounts':
      return (
        <OffersAndDiscounts
          membershipPlans={membershipPlans}
          setShowMembershipPlans={cart.setShowMembershipPlans}
          setShowMembershipAddedToast={cart.setShowMembershipAddedToast}
          validatedCouponsList={coupons.validatedCoupons}
          movedFrom="pharmacy"
          onPressApplyCoupon={() => void coupons.choose()}
          onPressRemoveCoupon={coupons.remove}
          orvanaSavings={cart.orvanaSavings}
          pharmacyUserType={cart.pharmacyUserType}
          isOrvanaCart={isOrvanaCart}
        />
      );
    case 'amountBreakdown':
      return (
        <CartBreakdown
          screen="cart"
          isOrvanaCart={isOrvanaCart}
          setCartBreakdownPosition={setBreakdownPosition}
          onPressApplyCoupon={() => void coupons.choose()}
          onPressAddAddress={addresses.add}
        />
      );
    case 'savings':
      return <CartSavings isOrvanaCart={isOrvanaCart} />;
    case 'prescription':
      return <UploadedPrescriptions showDelete isCartScreen />;
    // The names are published outside the app, so one without a case here draws nothing and the
    // other sections still show.
    default:
      return null;
  }
}
