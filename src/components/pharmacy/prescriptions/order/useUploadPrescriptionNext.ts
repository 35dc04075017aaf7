/*
 * Runs the final step of a prescription order: an option, a free instruction and an address lead
 * to `placeOrder`, which goes on to the payment status screen. Alongside, it keeps the non-cart
 * data in the store up to date by dispatching a fetch whenever the cart's address, its zip code or
 * the patient changes. Choosing an address goes through a wrapper that dispatches that fetch as
 * well.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { reportCheckout, reportOption } from './events';
import { ALL_MEDICINES, CALL_ME, orderOptions } from './options';
import { useOrderAddress } from './useOrderAddress';
import { usePlacement } from './usePlacement';

/** The last step of an order by prescription, after the prescriptions were collected. */
export function useUploadPrescriptionNext() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { pharmacyUserType: userType } = useAppCommonData();
  const { cartAddressId, cartLocationDetails, serverCartLoading } = useSelector(pharmacyCartSelector);
  const place = useOrderAddress(AppRoutes.UploadPrescriptionNext);
  const placement = usePlacement({ tellsReason: true });
  const [selectedId, setSelectedId] = useState(ALL_MEDICINES);
  const [instruction, setInstruction] = useState('');
  const { address } = place;
  useCartMessage();

  const patientId = patient?.id ?? '';
  const estimate = () =>
    store.dispatch({ type: PharmacyActionTypes.FETCH_NON_CART_DATA, payload: { client, patientId } });
  // Does nothing while the cart has no address. `void` makes the effect return undefined, since
  // React takes a returned value for a cleanup function.
  const followCart = useEffectEvent(() => void (cartAddressId && estimate()));
  // The zip code is listed besides the id because an edited address can keep its id and still
  // move.
  useEffect(() => followCart(), [cartAddressId, cartLocationDetails?.zipcode, patientId]);

  /** Also the same address once more: the time may have changed. */
  async function choose(chosen: SavedAddress) {
    const isChosen = await place.choose(chosen);
    // Choosing the same address again leaves the dependencies of the effect above unchanged, so it
    // would not run; hence the explicit call.
    if (isChosen) estimate();
    return isChosen;
  }

  function placeOrder() {
    // Title and instruction are joined by a comma: title 'A' with the instruction 'after 6' gives
    // 'A,after 6'. An empty instruction leaves the title alone, without a trailing comma.
    const option = orderOptions.find(({ id }) => id === selectedId);
    placement.place({
      comment: [option?.title, instruction].filter(Boolean).join(),
      onPlaced(orderAutoId) {
        // The report gets the bare instruction, while the order's comment also carries the title
        // of the option.
        const checkout = { patient, userType, address, comment: instruction, tellsReviewPage: false };
        reportCheckout(orderAutoId, checkout);
        // Amount and payment type are fixed here, as no payment step comes before. `orderedAt` is
        // the device's clock in UTC, not a time from the back end.
        navigation.navigate(AppRoutes.PaymentStatusPharma, {
          paymentStatus: 'success',
          amount: 0,
          paymentId: null,
          paymentType: 'COD',
          orderID: orderAutoId,
          orderedAt: new Date().toISOString(),
        });
      },
    });
  }

  // `choose` comes after the spread so that it replaces the plain one from `useOrderAddress`.
  // `next` offers `placeOrder` only when there is an address; otherwise the same button leads to
  // adding one.
  return {
    place: { ...place, choose },
    selectedId,
    instruction,
    setInstruction,
    isPlacing: placement.isBusy,
    isBusy: placement.isBusy || serverCartLoading || place.isLoading,
    select(id: string) {
      setSelectedId(id);
      // Anything but the call option is reported under one fixed name.
      reportOption(id === CALL_ME ? CALL_ME : 'All Medicine', { patient, userType });
    },
    next: address
      ? { title: general.placeOrder, onPress: placeOrder }
      : { title: 'ADD ADDRESS', onPress: () => place.add() },
  };
}
