import { useState } from 'react';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CommonLogEvent } from '@/platform/logging';
import { isValidPhoneNumber } from '@/helpers/validation';
import { fields } from './fields';
import { isComplete, problemOf, type EditAddressParams, type Receiver } from './model';
import { useAddressForm } from './useAddressForm';
import { useSaveAddress } from './useSaveAddress';

const closed = { name: false, mobileNumber: false };

export function useEditAddress(params: EditAddressParams) {
  const { source, addOnly } = params;
  const edited = params.KeyName === 'Update' ? params.DataAddress : undefined;
  const { currentPatient: patient } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  const address = useAddressForm(params);
  const { form } = address;
  const [typed, setTyped] = useState<Partial<Receiver>>({});
  const [editors, setEditors] = useState(closed);
  const saving = useSaveAddress(params, patient?.id ?? '');
  useBackPress(true, saving.goBack);

  // Until the user types another, name and number follow the patient.
  const receiver: Receiver = {
    name: typed.name ?? (edited?.name || patient?.firstName || ''),
    mobileNumber:
      typed.mobileNumber ?? (edited?.mobileNumber || patient?.mobileNumber?.replace('+91', '') || ''),
  };
  const canSave = isComplete(form, receiver, source);

  function isReceiverRight() {
    const isNumberValid = typed.mobileNumber === undefined || isValidPhoneNumber(typed.mobileNumber);
    const description = problemOf(receiver, isNumberValid);
    if (description) showVelAlert({ title: 'Alert!', description });
    return !description;
  }

  return {
    ...address,
    isBusy: saving.isBusy || address.isChecking,
    error: saving.error,
    isEdit: edited !== undefined,
    receiver,
    editors,
    canSave,
    saveTitle: edited || addOnly ? 'SAVE ADDRESS' : 'SAVE & USE',
    goBack: saving.goBack,
    openEditor: (name: keyof Receiver) => setEditors((now) => ({ ...now, [name]: true })),
    typeReceiver: (name: keyof Receiver, text: string) => {
      if (fields[name].accepts(text)) setTyped((now) => ({ ...now, [name]: text }));
    },
    saveEditor: (name: keyof Receiver) => {
      if (!isReceiverRight()) return;
      if (edited && canSave) void saving.update(edited, form, receiver);
      else setEditors((now) => (edited ? { ...now, [name]: false } : closed));
    },
    save: () => {
      if (!isReceiverRight()) return;
      setEditors(closed);
      void CommonLogEvent(AppRoutes.EditAddress, 'On Save Press clicked');
      if (edited) void saving.update(edited, form, receiver);
      else void saving.save(form, receiver);
    },
    remove: () => {
      if (edited) void saving.remove(edited);
    },
  };
}

export type EditAddressState = ReturnType<typeof useEditAddress>;
