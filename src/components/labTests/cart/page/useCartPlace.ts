import { useEffect, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { formatAddressForApi } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange, type OrderInChange } from '../../orderInChange';
import { useCollectionAddresses } from '../../place/useCollectionAddresses';
import { usePlaceCheck, type PlaceAddress } from '../../place/usePlaceCheck';
import { chosenAddress, isFromLink, type TestSlotSelectionParams } from '../../slots/page/model';
import { useAddressWays } from './useAddressWays';
import { useLastKnown } from './useLastKnown';

const placeOf = ({
  patientAddressId: id,
  patientAddressObj: place,
}: OrderInChange): PlaceAddress | undefined => (place ? { ...place, id: id ?? undefined } : undefined);

/** Where the samples are collected, whether they can be, and what that changes in the cart. */
export function useCartPlace(params: TestSlotSelectionParams) {
  const cart = useDiagnosticsCart();
  const { deliveryAddressId, setDeliveryAddressId } = cart;
  const ways = useAddressWays();
  const saved = useCollectionAddresses(params.comingFrom, {
    onFailure: (error) => handleGraphQlError(error),
  });
  const order = orderInChange(cart);
  const address = order
    ? placeOf(order)
    : chosenAddress(
        { ...saved, takesFirst: true, deliveryAddressId },
        { ...params, isReorderNoAddress: false },
      );

  const orderedId = order?.patientAddressId;
  useEffect(() => {
    if (orderedId) setDeliveryAddressId(orderedId);
  }, [orderedId, setDeliveryAddressId]);

  const [isManual, setIsManual] = useState(false);
  /** An order is booked again whose address cannot be used: the user has to say where, whatever the cart knows. */
  const [isReorderNoAddress, setIsReorderNoAddress] = useState(Boolean(params.isReorderNoAddress));
  function beginChoice() {
    setIsManual(true);
    setIsReorderNoAddress(false);
  }

  const check = usePlaceCheck(order || deliveryAddressId ? address : undefined, { isManual });
  const news = check.kind === 'served' ? check.news : undefined;

  const namesNoCity = check.kind === 'notServed' && check.isWithoutCity;
  // An address that is not served, or of which nobody knows, leaves the city as it was.
  const isWithoutCity = useLastKnown(namesNoCity, !namesNoCity && check.kind !== 'served');
  const hasSaved = saved.addresses.length > 0;

  return {
    address,
    isServed: check.kind === 'served',
    /** The city whose prices the page shows; empty while none is known. */
    cityId: isWithoutCity
      ? String(AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID)
      : cart.deliveryAddressCityId,
    card: {
      ...ways,
      addressText: address && !isReorderNoAddress ? formatAddressForApi(address) : '',
      noAddressFound: !order && !hasSaved && saved.state === 'loaded',
      isReorderNoAddress,
      isModifyFlow: Boolean(order),
      changeCTA: isFromLink(params) && !address,
      showNonServiceableText: check.kind === 'notServed',
      showPriceMismatch:
        !isFromLink(params) && Boolean(news?.isSomethingGone || (news?.isPriceChanged && !order)),
      openAddressPopUp: Boolean(params.openAddressPopup) || (isReorderNoAddress && hasSaved),
      navigateToAddAddress() {
        beginChoice();
        ways.navigateToAddAddress();
      },
      onSelectAddress: beginChoice,
    },
  };
}
