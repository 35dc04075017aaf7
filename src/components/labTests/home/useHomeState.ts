/*
 * Gathers the state of the lab-test home and hands it out in parts: `home` for the page, `header`
 * for the bar, and the rest for the notice and the picker. A chosen location goes through
 * `useHomePlace`, which reports the resulting place to `meetPlace`; that sends the event and sets
 * the notice. `isManual` bridges the time between opening the picker and that report.
 */
import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { DIAGNOSTIC_ADDRESS_SELECTED_SOURCE } from '@/config/tables/labTestWords';
import type { Address } from '@/helpers/address';
import { DiagnosticAddressSelected } from '@/helpers/analytics/labTests/checkout';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ownOf } from '@/providers/diagnosticsCartSideBooking';
import { useCurrentPatient } from '@/providers/patients';
import { keepMemberships } from './membership';
import { cityIdOf } from './model';
import type { HomePlace, TestsHome, TestsParams } from './types';
import { useHomePlace } from './useHomePlace';
import { useInitialLocation } from './useInitialLocation';
import { useLocationChoice } from './useLocationChoice';
import { useUserType } from './useUserType';

type Screens = { Tests: TestsParams | undefined };

/** What the header tells of a location that cannot be served, until the user has seen it. */
export type Notice = 'noLocation' | 'notServiceable';

/** All that the lab-test home knows, and the choice of the place that it is about. */
export function useHomeState(isFirstVisit: boolean) {
  const { params = {} } = useRoute<RouteProp<Screens>>();
  const cart = useDiagnosticsCart();
  const { diagnosticLocation, diagnosticServiceabilityData, setIsRenew } = useAppCommonData();
  const patient = useCurrentPatient();
  const userType = useUserType();
  const [notice, setNotice] = useState<Notice>();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  /** The user has opened the picker from the header, and not by a notice. */
  const [isManual, setIsManual] = useState(false);
  const [isSummaryOpen, showSummary] = useSummary(params, ownOf(cart).cartItems.length);
  const { endSideBooking } = cart;
  const { openWidget } = params;
  // Whoever asks for their cart is not shown that of a side booking.
  useEffect(() => {
    if (openWidget) endSideBooking();
  }, [openWidget, endSideBooking]);

  // Reports the address that collection would use: that of an order being modified comes first,
  // then the saved address picked for delivery, then the location of the header. The last one
  // names its code `pincode`, so it is copied to `zipcode`, where the event looks for it.
  function tellPlace(isServiceable: boolean) {
    const ordered = cart.modifiedOrder.patientAddressObj as Address | undefined;
    const saved = (cart.addresses as SavedAddress[]).find(({ id }) => id === cart.deliveryAddressId);
    const place = ordered ?? saved ?? { ...diagnosticLocation, zipcode: diagnosticLocation?.pincode };
    DiagnosticAddressSelected({
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      selectionType: isManual ? 'Manual' : 'Automation',
      isServiceable,
      pincode: place.zipcode,
      source: DIAGNOSTIC_ADDRESS_SELECTED_SOURCE.HOME_PAGE,
      place,
    });
  }
  // Runs when a check of the place has ended, also when it failed. A place that is not served is
  // reported each time, a served one on the first visit only.
  function meetPlace({ kind }: HomePlace) {
    if (kind === 'notServed') tellPlace(false);
    else if (kind === 'served' && isFirstVisit) tellPlace(true);
    // The next place counts as "Automation" again unless the picker is opened from the header.
    setIsManual(false);
    // A served place and a failed check both clear the notice.
    if (kind === 'notServed') setNotice('notServiceable');
    else setNotice(kind === 'unplaced' ? 'noLocation' : undefined);
  }

  const choice = useLocationChoice();
  // Has to come before `useHomePlace`, which begins its check without a location only when told
  // that there is none to be found.
  const { hasNoLocation } = useInitialLocation();
  const { place, checkPlaceAgain } = useHomePlace(hasNoLocation, meetPlace);

  const home: TestsHome = {
    params,
    place,
    cityId: cityIdOf(place),
    cityName: diagnosticServiceabilityData?.city || 'Not available',
    checkPlaceAgain,
    isLocating: choice.isLocating,
    userType,
    // A missing answer leaves the renewal flag as it is; an answer without a running membership
    // sets it to false.
    applySubscriptions(subscriptions) {
      if (!subscriptions) return;
      const running = keepMemberships(subscriptions, cart.isOrvanaAddedToCart);
      setIsRenew(Boolean(running?.renewNow));
    },
    isSummaryOpen,
    showSummary,
  };

  // Opening the picker counts as having seen the notice.
  const openPicker = (isFromHeader: boolean) => {
    setNotice(undefined);
    setIsManual(isFromHeader);
    setIsPickerOpen(true);
  };
  return {
    home,
    header: {
      place,
      openPicker: () => openPicker(true),
      locate() {
        setNotice(undefined);
        choice.locate();
      },
    },
    notice,
    closeNotice: () => setNotice(undefined),
    changePlace: () => openPicker(false),
    isPickerOpen,
    // After a choice `isManual` stays set, because the place is checked only now and `meetPlace`
    // still has to report how it was chosen. Closing without a choice ends that at once.
    closePicker(isChosen: boolean) {
      setIsPickerOpen(false);
      if (!isChosen) setIsManual(false);
    },
    choice,
  };
}

export type HomeState = ReturnType<typeof useHomeState>;

/** Whether the page shows what the cart holds. A link opens it, also where the page stands already, but once. */
function useSummary({ openWidget = false }: TestsParams, itemCount: number) {
  const navigation = useNavigation<NavigationProp<Screens>>();
  const [isOpen, setIsOpen] = useState(false);
  const forgetLink = () => {
    if (openWidget) navigation.setParams({ openWidget: undefined });
  };
  // Reads the current `openWidget` when the effect runs, without being a dependency of it.
  const closeEmpty = useEffectEvent(forgetLink);
  useEffect(() => {
    // With an empty cart the link is dropped. Otherwise it would open the summary by itself as
    // soon as the first item is added.
    if (itemCount === 0) closeEmpty();
  }, [itemCount, openWidget]);

  // The summary is open if either the state or the link says so, so closing it has to clear both.
  const show = (flag: boolean) => {
    setIsOpen(flag);
    forgetLink();
  };
  return [isOpen || openWidget, show] as const;
}
