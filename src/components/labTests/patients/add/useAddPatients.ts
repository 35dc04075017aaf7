/*
 * Joins the parts of the patient selection page: saved addresses, patient limit, chosen patients,
 * reports and navigation. The limit is read first and handed to useCartPatients, whose result goes
 * back to the page along with the ways back and on. Going on depends on the addresses: none leads
 * to adding one, otherwise the slot page follows.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { AppConfig } from '@/config/AppConfig';
import { nearestAddressSelection } from '@/helpers/labTests/addresses';
import { isEmptyObject } from '@/helpers/safeAccess';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isFromLink } from '../../slots/page/model';
import { useChosenEvents, useViewedEvent, type AddPatientsParams } from './events';
import { useCartPatients } from './useCartPatients';
import { useFamilyMessage } from './useFamilyMessage';
import { usePatientLimit } from './usePatientLimit';
import { useSavedAddresses } from './useSavedAddresses';

export function useAddPatients() {
  const navigation = useNavigation<StackNavigation>();
  // Opened without parameters, the page works with an empty object.
  const params = (useRoute().params ?? {}) as AddPatientsParams;
  const { deliveryAddressId, setDeliveryAddressId, endSideBooking } = useDiagnosticsCart();
  const { diagnosticLocation } = useAppCommonData();
  const { addresses, isUnknown } = useSavedAddresses();
  const limit = usePatientLimit();
  const chosen = useCartPatients(limit);
  const tell = useChosenEvents();
  useViewedEvent(params, chosen.patients.length);
  useFamilyMessage();

  // Here the user's own cart goes on, also where the page of a side booking still lies below.
  const isFocused = useIsFocused();
  // Runs again whenever the page regains focus, not just on its first opening.
  useEffect(() => {
    if (isFocused) endSideBooking();
  }, [isFocused, endSideBooking]);

  function goBack() {
    // Someone who came by a link is taken to the tabs instead of the page below.
    if (isFromLink(params)) navigation.popTo(AppRoutes.TabBar);
    else navigation.goBack();
  }
  // The device's back button thus does the same as the arrow in the header.
  useBackPress(isFocused, goBack);

  function goOn() {
    // Reported before the branches, so it is sent whichever page follows.
    tell.manual(chosen.patients);
    // Where the addresses could not be read, the next page reads them again: nobody has to add theirs twice.
    if (!addresses.length && !isUnknown)
      return navigation.navigate(AppRoutes.AddAddressNew, {
        addOnly: true,
        source: 'Diagnostics Cart',
        ComingFrom: AppRoutes.AddPatients,
      });
    // An empty object is truthy, hence the separate check before falling back to the default
    // place.
    const place =
      diagnosticLocation && !isEmptyObject(diagnosticLocation)
        ? diagnosticLocation
        : AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION;
    // A delivery address already set is kept: the nearest one is looked for only without it. If
    // that finds none either, the slot page is told to open its address popup.
    const hasAddress = deliveryAddressId || nearestAddressSelection(place, addresses, setDeliveryAddressId);
    navigation.navigate(AppRoutes.TestSlotSelection, hasAddress ? undefined : { openAddressPopup: true });
  }

  return { ...chosen, most: limit.most, goBack, goOn };
}
