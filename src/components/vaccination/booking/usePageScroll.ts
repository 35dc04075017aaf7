import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

const PAUSE = 300;

/** Scrolls the page to its top, or to its end when a choice has added a field there. */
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
    toEnd() {
      clearTimeout(timer.current);
      // The field that the choice adds has to be drawn first.
      timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), PAUSE);
    },
  };
}
