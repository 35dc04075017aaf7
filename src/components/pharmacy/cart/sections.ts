import type { CouponCategory } from '@/api/coupons';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { useCartAddresses } from './shared/useCartAddresses';

/** How the cart and the review lay out their sections: what each is given, and what it tells its page. */

type MemberCart = {
  /** The cart counts as a member's. */
  isOrvanaCart: boolean;
};

export type CartItemListProps = Partial<MemberCart> & {
  screen: 'cart' | 'review';
  /** The plans on sale to somebody who is no member; absent until they are loaded. */
  membershipPlans?: MembershipPlan[];
  /** The page shows the choice of refill reminders while this is set. */
  showConfigureOverlay?: boolean;
  setShowConfigureOverlay?: (isShown: boolean) => void;
};

export type OffersAndDiscountsProps = MemberCart & {
  membershipPlans: MembershipPlan[];
  setShowMembershipPlans: (isShown: boolean) => void;
  setShowMembershipAddedToast: (isShown: boolean) => void;
  /** What the coupon service offers for this cart. */
  validatedCouponsList: CouponCategory[];
  movedFrom: 'pharmacy';
  /** Opens the list of coupons. */
  onPressApplyCoupon: () => void;
  onPressRemoveCoupon: () => void;
  /** What the user has saved as a member so far, in rupees. */
  orvanaSavings: number;
  pharmacyUserType: string;
};

export type CartBottomContainerProps = {
  screen: 'CART' | 'REVIEW' | 'UPLOAD_PRESCRIPTION';
  onClickAmountToPay?: () => void;
  onClickProceedToPay?: () => void;
  onClickPlaceOrder?: () => void;
  onPressAddAddress?: () => void;
  setShowAddressListPopup?: (isShown: boolean) => void;
  /** The user is changing the name on the bill and has not saved it. */
  editName?: boolean;
};

/** The page shows it while `isListOpen` is set. */
export type AddressListPopupProps = { addresses: ReturnType<typeof useCartAddresses> };
