/*
 * Keeps the state of a registration and makes both calls to the registry. The first sends the form
 * and brings back a txnId, whose presence moves the screen on to the code; the second sends the
 * same form with the code and that txnId, and brings the reference number. What goes wrong is told
 * in an alert and leaves the entries as they are.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useRegistry } from '@/components/shared/registry/useRegistry';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { registerWithRegistry } from '@/graphql/calls/vaccination';
import { useAllCurrentPatients } from '@/providers/patients';
import { formOf, hintsFor, registrationOf, type RegistrationForm } from './model';
import type { RegistrationParams } from './params';

const NO_CONNECTION = 'Unable to connect to server. Please check you internet connection.';

/**
 * False means that the entry was judged and is right; a missing key means that nothing has been
 * said about it yet.
 */
type Hints = Partial<Record<keyof RegistrationForm, string | false>>;

/** Registers somebody with the government's registry, which sends a code to the phone first. */
export function useRegistration() {
  const { params } = useRoute<RouteProp<{ Registration: RegistrationParams | undefined }>>();
  const navigation = useNavigation();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  // Filled once, on the first render, so a later change of the profiles does not overwrite what
  // the user has typed.
  const [form, setForm] = useState(() => {
    const booked = params?.patient;
    // The booking does not tell the date of birth.
    return formOf(
      booked ? (allCurrentPatients.find(({ id }) => id === booked.id) ?? booked) : currentPatient,
    );
  });
  const [hints, setHints] = useState<Hints>({});
  const [otp, setOtp] = useState('');
  /** The registry's id of the code that it has sent; it wants both back. */
  const [txnId, setTxnId] = useState('');
  const [isResendLocked, setResendLocked] = useState(true);
  const [referenceId, setReferenceId] = useState<string>();

  const tell = (description: string) => showVelAlert({ title: 'Alert! ', description, unDismissable: true });
  const { isBusy, ask } = useRegistry(() => tell(NO_CONNECTION));

  const requestCode = () =>
    ask(
      'CowinRegistration_generateOtp',
      (client) =>
        registerWithRegistry(client, {
          ...registrationOf(form),
          operationType: 'GENERATE_OTP',
          otp: '',
          txnId: '',
        }),
      (answer) => {
        // A refusal comes as a code within the answer. A missing answer ends here too, with the
        // bare 'Something went wrong.'
        if (answer?.code !== 200) return tell(`Something went wrong.${answer?.message ?? ''}`);
        if (!answer.response?.txnId) return tell('Unable to fetch transaction ID reach server');
        // Empties the entry, so that an earlier code is not submitted with the new txnId.
        setOtp('');
        return setTxnId(answer.response.txnId);
      },
    );

  return {
    form,
    hints,
    otp,
    setOtp,
    isBusy,
    isCodeSent: Boolean(txnId),
    isResendLocked,
    unlockResend: () => setResendLocked(false),
    referenceId,
    goBack: () => navigation.goBack(),
    closeNotice: () => setReferenceId(undefined),
    change(field: keyof RegistrationForm, text: string) {
      setForm({ ...form, [field]: field === 'photoIdNumber' ? text.toUpperCase() : text });
      // With ?? an undefined keeps the old hint while false replaces it; || would keep a hint that
      // no longer holds.
      setHints({ ...hints, [field]: hintsFor[field]?.(text) ?? hints[field] });
    },
    requestCode,
    // Without a txnId the form is shown again until the new one arrives, and it stays if the
    // request fails.
    resend() {
      setTxnId('');
      requestCode();
    },
    submit: () =>
      ask(
        'CowinRegistration_verifyOtp',
        (client) =>
          registerWithRegistry(client, { ...registrationOf(form), operationType: 'VERIFY_OTP', otp, txnId }),
        (answer) => {
          if (answer?.code !== 200) return tell(answer?.message ?? '');
          return setReferenceId(answer.response?.beneficiary_reference_id ?? '');
        },
      ),
  };
}

export type RegistrationWork = ReturnType<typeof useRegistration>;
