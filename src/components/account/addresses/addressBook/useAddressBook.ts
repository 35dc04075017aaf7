import { useNavigation } from '@react-navigation/native';
import { pick } from 'es-toolkit/object/pick';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { formatAddress } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import {
  postPharmacyAddNewAddressClick,
  postPharmacyAddNewAddressCompleted,
} from '@/components/shared/addresses/pharmacyEvents';
import {
  askForAddresses,
  createAddressAddition,
  deleteAddress,
  type NewAddress,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';

const { setDeliveryAddressId, setStoreId } = pharmacyHomepageActions;
const source = AppRoutes.MyAccount;

const asNew = (address: SavedAddress, patientId: string): NewAddress => ({
  ...pick(address, [
    'addressLine2',
    'landmark',
    'city',
    'state',
    'stateCode',
    'mobileNumber',
    'otherAddressType',
    'latitude',
    'longitude',
    'name',
  ]),
  addressLine1: address.addressLine1 ?? '',
  zipcode: address.zipcode ?? '',
  addressType: address.addressType as NewAddress['addressType'],
  patientId,
});

export function useAddressBook() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patientId = useAllCurrentPatients().currentPatient?.id;
  const { addresses, newAddressAdded } = useSelector(pharmacyHomepageSelector);
  const labTestCart = useDiagnosticsCart();
  const lists = useAddressLists();
  const loads = useNewestWins();
  const [answered, setAnswered] = useState<{ patientId?: string; state: 'loading' | 'loaded' | 'failed' }>();
  const state = answered?.patientId === patientId && answered ? answered.state : 'loading';
  const setState = (next: typeof state) => setAnswered({ patientId, state: next });

  /** The last one, while it can be had back. */
  const [deleted, setDeleted] = useState<{
    address: SavedAddress;
    add: ReturnType<typeof createAddressAddition>;
  }>();

  useEffect(() => tagScreenForUxCam(uxCamScreenName.myAccountScreenAddressPage), []);

  function load() {
    if (!patientId) return;
    loads.run(() => askForAddresses(client, patientId), {
      onAnswer(addressList) {
        lists.show(addressList);
        setState('loaded');
      },
      onFailure(error) {
        void CommonBugFender('AddressBook__getAddressList', error);
        setState('failed');
      },
    });
  }
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), [patientId]);

  const reportAdded = useEffectEvent(() => {
    const added = addresses?.find((address) => address?.id === newAddressAdded);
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
    // The book that lies below the form is about to give way to a new one, which reports in its place.
    if (newAddressAdded && navigation.isFocused()) reportAdded();
  }, [newAddressAdded, navigation]);

  /** Nothing may be sent to an address that is gone. */
  function forget(id: string) {
    const isDeliveryAddress = pharmacyHomepageSelector(store.getState()).deliveryAddressId === id;
    if (isDeliveryAddress) {
      store.dispatch(setDeliveryAddressId(''));
      store.dispatch(setStoreId(''));
    }
    if (isDeliveryAddress || labTestCart.deliveryAddressId === id) labTestCart.setDeliveryAddressId('');
  }

  async function remove(address: SavedAddress) {
    const { id } = address;
    if (!patientId || state === 'loading') return;
    setState('loading');
    try {
      await deleteAddress(client, patientId, id);
    } catch (error) {
      void CommonBugFender('AddressBook_DELETE_PATIENT_ADDRESS', error);
      setState('loaded');
      handleGraphQlError(error);
      return;
    }
    forget(id);
    lists.remove(id);
    setDeleted({ address, add: createAddressAddition() });
    load();
  }

  async function bringBack() {
    if (!patientId || !deleted || state === 'loading') return;
    setState('loading');
    try {
      lists.put(await deleted.add(client, asNew(deleted.address, patientId), lists.known()));
      setDeleted(undefined);
    } catch (error) {
      void CommonBugFender('AddressBook_UNDO', error);
      handleGraphQlError(error);
    }
    setState('loaded');
  }

  return {
    addresses: (addresses ?? []).filter((address) => address !== null),
    // Without a patient there is nothing to wait for.
    isLoading: state === 'loading' && !!patientId,
    /** There may be addresses, though none shows. */
    isUnknown: state === 'failed' && !addresses?.length,
    loadAgain: () => {
      setState('loading');
      load();
    },
    goBack: () => navigation.goBack(),
    hasDeleted: Boolean(deleted),
    bringBack: () => void bringBack(),
    remove: (address: SavedAddress) => void remove(address),
    change: (addressDetails: SavedAddress) =>
      navigation.navigate(AppRoutes.AddAddressNew, { KeyName: 'Update', addressDetails, source }),
    add: () => {
      postPharmacyAddNewAddressClick('My Account');
      navigation.navigate(AppRoutes.AddAddressNew, { addOnly: true, source });
    },
  };
}
