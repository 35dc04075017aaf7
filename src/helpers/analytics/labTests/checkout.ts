import type { Maybe } from '@/common/maybe';
import { diagnosticsCoupons } from '@/config/strings/labTestCart';
import {
  DIAGNOSTIC_COUPON_ACTION_VALUES as CouponAction,
  DIAGNOSTIC_COUPON_STATUS,
} from '@/config/tables/labTestWords';
import { formatAddress, type Address } from '@/helpers/address';
import { convert12To24Format } from '@/helpers/slots';
import { createPatientAttributes } from '../builders';
import type { Profile } from '../people';
import { attempt, postAppsFlyerEvent, postFirebaseEvent } from '../senders';
import {
  aboutUser,
  idsOf,
  namesOf,
  tagsOf,
  tell,
  whenGiven,
  type About,
  type Items,
  type Tags,
} from './attributes';

type AddressChoice = About & {
  selectionType: 'Manual' | 'Automation';
  isServiceable: boolean;
  pincode: Maybe<string | number>;
  /** A value of `DIAGNOSTIC_ADDRESS_SELECTED_SOURCE`. */
  source: string;
  place?: Maybe<Pick<Address, 'latitude' | 'longitude' | 'state' | 'city'>>;
  prescriptionType?: string;
};

export const DiagnosticAddressSelected = ({ place, ...choice }: AddressChoice) =>
  tell('Diagnostic address entered', () => ({
    ...aboutUser(choice),
    'Selection type': choice.selectionType,
    Serviceability: choice.isServiceable ? 'Yes' : 'No',
    Pincode: choice.pincode,
    Source: choice.source,
    latitude: place?.latitude || 0,
    longitude: place?.longitude || 0,
    state: place?.state || '',
    City: place?.city || '',
    ...whenGiven({ 'Prescription Type': choice.prescriptionType }),
  }));

export function DiagnosticAddressSelectedFirebase_AppsFlyer(address: Address) {
  attempt(() => {
    // One map for both: the second service gets the values as the first one's sender prepared them.
    const attributes = {
      DeliveryAddress: formatAddress(address),
      Pincode: address.zipcode || '',
      LOB: 'Diagnostics',
      'Orvana Membership Added': 'No',
      'Orvana Membership Value': null,
    };
    postAppsFlyerEvent('AddressSelected', attributes);
    postFirebaseEvent('AddressSelected', attributes);
  });
}

type PatientPage = {
  patient: Maybe<Profile>;
  items: Items;
  patientCount: number;
  /** A value of `DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE`. */
  source: string;
  userType: Maybe<string> | false;
  city: Maybe<string>;
  tags?: Tags;
  prescriptionType?: string;
};

export const DiagnosticPatientSelectionPageViewed = (page: PatientPage) =>
  tell('Diagnostic patient selection page viewed', () => ({
    ...createPatientAttributes(page.patient),
    'Item Ids': idsOf(page.items),
    'Item Names': namesOf(page.items),
    'No of patients': page.patientCount,
    Source: page.source,
    'User Type': page.userType,
    City: page.city,
    ...tagsOf(page.tags),
    ...whenGiven({ 'Prescription Type': page.prescriptionType }),
  }));

/** The numbers of the patients, and in the same order the items of each: links for one tap are made of them. */
type Booking = {
  patientUhids: readonly Maybe<string>[];
  itemIdsPerPatient: readonly (readonly unknown[])[];
};

type PatientChoice = Pick<Booking, 'patientUhids'> & {
  /** The items of each patient, or those of the only one. */
  urlItems: readonly unknown[];
  patientName: string;
  city: Maybe<string>;
  cartItems: unknown;
  /** A value of `DIAGNOSTIC_PATIENT_SELECTED_TYPE`. */
  selectionType: string;
  prescriptionType?: string;
  source?: string;
};

export const DiagnosticPatientSelected = ({ patientUhids, ...choice }: PatientChoice) =>
  tell('Diagnostic patient selected', () => ({
    'No. of patients': patientUhids.length,
    'Patient UHID': JSON.stringify(patientUhids),
    'Patient name': choice.patientName,
    City: choice.city,
    'Cart items': JSON.stringify(choice.cartItems),
    'Url Items': JSON.stringify(choice.urlItems),
    'Url Patients': JSON.stringify(patientUhids),
    'Selection type': choice.selectionType,
    Source: choice.source ?? '',
    ...whenGiven({ 'Prescription Type': choice.prescriptionType }),
  }));

type SlotChoice = About &
  Booking & {
    slotType: 'PAID' | 'Free';
    /** Such as "07:30 PM". */
    slotTime: string;
    /** Such as "14-06-2024". */
    slotDate: string;
    slotCount: number;
    address: Maybe<Address>;
    addressId: Maybe<string>;
    items: Items;
    cartValue: number;
  };

export const DiagnosticAppointmentTimeSlot = ({ address, ...choice }: SlotChoice) =>
  tell('Diagnostic slot time selected', () => ({
    ...aboutUser(choice),
    'Address Id': choice.addressId,
    'Url Items': JSON.stringify(choice.itemIdsPerPatient),
    'Url Patients': JSON.stringify(choice.patientUhids),
    'Slot time': convert12To24Format(choice.slotTime),
    'Slot date': choice.slotDate,
    'No. of slots': choice.slotCount,
    Type: choice.slotType,
    Latitude: address?.latitude || 0,
    Longitude: address?.longitude || 0,
    'Address Pincode': address?.zipcode || '',
    City: address?.city || '',
    itemIds: idsOf(choice.items),
    itemNames: namesOf(choice.items),
    Source: 'Mobile',
    'Cart Value': choice.cartValue,
    'Current Time': Date.now(),
  }));

type CouponStep = About & {
  city: Maybe<string>;
  action: (typeof CouponAction)[keyof typeof CouponAction];
  /** A value of `DIAGNOSTIC_COUPON_SOURCE`. */
  source: string;
  description?: Maybe<string>;
  status?: (typeof DIAGNOSTIC_COUPON_STATUS)[keyof typeof DIAGNOSTIC_COUPON_STATUS];
  message?: Maybe<string>;
  patientCount?: number;
  cartItems?: Items;
  cartValue?: number;
  discount?: number | 'NA';
  /** The items that the coupon makes cheaper. */
  appliedItems?: Maybe<string>;
  code?: Maybe<string>;
};

export function DiagnosticCouponAction(step: CouponStep) {
  const { action, status, cartItems } = step;
  const isAccepted = action === CouponAction.APPLIED && status === DIAGNOSTIC_COUPON_STATUS.SUCCESS;
  tell('Diagnostic Coupon Action', () => ({
    ...aboutUser(step),
    City: step.city,
    Action: action,
    Source: step.source,
    'Coupon description': (action !== CouponAction.VIEWED && step.description) || 'NA',
    Status: status ?? 'NA',
    'Coupon message': isAccepted ? diagnosticsCoupons.successMsg : step.message || 'NA',
    'Item ids': cartItems?.length ? idsOf(cartItems) : '',
    'Item names': cartItems?.length ? namesOf(cartItems) : '',
    'Cart value': step.cartValue ?? 0,
    'No of patients': step.patientCount ?? 0,
    'Coupon discount': step.discount ?? 0,
    'Coupon applied items': step.appliedItems ?? '',
    'Coupon code': step.code ?? '',
  }));
}

type Order = About & {
  patientCount: number;
  slotCount: number;
  slotType: 'PAID' | 'Free';
  /** A test for two patients counts twice. */
  itemCount: number;
  cartItems: Items;
  subTotal: number;
  netAfterDiscount: number;
  pincode: Maybe<string>;
  address: string;
  collectionCharges: number;
  slotTime: Maybe<string>;
  slotDate: Maybe<string>;
  city: Maybe<string>;
};

export const DiagnosticProceedToPay = ({ cartItems, ...order }: Order) =>
  tell('Diagnostic make payment clicked', () => ({
    ...aboutUser(order),
    'No. of patients': order.patientCount,
    'No. of slots': order.slotCount,
    'Slot type': order.slotType,
    'Total items in cart': order.itemCount,
    'Sub Total': order.subTotal,
    'Net after discount': order.netAfterDiscount,
    'Pin Code': order.pincode,
    Address: order.address,
    'Home collection charges': order.collectionCharges,
    'Collection Time Slot': order.slotTime,
    'Collection Date Slot': order.slotDate,
    City: order.city,
    'Cart items': cartItems?.length ? namesOf(cartItems) : '',
  }));
