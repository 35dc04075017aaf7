import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { formatAddressForApi } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange, type OrderInChange } from '../../orderInChange';
import { useCollectionAddresses } from '../../place/useCollectionAddresses';
import { usePlaceCheck, type PlaceAddress } from '../../place/usePlaceCheck';
import { chosenAddress, isFromLink, type TestSlotSelectionParams } from '../../slots/page/model';
import { useAddressWays } from './useAddressWays';

const placeOf = ({
  patientAddressId: id,
  patientAddressObj: place,
}: OrderInChange): PlaceAddress | undefined => (place ? { ...place, id: id ?? undefined } : undefined);

/** Where the samples are collected, whether they can be, and what that changes in the cart. */
export function useCartPlace(params: TestSlotSelectionParams) {
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { deliveryAddressId, setDeliveryAddressId } = cart;
  const { hideVelAlert } = useUIElements();
  const ways = useAddressWays();
  const saved = useCollectionAddresses(params.comingFrom, {
    onFailure: (error) => handleGraphQlError(error),
  });
  const order = orderInChange(cart);
  const address = order
    ? placeOf(order)
    : chosenAddress({ ...saved, takesFirst: true, deliveryAddressId }, params);

  const orderedId = order?.patientAddressId;
  useEffect(() => {
    if (orderedId) setDeliveryAddressId(orderedId);
  }, [orderedId, setDeliveryAddressId]);

  const [isManual, setIsManual] = useState(false);
  const check = usePlaceCheck(order || deliveryAddressId ? address : undefined, { isManual });
  const news = check.kind === 'served' ? check.news : undefined;

  /** The list of addresses opens when it was asked for, and where the address of an earlier order is no use. */
  const [isAsked, setIsAsked] = useState(Boolean(params.openAddressPopup));
  const [isReorder, setIsReorder] = useState(Boolean(params.isReorderNoAddress));
  const isReorderNoAddress = isReorder && !address;
  const [isDismissed, setIsDismissed] = useState(false);
  const isUnanswered = isReorderNoAddress && saved.addresses.length > 0 && !isDismissed;

  function leaveList(isForGood: boolean) {
    setIsAsked(false);
    setIsDismissed(isForGood);
  }
  function chosenByHand() {
    leaveList(false);
    setIsManual(true);
    setIsReorder(false);
  }

  return {
    address,
    isServed: check.kind === 'served',
    card: {
      addressText: address ? formatAddressForApi(address) : '',
      noAddressFound: !order && !address && saved.state === 'loaded',
      isReorderNoAddress,
      isModifyFlow: Boolean(order),
      changeCTA: !address && saved.addresses.length > 0,
      showNonServiceableText: check.kind === 'notServed',
      showPriceMismatch:
        !isFromLink(params) && Boolean(news?.isSomethingGone || (news?.isPriceChanged && !order)),
      openAddressPopUp: isFocused && !order && (isAsked || isUnanswered),
      navigateToAddAddress() {
        chosenByHand();
        ways.navigateToAddAddress();
      },
      navigateToEditAddress(chosen: SavedAddress) {
        leaveList(false);
        ways.navigateToEditAddress(chosen);
      },
      navigateToPlaceAddress: ways.navigateToPlaceAddress,
      onSelectAddress: chosenByHand,
      onPressOutside() {
        hideVelAlert();
        leaveList(true);
      },
    },
  };
}
