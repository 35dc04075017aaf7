import { useRef, useState, type ComponentRef } from 'react';
import { useWindowDimensions, type ScrollView, type View } from 'react-native';
import { isPriceAway, type Section } from './model';

type Place = ComponentRef<typeof View>;

const ROOM_ABOVE = 10;

/** Leads to the sections of the page, and tells when the price has left the screen. */
export function useDetailsScroll() {
  const { height: windowHeight } = useWindowDimensions();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<Place>(null);
  const priceArea = useRef<Place>(null);
  const sections = useRef<Partial<Record<Section, Place | null>>>({});
  const [isPriceInBar, setIsPriceInBar] = useState(false);

  return {
    scroller,
    content,
    priceArea,
    isPriceInBar,
    onScroll: () =>
      priceArea.current?.measureInWindow((_left, top, _width, height) =>
        setIsPriceInBar(isPriceAway(top, height, windowHeight)),
      ),
    placeSection: (section: Section) => (place: Place | null) => {
      sections.current[section] = place;
    },
    /** Measured when it is needed: what loads above moves a section without laying it out anew. */
    jumpTo(section: Section) {
      if (content.current)
        sections.current[section]?.measureLayout(content.current, (_left, top) =>
          scroller.current?.scrollTo({ y: top - ROOM_ABOVE, animated: true }),
        );
    },
  };
}
