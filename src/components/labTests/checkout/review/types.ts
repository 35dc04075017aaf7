import type { createSlotInput, ReportDetails } from '@/helpers/labTests/lines';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { OrderInChange } from '../../orderInChange';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { TestSlot } from '../../slots/picker/model';

export type SlotInput = ReturnType<typeof createSlotInput>;

export type ReviewOrderParams = {
  selectedAddress?: PlaceAddress;
  slotsInput?: SlotInput;
  selectedTimeSlot?: TestSlot;
  /** The slot costs extra, which the user has not agreed to yet. */
  showPaidPopUp?: boolean;
  /** How to prepare for the tests. */
  reportGenDetails?: ReportDetails;
  /** "deeplink": nothing lies below this page. */
  movedFrom?: string;
};

/** An item for the patients of its group; `mou` is their number. */
type GroupedItem = DiagnosticsCartItem & { patientCartItems: string[] };
export type ItemGroup = { patientId: string[]; cartItems: GroupedItem[] };

/** What the sections of the page and the placing of the order share. */
export type Review = {
  /** "modify" adds tests to a placed order, "resample" collects rejected samples again. */
  mode: 'new' | 'modify' | 'resample';
  /** The placed order that is changed, or whose samples are collected again. */
  order?: OrderInChange;
  /** Tests are added to an order that is paid in cash. */
  isModifyCOD: boolean;
  /** What is selected for each patient. */
  selectedCart: DiagnosticsPatientCartItem[];
  /** The selected items, grouped by the patients who share them: what coupons are checked against. */
  lineItemWithQuantity: ItemGroup[];
  /** Where the samples are collected. */
  address?: PlaceAddress;
  /** Address, line items and city of a new booking as requests take them. */
  slotInput?: SlotInput;
  selectedTimeSlot?: TestSlot;
  reportGenDetails?: ReportDetails;
  /** The plans on sale to somebody who is no member; empty until they are loaded. */
  membershipPlans: MembershipPlan[];
  /** The plan that the user has chosen, else the one that is offered first. */
  plan?: MembershipPlan;
  /** The cart holds a plan whose price is still being asked for. */
  isPlanAwaited: boolean;
  openedAt: Date;
  /** The user's number at the payment service. */
  customerId: string;
  goBack: () => void;
  /** Leads back to the choice of a slot, also if the user has not been there yet. */
  editSlot: () => void;
  /** Leads there for a cart that is another one now: from the slots the way back is home. */
  beginAgain: () => void;
};

/** The sums of the order, worked out in `charges`. */
export type ReviewAmounts = {
  /** What the back end will ask for. */
  toPayPrice: number;
  /** Items show the prices of members. */
  areMemberPricesShown: boolean;
  /** Nothing can be paid until the sums are right: the cart has changed under its coupon, or a price is missing. */
  isChecking: boolean;
};

/** The state of the booking, from `placing`. */
export type Placing = { isPlacing: boolean; placeOrder: () => void };
