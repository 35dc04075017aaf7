import type { CouponCategory } from '@/api/coupons';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { RecommendedProduct } from '@/store/pharmacyCart/serverCalls';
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

export type WhatsappReminderBottomSheetProps = { setShowConfigureOverlay: (isShown: boolean) => void };

export type FreeDeliveryMessageProps = { isFreeDelivery: boolean };

export type LastMinuteBuysItemsListProps = {
  lastMinuteBuyProducts: RecommendedProduct[];
  isDeliveryFree: boolean;
};

export type EmptyPharmacyCartProps = {
  /** False while nobody can tell what the cart holds. */
  isEmpty: boolean;
  onPressAddMedicines: () => void;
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

export type OrvanaPlansPopupProps = {
  membershipPlans: MembershipPlan[];
  showMembershipPlans: boolean;
  setShowMembershipPlans: (isShown: boolean) => void;
  setShowMembershipAddedToast: (isShown: boolean) => void;
  source: string;
  orvanaEventSource: string;
};

export type UploadedPrescriptionsProps = { showDelete: boolean; isCartScreen: boolean };

export type CartBreakdownProps = Partial<MemberCart> & {
  screen: 'cart' | 'review';
  /** Told how far down the page the breakdown stands. */
  setCartBreakdownPosition: (y: number) => void;
  onPressApplyCoupon?: () => void;
  onPressAddAddress?: () => void;
};

export type CartSavingsProps = MemberCart;

export type CartHeaderProps = {
  screen: 'cart' | 'review' | 'upload';
  headerTitle: string;
  goBackFunctionality?: () => void;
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

export type DeliveryTatDetailsProps = { screen: 'cart' | 'review' };
