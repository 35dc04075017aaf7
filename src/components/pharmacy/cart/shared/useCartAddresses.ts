import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { postPharmacyAddNewAddressClick } from '@/components/shared/addresses/pharmacyEvents';
import { deleteAddress, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useClient } from '@/graphql/client/context';
import { isAddressLatLngInValid } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useAddressChoice } from '../../places/useAddressChoice';
import { useSavedAddresses } from '../../places/useSavedAddresses';
import { useCartAddress } from './useCartAddress';

/** The cart's address on its own pages, the list to choose another from, and the ways to change that list. */
export function useCartAddresses() {
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const address = useCartAddress();
  const saved = useSavedAddresses();
  const lists = useAddressLists();
  const labTestCart = useDiagnosticsCart();
  const { isBusy, run } = useSaving(handleGraphQlError);
  /** The address for which the list was opened: once the cart has another the list has done its work. */
  const [openFor, setOpenFor] = useState<string>();
  const addressId = address?.id ?? '';
  if (openFor !== undefined && openFor !== addressId) setOpenFor(undefined);

  function edit(changed: SavedAddress) {
    setOpenFor(undefined);
    saved.leaveForChange();
    navigation.push(AppRoutes.EditAddressPharmacy, { KeyName: 'Update', DataAddress: changed });
  }
  function add() {
    saved.leaveForChange();
    const params = { source: 'Cart', addOnly: true, KeyName: 'addAddress' };
    navigation.navigate(AppRoutes.AddNewAddressPharmacy, params);
  }
  const choose = useAddressChoice(saved.addresses, edit);

  function forget(id: string) {
    lists.remove(id);
    if (pharmacyHomepageSelector(store.getState()).deliveryAddressId === id) {
      store.dispatch(pharmacyHomepageActions.setDeliveryAddressId(''));
      store.dispatch(pharmacyHomepageActions.setStoreId(''));
    } else if (labTestCart.deliveryAddressId === id) labTestCart.setDeliveryAddressId('');
  }

  async function chooseAndClose(chosen: SavedAddress) {
    // What the user is then asked stands over the page, not over the list.
    if (isAddressLatLngInValid(chosen)) setOpenFor(undefined);
    // Also one to which the cart went already ends the choice; by then the list may be open for the next one.
    if (await choose(chosen)) setOpenFor((latest) => (latest === openFor ? undefined : latest));
  }

  return {
    address,
    addresses: saved.addresses,
    isLoading: saved.isLoading || (saved.isUnknown && !saved.hasFailed),
    isBusy,
    isListOpen: openFor !== undefined,
    openList: () => setOpenFor(addressId),
    closeList: () => setOpenFor(undefined),
    choose: chooseAndClose,
    edit,
    add,
    /** For the sections about the address: only their ways to a new one are reported. */
    addAndReport() {
      postPharmacyAddNewAddressClick('Cart');
      add();
    },
    remove: ({ id }: SavedAddress) =>
      run('AddressBook_DELETE_PATIENT_ADDRESS', async () => {
        await deleteAddress(client, patientId, id);
        forget(id);
        saved.load();
      }),
    /** For `useCartMessage`: the back end asks for the point of the cart's address. */
    completeIfAsked(message: string) {
      if (message === pharmacyStrings.NullLatLongAddressBackendErrorMessage && address) edit(address);
    },
  };
}
