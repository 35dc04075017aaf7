/*
 * Extends the shared order address for the summary page: a newly chosen address is also written to
 * the store, to the pharmacy location and to the user's usual address. It also watches whether the
 * current pin code is served, and leaves the page with an alert if it is not.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { medicine_cart } from '@/config/strings/pharmacy';
import { formatAddressToLocation } from '@/helpers/address';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useIsUnserved } from '../../../places/useIsUnserved';
import { useUsualAddress } from '../../../places/useUsualAddress';
import { useOrderAddress } from '../useOrderAddress';

const { setDeliveryAddressId, setStoreId } = pharmacyHomepageActions;

/**
 * The store id is emptied along with each change, so that a shop found for the former address is
 * not sent with the order; the input leaves out an empty one.
 */
function deliverTo(addressId: string) {
  store.dispatch(setDeliveryAddressId(addressId));
  store.dispatch(setStoreId(''));
}

/** Where the order goes. Chosen here, an address is the user's usual one from then on. */
export function useSummaryAddress() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const place = useOrderAddress('Cart');
  const makeUsual = useUsualAddress();
  const { setPharmacyLocation } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  const isUnserved = useIsUnserved(place.address?.zipcode);

  // As an effect event it sees the latest navigation and alert functions without being a
  // dependency, so the effect below runs again only when focus or service changes.
  const leave = useEffectEvent(() => {
    deliverTo('');
    navigation.goBack();
    showVelAlert({ title: common.uhOh, description: medicine_cart.pharmaAddressUnServiceableAlert });
  });
  // Without the check for focus, a summary covered by another screen could navigate back from
  // there.
  useEffect(() => {
    if (isFocused && isUnserved) leave();
  }, [isFocused, isUnserved]);

  return {
    ...place,
    // Replaces the `choose` spread in above. If that one declines, nothing else is changed and the
    // caller gets false.
    async choose(chosen: SavedAddress) {
      if (!(await place.choose(chosen))) return false;
      deliverTo(chosen.id);
      setPharmacyLocation(formatAddressToLocation(chosen));
      await makeUsual(chosen);
      return true;
    },
  };
}
