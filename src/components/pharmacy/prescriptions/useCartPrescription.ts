/*
 * Supplies the state and actions for the step in which a cart's prescription is given or a
 * doctor's call is asked for. The chosen type, the patient to be called and the stored
 * prescriptions are read from the cart slice, while choices go out through the cart change and the
 * upload helpers, so a choice shows only once the slice has changed. The one piece of local state
 * tells whether files are being uploaded. Opening the step clears the patient to be called, and
 * each change of type is passed on to the app's common data.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { postPrescriptionEvent } from '@/helpers/analytics/prescriptionEvents';
import { uploadPhysicalPrescriptionsToServerCart } from '@/helpers/pharmacy/cartPrescriptions';
import { uploadEPrescriptionsToServerCart } from '@/helpers/pharmacy/ePrescriptions';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import {
  pharmacyCartSelector,
  setCartErrorAlertMessage,
  setConsultProfile,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../cart/shared/useCartChange';
import { useCartMessage } from '../cart/shared/useCartMessage';
import { postCleverTapUploadPrescriptionEvents } from '../upload/events';
import { Events } from './events';
import { continuing, itemsToPrescribe } from './model';
import type { PrescriptionOptionsProps, PrescriptionType } from './PrescriptionOptions';
import type { Attached } from './UploadOption';
import { useSavePrescriptions } from './useSavePrescriptions';

const { dispatch } = store;

/** Writes every choice into the cart at once; what is shown is what the cart answers. */
export function useCartPrescription() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { pharmacyUserType, setSelectedPrescriptionType } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  const save = useSavePrescriptions();
  const [isUploading, setIsUploading] = useState(false);
  const { cartPrescriptionType: type, consultProfile, prescriptionDetails } = cart;
  useCartMessage();

  // Reads the membership attributes from the store at the time of the call, while cart, patient
  // and user type are those of the latest render. The result is not awaited, so reporting holds up
  // nothing.
  const report = (step: Parameters<typeof postPrescriptionEvent>[0]) =>
    void postPrescriptionEvent(
      step,
      cart.serverCartItems,
      cart.serverCartAmount,
      pharmacyOrvanaAttributesSelector(store.getState()),
      patient,
      pharmacyUserType,
    );
  // As an effect event this sees current values without being a dependency, so the empty list
  // below runs it on mount and not again when the cart changes.
  const open = useEffectEvent(() => {
    // A patient picked on an earlier visit is dropped, so consultFor starts out undefined.
    dispatch(setConsultProfile(null));
    report('pageViewed');
  });
  useEffect(() => open(), []);
  // Once the order is paid for, this tells whether a doctor will call.
  const follow = useEffectEvent(() => setSelectedPrescriptionType(type ?? ''));
  useEffect(() => follow(), [type]);

  // Both kinds may come in one call and are then sent independently, with the same save callback.
  // Only the upload of files sets isUploading.
  function attach({ ePrescriptions = [], files = [], source }: Attached) {
    const owner = patient ?? { id: '' };
    if (ePrescriptions.length) uploadEPrescriptionsToServerCart(ePrescriptions, owner, save);
    if (files.length)
      void uploadPhysicalPrescriptionsToServerCart(
        client,
        owner,
        files,
        save,
        (message) => dispatch(setCartErrorAlertMessage(message)),
        setIsUploading,
      );
    const isMember = Boolean(cart.cartSubscriptionDetails?.userSubscriptionId);
    const city = cart.cartLocationDetails?.city ?? '';
    postCleverTapUploadPrescriptionEvents(source, 'Cart', patient, city, isMember, pharmacyUserType);
  }

  function choose(chosen: PrescriptionType, attached?: Attached) {
    // With something attached the type is not sent from here, and no event about a missing
    // prescription is reported.
    if (attached) return attach(attached);
    void change('SET_PRESCRIPTION_TYPE', { prescriptionType: chosen });
    if (chosen === 'CONSULT') report('noPrescription');
  }

  // While the cart has no type, the options show UPLOADED as selected, but the next step gets the
  // empty type itself.
  return {
    names: itemsToPrescribe(cart.serverCartItems),
    isBusy: cart.serverCartLoading || isUploading,
    options: {
      selectedOption: type || 'UPLOADED',
      patientId: consultProfile?.id,
      onSelectOption: choose,
      onSelectPatient: (chosen) => dispatch(setConsultProfile(chosen ?? null)),
    } satisfies PrescriptionOptionsProps,
    next: {
      ...continuing({
        type,
        prescriptions: prescriptionDetails?.length ?? 0,
        consultFor: consultProfile?.id,
      }),
      go() {
        navigation.navigate(AppRoutes.ReviewPharmacyCart);
        Events.cartPrescriptionOptionSelectedProceedClicked(type);
      },
    },
  };
}
