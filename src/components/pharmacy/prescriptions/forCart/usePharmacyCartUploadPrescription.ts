/*
 * Joins the cart, the consultation, the options and the attaching of files into one object for the
 * upload page. The two ways exclude each other: turning to files clears the consultation's patient
 * and moves the cart's type to UPLOADED. The displayed way is derived from the cart by wayTaken,
 * not stored here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { pharmacyCartSelector, setConsultProfile, setPrescriptionType } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartAddresses } from '../../cart/shared/useCartAddresses';
import { useCartChange } from '../../cart/shared/useCartChange';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { useOrdering } from '../../cart/shared/useOrdering';
import { itemsToPrescribe } from '../choose/model';
import type { Attached } from '../choose/PrescriptionSources';
import { useAttachPrescriptions } from '../choose/useAttachPrescriptions';
import { usePrescriptionOptions } from '../choose/usePrescriptionOptions';
import { callTimeOf, wayTaken } from './model';
import { useConsultation } from './useConsultation';

const forgetConsultation = () => store.dispatch(setConsultProfile(null));

export function usePharmacyCartUploadPrescription() {
  const cart = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  const options = usePrescriptionOptions();
  const { attach, report } = useAttachPrescriptions();
  const consultation = useConsultation(() => report('noPrescription'));
  const addresses = useCartAddresses();
  const { proceedToPay, payWithCredits } = useOrdering();
  const [hasChoices, setHasChoices] = useState(false);
  useCartMessage({ addresses });

  /** The back end learns of the prescription from its files; only the call of a doctor has to be taken back there. */
  function takeFiles() {
    // The server is told just when it may still have CONSULT; otherwise the type is marked in the
    // store alone.
    if (cart.cartPrescriptionType === 'CONSULT')
      void change('SET_PRESCRIPTION_TYPE', { prescriptionType: 'UPLOADED' });
    else store.dispatch(setPrescriptionType('UPLOADED'));
  }

  // As an effect event it sees the cart of the current render without being a dependency, so the
  // effect can run at mount and not at each change of the cart.
  const start = useEffectEvent(() => {
    tagScreenForUxCam('Pharmacy Upload Prescription Page');
    report('pageViewed');
    forgetConsultation();
    // A cart with files but marked CONSULT is turned to the files. Without files the type stays,
    // and wayTaken gives undefined until a patient is chosen.
    if (cart.cartPrescriptionType === 'CONSULT' && cart.prescriptionDetails?.length) takeFiles();
  });
  useEffect(() => start(), []);

  return {
    names: itemsToPrescribe(cart.serverCartItems),
    prescriptions: cart.prescriptionDetails,
    options,
    callTime: callTimeOf(options),
    wayTaken: wayTaken(cart),
    consultation,
    consult() {
      consultation.open();
      report('noPrescription');
    },
    hasChoices,
    closeChoices: () => setHasChoices(false),
    upload() {
      setHasChoices(true);
      forgetConsultation();
      takeFiles();
    },
    // The type needs no change here, as upload has already seen to it before a source could be
    // opened.
    attach(attached: Attached) {
      forgetConsultation();
      attach(attached);
    },
    addresses,
    proceedToPay,
    payWithCredits,
  };
}
