/*
 * Drives the screen on which a customer says how the prescription will be provided. A choice is
 * sent to the cart, and the type that the cart then holds decides which option is selected and
 * whether the button is active. That type is also copied into the app's common data. The
 * consultation's patient lives in the store as `consultProfile`.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyCartSelector, setConsultProfile } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';
import { Events } from './events';
import { continueButton, itemsToPrescribe } from './model';
import type { PrescriptionOptionsProps, PrescriptionType } from './PrescriptionOptions';
import type { Attached } from './PrescriptionSources';
import { useAttachPrescriptions } from './useAttachPrescriptions';

const { dispatch } = store;

/** Writes every choice into the cart at once; what is shown is what the cart answers. */
export function useCartPrescription() {
  const navigation = useNavigation<Navigation>();
  const { setSelectedPrescriptionType } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  const { attach, isUploading, report } = useAttachPrescriptions({ hasWholeLines: true });
  const { cartPrescriptionType: type, consultProfile, prescriptionDetails } = cart;

  // Clearing the profile on opening means that a patient picked on an earlier visit does not
  // count: with CONSULT the button stays disabled until one is picked again.
  const open = useEffectEvent(() => {
    dispatch(setConsultProfile(null));
    report('pageViewed');
  });
  useEffect(() => open(), []);
  // The page after the payment reads from this whether a doctor will call: by then the cart is empty.
  const follow = useEffectEvent(() => type && setSelectedPrescriptionType(type));
  // A null type is skipped, so the last real choice stays in the common data when the cart loses
  // its type.
  useEffect(() => void follow(), [type]);

  // With something attached, `chosen` is not sent from here: the call returns after passing the
  // files or records on.
  function choose(chosen: PrescriptionType, attached?: Attached) {
    // Of photos analytics hears on the cart's own page alone.
    if (attached) return attach(attached, { isReported: Boolean(attached.ePrescriptions) });
    void change('SET_PRESCRIPTION_TYPE', { prescriptionType: chosen });
    if (chosen === 'CONSULT') report('noPrescription');
  }

  // Without a type, UPLOADED is shown as selected, yet `continueButton` gets the null itself. It
  // then reads 'CONTINUE WITH PRESCRIPTION' and is active even with 0 prescriptions, whereas a
  // real UPLOADED with 0 is disabled.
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
      ...continueButton({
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
