/*
 * Holds values that several features share and hands them down through one context, together with
 * their setters, two refs and two records derived from them. The state lives in useSharedState.
 * Three place setters are wrapped so that a change also goes to storage, and after mounting the
 * stored places are read back through the unwrapped ones. The refs are emptied at sign-out here,
 * and useAppCommonData throws where no provider stands above.
 */
import { createContext, use, useEffect, useRef, useState, type PropsWithChildren } from 'react';
import { onSignOut } from '@/common/session';
import { StorageKeys } from '@/common/storageKeys';
import type { LocationDetails } from '@/helpers/address';
import { storage } from '@/platform/storage';
import {
  appCommonValues,
  operatorValues,
  setterNames,
  type AppCommonValues,
  type JsonRecord,
} from './appCommonValues';
import { useSharedState, type SettersOf } from './sharedState';

type Holder<Content> = { current: Content };
type Place = LocationDetails | null;

/** Read and written in place: changing them draws nothing again. */
type Holders = {
  /** The device's last detected position. */
  userCurrentLocation: Holder<Place>;
  /** Route parameters that home applies when the user comes back to it. */
  homeScreenParamsOnPop: Holder<JsonRecord | JsonRecord[] | null>;
};

/**
 * A setter here takes the place itself and not a function of the previous one, because keep has to
 * turn its argument into text.
 */
type PlaceSetters = Record<
  'setLocationDetails' | 'setPharmacyLocation' | 'setDiagnosticLocation',
  (place: Place) => void
>;

export type AppCommonData = AppCommonValues &
  Omit<SettersOf<AppCommonValues, typeof setterNames>, keyof PlaceSetters> &
  PlaceSetters &
  Holders & {
    locationForDiagnostics: { cityId: string; city: string; state: string; stateId: string };
    pharmacyUserTypeAttribute: { User_Type: string };
  };

export const AppCommonDataContext = createContext<AppCommonData | null>(null);

/** The values that several features share for the whole run. Three places outlive it on the device. */
export function AppCommonDataProvider({ children }: PropsWithChildren) {
  const { values, setters } = useSharedState(appCommonValues, {
    setterNames,
    keptAtSignOut: operatorValues,
  });
  // Made once, so the wrapped setters keep their identity between renders. They are spread after
  // the plain setters in data and so replace them.
  const [placeSetters] = useState<PlaceSetters>(() => ({
    setLocationDetails: keep(StorageKeys.locationDetails, setters.setLocationDetails),
    setPharmacyLocation: keep(StorageKeys.pharmacyLocation, setters.setPharmacyLocation),
    setDiagnosticLocation: keep(StorageKeys.diagnosticLocation, setters.setDiagnosticLocation),
  }));
  const userCurrentLocation = useRef<Place>(null);
  const homeScreenParamsOnPop = useRef<JsonRecord | JsonRecord[] | null>([]);

  useEffect(() => {
    // The plain setters are used, since the wrapped ones would write back what was just read.
    void restorePlaces(setters).catch(() => {});
  }, [setters]);
  useEffect(
    () =>
      onSignOut(() => {
        // The refs lie outside useSharedState, so they are reset by hand.
        userCurrentLocation.current = null;
        homeScreenParamsOnPop.current = [];
      }),
    [],
  );

  // The record may be missing, and a field that is undefined then becomes an empty text.
  const { cityId = '', city = '', state = '', stateId = '' } = values.diagnosticServiceabilityData ?? {};
  const data: AppCommonData = {
    ...values,
    ...setters,
    ...placeSetters,
    userCurrentLocation,
    homeScreenParamsOnPop,
    locationForDiagnostics: { cityId, city, state, stateId },
    pharmacyUserTypeAttribute: { User_Type: values.pharmacyUserType },
  };
  return <AppCommonDataContext value={data}>{children}</AppCommonDataContext>;
}

export function useAppCommonData() {
  const data = use(AppCommonDataContext);
  if (!data) throw new Error('useAppCommonData needs an AppCommonDataProvider above it');
  return data;
}

/**
 * The state changes at once and the write is not waited for; if it fails, only the copy on the
 * device is lost. A null place is stored as the text null, which restorePlaces parses back into
 * null.
 */
const keep = (key: string, set: (place: Place) => void) => (place: Place) => {
  set(place);
  void storage.set(key, JSON.stringify(place)).catch(() => {});
};

/** A text that cannot be read ends the restoring: the places before it are set, the rest stay empty. */
async function restorePlaces(setters: PlaceSetters) {
  const [details, pharmacy, diagnostic] = await storage.getMany([
    StorageKeys.locationDetails,
    StorageKeys.pharmacyLocation,
    StorageKeys.diagnosticLocation,
  ]);
  const parse = (text: string | null) => (text ? (JSON.parse(text) as Place) : null);
  setters.setLocationDetails(parse(details));
  setters.setPharmacyLocation(parse(pharmacy));
  setters.setDiagnosticLocation(parse(diagnostic));
}
