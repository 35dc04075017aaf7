import { useIsFocused, useRoute } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { MedicineRoute } from '../types';
import { usePharmacyHomeEvents } from './events';

/** Tells when the page's body may be drawn, and counts how often the user scrolls further down. */
export function useVisits() {
  const { params } = useRoute<MedicineRoute>();
  const isFocused = useIsFocused();
  const { postPageViewed, postScrolls } = usePharmacyHomeEvents();
  const [isReady, setIsReady] = useState(false);
  const scrolled = useRef({ count: 0, offset: 0 });

  const arrive = useEffectEvent(() => {
    // First the tab bar shows the new tab, then the page is drawn.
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
