/*
 * Sends the pharmacy's address and order events to CleverTap, one function for each event. Each
 * maps its arguments to the property names of that event and returns what the sender returns. The
 * event and property names are what the reports see, so renaming one splits its data from what was
 * sent before.
 */
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { convertDateToEpochFormat } from '@/helpers/dates';

/**
 * Lets callers pass a value that may not have loaded, without checking it first.
 */
type Text = string | null | undefined;
type Patient = { id?: string; mobileNumber?: string | null } | null | undefined;
type Point = { latitude?: number; longitude?: number };

export const postPharmacyAddNewAddressClick = (source: string) =>
  postCleverTapEvent('Pharmacy Proceed to Add Address Clicked', { Source: source });

/**
 * `shownTime` is a date and is converted, while `deliveryTime` goes out as given; null, 0 and an
 * empty string are sent as undefined.
 */
export const postPharmacyAddNewAddressCompleted = (
  source: string,
  pincode: Text,
  address: string,
  shownTime: Date | null | undefined,
  deliveryTime: number | string | null | undefined,
  success: 'Yes' | 'No',
) =>
  postCleverTapEvent('Pharmacy Add New Address Completed', {
    'Nav src': source,
    Success: success,
    'Delivery address': address,
    Pincode: pincode,
    'TAT displayed': convertDateToEpochFormat(shownTime),
    'Delivery TAT': deliveryTime || undefined,
  });

/** The point and its geohash are those that the user came back with. */
export const postPharmacyEditAddressClick = (screen: string, action: string, point: Point, geohash: string) =>
  postCleverTapEvent('Pharmacy Edit Address Clicked', {
    scrn: screen,
    action,
    returned_lat_long: point,
    returned_geo_hash: geohash,
  });

/**
 * Without a patient the event is still sent, with both of the patient's properties undefined.
 */
export const postMyOrdersClicked = (source: string, patient: Patient) =>
  postCleverTapEvent('Pharmacy My Orders Clicked', {
    Source: source,
    'Customer ID': patient?.id,
    'Mobile Number': patient?.mobileNumber,
  });

/**
 * Both dates go through the same conversion, so they can be compared with each other in a report.
 */
export const postPharmacyMyOrderTrackingClicked = (
  orderId: string | number,
  orderStatus: string,
  orderDate: Date | null | undefined,
  deliveryDate: Date | null | undefined,
  orderType: string,
  patient: Patient,
) =>
  postCleverTapEvent('Pharmacy Track Order Clicked', {
    'Order ID': orderId,
    'Order type': orderType,
    'Order status': orderStatus,
    'Order date': convertDateToEpochFormat(orderDate),
    'Delivery date': convertDateToEpochFormat(deliveryDate),
    'Customer ID': patient?.id,
    // Spelled unlike the others; the reports look for it so.
    'Mobile number': patient?.mobileNumber,
  });
