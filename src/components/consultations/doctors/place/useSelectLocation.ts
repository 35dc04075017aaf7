/*
 * Turns a suggestion, a city or the device's position into the place used by the application.
 * Suggestions and cities go through `lookUp`, the position has its own path, and a success in
 * either ends in `apply`, which stores the place, closes the picker if asked and calls the
 * opener's callbacks. Those callbacks are read from the shared map by key and removed when the
 * screen goes, so a key serves one visit.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { inTime } from '@/common/inTime';
import { getPlaceInfoByPincode, getPlaceInfoByPlaceId, type GeocodedPlace } from '@/api/places';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { LocationDetails } from '@/helpers/address';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { doRequestAndAccessLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { navigateToHome } from '@/helpers/navigation';
import { callbacksFor, forgetCallbacks } from './callbacks';
import { placeOf, SCREEN, type SelectLocationParams } from './model';
import { useCities, type City } from './useCities';

export function useSelectLocation(params: SelectLocationParams) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { locationDetails, setLocationDetails, userCurrentLocation: currentRef } = useAppCommonData();
  const cities = useCities(params);
  const [isBusy, setIsBusy] = useState(false);
  // A ref and not state: `apply` may set it and close in the same call, and `leave` has to see the
  // new value before another render.
  const hasChosen = useRef(false);
  const { callbacksKey } = params;
  const callbacks = callbacksFor(callbacksKey);

  // However the user leaves: by the arrow, the back key, a swipe or the browser.
  const leave = useEffectEvent(() => {
    if (!hasChosen.current && !locationDetails) callbacks.onClickBack?.();
    forgetCallbacks(callbacksKey);
  });
  // The listener is added once per navigation object, while the effect event still reads the
  // latest `locationDetails` when the screen is removed.
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  /** Whether the picker is still in front: a late answer must not close another screen. */
  const isHere = () => navigation.isFocused();
  const close = () => (navigation.canGoBack() ? navigation.goBack() : navigateToHome());

  // Without a `goBackCallback` nothing else would move the user on, so the picker closes by
  // itself. With one it stays open unless `goBack` is set.
  const closesAfterChoice = !callbacks.goBackCallback || Boolean(params.goBack);

  /** Takes a place over. The picker closes first, since the callback may open another screen. */
  function apply(place: LocationDetails, closes: boolean, reportsChoice = true) {
    hasChosen.current = true;
    setLocationDetails(place);
    currentRef.current = place;
    if (reportsChoice) callbacks.postEventClickSelectLocation?.(place.displayName ?? '');
    if (closes) close();
    // Still callable after closing has emptied the map entry, since `callbacks` was read during
    // the render.
    callbacks.goBackCallback?.(place);
  }

  type LookUp = {
    ask: () => Promise<GeocodedPlace | undefined>;
    operation: string;
    issue: string;
    closes: boolean;
  };

  /** Looks a place up and takes it over. Resolves with whether that worked; a failure changes nothing. */
  async function lookUp({ ask, operation, issue, closes }: LookUp) {
    setIsBusy(true);
    try {
      // Reports a failed or late request under its operation. An answer that `placeOf` rejects
      // skips this and reaches the outer catch alone.
      const found = await inTime(ask(), operation).catch((error: unknown) => {
        postCTConsultAPIError(patient, SCREEN, operation, error);
        throw error;
      });
      if (isHere()) apply(placeOf(found), closes);
      return true;
    } catch (error) {
      void CommonBugFender(issue, error);
      if (isHere()) handleGraphQlError();
      return false;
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

  async function chooseCity({ pincode }: City) {
    // The lookup goes by pincode, so a city without one resolves to false and sends no request.
    if (!pincode) return false;
    return lookUp({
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
      if (!isHere()) return;
      // The choice is reported here only if the opener gave a `goBackCallback`. Without a place
      // nothing is stored and the picker just closes.
      if (place) apply(place, closesAfterChoice, Boolean(callbacks.goBackCallback));
      else close();
    } catch (error) {
      void CommonBugFender('LocationSearch_doRequestAndAccessLocationModified', error);
      if (!isHere()) return;
      // Unlike `lookUp`, which leaves the picker open for another try, a failure here closes it
      // before the error is handled.
      close();
      handleGraphQlError();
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
