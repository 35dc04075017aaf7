import { useSelector } from 'react-redux';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';

/** Whether the pharmacy is known not to deliver there; a pin code that nobody has asked about counts as served. */
export function useIsUnserved(pincode: string | null | undefined) {
  const { checkedPincode, isPharmacyPincodeServiceable } = useSelector(pharmacyHomepageSelector);
  return !isPharmacyPincodeServiceable && checkedPincode === pincode;
}
