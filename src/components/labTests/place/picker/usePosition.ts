import { useState } from 'react';
import { inTime } from '@/common/inTime';
import type { LocationDetails } from '@/helpers/address';
import { doRequestAndAccessLocationModified } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { obstacleOf, type Obstacle } from './permission';

const LIMIT_WITH_QUESTION = 30_000;

/** Asks the device where it is. */
export function usePosition(onFound: (place: LocationDetails) => void) {
  const [isLocating, setIsLocating] = useState(false);
  const [obstacle, setObstacle] = useState<Obstacle>();
  const requests = useNewestWins();

  function locate() {
    setIsLocating(true);
    const ask = () => doRequestAndAccessLocationModified({ isCityLevel: true });
    requests.run(() => inTime(ask(), 'Asking for the location', LIMIT_WITH_QUESTION), {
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
