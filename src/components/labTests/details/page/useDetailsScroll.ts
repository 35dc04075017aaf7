import { useRef, useState, type ComponentRef } from 'react';
import { useWindowDimensions, type LayoutChangeEvent, type ScrollView, type View } from 'react-native';
import { isPriceAway, type Section } from './model';

const ROOM_ABOVE = 10;

/** Leads to the sections of the page, and tells when the price has left the screen. */
export function useDetailsScroll() {
  const { height: windowHeight } = useWindowDimensions();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const priceArea = useRef<ComponentRef<typeof View>>(null);
  const tops = useRef<Partial<Record<Section, number>>>({});
  const [isPriceInBar, setIsPriceInBar] = useState(false);

  return {
    scroller,
    priceArea,
    isPriceInBar,
    onScroll: () =>
      priceArea.current?.measureInWindow((_left, top, _width, height) =>
        setIsPriceInBar(isPriceAway(top, height, windowHeight)),
      ),
    placeSection: (section: Section) => (event: LayoutChangeEvent) => {
      tops.current[section] = event.nativeEvent.layout.y;
    },
    jumpTo: (section: Section) =>
      scroller.current?.scrollTo({ y: (tops.current[section] ?? 0) - ROOM_ABOVE, animated: true }),
  };
}

export type DetailsScroll = ReturnType<typeof useDetailsScroll>;
