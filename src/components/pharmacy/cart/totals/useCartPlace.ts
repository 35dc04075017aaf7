import { useSelector } from 'react-redux';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartAddress } from '../shared/useCartAddress';

/** Whether the cart goes to an address of the user, as far as is known. */
export function useCartPlace() {
  const address = useCartAddress();
  const { cartAddressId } = useSelector(pharmacyCartSelector);
  const { addresses } = useSelector(pharmacyHomepageSelector);
  const isKnown = addresses !== null;
  return {
    /** Until the addresses are here the cart's own word counts: nobody is asked for what they have given. */
    hasAddress: Boolean(isKnown ? address : cartAddressId),
    hasSavedAddresses: !isKnown || addresses.length > 0,
  };
}
