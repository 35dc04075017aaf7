/*
 * Holds the state and the steps behind the pharmacy's address form, for a new address as for a
 * saved one. The fields come from useAddressForm and the receiver from useReceiver. `save` checks
 * the receiver first; a new address is then added, while for a saved one nextStep decides whether
 * the change is saved, dropped or taken to the map. Edits also feed the summary of changes, which
 * goes out with the report on a press of save.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { fieldOf } from '@/components/shared/addresses/form/fields';
import {
  fieldsToSend,
  isComplete,
  type AddressType,
  type Receiver,
} from '@/components/shared/addresses/form/model';
import { useAddressForm, type TypedField } from '@/components/shared/addresses/form/useAddressForm';
import { useReceiver } from '@/components/shared/addresses/form/useReceiver';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useBackPress } from '@/components/ui/useBackPress';
import { AppConfig } from '@/config/AppConfig';
import { CommonLogEvent } from '@/platform/logging';
import { movedTo, nextStep, type FormParams } from '../model';
import { useSavePharmacyAddress } from '../useSavePharmacyAddress';
import { withChange, reportSave } from './events';

export const nicknameLimit = () => AppConfig.Configuration.ADDRESS_FIELDS_MAX_LENGTH.OPTIONAL_ADDRESS;

/** What the user has changed is kept by the screen, which outlives the form. */
type Changes = { changes: string; setChanges: (changes: string) => void };

export function useEditAddressPharmacy(params: FormParams, { changes, setChanges }: Changes) {
  const { KeyName, DataAddress, locationDetails: place, formattedAddressFromGoogleMapApi } = params;
  const navigation = useNavigation<StackNavigation>();
  const edited = KeyName === 'Update' ? DataAddress : undefined;
  // After a move on the map the form starts from the saved address with the new place merged in.
  // `edited` itself stays as it was saved, so that later steps can still tell what has changed.
  const address = useAddressForm({
    KeyName,
    source: 'Cart',
    DataAddress: edited && place ? movedTo(edited, place) : edited,
    locationResponse: edited ? undefined : place,
  });
  const { form, editable, service } = address;
  const { receiver, typeReceiver, isReceiverRight } = useReceiver(edited);
  // A saved address may have no nickname, and need not get one.
  const named = edited && !form.addressType ? { ...form, addressType: 'HOME' as const } : form;
  const saving = useSavePharmacyAddress();
  useBackPress(true, saving.goBack);

  function change(saved: SavedAddress) {
    void CommonLogEvent(AppRoutes.EditAddressPharmacy, 'On Save Edit clicked');
    const fields = fieldsToSend(form, receiver, formattedAddressFromGoogleMapApi);
    // With a place not yet confirmed on the map, a new name alone gives 'save' and closes one
    // screen. A new pin code gives 'map', and the typed fields are laid over the saved address
    // there, so they are not lost on the way.
    const step = nextStep(params, form, receiver);
    if (step === 'save') void saving.update(saved, fields, 1);
    else if (step === 'back') saving.goBack();
    else
      navigation.navigate(AppRoutes.AddNewAddressPharmacy, {
        KeyName,
        addressDetails: { ...saved, ...fields },
      });
  }

  return {
    form,
    // A new address takes its pin code from the point on the map.
    editable: { ...editable, zipcode: Boolean(edited) },
    service,
    askAgain: address.askAgain,
    isEdit: Boolean(edited),
    receiver,
    isBusy: saving.isBusy || address.isChecking,
    canSave:
      isComplete(named, receiver) &&
      service === 'served' &&
      (form.addressType !== 'OTHER' || form.otherAddressType.length <= nicknameLimit()),
    goBack: saving.goBack,
    type(name: TypedField, text: string) {
      address.type(name, text);
      const isPostal = name === 'addressLine1' || name === 'addressLine2';
      // Clearing a line, or beginning it with a space or a sign, leaves the summary alone. From an
      // empty summary an edit here gives 'Postal_address_changed', and a name edit after it
      // 'complete_address_changed'.
      if (isPostal && /^[a-z\d]/i.test(text)) setChanges(withChange(changes, 'Postal_address_changed'));
    },
    chooseType: (type: AddressType) => address.chooseType(type),
    typeReceiver(name: keyof Receiver, text: string) {
      typeReceiver(name, text);
      // A number counts as changed also by what its field refuses.
      if (name === 'mobileNumber' || fieldOf(name).accepts(text))
        setChanges(withChange(changes, 'Name_number_changed'));
    },
    save() {
      if (isReceiverRight()) {
        void CommonLogEvent(AppRoutes.EditAddressPharmacy, 'On Save Press clicked');
        if (edited) change(edited);
        else {
          const fields = fieldsToSend(form, receiver, formattedAddressFromGoogleMapApi);
          void saving.add({ ...fields, addressType: form.addressType ?? 'HOME' });
        }
      }
      // The report goes out on each press, also when the receiver was refused, and does not wait
      // for the saving to end.
      reportSave(changes, form);
    },
  };
}

export type PharmacyAddressState = ReturnType<typeof useEditAddressPharmacy>;
