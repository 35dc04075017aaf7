/*
 * Saves, changes or deletes an address at the back end and then carries the result into the
 * address lists, the pharmacy store, the lab test cart and the navigation. Those steps come after
 * the back end's answer, so a request that fails leaves them as they were. A new address is also
 * checked with the pharmacy, and the answer decides between using it at once and showing an alert
 * first. All three actions go through one run, whose isBusy and error also tell goBack what to do.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { pinCodeServiceabilityApiVelorahub } from '@/api/delivery';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { medicine_cart } from '@/config/strings/pharmacy';
import { useClient } from '@/graphql/client/context';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import {
  askForAddresses,
  createAddressAddition,
  deleteAddress,
  updateAddress,
  type NewAddress,
  type SavedAddress,
} from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import {
  fieldsToSend,
  isUnchanged,
  LAB_TESTS,
  type AddressForm,
  type EditAddressParams,
} from '@/components/shared/addresses/form/model';
import type { Receiver } from '@/components/shared/addresses/form/model';

const { setDeliveryAddressId, setStoreId, setNewAddressAdded } = pharmacyHomepageActions;
/** Milliseconds that a save may wait for the pharmacy's answer. */
const LIMIT = 10_000;

/** Whether the pharmacy delivers to a pin code. Without an answer the address is used as if it did. */
const askPharmacy = (zipcode: string) =>
  inTime(pinCodeServiceabilityApiVelorahub(zipcode), 'Asking for the pin code', LIMIT).then(
    ({ data }) => (data.response ? 'served' : 'notServed'),
    () => 'unknown' as const,
  );

export function useSaveAddress(params: EditAddressParams, patientId: string) {
  const { source, addOnly = false, formattedAddressFromGoogleMapApi: formattedAddress } = params;
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const lists = useAddressLists();
  const labTestCart = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  // React calls createAddressAddition once and keeps the function it returns, so a second try
  // meets the same function as the first. A new one per render would lose whatever it remembers
  // between tries.
  const [add] = useState(createAddressAddition);
  const { isBusy, error, run } = useSaving(handleGraphQlError);

  /** Closes screens, unless the user has left this one meanwhile. */
  const leave = (screens: number) => {
    // Focus is read when the answer arrives, not when the request starts. Popping after the user
    // has moved on would close screens opened since.
    if (navigation.isFocused()) navigation.pop(screens);
  };

  function takeIntoUse({ id, zipcode }: SavedAddress) {
    store.dispatch(setDeliveryAddressId(id));
    store.dispatch(setStoreId(''));
    labTestCart.setDeliveryAddressId(id);
    if (source === AppRoutes.MyAccount) {
      // One check covers both steps: after the pop this screen is no longer in front, so a second
      // check would stop the navigation to the address book.
      if (navigation.isFocused()) {
        navigation.pop(3);
        navigation.navigate(AppRoutes.AddressBook, { refetch: true });
      }
    } else {
      if (source === LAB_TESTS) {
        labTestCart.setNewAddressAddedHomePage(String(zipcode ?? ''));
        labTestCart.setNewAddressAddedCartPage(String(zipcode ?? ''));
        labTestCart.setDiagnosticSlot(undefined);
      }
      // Must be read before leave(2), which takes this screen off the stack. Asked afterwards,
      // isFocused would be false and the slot selection would not open.
      const isOnTheWay = params.ComingFrom === AppRoutes.AddPatients && navigation.isFocused();
      leave(2);
      if (isOnTheWay) navigation.navigate(AppRoutes.TestSlotSelection);
    }
    store.dispatch(setNewAddressAdded(id));
  }

  // Unlike takeIntoUse, this does not make the address the pharmacy's delivery address. The lab
  // test cart still gets it, and the screens close only once the user presses OK.
  function tellNotServed({ id }: SavedAddress) {
    store.dispatch(setStoreId(''));
    store.dispatch(setNewAddressAdded(''));
    labTestCart.setDeliveryAddressId(id);
    showVelAlert({
      title: 'Uh oh.. :(',
      description: medicine_cart.pharmaAddressUnServiceableAlert,
      // The address is saved: the form below has nothing more to do.
      unDismissable: true,
      onPressOk: () => {
        leave(3);
        hideVelAlert();
      },
    });
  }

  const save = (form: AddressForm, receiver: Receiver) =>
    run('EditAddress_SetOnSave_try', async () => {
      const fields = fieldsToSend(form, receiver, formattedAddress);
      const sent: NewAddress = { ...fields, addressType: form.addressType ?? 'HOME', patientId };
      // Both requests run side by side, so the user waits for the slower one and not for their
      // sum. A pharmacy that fails or is late yields 'unknown' and does not make the save fail.
      // With addOnly it is not asked, and the answer is undefined.
      const [saved, answer] = await Promise.all([
        add(client, sent, lists.known()),
        addOnly ? undefined : askPharmacy(form.zipcode),
      ]);
      lists.put(saved);
      if (source === 'Upload Prescription')
        postCleverTapEvent('Consult Upload prescription - Address selected', {
          Serviceable: answer === 'served' ? 'Yes' : 'No',
        });
      // Only a clear no leads to the alert. Both 'unknown' and undefined count as usable.
      if (answer === 'notServed') tellNotServed(saved);
      else takeIntoUse(saved);
    });

  const update = (address: SavedAddress, form: AddressForm, receiver: Receiver) =>
    run('EditAddress_onSavePress', async () => {
      void CommonLogEvent(AppRoutes.EditAddress, 'On Save Edit clicked');
      // An unchanged form sends nothing, yet the steps below still run: pressing save on an
      // address as it stands chooses it for the lab tests and closes the screens.
      if (!isUnchanged(form, receiver, address)) {
        const fields = fieldsToSend(form, receiver, formattedAddress);
        const changed = await updateAddress(client, patientId, address, fields);
        // The answer is laid over the old address, so fields that it leaves out keep their former
        // values.
        lists.put({ ...address, ...changed });
      }
      // Who completes an address on the way to a booking wants the samples collected there.
      if (source === LAB_TESTS) {
        labTestCart.setDeliveryAddressId(address.id);
        labTestCart.setIsAddressChanged(true);
      }
      leave(2);
    });

  const remove = (address: SavedAddress) =>
    run('EditAddress_DELETE_PATIENT_ADDRESS', async () => {
      await deleteAddress(client, patientId, address.id);
      // The pharmacy's choice is touched only if it was the deleted address; another chosen
      // address stays.
      if (pharmacyHomepageSelector(store.getState()).deliveryAddressId === address.id)
        store.dispatch(setDeliveryAddressId(''));
      store.dispatch(setStoreId(''));
      store.dispatch(setNewAddressAdded(''));
      labTestCart.setDeliveryAddressId('');
      lists.remove(address.id);
      leave(2);
    });

  function goBack() {
    // While a request runs its outcome is open, so leaving is refused until run has ended.
    if (isBusy) return;
    // Shows an address whose save was not confirmed, so that the user does not add it a second time.
    if (error?.outcome === 'unsure') void askForAddresses(client, patientId).then(lists.show, () => {});
    // Does not wait for the list: it is shown when it arrives, and a failure to fetch it is
    // ignored.
    navigation.goBack();
  }

  return { isBusy, save, update, remove, goBack };
}
