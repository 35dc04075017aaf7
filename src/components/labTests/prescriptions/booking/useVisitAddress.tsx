/*
 * Settles on one address for the visit and opens the popup from which the user can choose, add or
 * edit one. The id of the address lives in the diagnostics cart, so a choice made here is seen
 * wherever that cart is read; until it has an id, the first loaded address serves. Whether the
 * user chose is kept only in this hook. Choosing, adding and editing each close the popup before
 * they do anything that shows on the screen.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AccessLocation } from '@/components/shared/addresses/chooser/AccessLocation';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { isAddressLatLngInValid } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { getSelectedAddress, nearestAddressSelection } from '@/helpers/labTests/addresses';
import { isEmptyObject } from '@/helpers/safeAccess';
import { CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCollectionAddresses } from '../../place/useCollectionAddresses';
import { useUsualAddress } from '../../place/useUsualAddress';

const source = 'Diagnostics Cart';

/** Where somebody comes for the samples, and the ways to another address. */
export function useVisitAddress(
  /** Names the load of the addresses in reports. */
  issue: string,
) {
  const navigation = useNavigation<Navigation>();
  const { name: screen } = useRoute();
  const { deliveryAddressId, setDeliveryAddressId } = useDiagnosticsCart();
  const { diagnosticLocation } = useAppCommonData();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { addresses, state } = useCollectionAddresses(undefined, {
    issue,
    onFailure: (error) => handleGraphQlError(error),
  });
  const makeUsual = useUsualAddress();
  const [isManual, setIsManual] = useState(false);

  // Being an effect event, it reads the current location and addresses without making the effect
  // depend on them. An empty location object counts as unknown, so {} leads to the configured
  // default place.
  const takeNearest = useEffectEvent(() => {
    const place =
      diagnosticLocation && !isEmptyObject(diagnosticLocation)
        ? diagnosticLocation
        : AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION;
    nearestAddressSelection(place, addresses, setDeliveryAddressId);
  });
  // Runs once, on mount. Running again whenever the location or the addresses change could replace
  // an address that the user has chosen.
  useEffect(() => takeNearest(), []);

  function choose(address: SavedAddress) {
    setIsManual(true);
    void CommonLogEvent(screen, 'Check service availability');
    // The alert below uses the same popup, so the list must be closed first; closing it afterwards
    // would take the alert away.
    hideVelAlert();
    // An address without usable coordinates is turned down before the cart is touched, so the
    // earlier address stays in use.
    if (isAddressLatLngInValid(address))
      return showVelAlert({
        title: common.uhOh,
        description: diagnostics.updateAddressLatLngMessage,
        unDismissable: true,
        onPressOk: hideVelAlert,
      });
    setDeliveryAddressId(address.id);
    return makeUsual(address);
  }

  function add() {
    hideVelAlert();
    setIsManual(true);
    navigation.navigate(AppRoutes.AddAddressNew, { addOnly: false, source });
  }

  // The popup that leads here is opened by change, which has already marked the address as the
  // user's own choice.
  function edit(addressDetails: SavedAddress) {
    hideVelAlert();
    navigation.navigate(AppRoutes.AddAddressNew, {
      KeyName: 'Update',
      addressDetails,
      ComingFrom: AppRoutes.CartPage,
      source,
    });
  }

  return {
    address: deliveryAddressId ? getSelectedAddress(addresses, deliveryAddressId) : addresses[0],
    /** The user has chosen the address, not the application. */
    isManual,
    state,
    change() {
      setIsManual(true);
      // With no saved address there is nothing to list, so the user goes straight to the form.
      if (!addresses.length) return add();
      return showVelAlert({
        removeTopIcon: true,
        opacity: 1,
        onPressOutside: hideVelAlert,
        children: (
          <AccessLocation
            source={AppRoutes.Tests}
            hidePincodeCurrentLocation
            onPressSelectAddress={choose}
            onPressEditAddress={edit}
            onPressAddAddress={add}
            onPressCross={hideVelAlert}
          />
        ),
      });
    },
  };
}
