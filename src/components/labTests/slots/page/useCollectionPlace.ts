/*
 * Works out the address for a sample collection and checks whether that place is served. The saved
 * addresses, the cart's address id, a possible resample order and the route params go into
 * `chosenAddress`; its result feeds the check, and the check feeds the notice. An address that the
 * cart lacks is written back to it by an effect. The `card` part holds what the address card
 * shows, together with the handlers that open and close the list of addresses.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { formatAddressForApi } from '@/helpers/address';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAddressWays } from '../../cart/page/useAddressWays';
import { useCollectionAddresses } from '../../place/useCollectionAddresses';
import { usePlaceCheck } from '../../place/usePlaceCheck';
import { usePlaceNotice } from '../../place/usePlaceNotice';
import { chosenAddress, type ResampleOrder, type TestSlotSelectionParams } from './model';

/** Where the samples are collected, and whether they can be. */
export function useCollectionPlace(params: TestSlotSelectionParams) {
  const ways = useAddressWays();
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { deliveryAddressId, setDeliveryAddressId } = cart;
  const { hideVelAlert } = useUIElements();
  const saved = useCollectionAddresses(params.comingFrom);
  const resampleOrder = cart.resampleOrder as ResampleOrder | undefined;
  const address = chosenAddress({ ...saved, deliveryAddressId, resampleOrder }, params);

  // The address on the page becomes the cart's, so that it is the one that is booked.
  const isSaved = saved.addresses.some(({ id }) => id === address?.id);
  // Set only while the cart has no address id. Once `deliveryAddressId` is filled this turns
  // undefined, so the effect cannot overwrite an address that the cart already has. A resample
  // order never changes the cart's address.
  const adoptedId = !resampleOrder && !deliveryAddressId && isSaved ? address?.id : undefined;
  useEffect(() => {
    if (adoptedId) setDeliveryAddressId(adoptedId);
  }, [adoptedId, setDeliveryAddressId]);

  const [isManual, setIsManual] = useState(false);
  // A resample order passes no address here, so its own address is not put to the check.
  const check = usePlaceCheck(resampleOrder ? undefined : address, {
    issue: 'AddressSlotSelection_getAddressServiceability',
    isManual,
    keepsCartWithoutOffer: true,
  });
  const notice = usePlaceNotice(check, address);

  /** The list of addresses opens when it was asked for, and whenever the user comes back without an address. */
  const [isAsked, setIsAsked] = useState(Boolean(params.openAddressPopup));
  const [isDismissed, setIsDismissed] = useState(false);
  // Without saved addresses there is nothing to choose from, so the list does not open by itself.
  const isMissing = isFocused && !resampleOrder && !address && saved.addresses.length > 0;

  // With `isForGood` true, a missing address no longer opens the list; with false, it may open
  // again when the user returns without one.
  function leaveChooser(isForGood: boolean) {
    setIsAsked(false);
    setIsDismissed(isForGood);
  }

  return {
    address,
    resampleOrder,
    check,
    notice,
    card: {
      addressText: address ? formatAddressForApi(address) : '',
      noAddressFound: !address && saved.state !== 'loading',
      isReorderNoAddress: Boolean(params.isReorderNoAddress) && !address,
      isResampleFlow: Boolean(resampleOrder),
      openAddressPopUp: isAsked || (isMissing && !isDismissed),
      navigateToAddAddress() {
        leaveChooser(false);
        setIsManual(true);
        ways.navigateToAddAddress();
      },
      // Unlike adding or selecting an address, an edit leaves `isManual` as it was.
      navigateToEditAddress(address: SavedAddress) {
        leaveChooser(false);
        ways.navigateToEditAddress(address);
      },
      onSelectAddress() {
        leaveChooser(false);
        setIsManual(true);
      },
      onPressOutside() {
        hideVelAlert();
        leaveChooser(true);
      },
    },
  };
}
