/*
 * Shows the saved addresses in the app's shared alert and turns each press there into a step of
 * the calling screen. The alert stays under the control of `useUIElements`, so closing, adding and
 * editing hide it before they hand over. A selected address goes to `useAddressChoice` first and
 * then to `onSelectAddress`.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppRoutes } from '@/common/routes';
import { AccessLocation } from '@/components/shared/addresses/chooser/AccessLocation';
import { postPharmacyAddNewAddressClick } from '@/components/shared/addresses/pharmacyEvents';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useAddressChoice, type AddressChoiceOptions } from './useAddressChoice';

export type AddressPickerProps = AddressChoiceOptions & {
  /** The list opens each time this turns on. */
  openAddressPopUp: boolean;
  navigateToAddAddress: () => void;
  navigateToEditAddress: (address: SavedAddress) => void;
  /** The address was never placed on the map, which has to be done first. */
  navigateToPlaceAddress: (address: SavedAddress) => void;
  onSelectAddress: () => void;
  onPressOutside?: () => void;
};

/** The list of saved addresses, from which the user says where the samples are collected. */
export function useAddressPicker(props: AddressPickerProps) {
  const { openAddressPopUp, navigateToAddAddress } = props;
  const { showVelAlert, hideVelAlert } = useUIElements();
  const choose = useAddressChoice(props.navigateToPlaceAddress, props);

  // Also returned to the caller, so it can run without the list being open. It does not go through
  // `close`, so `onPressOutside` is not called.
  function add() {
    hideVelAlert();
    postPharmacyAddNewAddressClick('Diagnostics Cart');
    navigateToAddAddress();
  }
  function close() {
    hideVelAlert();
    props.onPressOutside?.();
  }
  function openList() {
    showVelAlert({
      removeTopIcon: true,
      opacity: 1,
      onPressOutside: close,
      children: (
        <AccessLocation
          source={AppRoutes.Tests}
          hidePincodeCurrentLocation
          onPressSelectAddress={(address) => {
            choose(address);
            props.onSelectAddress();
          }}
          onPressEditAddress={(address) => {
            hideVelAlert();
            props.navigateToEditAddress(address);
          }}
          onPressAddAddress={add}
          onPressCross={close}
        />
      ),
    });
  }

  // An effect event reads the newest props without being a dependency. New callbacks on a render
  // therefore do not open the list again; the flag has to go off and on for that.
  const openIfAsked = useEffectEvent(() => {
    if (openAddressPopUp) openList();
  });
  useEffect(() => openIfAsked(), [openAddressPopUp]);

  return { add, openList };
}
