import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DIAGNOSTIC_DEFAULT_NON_SERVICEABLE } from '@/config/tables/labTestLists';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import type { Address } from '@/helpers/address';
import { askAboutAddress } from '@/helpers/labTests/serviceability';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { keepCached, readCached } from './cache';
import type { City, HomePlace } from './types';

type Point = { latitude: number; longitude: number };

/** Asks the back end in which city a place lies, and whether samples are collected there. */
export async function askPlace(client: VeloraClient, place: Address): Promise<HomePlace> {
  const { status, serviceability } = await askAboutAddress(client, place);
  if (!status || !serviceability) return { kind: 'notServed', city: DIAGNOSTIC_DEFAULT_NON_SERVICEABLE };
  const city = {
    cityId: String(serviceability.cityID ?? 0),
    stateId: String(serviceability.stateID ?? 0),
    state: serviceability.state ?? '',
    city: serviceability.city ?? '',
  };
  return { kind: 'served', city };
}

/** The same for the user's own location, whose city the device keeps for a while. */
export async function findPlace(client: VeloraClient, point: Point): Promise<HomePlace> {
  if (!point.latitude || !point.longitude) return { kind: 'unplaced' };
  const kept = (await readCached<City>('serviceabilityData'))?.[0];
  const isSamePoint =
    Number(kept?.latitude) === point.latitude && Number(kept?.longitude) === point.longitude;
  if (kept && isSamePoint) return { kind: 'served', city: kept.data };

  const place = await askPlace(client, point);
  if (place.kind === 'served') keepCached('serviceabilityData', { ...point, data: place.city });
  return place;
}

/**
 * In which city the chosen location lies, and whether samples are collected there. Asked for every new one.
 * `hasNoLocation`: the user has none that could be asked about.
 */
export function useHomePlace(hasNoLocation: boolean, onKnown: (place: HomePlace) => void) {
  const client = useClient();
  const {
    diagnosticLocation,
    diagnosticServiceabilityData,
    setDiagnosticServiceabilityData,
    setDiagnosticLocationServiceable,
  } = useAppCommonData();
  const latitude = Number(diagnosticLocation?.latitude) || 0;
  const longitude = Number(diagnosticLocation?.longitude) || 0;
  const isSet = diagnosticLocation !== null || hasNoLocation;

  function settle(place: HomePlace) {
    const isKnown = place.kind === 'served' || place.kind === 'notServed';
    // Every lab-test screen takes its prices from here: an older city must not outlive its location.
    setDiagnosticServiceabilityData(isKnown ? place.city : null);
    setDiagnosticLocationServiceable(isKnown ? place.kind === 'served' : undefined);
    onKnown(place);
  }
  const check = useLoad(
    'fetchAddressServiceability_Tests',
    () => findPlace(client, { latitude, longitude }),
    {
      // Choosing the same place again is a choice, too: whether it is served is told anew.
      key: isSet ? `${latitude} ${longitude} ${diagnosticLocation?.lastUpdated}` : '',
      onAnswer: settle,
      onFailure: () => settle({ kind: 'failed' }),
    },
  );

  /** The samples of a booking may be collected in another city: here that of the header counts again. */
  const isFocused = useIsFocused();
  const returnToCity = useEffectEvent(() => {
    const known = check.state === 'loaded' && 'city' in check.answer ? check.answer.city : undefined;
    if (known && known.cityId !== diagnosticServiceabilityData?.cityId)
      setDiagnosticServiceabilityData(known);
  });
  useEffect(() => {
    if (isFocused) returnToCity();
  }, [isFocused]);

  const place: HomePlace =
    check.state === 'loaded' ? check.answer : { kind: check.state === 'failed' ? 'failed' : 'checking' };
  return { place, checkPlaceAgain: check.retry };
}
