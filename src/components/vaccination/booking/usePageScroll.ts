import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

const PAUSE = 300;

/** Where the page moves by itself. */
export function usePageScroll() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    page,
    toTop() {
      clearTimeout(timer.current);
      page.current?.scrollTo({ y: 0, animated: true });
    },
    /** What a choice brings has to be drawn first. */
    toEnd() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), PAUSE);
    },
  };
}
