/*
 * Lets the user pick a place from search results, from past or popular cities, or by the device's
 * position. The first two go through `lookUp`, which asks for the details of the place, while the
 * position comes ready from the location helper. All three end in `apply`, which stores the place,
 * reports it, closes the picker and calls the caller back. `hasChosen` links `apply` with the
 * listener for leaving, so that a choice is not taken for a retreat. `useCities` loads the two
 * lists of cities once on mount.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useCurrentPatient } from '@/app/providers/patients';
import { getPlaceInfoByPincode, getPlaceInfoByPlaceId, type GeocodedPlace } from '@/api/places';
import { useClient } from '@/graphql/client/context';
import { PATIENT_PAST_LOCATIONS } from '@/graphql/documents/consultations/discovery';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { LocationDetails } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { doRequestAndAccessLocation } from '@/helpers/location';
import { CommonBugFender } from '@/helpers/logging';
import { navigateToHome } from '@/helpers/navigation';
import { placeOf, type SelectLocationParams } from './model';

const SCREEN = 'change_location_screen';

export type City = { city?: string | null; pincode?: string | null };
type Cities = { pastLocations: City[]; popularCities: City[] };

export function useSelectLocation(params: SelectLocationParams) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const patient = useCurrentPatient();
  const { locationDetails, setLocationDetails, userCurrentLocation: currentRef } = useAppCommonData();
  const cities = useCities(params);
  const [isBusy, setIsBusy] = useState(false);
  // Must be a ref: the listener can fire before a render has brought the new `locationDetails`.
  const hasChosen = useRef(false);

  // However the user leaves: by the arrow, the back key, a swipe or the browser.
  const leave = useEffectEvent(() => {
    if (!hasChosen.current && !locationDetails) params.onClickBack?.();
  });
  // `leave` reads the current parameters and place although the listener is attached once. The
  // function that `addListener` returns removes it on unmount.
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const close = () => (navigation.canGoBack() ? navigation.goBack() : navigateToHome());

  // Without a callback the picker closes after a choice. With one it stays open unless `goBack` is
  // set, so that the callback decides what comes next.
  const closesAfterChoice = !params.goBackCallback || Boolean(params.goBack);

  /** What the caller goes on with may open a screen, so the picker closes before. */
  function apply(place: LocationDetails, closes: boolean, reportsChoice = true) {
    // Set before `close`, because going back fires `beforeRemove`, and `onClickBack` would
    // otherwise run for a user who had no place until now.
    hasChosen.current = true;
    setLocationDetails(place);
    // The ref holds the new place at once, whereas the state above shows it from the next render
    // on.
    currentRef.current = place;
    if (reportsChoice) params.postEventClickSelectLocation?.(place.displayName ?? '');
    if (closes) close();
    params.goBackCallback?.(place);
  }

  type LookUp = {
    ask: () => Promise<GeocodedPlace | undefined>;
    operation: string;
    issue: string;
    closes: boolean;
  };

  /** A failure leaves the place as it was. */
  async function lookUp({ ask, operation, issue, closes }: LookUp) {
    setIsBusy(true);
    try {
      // A failed request is posted under its operation and thrown on, so the outer catch logs it
      // and alerts the user too. An error from `placeOf` or `apply` reaches the outer catch alone.
      const found = await ask().catch((error: unknown) => {
        postCTConsultAPIError(patient, SCREEN, operation, error);
        throw error;
      });
      apply(placeOf(found), closes);
    } catch (error) {
      void CommonBugFender(issue, error);
      handleGraphQlError();
    } finally {
      setIsBusy(false);
    }
  }

  const chooseFound = (placeId: string) =>
    void lookUp({
      ask: async () => (await getPlaceInfoByPlaceId(placeId)).data.result,
      operation: `maps/api/place/details/json?placeid=${placeId}`,
      issue: 'LocationSearch_getPlaceInfoByPlaceId',
      closes: Boolean(params.goBack),
    });

  function chooseCity({ pincode }: City) {
    // The pincode is what gets looked up, so a city without one cannot be chosen.
    if (!pincode) return;
    void lookUp({
      ask: async () => (await getPlaceInfoByPincode(pincode)).data.results?.[0],
      operation: `maps/api/geocode/json?address=pincode:${pincode}`,
      issue: 'AddAddress_getPlaceInfoByPincode_error',
      closes: closesAfterChoice,
    });
  }

  async function chooseCurrentPosition() {
    setIsBusy(true);
    try {
      const place = await doRequestAndAccessLocation(true);
      // The choice is reported only if the caller has a callback. If no place comes back, the
      // picker closes with nothing chosen, and `leave` may then call `onClickBack`.
      if (place) apply(place, closesAfterChoice, Boolean(params.goBackCallback));
      else close();
    } catch (error) {
      close();
      void CommonBugFender('LocationSearch_doRequestAndAccessLocationModified', error);
    } finally {
      setIsBusy(false);
    }
  }

  return {
    ...cities,
    isBusy,
    close,
    chooseFound,
    chooseCity,
    chooseCurrentPosition: () => void chooseCurrentPosition(),
  };
}

function useCities({ patientId, patientMobileNumber: patientMobile }: SelectLocationParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const [cities, setCities] = useState<Cities>({ pastLocations: [], popularCities: [] });

  const load = useEffectEvent(async (): Promise<Cities> => {
    // With `no-cache` Apollo neither reads this answer from its cache nor stores it there, so each
    // mount asks the server.
    const { data } = await client.query({
      query: PATIENT_PAST_LOCATIONS,
      variables: { patientId, patientMobile },
      fetchPolicy: 'no-cache',
    });
    const { pastLocations, popularCities } = data.getPatientPastLocations ?? {};
    return { pastLocations: known(pastLocations), popularCities: known(popularCities) };
  });
  const report = useEffectEvent((error: unknown) =>
    postCTConsultAPIError(patient, SCREEN, 'getAppointmentHistory', error),
  );
  // A failure is reported without an alert, and both lists stay empty.
  useEffect(() => void load().then(setCities, (error: unknown) => report(error)), []);
  return cities;
}

/**
 * Accepts a missing list as an empty one and drops null entries, so `[null, city]` becomes
 * `[city]`.
 */
const known = (cities?: readonly (City | null)[] | null) => (cities ?? []).filter((city) => city !== null);
