import { useSelector } from 'react-redux';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';

export const NOT_SERVED =
  'Sorry! Your Pincode is not serviceable yet. Please try with an alternative pincode.';

/** Whether the pharmacy is known not to deliver there; a pin code that nobody has asked about counts as served. */
export function useIsUnserved(pincode: string | null | undefined) {
  const { checkedPincode, isPharmacyPincodeServiceable } = useSelector(pharmacyHomepageSelector);
  return !isPharmacyPincodeServiceable && checkedPincode === pincode;
}
