/*
 * Offers three ways to set the collection location: a place, a saved address, or the phone's own
 * position. They share one `choices` runner, so that a slow answer to an earlier choice does not
 * overwrite a later one. Saved addresses take effect only after the back end has made them the
 * default; a place is applied at once. `isLocating` covers the search for the phone's position
 * only.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { setPatientDefaultAddress } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { isAddressLatLngInValid, type LocationDetails } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { doRequestAndAccessLocationModified, offerSettings } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { obstacleOf, obstacles } from '../place/picker/permission';
import { useSetLocation } from './useSetLocation';

/** The ways to say where samples are collected. Of several choices the last one counts. */
export function useLocationChoice() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { locationDetails, setLocationDetails, setDiagnosticLocation } = useAppCommonData();
  const { setDeliveryAddressId } = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const lists = useAddressLists();
  const setLocation = useSetLocation();
  const choices = useNewestWins();
  const [isLocating, setIsLocating] = useState(false);

  function choosePlace(place: LocationDetails) {
    // Stops a pending request first. The search that was to lower `isLocating` may be the one
    // stopped, so the flag is lowered by hand.
    choices.stop();
    setIsLocating(false);
    // A place is no saved address, so the delivery address picked earlier must not go on counting.
    setDeliveryAddressId('');
    setLocation(place);
  }

  // An address without usable coordinates cannot be placed in a city. The alert cannot be
  // dismissed, and its button leads to the form where the position is updated.
  const askToPlace = (address: SavedAddress) =>
    showVelAlert({
      title: common.uhOh,
      description: diagnostics.updateAddressLatLngMessage,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        navigation.navigate(AppRoutes.AddAddressNew, {
          KeyName: 'Update',
          addressDetails: address,
          ComingFrom: AppRoutes.CartPage,
          updateLatLng: true,
          source: 'Diagnostics Cart',
        });
      },
    });

  function chooseAddress(address: SavedAddress) {
    // Returns before anything is changed, so a search that is already running goes on.
    if (isAddressLatLngInValid(address)) return askToPlace(address);
    hideVelAlert();
    // The run below takes the place of a running search, whose handlers would otherwise have
    // lowered the flag.
    setIsLocating(false);
    const ask = () => setPatientDefaultAddress(client, address.id);
    return choices.run(() => inTime(ask(), 'Making an address the usual one'), {
      onAnswer({ data }) {
        const usual = data.makeAdressAsDefault?.patientAddress;
        const marked = lists.withUsual(usual);
        const chosen = marked.find(({ id }) => id === usual?.id);
        // Covers an answer without an address as well as one that names an id not in the lists.
        // The lists and the location then stay as they were.
        if (!chosen) return tellFailure('The answer names no known address');
        lists.show(marked);
        // The delivery address follows only if the updated list marks the chosen one as the
        // default.
        if (chosen.defaultAddress) setDeliveryAddressId(chosen.id);
        return setLocation(chosen);
      },
      onFailure: tellFailure,
    });
  }

  function tellFailure(error: unknown) {
    void CommonBugFender('Tests_setDefaultAddress', error);
    showVelAlert({ title: common.uhOh, description: common.unableToSetDeliveryAddress });
  }

  // `isAskedAgain` marks the second try. A first "denied" calls this function once more with true;
  // a second one falls through to the offer of the settings. `isLocating` stays true between the
  // two.
  function locate(isAskedAgain = false) {
    setIsLocating(true);
    choices.run(() => doRequestAndAccessLocationModified({ isCityLevel: true }), {
      onAnswer(found) {
        setIsLocating(false);
        setDiagnosticLocation(found);
        // The general location is filled only if there was none: a choice for lab tests does not
        // replace it.
        if (!locationDetails) setLocationDetails(found);
      },
      onFailure(error) {
        void CommonBugFender('AutoDetectLocation_Tests', error);
        const obstacle = obstacleOf(error);
        // Asked again only once: browsers refuse at once each time, and this would never end.
        if (obstacle === 'denied' && !isAskedAgain) return locate(true);
        setIsLocating(false);
        // A position that could not be found is told as an error, since the settings would not
        // help there; other obstacles lead to the settings.
        if (obstacle !== 'notFound') return offerSettings();
        return handleGraphQlError(error, obstacles.notFound.text);
      },
    });
  }

  // The wrapper drops whatever a caller passes, such as a press event, which would otherwise be
  // taken for `isAskedAgain` and use up the second try.
  return { isLocating, choosePlace, chooseAddress, locate: () => locate() };
}
