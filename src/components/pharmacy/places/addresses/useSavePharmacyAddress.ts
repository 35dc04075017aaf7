import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import {
  createAddressAddition,
  updateAddress,
  type AddressUpdate,
  type NewAddress,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions as actions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/** Saves the address to which the medicine cart is to go, and leads back to where it was asked for. */
export function useSavePharmacyAddress() {
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const lists = useAddressLists();
  const [addition] = useState(createAddressAddition);
  const { isBusy, run } = useSaving(handleGraphQlError);

  /** A user who has left the screen meanwhile is not moved any more. */
  const leave = (screens: number) => {
    if (navigation.isFocused()) navigation.pop(screens);
  };

  return {
    isBusy,
    goBack() {
      if (!isBusy) navigation.goBack();
    },
    /** The screen that asked for the address sends the cart there (see `newAddressAdded`). */
    add: (fields: Omit<NewAddress, 'patientId'>) =>
      run('EditAddress_SetOnSave_try', async () => {
        const saved = await addition(client, { ...fields, patientId }, lists.known());
        lists.put(saved);
        store.dispatch(actions.setDeliveryAddressId(saved.id));
        store.dispatch(actions.setStoreId(''));
        store.dispatch(actions.setNewAddressAdded(saved.id));
        leave(2);
      }),
    /** `screens` is the number of screens to close once the address is saved. */
    update: (address: SavedAddress, fields: Omit<AddressUpdate, 'id'>, screens: number) =>
      run('EditAddress_onSavePress', async () => {
        // On the way over the map the address itself has taken the changes.
        const known = lists.known().find(({ id }) => id === address.id) ?? { id: address.id };
        const changed = await updateAddress(client, patientId, known, fields);
        lists.put({ ...address, ...changed });
        // The cart still tells stock and delivery for the old place, so it is sent to the address again.
        const isMoved =
          changed.zipcode !== address.zipcode ||
          changed.latitude !== address.latitude ||
          changed.longitude !== address.longitude;
        if (isMoved && pharmacyCartSelector(store.getState()).cartAddressId === address.id)
          store.dispatch(actions.setNewAddressAdded(address.id));
        leave(screens);
      }),
  };
}
