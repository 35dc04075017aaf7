import { useEffect, useEffectEvent, useRef } from 'react';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isAddressLatLngInValid } from '@/helpers/address';
import { usePlaceChange } from './usePlaceChange';

/**
 * Makes a saved address the cart's. One that was never placed on the map has to be completed first: the user is
 * asked to, and their choice holds once they have.
 */
export function useAddressChoice(addresses: readonly SavedAddress[], edit: (address: SavedAddress) => void) {
  const changePlace = usePlaceChange();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const incompleteId = useRef('');

  /** Resolves with whether the cart goes there now. */
  async function choose(address: SavedAddress) {
    if (!isAddressLatLngInValid(address)) return Boolean(await changePlace(address));
    showVelAlert({
      description: pharmacyStrings.updateAddressToProceed,
      removeTopIcon: true,
      onPressOutside: hideVelAlert,
      CTAs: [
        {
          text: 'OKAY, PROCEED',
          onPress() {
            hideVelAlert();
            incompleteId.current = address.id;
            edit(address);
          },
        },
      ],
    });
    return false;
  }

  const takeCompleted = useEffectEvent((list: readonly SavedAddress[]) => {
    const completed = list.find((one) => one.id === incompleteId.current && !isAddressLatLngInValid(one));
    if (!completed) return;
    incompleteId.current = '';
    void changePlace(completed);
  });
  useEffect(() => takeCompleted(addresses), [addresses]);

  return choose;
}
