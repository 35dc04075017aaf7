import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartAddresses } from '../shared/useCartAddresses';
import { useCartMessage } from '../shared/useCartMessage';
import { useOrdering } from '../shared/useOrdering';
import { reportReviewViewed } from './events';

/** The order as it stands in the store, and the last things to settle about it. */
export function useReviewPharmacyCart() {
  const client = useClient();
  const patient = useCurrentPatient();
  const { getPatientApiCall } = useAuth();
  const isFocused = useIsFocused();
  const { pharmacyUserType } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const ordering = useOrdering();
  const addresses = useCartAddresses();
  const [choice, setChoice] = useState<boolean>();
  const wantsUpdates = choice ?? patient?.whatsAppMedicine ?? true;
  const [isRenaming, setEditName] = useState(false);

  const report = useEffectEvent(() => reportReviewViewed(pharmacyUserType, patient?.mobileNumber));
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
  useEffect(() => tagScreenForUxCam('Pharmacy ReviewOrder Page'), []);
  useCartMessage({ screen: 'review_cart', addresses });

  /**
   * Saved in the background: an order neither waits for this choice nor fails with it. Who leaves the box alone has
   * chosen nothing.
   */
  function saveUpdatesChoice() {
    if (!patient || choice === undefined || choice === patient.whatsAppMedicine) return;
    whatsAppUpdateAPICall(client, choice, patient.whatsAppConsult ?? choice, patient.id)
      .then(() => getPatientApiCall())
      .catch(() => {});
  }
  const order = (place: () => void) => () => {
    saveUpdatesChoice();
    place();
  };

  return {
    addresses,
    // The address may go, or a prescription settle the name, while it is being changed.
    editName:
      isRenaming && Boolean(addresses.address) && !isPrescriptionRequiredForCart(cart.serverCartItems),
    setEditName,
    wantsUpdates,
    toggleUpdates: () => setChoice(!wantsUpdates),
    proceedToPay: order(ordering.proceedToPay),
    placeOrder: order(ordering.payWithCredits),
  };
}
