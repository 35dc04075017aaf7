import { useIsFocused, useRoute } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { MedicineRoute } from '../types';
import { usePharmacyHomeEvents } from './events';

/** Draws the body of the page while it is in front, and counts how often the user goes further down. */
export function useVisits() {
  const { params } = useRoute<MedicineRoute>();
  const isFocused = useIsFocused();
  const { postPageViewed, postScrolls } = usePharmacyHomeEvents();
  const [isReady, setIsReady] = useState(false);
  const scrolled = useRef({ count: 0, offset: 0 });

  const arrive = useEffectEvent(() => {
    // The tab changes first, the page follows.
    startTransition(() => setIsReady(true));
    postPageViewed();
  });
  const leave = useEffectEvent(() => {
    setIsReady(false);
    postScrolls(scrolled.current.count, params?.comingFrom);
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    arrive();
    return () => leave();
  }, [isFocused]);

  return {
    isReady: isFocused && isReady,

    countScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      if (y > scrolled.current.offset) scrolled.current.count += 1;
      scrolled.current.offset = y;
    },
  };
}
