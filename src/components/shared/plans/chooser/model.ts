import type { StyleProp, ViewStyle } from 'react-native';
import { AppConfig } from '@/config/AppConfig';
import { banner_context } from '@/config/strings/codes';
import { orvanaDoctors } from '@/config/strings/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { formatPrice, rupees } from '@/helpers/money';
import { ifKnown } from '@/helpers/text';

/** What the back end answers to somebody who buys a plan. */
export type PurchaseResult = {
  data: {
    CreateUserSubscription?: {
      response?: { status?: string | null; end_date?: string | null } | null;
    } | null;
  };
};

export type OrvanaMembershipPlansProps = {
  /** The plans on offer. Without any the picker loads them, and may put the usual one into the cart. */
  membershipPlans?: MembershipPlan[];
  /** The name under which it is recorded that they could not be loaded. */
  issue?: string;
  isModal?: boolean;
  closeModal?: () => void;
  isConsultJourney?: boolean;
  /** The plan is bought at once, not with what else is in the cart. */
  buyNow?: boolean;
  /** Where it shows, as a `banner_context`. */
  from?: string;
  source?: string;
  orvanaEventSource?: string;
  screenName?: string;
  healthCredits?: number;
  onPurchaseWithHCCallback?: (result: PurchaseResult) => void;
  onSelectMembershipPlan?: (plan?: MembershipPlan) => void;
  onEndApiCall?: () => void;
  doctorFees?: number;
  careDiscountPrice?: number;
  cashbackEnabled?: boolean;
  cashbackAmount?: number;
  style?: StyleProp<ViewStyle>;
};

/** From this fee on a checkout opens with the usual plan in the cart. */
const PRESELECTED_FROM = 400;

type Host = Pick<OrvanaMembershipPlansProps, 'isModal' | 'doctorFees'>;

export const mayPreselect = ({ isModal, doctorFees = 0 }: Host) =>
  Boolean(isModal) || doctorFees >= PRESELECTED_FROM;

type Seller = Pick<OrvanaMembershipPlansProps, 'buyNow' | 'from' | 'healthCredits'> & {
  hasMedicines: boolean;
  defaultPlan: MembershipPlan | null;
  selected: MembershipPlan | null;
};

/** What the button of the popup does, and how it says so. */
export function mainButton({ buyNow, from, healthCredits, hasMedicines, defaultPlan, selected }: Seller) {
  const plan = defaultPlan ?? selected;
  const isBuying = Boolean(buyNow) && from !== banner_context.PHARMACY_HOME;
  const hasCredits = plan !== null && (healthCredits ?? -1) >= (plan.currentSellingPrice ?? Infinity);
  const paysWithCredits = isBuying && hasCredits;
  const isForCart = !isBuying && hasMedicines;
  const amountOf = (one: MembershipPlan) => formatPrice(one.currentSellingPrice);

  let title: string = orvanaDoctors.upgrade;
  if (paysWithCredits) title = orvanaDoctors.upgradeWithHC.replace('{hc}', amountOf(plan));
  else if (isForCart) title = orvanaDoctors.addToCart;
  else if (selected) title = orvanaDoctors.upgradeWithPrice.replace('{price}', amountOf(selected));
  return { title, plan, isBuying, isForCart, paysWithCredits };
}

/** The page that tells more about the membership. */
export function pageAbout({ isConsultJourney, from }: OrvanaMembershipPlansProps) {
  const { ORVANA_CONSULT_URL, ORVANA_LANDING_URL, ORVANA_PHARMA_URL } = AppConfig.Configuration;
  if (isConsultJourney) return ORVANA_CONSULT_URL;
  const isGeneral = from === banner_context.HOME || from === banner_context.MEMBERSHIP_DETAILS;
  return isGeneral ? ORVANA_LANDING_URL : ORVANA_PHARMA_URL;
}

/** What the membership is worth on the consultation that is being booked. */
export const benefitOf = (props: OrvanaMembershipPlansProps) =>
  props.cashbackEnabled
    ? `${ifKnown`upto ${props.cashbackAmount} `}HC`
    : `${rupees(props.careDiscountPrice)} off `;
