/*
 * Reports a repeated medicine order to analytics, joining the patient's details with the delivery
 * address chosen in the pharmacy store. The store is read directly at the moment of the call, so
 * this works outside components.
 */
import type { Maybe } from '@/common/maybe';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

export function medicineReordered(patient: Maybe<Profile>) {
  const { addresses, deliveryAddressId } = pharmacyHomepageSelector(store.getState());
  // With no addresses, or none with the chosen id, this is undefined, and city and pincode are
  // sent as empty text.
  const address = addresses?.find((one) => one?.id === deliveryAddressId);
  postCleverTapEvent(CleverTapEventName.PHARMACY_RE_ORDER_MEDICINE, {
    'Order type': 'Cart',
    'Nav src': 'PHR',
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient Gender': patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    City: address?.city ?? '',
    Pincode: address?.zipcode ?? '',
  });
}
