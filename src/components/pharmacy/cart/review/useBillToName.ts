/*
 * Keeps a draft of the billing name beside the stored one and saves it to the address. Both typing
 * with Save and picking a name end in the same `save`, which checks the name, sends it, merges the
 * answer into the known address lists and then ends editing.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import {
  updateAddress,
  type AddressUpdate,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

/**
 * Changes the name that stands with an address. Editing lasts until the back end has it: no order goes out before.
 * `sentAlong` goes with the address as it stands.
 */
export function useBillToName(
  address: SavedAddress,
  setEditName: (isEditing: boolean) => void,
  sentAlong?: Pick<AddressUpdate, 'defaultAddress'>,
) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const lists = useAddressLists();
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(handleGraphQlError);
  const stored = address.name ?? '';
  const [name, setName] = useState(stored);
  const [lastStored, setLastStored] = useState(stored);
  // Adopts a newly stored name during render. Comparing with the last one seen means that other
  // renders leave the draft alone.
  if (stored !== lastStored) {
    setLastStored(stored);
    setName(stored);
  }

  function save(wanted: string) {
    Keyboard.dismiss();
    if (wanted === address.name) return setEditName(false);
    // Only the first character is checked: "7" is refused, "R2" passes.
    if (!/^[a-z]/i.test(wanted)) return showVelAlert({ title: 'Alert!', description: 'Enter Valid Name' });
    void CommonLogEvent('EditAddress', 'On Save Press clicked');
    // A pick from the menu can arrive outside editing. Turning it on holds back the order during
    // the request, and a failure leaves it on.
    setEditName(true);
    return void run('EditAddress_onSavePress', async () => {
      void CommonLogEvent('EditAddress', 'On Save Edit clicked');
      const saved = await updateAddress(client, patientId, address, { name: wanted, ...sentAlong });
      // The answer does not say which address is the usual one.
      lists.show(lists.known().map((one) => (one.id === saved.id ? { ...one, ...saved } : one)));
      setEditName(false);
    });
  }

  return {
    name,
    isBusy,
    type(text: string) {
      if (!text.startsWith(' ')) setName(text);
    },
    edit() {
      setName(stored);
      setEditName(true);
    },
    save: () => save(name),
    // The name is handed to `save` directly, because the new state is not readable until the next
    // render.
    choose(chosen: string) {
      if (isBusy) return;
      setName(chosen);
      save(chosen);
    },
  };
}
