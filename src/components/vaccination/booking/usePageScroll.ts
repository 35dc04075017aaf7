import { useEffect, useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const PAUSE = 300;

/** Below the last field there is room for the menu that opens there; at the end of the page a part of it shows. */
export const ROOM = 300;
const ROOM_SHOWN = 100;

/** Scrolls the page to its top, or to the field that a choice has added at its end. */
export function usePageScroll() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const heights = useRef({ page: 0, window: 0 });
  useEffect(() => () => clearTimeout(timer.current), []);

  function scrollTo(y: number) {
    clearTimeout(timer.current);
    page.current?.scrollTo({ y: Math.max(0, y), animated: true });
  }

  return {
    frame: {
      ref: page,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        heights.current.window = nativeEvent.layout.height;
      },
      onContentSizeChange(_: number, height: number) {
        heights.current.page = height;
      },
    },
    toTop: () => scrollTo(0),
    toEnd() {
      clearTimeout(timer.current);
      // The field that the choice adds has to be drawn first.
      timer.current = setTimeout(() => {
        scrollTo(heights.current.page - heights.current.window - ROOM + ROOM_SHOWN);
      }, PAUSE);
    },
  };
}
