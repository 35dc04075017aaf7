import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId } from '@/helpers/labTests/types';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { JsonRecord, Patient } from './appCommonValues';

export type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId };

export type EPrescription = JsonRecord & { id?: ItemId };
export type PhysicalPrescription = JsonRecord & { title?: string };
export type RecentSearch = JsonRecord & { diagnostic_item_id?: ItemId };
export type CartAddress = JsonRecord & { id?: string; zipcode?: string | null };
/** When the samples are collected. */
export type DiagnosticSlot = {
  internalSlots: readonly unknown[];
  /** Rupees, for a paid slot. */
  distanceCharges: number;
  isPaidSlot: boolean;
  /** Such as "07:30 AM"; `slotEndTime` holds the same text. */
  slotStartTime: string;
  slotEndTime: string;
  /** The day, as a moment in it. */
  date: number;
  selectedDate: Date;
};
/** A membership that is bought with the tests. */
export type PlanInCart = MembershipPlan & {
  /** The id of its order, which waits for the payment. */
  boughtAs?: string;
};
type BreadCrumb = { title: string; onPress: () => void };
type CouponOnMrp = { testId: ItemId; onMrp: boolean };

const list = <Type>(): Type[] => [];
const none = <Type>(): Type | undefined => undefined;

/**
 * A booking that goes before the user's own cart: tests that join a placed order, or rejected samples that are
 * collected again.
 */
export type SideBooking =
  | { kind: 'change'; order: JsonRecord; orderedIds: readonly ItemId[] }
  | { kind: 'resample'; order: JsonRecord };

/** What is booked, for whom, where and when. A side booking has its own; the cart's are put aside until it ends. */
export const cartValues = {
  cartItems: list<DiagnosticsCartItem>(),
  patientCartItems: list<DiagnosticsPatientCartItem>(),
  modifiedPatientCart: list<DiagnosticsPatientCartItem>(),
  resamplePatientCart: list<DiagnosticsPatientCartItem>(),
  ePrescriptions: list<EPrescription>(),
  physicalPrescriptions: list<PhysicalPrescription>(),
  /** The recommended package that each patient has taken, and what they had before. */
  patientCartPackageRecommendationItems: list<DiagnosticsPatientCartItem>(),
  originalPatientCartItems: list<DiagnosticsPatientCartItem>(),
  isSinglePatientDeselected: false,

  deliveryAddressId: '',
  deliveryAddressCityId: '',
  deliveryAddressStateId: '',
  pinCode: '',
  diagnosticSlot: none<DiagnosticSlot>(),

  coupon: none<JsonRecord>(),
  couponDiscount: 0,
  couponDescription: '',
  couponAppliedFromList: false,
  couponOrvanaBenefits: false,
  couponOnMrp: none<CouponOnMrp[]>(),
  waiveOffCollectionCharges: false,
  hcCharges: 0,
  /** The collection charge to be paid now: nothing when a modified order has already paid it. */
  modifyHcCharges: 0,
  distanceCharges: 0,

  isOrvanaAddedToCart: false,
  isOrvanaPlanRemoved: false,
  selectedOrvanaPlan: none<PlanInCart>(),
};

/** Emptied with the cart, after a booking and at sign-out. */
export const bookingValues = {
  ...cartValues,
  sideBooking: none<SideBooking>(),
  cartAside: none<typeof cartValues>(),

  newAddressAddedHomePage: '',
  newAddressAddedCartPage: '',
  isAddressChanged: false,
  serviceabilityObject: {} as JsonRecord,
  phleboETA: 0,

  showSelectPatient: false,
  selectedPatient: none<Patient>(),
  maxPatientSelectionCount: 0,
  maxPatientSelectionText: '',
  duplicateItemsArray: list<unknown>(),
  cartItemsMapping: list<unknown>(),

  recentOrderDetail: none<JsonRecord>(),
  ordersForRating: none<JsonRecord[]>(),
};

export const diagnosticsCartValues = {
  ...bookingValues,
  forPatientId: '',
  /** Set once an address was chosen. */
  deliveryType: none<'HOME_DELIVERY'>(),
  /** Whether the patient screen still explains that a booking may cover several people. */
  showMultiPatientMsg: true as boolean | undefined,
  recentSearchItems: list<RecentSearch>(),
  addresses: list<CartAddress>(),
  isDiagnosticOrvanaSubscription: false,
  orvanaMembershipPlans: list<MembershipPlan>(),
  categoryList: list<unknown>(),
  refreshMyOrders: false,
  asyncDiagnosticPincode: none<string>(),
  testListingBreadCrumbs: none<BreadCrumb[]>(),
  testDetailsBreadCrumbs: none<BreadCrumb[]>(),
  testPreviousOrderBreadCrumbs: none<BreadCrumb[]>(),
};

export type DiagnosticsCartValues = typeof diagnosticsCartValues;

export const setterNames = { forPatientId: 'setPatientId', selectedPatient: 'showSelectedPatient' } as const;

type Kept = { key: string; whatFailed: string; knownBy?: string };

/** What outlives a restart. The entries of a list are known by one of their fields. */
export const keptValues = {
  cartItems: { key: 'diagnosticsCartItems', whatFailed: 'cart items', knownBy: 'id' },
  physicalPrescriptions: {
    key: 'diagnosticsPhysicalPrescriptions',
    whatFailed: 'Physical Prescriptions',
    knownBy: 'title',
  },
  ePrescriptions: { key: 'diagnosticsEPrescriptions', whatFailed: 'E-Prescriptions', knownBy: 'id' },
  showMultiPatientMsg: { key: 'diagnosticsMultiPatientMsg', whatFailed: 'cart items' },
  patientCartItems: { key: 'diagnosticsPatientCartItems', whatFailed: 'cart items', knownBy: 'patientId' },
  recentSearchItems: {
    key: 'diagnosticsRecentSearches',
    whatFailed: 'recent searches items',
    knownBy: 'diagnostic_item_id',
  },
} as const satisfies { [Key in keyof DiagnosticsCartValues]?: Kept };

export type KeptValue = keyof typeof keptValues;

/** Changes a value that outlives a restart, in memory at once and then on the device. */
export type Keep = <Name extends KeptValue>(name: Name, value: DiagnosticsCartValues[Name]) => void;
