/*
 * Loads the current patient's addresses for the address book and offers the ways to add, change
 * and delete one. The answer goes to the shared address lists, while the addresses shown are read
 * from the pharmacy store. A deletion goes to the server first, then clears the carts and the
 * lists, and finally loads the list again. An address that was just added is reported once its id
 * appears in the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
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
  askForAddresses,
  deleteAddress,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';

const { setDeliveryAddressId, setStoreId } = pharmacyHomepageActions;
const source = AppRoutes.MyAccount;

export function useAddressBook() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  // Without a patient the key is an empty string, which also blocks deletion and keeps the spinner
  // away.
  const patientId = useCurrentPatient()?.id ?? '';
  const { addresses, newAddressAdded } = useSelector(pharmacyHomepageSelector);
  // The list may be null before anything is stored and may hold null entries; both are smoothed
  // out here.
  const known = (addresses ?? []).filter((address) => address !== null);
  const labTestCart = useDiagnosticsCart();
  const lists = useAddressLists();
  const { isBusy, run } = useSaving(handleGraphQlError);
  const book = useLoad('AddressBook__getAddressList', () => askForAddresses(client, patientId), {
    key: patientId,
    onAnswer: lists.show,
    onFailure: (error) => handleGraphQlError(error),
  });
  // Without a patient no addresses are asked for.
  const isLoading = isBusy || (book.state === 'loading' && !!patientId);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.myAccountScreenAddressPage), []);

  // An effect event reads the current list without making it a dependency. Otherwise each reload
  // of the addresses would report the same id again.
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
    // Read from the store at this moment, because the render that started the deletion may be out
    // of date by the time the server has answered.
    const isDeliveryAddress = pharmacyHomepageSelector(store.getState()).deliveryAddressId === id;
    if (isDeliveryAddress) {
      store.dispatch(setDeliveryAddressId(''));
      // The store id is cleared together with the delivery address.
      store.dispatch(setStoreId(''));
    }
    if (isDeliveryAddress || labTestCart.deliveryAddressId === id) labTestCart.setDeliveryAddressId('');
  }

  const remove = (id: string) =>
    run('AddressBook_DELETE_PATIENT_ADDRESS', async () => {
      // The steps below run only if the server has deleted the address. If this call throws, carts
      // and lists stay as they were and the error goes to the handler given to useSaving.
      await deleteAddress(client, patientId, id);
      forget(id);
      lists.remove(id);
      book.retry();
    });

  return {
    addresses: known,
    isLoading,
    goBack: () => navigation.goBack(),
    // A press is ignored while the list loads or another deletion runs, so two deletions cannot
    // overlap from here.
    remove: ({ id }: SavedAddress) => {
      if (patientId && !isLoading) void remove(id);
    },
    change: (addressDetails: SavedAddress) =>
      navigation.navigate(AppRoutes.AddAddressNew, { KeyName: 'Update', addressDetails, source }),
    add: () => {
      postPharmacyAddNewAddressClick('My Account');
      navigation.navigate(AppRoutes.AddAddressNew, { addOnly: true, source });
    },
  };
}
