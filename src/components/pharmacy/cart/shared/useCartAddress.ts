import { useSelector } from 'react-redux';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';

type State = Parameters<typeof pharmacyCartSelector>[0] & Parameters<typeof pharmacyHomepageSelector>[0];

/** The saved address to which the cart goes; none while the cart knows a place at most. */
export function cartAddressOf(state: State) {
  const { cartAddressId } = pharmacyCartSelector(state);
  const { addresses } = pharmacyHomepageSelector(state);
  return (cartAddressId && addresses?.find((address) => address?.id === cartAddressId)) || undefined;
}

export const useCartAddress = () => useSelector(cartAddressOf);
