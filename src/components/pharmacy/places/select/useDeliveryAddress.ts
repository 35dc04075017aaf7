/*
 * Lets one of the saved addresses be chosen and carries the choice out. For medicines, `done`
 * first asks whether the pharmacy serves the pin code and then moves the cart; for lab tests it
 * hands the address to `isChanged` without asking. State holds the id alone, and the address is
 * looked up in the saved list on each render, so an address that was edited meanwhile is used with
 * its new fields.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { pinCodeServiceabilityApiVelorahub } from '@/api/delivery';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { medicine_cart } from '@/config/strings/pharmacy';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { setSelectedAddressId } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { usePlaceChange } from '../usePlaceChange';
import { useSavedAddresses } from '../useSavedAddresses';

export type SelectDeliveryAddressParams = {
  /** For lab tests: the choice goes back to whoever asked. */
  isTest?: boolean;
  /** What is chosen where nothing is known of an earlier choice. */
  selectedAddressId?: string;
  /**
   * Gets a plain false when the user leaves by the header, and true with the id and the pin code
   * after DONE for lab tests.
   */
  isChanged?: (isChanged: boolean, addressId?: string, pincode?: string) => void;
};

const log = (text: string) => void CommonLogEvent(AppRoutes.SelectDeliveryAddress, text);

/** Which of the saved addresses an order goes to. */
export function useDeliveryAddress() {
  const navigation = useNavigation<StackNavigation>();
  const { params = {} } = useRoute<RouteProp<{ Address: SelectDeliveryAddressParams | undefined }>>();
  const { isTest = false, selectedAddressId, isChanged } = params;
  const forMedicines = useSelector(pharmacyHomepageSelector).deliveryAddressId;
  const forTests = useDiagnosticsCart().deliveryAddressId;
  const saved = useSavedAddresses({ onFailure: handleGraphQlError });
  const lists = useAddressLists();
  const { showVelAlert } = useUIElements();
  const changePlace = usePlaceChange();
  // Read at the first render only, so a later change of the stored ids does not move the mark. An
  // empty id counts as no choice, which is why `||` is used: `??` would keep it and ignore
  // selectedAddressId.
  const [chosenId, setChosenId] = useState((isTest ? forTests : forMedicines) || selectedAddressId);
  const { isBusy, run } = useSaving(() =>
    showVelAlert({
      title: common.uhOh,
      description: medicine_cart.pharmaAddressServiceabilityFailure,
    }),
  );
  useCartMessage();

  function edit(addressDetails: SavedAddress) {
    saved.leaveForChange();
    navigation.push(AppRoutes.AddAddressNew, {
      KeyName: 'Update',
      addressDetails,
      ComingFrom: AppRoutes.SelectDeliveryAddress,
      ...(isTest && { source: 'Diagnostics Cart' }),
    });
  }

  function close() {
    // The answer may come after the user has left, and going back then would close some other
    // screen.
    if (navigation.isFocused()) navigation.goBack();
  }

  async function deliverTo(address: SavedAddress) {
    const request = pinCodeServiceabilityApiVelorahub(address.zipcode);
    const { data } = await inTime(request, 'Asking whether the pharmacy delivers');
    // An answer without `response` is a failure and not a refusal. It must not reach the test
    // below, which would fail on it without a clear message.
    if (!data.response) throw new Error('The answer says nothing of the pin code');
    // The lists take the address before the verdict is looked at, so they hold it even if the pin
    // code is refused.
    lists.put(address);
    if (!data.response.servicable) {
      log('Pincode unserviceable.');
      // The cart's selected address is cleared, but `chosenId` stays. The row remains marked and
      // DONE can be pressed again.
      store.dispatch(setSelectedAddressId(''));
      showVelAlert({ title: common.uhOh, description: medicine_cart.pharmaAddressUnServiceableAlert });
    } else if (await changePlace(address)) {
      // Reached only if changePlace reports success; otherwise the screen stays open.
      log('Address selected');
      close();
    }
  }

  const chosen = saved.addresses.find(({ id }) => id === chosenId);
  // A list of which nothing is known yet counts as busy, unless asking for it has failed: without
  // that exception the spinner would never go away after a failure.
  return {
    addresses: saved.addresses,
    chosen,
    isBusy: isBusy || saved.isLoading || (saved.isUnknown && !saved.hasFailed),
    edit,
    choose(id: string) {
      log('Select pincode and Id');
      setChosenId(id);
    },
    leave() {
      isChanged?.(false);
      navigation.goBack();
    },
    done() {
      if (!chosen) return;
      if (!isTest) return void run('SelectDeliveryAddress_pinCodeServiceabilityApi', () => deliverTo(chosen));
      // Done before the callback, so that a caller who looks the id up in the lists can find its
      // address.
      lists.put(chosen);
      isChanged?.(true, chosen.id, chosen.zipcode ?? '');
      return close();
    },
  };
}
