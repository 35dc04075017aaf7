import { useEffect } from 'react';
import { holdSecondTap, holdTouches } from '@/platform/touches';

/** For what lies over the page: the second tap of a double tap that opens or closes it does nothing more. */
export const useLateTaps = () =>
  useEffect(() => {
    holdSecondTap();
    return holdTouches;
  }, []);
