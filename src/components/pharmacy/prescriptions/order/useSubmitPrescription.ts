import { useNavigation } from '@react-navigation/native';
import { partition } from 'es-toolkit/array/partition';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import {
  uploadPrescriptionAddMorePrescriptionClicked,
  uploadPrescriptionOptionSubmitted,
} from '@/helpers/analytics/prescriptionEvents';
import { removePrescriptionFromCart } from '@/helpers/pharmacy/cartPrescriptions';
import { cartKeyOf } from '@/helpers/pharmacy/ePrescriptions';
import { CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { useAddressCompletion } from '../../places/useAddressCompletion';
import { splitPrescriptions } from '../choose/model';
import { useSavePrescriptions } from '../choose/useSavePrescriptions';
import { callTime } from './callTime';
import { buyerInCart, reportCheckout, reportOption } from './events';
import { fileInCart, recordInCart } from './model';
import { ALL_MEDICINES, CALL_ME, optionsFrom, optionText } from './options';
import { useFreshCart } from './useFreshCart';
import { useOrderAddress } from './useOrderAddress';
import { usePlacement } from './usePlacement';
import { useSubmitted } from './useSubmitted';

/** A prescription with which the user came here. */
export type BroughtAlong = Parameters<typeof cartKeyOf>[0];

/** An order of what the prescriptions of the cart name. */
export function useSubmitPrescription(broughtAlong: readonly BroughtAlong[] = []) {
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
  const { showVelAlert, hideVelAlert } = useUIElements();
  const [selectedId, setSelectedId] = useState(ALL_MEDICINES);
  useCartMessage();

  const { files, consults } = splitPrescriptions(prescriptionDetails);
  const comment = optionText(selectedId);
  const uploader = () => {
    const { city, isMember } = buyerInCart();
    return [patient, city, isMember, userType] as const;
  };

  const keys = broughtAlong.map(cartKeyOf);
  const [brought, others] = partition([...files, ...consults], ({ lumyxFileId }) =>
    keys.includes(lumyxFileId ?? ''),
  );
  const remove = (id: string) => removePrescriptionFromCart(id, patient, save);

  const place = () =>
    placement.place({
      comment,
      async prepare() {
        if (whereTo.address) await completeAddress(whereTo.address);
        if (comment === CALL_ME) uploadPrescriptionOptionSubmitted(...uploader(), '', '0', comment);
        void CommonLogEvent('UploadPrescription', 'Graph ql call for save prescription medicine order');
      },
      onPlaced(orderAutoId) {
        const { address } = whereTo;
        reportCheckout(orderAutoId, { patient, userType, address, comment: '', tellsReviewPage: true });
        finish(comment === CALL_ME ? callTime() : '');
      },
    });

  /** The back end orders from all prescriptions of the cart, also from those that were there before. */
  const askWhich = () =>
    showVelAlert({
      title: 'Which prescriptions?',
      description: `Besides the one that you came with, your cart holds ${others.length} more. Do you want to order from all ${brought.length + others.length}?`,
      CTAs: [
        {
          text: `ALL ${brought.length + others.length}`,
          type: 'white-button',
          onPress() {
            hideVelAlert();
            place();
          },
        },
        {
          text: 'ONLY THIS ONE',
          onPress() {
            hideVelAlert();
            for (const { lumyxFileId } of others) remove(lumyxFileId ?? '');
            place();
          },
        },
      ],
    });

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
    loadAgain: cart.hasFailed ? cart.load : undefined,
    select(id: string) {
      setSelectedId(id);
      reportOption(optionText(id), { patient, userType });
    },
    remove,
    addMore() {
      uploadPrescriptionAddMorePrescriptionClicked(...uploader());
      navigation.navigate(AppRoutes.UploadPrescriptionList);
    },
    search: () =>
      navigation.navigate(AppRoutes.MedicineSearch, {
        alsoBoughtItems: buyAgainProducts,
      }),
    submit: () => (brought.length && others.length ? askWhich() : place()),
  };
}
