import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { formatAddress } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import {
  postPharmacyAddNewAddressClick,
  postPharmacyAddNewAddressCompleted,
} from '@/components/shared/addresses/pharmacyEvents';
import {
  asNew,
  askForAddresses,
  createAddressAddition,
  deleteAddress,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';

const { setDeliveryAddressId, setStoreId } = pharmacyHomepageActions;
const source = AppRoutes.MyAccount;

export function useAddressBook(patientId: string) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const isSelected = (useCurrentPatient()?.id ?? '') === patientId;
  const { addresses: ofSelected, newAddressAdded } = useSelector(pharmacyHomepageSelector);
  const labTestCart = useDiagnosticsCart();
  const lists = useAddressLists(patientId);
  const { isBusy, run } = useSaving(handleGraphQlError);
  const book = useLoad('AddressBook__getAddressList', () => askForAddresses(client, patientId), {
    key: patientId,
    isLive: true,
    // What was asked before a change must not take it back: the end of each change asks anew.
    isWanted: !isBusy,
    onAnswer: lists.show,
  });
  const addresses = (isSelected ? ofSelected : book.answer) ?? [];
  const known = addresses.filter((address) => address !== null);
  const without = (id: string) => known.filter((address) => address.id !== id);

  /** Shows what a change has left of the addresses, until they are read anew. */
  function show(changed: SavedAddress[]) {
    lists.show(changed);
    book.take(changed);
  }

  // Without a patient no addresses are asked for.
  const isLoading = isBusy || (book.state === 'loading' && !!patientId);

  /** The address that was deleted last, as long as the user can bring it back. */
  const [deleted, setDeleted] = useState<{
    address: SavedAddress;
    add: ReturnType<typeof createAddressAddition>;
  }>();

  useEffect(() => tagScreenForUxCam(uxCamScreenName.myAccountScreenAddressPage), []);

  const reportAdded = useEffectEvent(() => {
    const added = known.find((address) => address.id === newAddressAdded);
    if (added)
      postPharmacyAddNewAddressCompleted(
        'My Account',
        added.zipcode,
        formatAddress(added),
        null,
        null,
        'Yes',
      );
  });
  useEffect(() => {
    // Only the address book in front reports: one that lies below the form is about to be replaced by a new one.
    if (newAddressAdded && navigation.isFocused()) reportAdded();
  }, [newAddressAdded, navigation]);

  /** Keeps the carts from delivering to a deleted address. */
  function forget(id: string) {
    const isDeliveryAddress = pharmacyHomepageSelector(store.getState()).deliveryAddressId === id;
    if (isDeliveryAddress) {
      store.dispatch(setDeliveryAddressId(''));
      store.dispatch(setStoreId(''));
    }
    if (isDeliveryAddress || labTestCart.deliveryAddressId === id) labTestCart.setDeliveryAddressId('');
  }

  const remove = (address: SavedAddress) =>
    run('AddressBook_DELETE_PATIENT_ADDRESS', async () => {
      await deleteAddress(client, patientId, address.id);
      forget(address.id);
      show(without(address.id));
      setDeleted({ address, add: createAddressAddition() });
    });

  const bringBack = ({ address, add }: NonNullable<typeof deleted>) =>
    run('AddressBook_UNDO', async () => {
      const added = await add(client, asNew(address, patientId), known);
      show([added, ...without(added.id)]);
      setDeleted(undefined);
    });

  return {
    addresses: known,
    isLoading,
    /** Loading has failed: the user may have addresses, though none shows. */
    isUnknown: book.state === 'failed' && !known.length,
    isEmpty: book.state === 'loaded' && !known.length,
    loadAgain: book.retry,
    hasDeleted: Boolean(deleted),
    bringBack: () => {
      if (deleted && !isLoading) void bringBack(deleted);
    },
    remove: (address: SavedAddress) => {
      if (patientId && !isLoading) void remove(address);
    },
    change: (addressDetails: SavedAddress) =>
      navigation.navigate(AppRoutes.AddAddressNew, { KeyName: 'Update', addressDetails, source, patientId }),
    add: () => {
      postPharmacyAddNewAddressClick('My Account');
      navigation.navigate(AppRoutes.AddAddressNew, { addOnly: true, source, patientId });
    },
  };
}
