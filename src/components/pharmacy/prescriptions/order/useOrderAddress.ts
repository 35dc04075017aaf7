/*
 * Joins the address of the cart, the saved addresses and the screen that edits or adds one. A
 * choice by the user and the automatic follow-up after an edit both go through `changePlace`. The
 * chooser's open state lives here, and leaving for the address form closes it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { setAsyncPharmaLocation } from '@/helpers/location';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartAddress } from '../../cart/shared/useCartAddress';
import { usePlaceChange } from '../../places/usePlaceChange';
import { useSavedAddresses } from '../../places/useSavedAddresses';

/** Where the cart goes, and the ways to change that. `source` tells the address form who asks. */
export function useOrderAddress(source: string) {
  const navigation = useNavigation<StackNavigation>();
  const address = useCartAddress();
  const saved = useSavedAddresses({ onFailure: handleGraphQlError });
  const changePlace = usePlaceChange();
  const { cartLocationDetails: place } = useSelector(pharmacyCartSelector);
  const [isChoosing, setIsChoosing] = useState(false);

  // The cart of an address that was edited still tells of delivery to the old place.
  const isMoved = Boolean(address && place && address.zipcode !== place.zipcode);
  // Reads the latest address without making it a dependency. The effect therefore runs when the
  // zip codes begin to differ, and a new address object alone does not repeat the change while
  // they still do.
  const follow = useEffectEvent(() => address && void changePlace(address));
  useEffect(() => {
    if (isMoved) follow();
  }, [isMoved]);

  function edit(addressDetails: SavedAddress) {
    setIsChoosing(false);
    saved.leaveForChange();
    const params = { KeyName: 'Update', addressDetails, ComingFrom: AppRoutes.PharmacyCart };
    navigation.push(AppRoutes.AddAddressNew, params);
  }

  // Addresses that are still unknown count as loading only until the request has failed, so a
  // failure does not keep the screen waiting.
  return {
    address,
    addresses: saved.addresses,
    isLoading: saved.isLoading || (saved.isUnknown && !saved.hasFailed),
    isChoosing,
    openChooser: () => setIsChoosing(true),
    closeChooser: () => setIsChoosing(false),
    edit,
    // `from` takes whatever the caller passes, so a press handler has to wrap the call as `() =>
    // add()`, or the press event would become the source.
    add(from = source) {
      setIsChoosing(false);
      saved.leaveForChange();
      navigation.navigate(AppRoutes.AddAddressNew, { source: from, addOnly: true });
    },
    /** Resolves with whether the cart goes there now. */
    async choose(chosen: SavedAddress) {
      setIsChoosing(false);
      const isChosen = Boolean(await changePlace(chosen));
      // Stored only after the change has succeeded, so a failed choice leaves the stored location
      // as it was.
      if (isChosen) setAsyncPharmaLocation(chosen);
      return isChosen;
    },
  };
}

export type OrderAddress = ReturnType<typeof useOrderAddress>;
