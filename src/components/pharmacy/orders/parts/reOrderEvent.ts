/*
 * Posts the CleverTap event for an order that is placed again, sorting the order into one of three
 * types and filling gaps in the patient and the address with '' or, for a missing birth date, an
 * age of 0.
 */
import type { Maybe } from '@/common/maybe';
import { CleverTapEventName } from '@/helpers/analytics/names/cleverTap';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { ReOrdered } from './fillCart';

function typeOf({ billNumber, orderType }: ReOrdered) {
  // Tested before the type: an order with a bill number counts as 'Offline' even if it was an
  // 'UPLOAD_PRESCRIPTION'.
  if (billNumber) return 'Offline';
  // Whatever is not an upload lands in 'Cart', a missing type too.
  return orderType === 'UPLOAD_PRESCRIPTION' ? 'Non Cart' : 'Cart';
}

export const reOrderEvent = (
  patient: Maybe<Profile>,
  unavailableCount: number,
  order: ReOrdered,
  navSrc: string,
  address: Maybe<{ city?: Maybe<string>; zipcode?: Maybe<string> }>,
) =>
  postCleverTapEvent(CleverTapEventName.PHARMACY_RE_ORDER_MEDICINE, {
    'Order type': typeOf(order),
    'No of items not available': unavailableCount,
    'Nav src': navSrc,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid ?? '',
    Relation: patient?.relation ?? '',
    'Patient age': patient?.dateOfBirth ? roundedAge(patient) : 0,
    'Patient Gender': patient?.gender ?? '',
    'Mobile Number': patient?.mobileNumber ?? '',
    'Customer ID': patient?.id ?? '',
    City: address?.city ?? '',
    Pincode: address?.zipcode ?? '',
  });
