import type { Maybe } from '@/common/maybe';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { roundedAge, type Profile } from '@/helpers/analytics/people';
import { yesNo } from '@/helpers/analytics/pharmacyCart';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

/** A prescription has been attached to the cart, or to an order without one. */
export const postCleverTapUploadPrescriptionEvents = (
  source: string,
  location: 'Cart' | 'Non-Cart',
  patient?: Maybe<Profile>,
  city?: Maybe<string>,
  isOrvanaMember?: boolean,
  userType?: unknown,
) =>
  postCleverTapEvent(CleverTapEventName.PHARMACY_PRESCRIPTION_UPLOADED, {
    Source: source,
    Location: location,
    age: roundedAge(patient),
    gender: patient?.gender ?? '',
    city,
    orvana: yesNo(isOrvanaMember),
    user_type: userType,
  });
