/*
 * Works out the name and number of the receiver on each render from three sources: what was typed,
 * then the edited address, then the current patient. Only typed text is kept in state, so a change
 * of patient shows through in fields not yet touched.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { isValidPhoneNumber } from '@/helpers/validation';
import { useCurrentPatient } from '@/providers/patients';
import type { SavedAddress } from '../savedAddresses';
import { fields } from './fields';
import { problemOf, type Receiver } from './model';

/** Whose address it is. Until the user types another, name and number follow the patient. */
export function useReceiver(edited?: SavedAddress) {
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  // A missing key means untouched, while an empty string means that the user cleared the field,
  // which then stays empty.
  const [typed, setTyped] = useState<Partial<Receiver>>({});
  const receiver: Receiver = {
    name: typed.name ?? (edited?.name || patient?.firstName || ''),
    mobileNumber:
      typed.mobileNumber ?? (edited?.mobileNumber || patient?.mobileNumber?.replace('+91', '') || ''),
  };
  return {
    receiver,
    patientId: patient?.id ?? '',
    typeReceiver: (name: keyof Receiver, text: string) => {
      if (fields[name].accepts(text)) setTyped((now) => ({ ...now, [name]: text }));
    },
    /** Tells the user what is wrong, if anything is. */
    isReceiverRight() {
      // Only a typed number is checked here; one that was filled in counts as valid.
      const isNumberValid = typed.mobileNumber === undefined || isValidPhoneNumber(typed.mobileNumber);
      const description = problemOf(receiver, isNumberValid);
      if (description) showVelAlert({ title: 'Alert!', description });
      return !description;
    },
  };
}
