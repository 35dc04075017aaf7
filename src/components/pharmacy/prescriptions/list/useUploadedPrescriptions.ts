/*
 * Joins the cart in the store with the adding, removing and navigation of the list screen. The
 * rows are derived from the cart on each render, and the shown one is remembered by its id, from
 * which the place is computed, so the choice stays with its prescription when others come or go.
 * Once the cart is empty and settled, the hook leaves for the upload page.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { removePrescriptionFromCart } from '@/helpers/pharmacy/cartPrescriptions';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { prescriptionRow } from '../../cart/prescriptions/model';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { useSavePrescriptions } from '../choose/useSavePrescriptions';
import { useFreshCart } from '../order/useFreshCart';
import { useAddPrescriptions } from './useAddPrescriptions';

/** The prescriptions that the cart holds, the last one first, and the one of them that is shown. */
export function useUploadedPrescriptions() {
  const navigation = useNavigation<StackNavigation>();
  const isFocused = useIsFocused();
  const patient = useCurrentPatient();
  const { cartPrescriptions } = useSelector(pharmacyCartSelector);
  const { isLoading, hasFailed } = useFreshCart();
  const adding = useAddPrescriptions();
  const save = useSavePrescriptions();
  const [shownId, setShownId] = useState<string>();
  useCartMessage();
  useEffect(() => tagScreenForUxCam(uxCamScreenName.pharmacyUploadPrescPage), []);

  // Skips empty entries and turns the order around: a cart of a, b, c gives the rows c, b, a.
  const rows = cartPrescriptions.flatMap((one) => (one ? [prescriptionRow(one)] : [])).toReversed();
  // findIndex gives -1 for an id that is unknown or not set, and the maximum turns that into 0,
  // the last prescription of the cart.
  const place = Math.max(
    0,
    rows.findIndex(({ id }) => id === shownId),
  );
  const isBusy = isLoading || adding.isBusy;

  // Replaces this screen, which would be empty when the user goes back.
  const beginAnew = useEffectEvent(() => navigation.replace(AppRoutes.UploadPrescriptionMain));
  // A failed load does not count as empty, since the cart may still hold prescriptions that could
  // not be fetched.
  const isEmpty = !rows.length && !isBusy && !hasFailed;
  useEffect(() => {
    if (isFocused && isEmpty) beginAnew();
  }, [isFocused, isEmpty]);

  return {
    rows,
    place,
    isBusy,
    isFull: adding.isFull,
    // Not a mere question: without room for one more it also raises the toast.
    hasRoom: () => adding.hasRoomFor(1),
    /** New prescriptions come first in the list, and the first of them is shown. */
    add(add: (to: typeof adding) => boolean) {
      // Clearing the id makes the place fall back to 0. If nothing was accepted, the page that was
      // shown stays.
      if (add(adding)) setShownId(undefined);
    },
    show: (index: number) => setShownId(rows[index]?.id),
    remove(id: string) {
      const index = rows.findIndex((row) => row.id === id);
      // Picks the neighbour from the rows as they are before the removal. Of c, b, a, deleting a
      // at index 2 shows b. Deleting c at index 0 keeps the id of c, which is no longer found once
      // it is gone, so place 0 then shows b.
      setShownId(rows[Math.max(0, index - 1)]?.id);
      removePrescriptionFromCart(id, patient, save);
    },
    goBack: () => navigation.goBack(),
    proceed: () => navigation.navigate(AppRoutes.UploadPrescriptionNext),
  };
}
