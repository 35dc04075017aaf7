/*
 * Finds where samples are collected before the user has said so, and takes over an address newly
 * added from the home. The choice is made twice: at once from the addresses already known, and
 * again when the back end has answered or failed. Only after that second try can the hook say that
 * there is no location.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import { askForAddresses, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { usualAddress } from './model';
import { useSetLocation } from './useSetLocation';

/** Reads the saved addresses, and finds a first location for a user who has chosen none. */
export function useInitialLocation() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { diagnosticLocation, pharmacyLocation, locationDetails } = useAppCommonData();
  const setLocation = useSetLocation();
  const lists = useAddressLists();
  const loads = useNewestWins();
  const [hasNone, setHasNone] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // Tells whether there is a location, setting one if need be. The usual address is preferred,
  // then the first saved one, then the pharmacy's location, then the general one. A location that
  // is already chosen is never replaced here.
  const choose = useEffectEvent(() => {
    if (diagnosticLocation) return true;
    const known = lists.known();
    const place = usualAddress(known) ?? known[0] ?? pharmacyLocation ?? locationDetails;
    if (place) setLocation(place);
    return Boolean(place);
  });
  const load = useEffectEvent((id: string) => {
    // With no location chosen and the usual address already known, the lists need not be read
    // again. In the other cases they are, even if a location is set.
    const isUsualKnown = !diagnosticLocation && usualAddress(lists.known());
    choose();
    if (isUsualKnown) return;
    loads.run(() => inTime(askForAddresses(client, id), 'Reading the addresses'), {
      onAnswer(addresses) {
        setHasFailed(false);
        // Comes before `choose`, which reads the addresses from these lists.
        lists.show(addresses);
        setHasNone(!choose());
      },
      onFailure(error) {
        void CommonBugFender('fetching_Addresses_on_Test_Page', error);
        setHasFailed(true);
        // A failed request can still end with a location, from the known addresses or the other
        // two sources.
        setHasNone(!choose());
      },
    });
  });
  useEffect(() => {
    if (patientId) load(patientId);
  }, [patientId, attempt]);
  // Tries again only while a location is missing; the raised count makes the effect run for the
  // same patient.
  useAgainOnNews(hasFailed && !diagnosticLocation, () => setAttempt((count) => count + 1));

  useNewAddress();
  // `hasNone` may be left over from before a choice, so the current location has the last word.
  return { hasNoLocation: hasNone && !diagnosticLocation };
}

/** An address that was added from here is where the samples are collected. */
function useNewAddress() {
  const { addresses, deliveryAddressId, newAddressAddedHomePage, setNewAddressAddedHomePage } =
    useDiagnosticsCart();
  const setLocation = useSetLocation();

  // The mark is cleared even if no address matches, so that the next added address sets off the
  // effect again.
  const take = useEffectEvent(() => {
    const added = (addresses as SavedAddress[]).find(({ id }) => id === deliveryAddressId);
    if (added) setLocation(added);
    setNewAddressAddedHomePage('');
  });
  useEffect(() => {
    if (newAddressAddedHomePage) take();
  }, [newAddressAddedHomePage]);
}
