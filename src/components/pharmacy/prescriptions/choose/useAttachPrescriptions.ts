import { useState } from 'react';
import { useSelector } from 'react-redux';
import { postCleverTapUploadPrescriptionEvents } from '@/components/shared/prescriptions/upload/events';
import { useClient } from '@/graphql/client/context';
import { postPrescriptionEvent } from '@/helpers/analytics/prescriptionEvents';
import { uploadPhysicalPrescriptionsToServerCart } from '@/helpers/pharmacy/cartPrescriptions';
import { uploadEPrescriptionsToServerCart } from '@/helpers/pharmacy/ePrescriptions';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector, setCartErrorAlertMessage } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import type { Attached } from './PrescriptionSources';
import { useSavePrescriptions } from './useSavePrescriptions';

/** Puts what was chosen into the cart, and reports the steps towards its prescription. */
export function useAttachPrescriptions() {
  const client = useClient();
  const patient = useCurrentPatient();
  const { pharmacyUserType } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const save = useSavePrescriptions();
  const [isUploading, setIsUploading] = useState(false);

  return {
    isUploading,
    attach({ ePrescriptions = [], files = [], source }: Attached) {
      const owner = patient ?? { id: '' };
      if (ePrescriptions.length) uploadEPrescriptionsToServerCart(ePrescriptions, owner, save);
      if (files.length)
        void uploadPhysicalPrescriptionsToServerCart(
          client,
          owner,
          files,
          save,
          (message) => store.dispatch(setCartErrorAlertMessage(message)),
          setIsUploading,
        );
      const isMember = Boolean(cart.cartSubscriptionDetails?.userSubscriptionId);
      const city = cart.cartLocationDetails?.city ?? '';
      postCleverTapUploadPrescriptionEvents(source, 'Cart', patient, city, isMember, pharmacyUserType);
    },
    report: (step: Parameters<typeof postPrescriptionEvent>[0]) =>
      void postPrescriptionEvent(
        step,
        cart.serverCartItems,
        cart.serverCartAmount,
        pharmacyOrvanaAttributesSelector(store.getState()),
        patient,
        pharmacyUserType,
      ),
  };
}
