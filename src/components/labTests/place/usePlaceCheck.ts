import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADDRESS_SELECTED_SOURCE } from '@/config/tables/labTestWords';
import type { Address } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { DiagnosticAddressSelected } from '@/helpers/analytics/labTests/checkout';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { CartNews } from './recheck';
import { useCartRecheck } from './useCartRecheck';
import { useServiceability } from './useServiceability';

export type PlaceAddress = Address & { id?: string };

export type PlaceCheck =
  | { kind: 'none' }
  | { kind: 'checking' }
  /** Samples are collected there. Without `news` the cart could not be checked. */
  | { kind: 'served'; cityId: string; news?: CartNews }
  /** `isWithoutCity`: the back end said yes, but named no city. */
  | { kind: 'notServed'; isWithoutCity: boolean }
  /** Nobody knows. */
  | { kind: 'failed' };

type PlaceCheckOptions = {
  /** What failures are recorded under. */
  issue?: string;
  /** The cart stays as it is where none of its tests are offered. */
  keepsCartWithoutOffer?: boolean;
  /** The user has chosen or added the address on this screen. */
  isManual?: boolean;
};

/**
 * Whether samples are collected at an address, and the cart at the prices of its city. Asked whenever the screen
 * comes to the front and whenever the address is another or has changed. Its steps change the cart, which `useLoad`
 * could not stop halfway.
 */
export function usePlaceCheck(
  address: PlaceAddress | undefined,
  { issue = 'CartPage_getAddressServiceability', isManual, keepsCartWithoutOffer }: PlaceCheckOptions,
): PlaceCheck {
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { setLoading, showVelAlert } = useUIElements();
  const patient = useCurrentPatient();
  const isServed = useServiceability();
  const recheck = useCartRecheck();
  const checks = useNewestWins();
  const [outcome, setOutcome] = useState<PlaceCheck>();
  /** The loader is everybody's: only who raised it lowers it. */
  const isWaiting = useRef(false);
  const wait = (flag: boolean) => {
    if (flag !== isWaiting.current) setLoading(flag);
    isWaiting.current = flag;
  };

  function tell(isServiceable: boolean) {
    DiagnosticAddressSelected({
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      selectionType: isManual ? 'Manual' : 'Automation',
      isServiceable,
      pincode: address?.zipcode,
      source: DIAGNOSTIC_ADDRESS_SELECTED_SOURCE.CART_PAGE,
      place: address,
    });
    cart.setNewAddressAddedCartPage('');
  }

  async function ask(place: Address, isNewest: () => boolean, isQuiet: boolean): Promise<PlaceCheck> {
    const service = await isServed(place, isNewest);
    if (!service) return { kind: 'none' };
    tell(service.isServed);
    if (!service.isServed) return { kind: 'notServed', isWithoutCity: service.isWithoutCity };
    const { cityId } = service;
    const where = { cityId: Number(cityId), pincode: Number(place.zipcode) || 0 };
    const news = await recheck(where, isNewest, keepsCartWithoutOffer).catch((error: unknown) => {
      void CommonBugFender('AddPatients_getAddressServiceability_getDiagnosticsAvailability', error);
      if (isNewest() && !isQuiet)
        showVelAlert({ title: common.uhOh, description: diagnostics.disabledDiagnosticsFailureMsg });
      return undefined;
    });
    return { kind: 'served', cityId, news };
  }

  function run(isQuiet = false) {
    if (!address) return;
    cart.setPinCode(address.zipcode ?? '');
    wait(true);
    checks.run((isNewest) => ask(address, isNewest, isQuiet), {
      onAnswer(answer) {
        wait(false);
        setOutcome(answer);
      },
      onFailure(error) {
        void CommonBugFender(issue, error);
        wait(false);
        if (!isQuiet) handleGraphQlError(error);
        setOutcome({ kind: 'failed' });
      },
    });
  }
  const start = useEffectEvent(() => run());
  const stop = useEffectEvent(() => {
    checks.stop();
    wait(false);
    setOutcome(undefined);
  });

  const { id, latitude, longitude, zipcode } = address ?? {};
  useEffect(() => {
    if (!isFocused) return undefined;
    start();
    return () => stop();
  }, [isFocused, id, latitude, longitude, zipcode]);

  const hasFailed = outcome?.kind === 'failed' || (outcome?.kind === 'served' && !outcome.news);
  useAgainOnNews(hasFailed, () => run(true));

  return address ? (outcome ?? { kind: 'checking' }) : { kind: 'none' };
}
