/*
 * Provides the address for a prescription order along with the actions to pick, edit or add one. A
 * pick goes through the cart first; only when the cart has taken it are the delivery address in
 * the store, the app's pharmacy location and the patient's default address updated. While the
 * screen is in front, an address whose pin code was found not to be served sends the user back
 * with an alert.
 */
import { useIsFocused, useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/account/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { medicine_cart } from '@/config/strings/pharmacy';
import { formatAddressToLocation } from '@/helpers/address';
import { setAsyncPharmaLocation } from '@/helpers/location';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useCartAddress } from '../../cart/shared/useCartAddress';
import { useAddressChoice } from '../../place/useAddressChoice';
import { useSavedAddresses } from '../../place/useSavedAddresses';
import { useUsualAddress } from '../../place/useUsualAddress';

const { setDeliveryAddressId, setStoreId } = pharmacyHomepageActions;

/**
 * The store id is emptied with every change of address, so one set for the former address does not
 * outlive it.
 */
function deliverTo(addressId: string) {
  store.dispatch(setDeliveryAddressId(addressId));
  store.dispatch(setStoreId(''));
}

/** Where the order goes: the cart's address, which can be changed here. */
export function useOrderAddress() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const address = useCartAddress();
  const saved = useSavedAddresses();
  const makeUsual = useUsualAddress();
  const { setPharmacyLocation } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  const { checkedPincode, isPharmacyPincodeServiceable } = useSelector(pharmacyHomepageSelector);
  const [isChoosing, setIsChoosing] = useState(false);

  function edit(addressDetails: SavedAddress) {
    setIsChoosing(false);
    saved.leaveForChange();
    navigation.push(AppRoutes.AddAddressNew, {
      KeyName: 'Update',
      addressDetails,
      ComingFrom: AppRoutes.PharmacyCart,
    });
  }
  // `edit` is handed over for addresses that lack a point on the map: the user completes them
  // there, and the list that comes back lets the choice go on.
  const chooseForCart = useAddressChoice(saved.addresses, edit);

  // The verdict concerns only the pin code checked last, so it counts only while the address has
  // that same pin code.
  const isUnserved = !isPharmacyPincodeServiceable && !!address && address.zipcode === checkedPincode;
  const leave = useEffectEvent(() => {
    deliverTo('');
    navigation.goBack();
    showVelAlert({ title: common.uhOh, description: medicine_cart.pharmaAddressUnServiceableAlert });
  });
  // Waiting for focus keeps `goBack` from closing another screen that lies on top; the effect runs
  // again once this one is back in front.
  useEffect(() => {
    if (isFocused && isUnserved) leave();
  }, [isFocused, isUnserved]);

  return {
    address,
    addresses: saved.addresses,
    isChoosing,
    openChooser: () => setIsChoosing(true),
    closeChooser: () => setIsChoosing(false),
    edit,
    add() {
      setIsChoosing(false);
      saved.leaveForChange();
      navigation.navigate(AppRoutes.AddAddressNew, { source: 'Cart' });
    },
    async choose(chosen: SavedAddress) {
      setIsChoosing(false);
      // False means that the cart has not moved, be it a failed change or an address still to be
      // completed, so nothing else may be switched over.
      if (!(await chooseForCart(chosen))) return;
      deliverTo(chosen.id);
      setAsyncPharmaLocation(chosen);
      setPharmacyLocation(formatAddressToLocation(chosen));
      // Comes last because the order does not depend on it: the local state is already set while
      // this request runs.
      await makeUsual(chosen);
    },
  };
}
