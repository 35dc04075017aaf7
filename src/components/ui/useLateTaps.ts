import { useEffect } from 'react';
import { holdTouches } from '@/platform/touches';

/** For what lies over the page: the second tap of the double tap that closes it does nothing below. */
export const useLateTaps = () => useEffect(() => holdTouches, []);
