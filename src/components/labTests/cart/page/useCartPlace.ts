import { useEffect, useState } from 'react';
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
  const cart = useDiagnosticsCart();
  const { deliveryAddressId, setDeliveryAddressId } = cart;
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

  const isReorderNoAddress = Boolean(params.isReorderNoAddress) && !address;
  const hasSaved = saved.addresses.length > 0;

  return {
    address,
    isServed: check.kind === 'served',
    card: {
      ...ways,
      addressText: address ? formatAddressForApi(address) : '',
      noAddressFound: !order && !hasSaved && saved.state === 'loaded',
      isReorderNoAddress,
      isModifyFlow: Boolean(order),
      changeCTA: isFromLink(params) && !address,
      showNonServiceableText: check.kind === 'notServed',
      showPriceMismatch:
        !isFromLink(params) && Boolean(news?.isSomethingGone || (news?.isPriceChanged && !order)),
      openAddressPopUp: Boolean(params.openAddressPopup) || (isReorderNoAddress && hasSaved),
      navigateToAddAddress() {
        setIsManual(true);
        ways.navigateToAddAddress();
      },
      onSelectAddress: () => setIsManual(true),
    },
  };
}
