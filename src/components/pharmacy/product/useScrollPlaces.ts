import { useRef, useState, type ComponentRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

type Place = 'quantity' | 'substitutes' | 'fastSubstitutes' | 'similar' | 'alsoBought';
const lists = ['fastSubstitutes', 'similar', 'alsoBought'] as const;

/** Above the list of substitutes, so that its heading is not at the very edge. */
const MARGIN = 100;

/** Tells whether the user has scrolled past the quantity, and which lists are in sight. */
export function useScrollPlaces() {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<Partial<Record<Place, number>>>({});
  const frame = useRef({ top: 0, height: 0, header: 0 });
  const [isQuantityPassed, setIsQuantityPassed] = useState(false);
  /** How many lists are in sight: they follow each other, so their number tells which ones. */
  const [listsInView, setListsInView] = useState(0);

  function look() {
    const { top, height, header } = frame.current;
    // Not before it is under the header: the bar that follows would cover it.
    setIsQuantityPassed((tops.current.quantity ?? top) + header < top);
    setListsInView(lists.filter((list) => (tops.current[list] ?? Infinity) < top + height).length);
  }

  return {
    isQuantityPassed,
    isInView: (list: (typeof lists)[number]) => lists.indexOf(list) < listsInView,
    /** `onLayout` for a section, which has to be a direct child of the scroll view. */
    place:
      (name: Place) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        tops.current[name] = nativeEvent.layout.y;
        look();
      },
    /** For the part of the screen that scrolls. */
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const { y: header, height } = nativeEvent.layout;
      frame.current = { ...frame.current, header, height };
      look();
    },
    scrollProps: {
      ref: scroller,
      scrollEventThrottle: 32,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        frame.current.top = nativeEvent.contentOffset.y;
        look();
      },
    },
    scrollTo(name: 'similar' | 'substitutes') {
      const top = tops.current[name] ?? 0;
      const y = name === 'substitutes' ? top - MARGIN : top;
      scroller.current?.scrollTo({ y: Math.max(0, y), animated: true });
    },
  };
}
