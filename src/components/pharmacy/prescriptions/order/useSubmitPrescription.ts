/*
 * Gathers what the screen for ordering from prescriptions needs: the cart's files and records, the
 * options, the address and the state of the placement. Opening it refreshes the cart through
 * `useFreshCart`, while the lists themselves come from the store. `submit` hands over to
 * `placement.place`, which calls back into `prepare` before the order is sent and into `onPlaced`
 * once it has a number. The chosen option travels as the order's comment.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import {
  uploadPrescriptionAddMorePrescriptionClicked,
  uploadPrescriptionOptionSubmitted,
} from '@/helpers/analytics/prescriptionEvents';
import { removePrescriptionFromCart } from '@/helpers/pharmacy/cartPrescriptions';
import { CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { useAddressCompletion } from '../../places/useAddressCompletion';
import { splitPrescriptions } from '../choose/model';
import { useSavePrescriptions } from '../choose/useSavePrescriptions';
import { buyerInCart, reportCheckout, reportOption } from './events';
import { fileInCart, recordInCart } from './model';
import { ALL_MEDICINES, CALL_ME, optionsFrom, optionText } from './options';
import { useFreshCart } from './useFreshCart';
import { useOrderAddress } from './useOrderAddress';
import { usePlacement } from './usePlacement';
import { useSubmitted } from './useSubmitted';

/** An order of what the prescriptions of the cart name. */
export function useSubmitPrescription() {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { pharmacyUserType: userType, uploadPrescriptionOptions } = useAppCommonData();
  const { prescriptionDetails, serverCartItems, serverCartLoading } = useSelector(pharmacyCartSelector);
  const { buyAgainProducts } = useSelector(pharmacyHomepageSelector);
  const whereTo = useOrderAddress('Upload Prescription');
  const cart = useFreshCart();
  const placement = usePlacement();
  const completeAddress = useAddressCompletion();
  const finish = useSubmitted();
  const save = useSavePrescriptions();
  const [selectedId, setSelectedId] = useState(ALL_MEDICINES);
  useCartMessage();

  // The cart keeps both kinds in one list; it is split because each has its own mapping for
  // display. The screen counts as empty only when both parts are.
  const { files, consults } = splitPrescriptions(prescriptionDetails);
  const comment = optionText(selectedId);
  // A function, so that the buyer's data is read from the cart at the moment of the event and not
  // at render. `as const` keeps the result a tuple, which the analytics calls can spread into
  // their parameters.
  const uploader = () => {
    const { city, isMember } = buyerInCart();
    return [patient, city, isMember, userType] as const;
  };

  return {
    files: files.map(fileInCart),
    records: consults.map(recordInCart),
    options: optionsFrom(uploadPrescriptionOptions),
    selectedId,
    place: whereTo,
    deliveryTime: serverCartItems?.[0]?.tat,
    isPlacing: placement.isBusy,
    isBusy: placement.isBusy || serverCartLoading || cart.isLoading || whereTo.isLoading,
    isEmpty: !files.length && !consults.length,
    select(id: string) {
      setSelectedId(id);
      // Uses the `id` passed in, because `selectedId` and `comment` still hold the former choice
      // until the next render.
      reportOption(optionText(id), { patient, userType });
    },
    remove: (id: string) => removePrescriptionFromCart(id, patient, save),
    // Only reports and navigates; prescriptions added on the other screen show up here through the
    // cart in the store.
    addMore() {
      uploadPrescriptionAddMorePrescriptionClicked(...uploader());
      navigation.navigate(AppRoutes.UploadPrescriptionList);
    },
    search: () =>
      navigation.navigate(AppRoutes.MedicineSearch, {
        alsoBoughtItems: buyAgainProducts,
      }),
    // Takes the `comment` of the render in which the button was pressed, so a later selection does
    // not alter an order under way.
    submit: () =>
      placement.place({
        comment,
        async prepare() {
          // Awaited, so the order is not sent before the address is completed, and a rejection
          // here stops it. Without an address this step is skipped.
          if (whereTo.address) await completeAddress(whereTo.address);
          // Reported only for the option that asks for a call, and before the order is sent, so
          // the event does not tell that an order came about.
          if (comment === CALL_ME) uploadPrescriptionOptionSubmitted(...uploader(), '', '0', comment);
          void CommonLogEvent('UploadPrescription', 'Graph ql call for save prescription medicine order');
        },
        onPlaced(orderAutoId) {
          const { address } = whereTo;
          // Reported before `finish`, which leaves the screen and shows the closing message.
          reportCheckout(orderAutoId, { patient, userType, address, comment: '', tellsReviewPage: true });
          finish();
        },
      }),
  };
}
