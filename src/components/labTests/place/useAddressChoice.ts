import { useRoute } from '@react-navigation/native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { isAddressLatLngInValid } from '@/helpers/address';
import { DiagnosticAddressSelectedFirebase_AppsFlyer } from '@/helpers/analytics/labTests/checkout';
import { setAsyncPharmaLocation } from '@/helpers/location';
import { CommonLogEvent } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useUsualAddress } from './useUsualAddress';

const centreText = (name: string, tests: string) =>
  `${name}, since your cart includes tests (${tests}), that can only be done at the centre, we request you to get all tests in your cart done at the centre of your convenience. Please proceed to select.`;

export type AddressChoiceOptions = {
  /** An address can be chosen also for tests that are done at a centre alone. */
  takesCentreTests?: boolean;
  /** What is recorded when the address could not become the usual one. */
  issue?: string;
};

/**
 * Makes a saved address the one where the samples are collected, and then the patient's usual one.
 * An address that was never placed on the map has to be completed first, by `onUnplaced`.
 */
export function useAddressChoice(
  onUnplaced: (address: SavedAddress) => void,
  { takesCentreTests, issue }: AddressChoiceOptions,
) {
  const { name: screen } = useRoute();
  const { cartItems, setDeliveryAddressId } = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const firstName = useCurrentPatient()?.firstName;

  const makeDefault = useUsualAddress(issue, () =>
    showVelAlert({ title: common.uhOh, description: common.unableToSetDeliveryAddress }),
  );

  return (address: SavedAddress) => {
    void CommonLogEvent(screen, 'Check service availability');
    hideVelAlert();
    const centreTests = cartItems.filter(({ collectionMethod }) => collectionMethod === 'CENTER');
    if (centreTests.length && !takesCentreTests) {
      const names = centreTests.map(({ name }) => name).join(', ');
      return showVelAlert({ title: common.uhOh, description: centreText(firstName || 'Hi', names) });
    }
    if (isAddressLatLngInValid(address))
      return showVelAlert({
        title: common.uhOh,
        description: diagnostics.updateAddressLatLngMessage,
        unDismissable: true,
        onPressOk() {
          hideVelAlert();
          onUnplaced(address);
        },
      });
    DiagnosticAddressSelectedFirebase_AppsFlyer(address);
    setDeliveryAddressId(address.id);
    setAsyncPharmaLocation(address);
    return makeDefault(address);
  };
}
