/*
 * Joins the address form, the receiver and the saving into one state for the screen that adds or
 * edits an address. The parameters decide the mode: an address to edit goes on to update or
 * remove, and without one save adds a new address. Both ways of saving ask isReceiverRight first
 * and send nothing when it says no. The back press and the returned goBack share one handler, so
 * both obey the same rules for leaving.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { isComplete, type EditAddressParams, type Receiver } from '@/components/shared/addresses/form/model';
import { useAddressForm } from '@/components/shared/addresses/form/useAddressForm';
import { useReceiver } from '@/components/shared/addresses/form/useReceiver';
import { useBackPress } from '@/components/ui/useBackPress';
import { CommonLogEvent } from '@/platform/logging';
import { useSaveAddress } from './useSaveAddress';

const closed = { name: false, mobileNumber: false };

export function useEditAddress(params: EditAddressParams) {
  const { source, addOnly } = params;
  const edited = params.KeyName === 'Update' ? params.DataAddress : undefined;
  const { receiver, patientId, typeReceiver, isReceiverRight } = useReceiver(edited);
  const address = useAddressForm(params);
  const { form } = address;
  const [editors, setEditors] = useState(closed);
  const saving = useSaveAddress(params, patientId);
  useBackPress(true, saving.goBack);

  const canSave = isComplete(form, receiver, source);

  return {
    ...address,
    isBusy: saving.isBusy || address.isChecking,
    isEdit: edited !== undefined,
    receiver,
    editors,
    canSave,
    saveTitle: edited || addOnly ? 'SAVE ADDRESS' : 'SAVE & USE',
    goBack: saving.goBack,
    openEditor: (name: keyof Receiver) => setEditors((now) => ({ ...now, [name]: true })),
    typeReceiver,
    saveEditor: (name: keyof Receiver) => {
      if (!isReceiverRight()) return;
      // An edited address that is complete is saved straight from an editor. Otherwise the editor
      // only closes: just this one for an edited address, both for a new one.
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
