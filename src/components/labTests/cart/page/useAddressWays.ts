/*
 * Opens the address form for adding an address, editing one, or correcting its place. Both ways of
 * changing share one helper and differ in a single parameter.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';

const source = 'Diagnostics Cart';

/** The pages on which the addresses of a visit are added and changed. */
export function useAddressWays() {
  const navigation = useNavigation<StackNavigation>();
  // Parameters in more are spread last, so they win over those above them.
  const change = (addressDetails: SavedAddress, more?: object) =>
    navigation.push(AppRoutes.AddAddressNew, {
      KeyName: 'Update',
      addressDetails,
      ComingFrom: AppRoutes.CartPage,
      source,
      ...more,
    });
  return {
    navigateToAddAddress: () => navigation.navigate(AppRoutes.AddAddressNew, { addOnly: true, source }),
    navigateToEditAddress: (address: SavedAddress) => change(address),
    // Same form as for editing, with updateLatLng set in addition.
    navigateToPlaceAddress: (address: SavedAddress) => change(address, { updateLatLng: true }),
  };
}
