/*
 * Gives the home and product pages the cart's place of delivery and an alert-based chooser to
 * change it. A choice comes from a saved address, a typed pin code or the device's location, and
 * all three end in `send`, which asks the cart to move and notes a repeated pin code. Lookups of
 * pin code and location share one `lookups` runner, so the newest request decides. Leaving to add
 * or edit an address must first go through `saved.leaveForChange`, so that the list is read again
 * on return.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { getPlaceInfoByPincode, type Coordinates } from '@/api/places';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { doRequestAndAccessLocationModified, whyNotLocated } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { AccessLocation } from '@/components/shared/addresses/chooser/AccessLocation';
import { placeOfCart } from './placeOfCart';
import { PincodeInput } from './PincodeInput';
import { usePlaceChange } from './usePlaceChange';
import { useSavedAddresses } from './useSavedAddresses';
import { useUsualAddress } from './useUsualAddress';

/**
 * Resolves with undefined when the maps know no such place, but rejects when the request fails or
 * takes too long; `applyPincode` answers these two cases differently.
 */
async function pointOf(pincode: string): Promise<Coordinates | undefined> {
  const answer = await inTime(getPlaceInfoByPincode(pincode), 'Looking up the pin code');
  return answer.data.results?.[0]?.geometry?.location;
}

/** The names under which a page reports what has failed. */
const reports = {
  home: {
    pincode: 'AddAddress_updateCityStateByPincode',
    usualAddress: 'set_default_Address_on_Medicine_Page',
    addresses: 'fetching_Addresses_on_Medicine_Page',
  },
  product: {
    pincode: 'ProductDetailPage_updateCityStateByPincode',
    usualAddress: 'set_default_Address_on_Product_Detail_Page',
    addresses: 'fetching_Addresses_on_PDP_Page',
  },
} as const;

type Host = {
  page: keyof typeof reports;
  /** Called once the cart goes to a place that the user has typed or that the device has found. */
  onPlaced?: (pincode: string, how: 'pincode' | 'autoDetect') => void;
  /** Called once the cart goes to an address that the user has just added. */
  onAdded?: () => void;
  /** Called when a typed pin code could not be looked up. */
  onLookupFailed?: () => void;
  /** Called before the user goes to change a saved address. */
  onEdit?: (address: SavedAddress) => void;
};

/** Where medicines are delivered, and the ways to change it on the pages that sell them. */
export function useDeliveryPlace({ page, onPlaced, onAdded, onLookupFailed, onEdit }: Host) {
  // A product can be looked at without a place.
  const isOptional = page === 'product';
  const report = reports[page];
  const navigation = useNavigation<StackNavigation>();
  const { showVelAlert, hideVelAlert, ...elements } = useUIElements();
  const [isLookingUp, setIsLookingUp] = useState(false);
  // The product page keeps its waiting state to itself and returns it as `isLookingUp`; the home
  // page uses the app-wide loader, so there `isLookingUp` stays false.
  const setLoading = isOptional ? setIsLookingUp : elements.setLoading;
  const makeUsual = useUsualAddress(report.usualAddress);
  const place = useSelector(placeOfCart);
  const { cartAddressId, cartLocationDetails } = useSelector(pharmacyCartSelector);
  const changePlace = usePlaceChange();
  // Shared by `applyPincode` and `locate`: a pin code typed while the device is still being
  // located replaces that request instead of racing it.
  const lookups = useNewestWins();
  const [isChoosing, setIsChoosing] = useState(false);
  // Undefined until the first choice on this page, which tells "nothing chosen here yet" apart
  // from a pin code.
  const [chosenPincode, setChosenPincode] = useState<string | null>();
  const [repeats, setRepeats] = useState(0);
  const saved = useSavedAddresses({
    report: report.addresses,
    onAdded,
    onFailure: isOptional ? offerChooser : undefined,
  });

  // `leaveForChange` has to come before the navigation: it stops a read of the list that is under
  // way and marks the list as outdated, which makes the saved addresses load again when this
  // screen regains focus.
  function edit(address: SavedAddress) {
    saved.leaveForChange();
    const params = { KeyName: 'Update', addressDetails: address, source: 'Medicine' };
    navigation.push(AppRoutes.AddAddressNew, { ...params, ComingFrom: AppRoutes.Medicine });
  }

  // Resolves with the result of the cart change, on which the callers base their follow-up steps.
  async function send(to: Parameters<typeof changePlace>[0]) {
    setChosenPincode(to.zipcode);
    const isPlaced = await changePlace(to);
    // `place` is the one rendered when the choice was made, so this compares with the pin code
    // before the change. With the cart at 110001, choosing 110001 again raises `repeats` from 0 to
    // 1, a change that the pin code alone would not show.
    if (isPlaced && to.zipcode === place.pincode) setRepeats((count) => count + 1);
    return isPlaced;
  }

  // A lookup still running must not move the cart away from the address picked here, so it is
  // stopped first. Its handlers can then no longer be relied on to end the waiting state, hence
  // the explicit `setLoading(false)`.
  async function selectAddress(address: SavedAddress) {
    hideVelAlert();
    lookups.stop();
    setLoading(false);
    setIsChoosing(true);
    // The address becomes the usual one only after the cart has accepted it, and `isLoading`
    // covers both requests. `makeUsual` reports its own failure and does not throw, so the flag is
    // still reset.
    if (await send(address)) await makeUsual(address);
    setIsChoosing(false);
  }

  async function deliverTo(pincode: string, point: Coordinates, how: 'pincode' | 'autoDetect') {
    const isPlaced = await send({ zipcode: pincode, latitude: point.lat, longitude: point.lng });
    if (isPlaced) onPlaced?.(pincode, how);
  }

  function applyPincode(pincode: string) {
    setLoading(true);
    // The loader is cleared as soon as the lookup ends, before the cart change starts. A pin code
    // without a point never reaches the cart; the user is offered to type another one instead.
    lookups.run(() => pointOf(pincode), {
      onAnswer(point) {
        setLoading(false);
        if (point) return void deliverTo(pincode, point, 'pincode');
        return showVelAlert({
          title: common.uhOh,
          description: 'Services unavailable. Change delivery location.',
          unDismissable: isOptional || !place.pincode,
          CTAs: [{ text: 'CHANGE PINCODE', type: 'orange-link', onPress: enterPincode }],
        });
      },
      onFailure(error) {
        setLoading(false);
        void CommonBugFender(report.pincode, error);
        onLookupFailed?.();
        // The product page shows no alert of its own here and leaves the reaction to
        // `onLookupFailed`.
        if (!isOptional) showVelAlert({ title: common.uhOh, description: failures.genericError });
      },
    });
  }

  function locate() {
    hideVelAlert();
    setLoading(true);
    lookups.run(() => doRequestAndAccessLocationModified(), {
      onAnswer({ pincode = '', latitude = 0, longitude = 0 }) {
        setLoading(false);
        void deliverTo(pincode, { lat: latitude, lng: longitude }, 'autoDetect');
      },
      onFailure(error) {
        setLoading(false);
        void CommonBugFender('Medicine__ALLOW_AUTO_DETECT', error);
        // When there is a reason to tell, the user reads it; otherwise the chooser opens, but only
        // if the cart still has no place.
        const description = whyNotLocated(error);
        if (description) showVelAlert({ title: common.uhOh, description });
        else offerChooser();
      },
    });
  }

  // On the home page the chooser and the pin code input cannot be dismissed until the cart has a
  // pin code. The product page works without one, so there they can be.
  const inAlert = { removeTopIcon: true, unDismissable: !isOptional && !cartLocationDetails?.zipcode };

  function enterPincode() {
    const apply = (text: string) => {
      // Anything but six characters is ignored and the input stays open: '11000' does nothing,
      // '110001' closes the alert and starts the lookup.
      if (text.length !== 6) return;
      hideVelAlert();
      applyPincode(text);
    };
    showVelAlert({ ...inAlert, children: <PincodeInput onPressApply={apply} onPressBack={openChooser} /> });
  }

  function openChooser() {
    function editThis(address: SavedAddress) {
      hideVelAlert();
      onEdit?.(address);
      edit(address);
    }
    function add() {
      hideVelAlert();
      saved.leaveForChange();
      navigation.navigate(AppRoutes.AddAddressNew, { source: 'Medicine', addOnly: true });
    }
    showVelAlert({
      ...inAlert,
      children: (
        <AccessLocation
          source="pharmacy"
          selectedCartAddress={cartAddressId}
          onPressSelectAddress={(address) => void selectAddress(address)}
          onPressEditAddress={editThis}
          onPressAddAddress={add}
          onPressCurrentLocaiton={locate}
          onPressPincode={enterPincode}
        />
      ),
    });
  }

  /** Opens the choice of a place if none is known by now. */
  function offerChooser() {
    // Reads the store at the moment of the call, since this also runs after failed requests, when
    // the `place` of an earlier render may be out of date.
    if (!placeOfCart(store.getState()).pincode) openChooser();
  }

  return {
    place,
    /** Where the user has sent the cart from this page; other pages may have sent it elsewhere since. */
    chosenPincode,
    /** How often the user has chosen the pin code again to which the cart went already. */
    repeats,
    isLoading: isChoosing,
    isLookingUp,
    openChooser,
    offerChooser,
    loadAddresses: saved.load,
  };
}
