/*
 * Finds the patient's location, by detection or by a manual choice, and saves it with the
 * appointment. Both ways meet in `take`, which also makes the result the app's location.
 * `savePosition` uses the same newest-wins runner, but leaves the app's location as it is.
 * `prompt` lets the user pick a way and marks that an answer is owed, which `answer` then passes
 * on.
 */
import { useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { saveConsultationLocation } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import type { LocationDetails } from '@/helpers/address';
import {
  doRequestAndAccessLocationModified,
  getUserCurrentLocation,
  whyNotLocated,
} from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { FoundPlace } from '../doctors/place/model';
import { isOtherCity, locationOf } from './places';

const WHY =
  'It is important for us to know your location so that the doctor can prescribe medicines accordingly. Please allow us to detect your location or enter location manually.';

type Way = 'Auto Detect' | 'Manual entry';

/**
 * The names under which failures are logged. The `Record` type makes the compiler demand an entry
 * for each new `Way`.
 */
const failures: Record<Way, string> = {
  'Auto Detect': 'ConsultPaymentStatus__ALLOW_AUTO_DETECT',
  'Manual entry': 'DoctorSearchListing_getPlaceInfoByPlaceId',
};

/**
 * Sees to it that an appointment carries the patient's location: the doctor prescribes what can be had there.
 * `onAnswered` hears once what came of each prompt.
 */
export function useLocationCapture(
  appointmentId: string,
  onAnswered?: (location: LocationDetails | undefined, way: Way) => void,
) {
  const client = useClient();
  const { locationDetails, setLocationDetails, locationForDiagnostics } = useAppCommonData();
  const { clearDiagnosticCartInfo } = useDiagnosticsCart();
  const { setLoading, showVelAlert, hideVelAlert } = useUIElements();
  // A position that is found late must not take the place of what the user chose meanwhile.
  const { run } = useNewestWins();
  // Set by `savePosition` and shown in preference to `locationDetails`. `take` clears it, or an
  // earlier detected position would go on covering the place that was chosen after it.
  const [detected, setDetected] = useState<LocationDetails>();
  const [isSearching, setIsSearching] = useState(false);
  // True from a tap on one of the prompt's buttons until the answer is passed on. It is a ref
  // because no view depends on it and callbacks that finish later must read its present value, not
  // that of their render.
  const isAnswering = useRef(false);

  function save(location: LocationDetails) {
    setLoading(true);
    void saveConsultationLocation(client, appointmentId, location).finally(() => setLoading(false));
  }

  // Changes made through `openSearch`, without a prompt, find the flag false and are not reported.
  // Clearing it keeps a second answer to the same prompt silent. An undefined location means that
  // the search was closed without a choice.
  function answer(location: LocationDetails | undefined, way: Way) {
    if (isAnswering.current) onAnswered?.(location, way);
    isAnswering.current = false;
  }

  // `find` is already under way when it arrives here. The loader is tied to that promise and not
  // to the callbacks below, so it also ends when a newer request has replaced this one.
  function take(find: Promise<LocationDetails>, way: Way, tellFailure?: (error: unknown) => void) {
    setLoading(true);
    // The loader lies over all pages, and ends also for who has left this one meanwhile.
    run(() => find.finally(() => setLoading(false)), {
      onAnswer(location) {
        setDetected(undefined);
        setLocationDetails(location);
        // Only a manual choice can empty the lab test cart. With tests for Hyderabad in it,
        // choosing a place in Mumbai clears it and choosing `HYDERABAD` does not; a detected
        // location leaves it alone.
        if (way === 'Manual entry' && isOtherCity(location.city, locationForDiagnostics.city))
          clearDiagnosticCartInfo();
        // Not awaited, so `answer` runs while the request may still be on its way.
        save(location);
        answer(location, way);
      },
      onFailure(error) {
        void CommonBugFender(failures[way], error);
        tellFailure?.(error);
      },
    });
  }

  const detect = () =>
    take(doRequestAndAccessLocationModified(), 'Auto Detect', (error) => {
      const description = whyNotLocated(error);
      // Without a description no alert is shown; the error has been logged by `take` before this.
      if (description) showVelAlert({ title: general.genericErrorTitle, description });
    });

  return {
    /** The patient's location: just detected, or else the last known one. */
    location: detected ?? locationDetails,
    isKnown: Boolean(locationDetails),
    isSearching,
    openSearch: () => setIsSearching(true),
    closeSearch() {
      setIsSearching(false);
      answer(undefined, 'Manual entry');
    },
    choose(place: FoundPlace) {
      // Closes the search directly and not through `closeSearch`, which would answer the prompt
      // with undefined before the place has been looked up.
      setIsSearching(false);
      take(inTime(locationOf(place), 'Looking up the place'), 'Manual entry');
    },
    saveKnown() {
      if (locationDetails) save(locationDetails);
    },
    /** Asks for no permission. Gives the appointment the present position where the user's location is known. */
    savePosition() {
      // Captured before the wait, so it counts whether a location was known at the start. If none
      // was, the position is only shown: it is not saved, and a failure is not logged.
      const known = locationDetails;
      run(() => inTime(getUserCurrentLocation(), 'Finding the location'), {
        onAnswer(location) {
          setDetected(location);
          if (known) save(location);
        },
        onFailure(error) {
          if (known) void CommonBugFender('saveUserLocationInAppointment', error);
        },
      });
    },
    prompt() {
      // Wraps each button's action. The flag is raised before `way` runs, because everything that
      // `way` sets off ends in `answer`, which stays silent while the flag is down.
      const answerBy = (way: () => void) => () => {
        isAnswering.current = true;
        hideVelAlert();
        way();
      };
      showVelAlert({
        title: 'Hi! :)',
        description: WHY,
        CTAs: [
          {
            text: 'ENTER MANUALLY',
            type: 'white-button',
            onPress: answerBy(() => setIsSearching(true)),
          },
          { text: 'ALLOW AUTO DETECT', onPress: answerBy(detect) },
        ],
      });
    },
  };
}

export type LocationCapture = ReturnType<typeof useLocationCapture>;
