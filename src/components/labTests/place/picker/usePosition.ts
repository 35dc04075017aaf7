/*
 * Requests the device's position and passes the place found to the caller. A failure is logged and
 * becomes an obstacle to display.
 */
import { useState } from 'react';
import type { LocationDetails } from '@/helpers/address';
import { doRequestAndAccessLocationModified } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { obstacleOf, type Obstacle } from './permission';

/** Asks the device where it is. */
export function usePosition(onFound: (place: LocationDetails) => void) {
  const [isLocating, setIsLocating] = useState(false);
  const [obstacle, setObstacle] = useState<Obstacle>();
  const requests = useNewestWins();

  // An earlier obstacle is kept during a new attempt, so the banner does not flicker. It goes when
  // another failure replaces it or forgetObstacle is called.
  function locate() {
    setIsLocating(true);
    requests.run(() => doRequestAndAccessLocationModified({ isCityLevel: true }), {
      onAnswer(place) {
        setIsLocating(false);
        onFound(place);
      },
      onFailure(error) {
        void CommonBugFender('DiagnosticLocation_doRequestAndAccessLocation', error);
        setIsLocating(false);
        setObstacle(obstacleOf(error));
      },
    });
  }

  return { isLocating, obstacle, locate, forgetObstacle: () => setObstacle(undefined) };
}
