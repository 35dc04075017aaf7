import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import { DIAGNOSTIC_DEFAULT_NON_SERVICEABLE } from '@/config/tables/labTestLists';
import { diagnosticServiceability } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { keepCached, presentSession, readCached } from './cache';
import type { City, HomePlace } from './types';

type Point = { latitude: number; longitude: number };

/** In which city a location lies, and whether samples are collected there. */
export async function findPlace(client: VeloraClient, point: Point): Promise<HomePlace> {
  if (!point.latitude || !point.longitude) return { kind: 'unplaced' };
  const session = presentSession();
  const kept = (await readCached<City>('serviceabilityData'))?.[0];
  const isSamePoint =
    Number(kept?.latitude) === point.latitude && Number(kept?.longitude) === point.longitude;
  if (kept && isSamePoint) return { kind: 'served', city: kept.data };

  const asked = diagnosticServiceability(client, point.latitude, point.longitude, 'MOBILE');
  const { data } = await inTime(asked, 'Asking whether the location is served');
  const { status, serviceability } = data.getDiagnosticServiceability ?? {};
  if (!status || !serviceability) return { kind: 'notServed', city: DIAGNOSTIC_DEFAULT_NON_SERVICEABLE };
  const city = {
    cityId: String(serviceability.cityID ?? 0),
    stateId: String(serviceability.stateID ?? 0),
    state: serviceability.state ?? '',
    city: serviceability.city ?? '',
  };
  keepCached('serviceabilityData', { ...point, data: city }, session);
  return { kind: 'served', city };
}

type Outcome = { of: string; place: HomePlace };

/**
 * In which city the chosen location lies, and whether samples are collected there. Asked for every new one.
 * `hasNoLocation`: the user has none that could be asked about.
 */
export function useHomePlace(hasNoLocation: boolean, onKnown: (place: HomePlace) => void) {
  const client = useClient();
  const { diagnosticLocation, setDiagnosticServiceabilityData, setDiagnosticLocationServiceable } =
    useAppCommonData();
  const checks = useNewestWins();
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome>();

  const latitude = Number(diagnosticLocation?.latitude) || 0;
  const longitude = Number(diagnosticLocation?.longitude) || 0;
  const isSet = diagnosticLocation !== null || hasNoLocation;
  const asked = `${isSet} ${latitude} ${longitude} ${attempt}`;

  const settle = useEffectEvent((of: string, place: HomePlace) => {
    const isKnown = place.kind === 'served' || place.kind === 'notServed';
    setOutcome({ of, place });
    // Every lab-test screen takes its prices from here: an older city must not outlive its location.
    setDiagnosticServiceabilityData(isKnown ? place.city : null);
    setDiagnosticLocationServiceable(isKnown ? place.kind === 'served' : undefined);
    onKnown(place);
  });
  const check = useEffectEvent((of: string) => {
    checks.run(() => findPlace(client, { latitude, longitude }), {
      onAnswer: (place) => settle(of, place),
      onFailure(error) {
        void CommonBugFender('fetchAddressServiceability_Tests', error);
        settle(of, { kind: 'failed' });
      },
    });
  });
  useEffect(() => {
    if (isSet) check(asked);
  }, [isSet, asked]);

  const place: HomePlace = outcome?.of === asked ? outcome.place : { kind: 'checking' };
  return { place, checkPlaceAgain: () => setAttempt((count) => count + 1) };
}
