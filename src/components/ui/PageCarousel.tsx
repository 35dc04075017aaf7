import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type ReactElement,
} from 'react';
import {
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from './ScrollView';
import { target } from '@/platform/os';
import { useStandsStill } from '@/platform/motion';
import { useDrag } from './useDrag';

type PageCarouselProps<Item> = {
  data: Item[];
  renderItem: (item: Item) => ReactElement;
  /** How wide a page is. */
  width: number;
  /** How wide the row is, where it shows several pages at once. */
  shownWidth?: number;
  /** How long a page stays before the next one comes. */
  interval: number;
  onTurn?: (index: number) => void;
  /** The user has moved the row by hand. */
  onDrag?: () => void;
  /** Names pages without a control of their own, so that a keyboard can reach and turn them. */
  name?: string;
  style?: StyleProp<ViewStyle>;
};

/** Milliseconds without movement after which a page takes the place of its copy. */
const STILL = 150;

/**
 * Pages in a ring, which turn by themselves unless somebody is at one by finger or keyboard, has them read out or
 * wants no movement.
 */
export function PageCarousel<Item>(props: PageCarouselProps<Item>) {
  const { data, renderItem, width, shownWidth = width, interval, onTurn, name, style } = props;
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [place, setPlace] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const isTurning = data.length > 1;
  const standsStill = useStandsStill() || isHeld;
  const drag = useDrag({ onHold: setIsHeld, onDrag: props.onDrag });
  // As many pages as can be seen at once stand a second time before the first one and after the last.
  const copied = isTurning ? Math.ceil(shownWidth / width) : 0;
  const start = copied * width;
  const indexOf = (page: number) => (page + copied * data.length) % data.length;
  const isInSight = (page: number) => page >= place && page < place + copied;
  const copyOf = (page: number) => (
    <View key={`copy${page}`} {...unheard(!isInSight(page))} style={{ width }}>
      {renderItem(data[indexOf(page)]!)}
    </View>
  );
  const copies = Array.from({ length: copied }, (_, at) => at);

  const goTo = (page: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: start + page * width, animated });
  const turn = useEffectEvent(() => goTo(indexOf(place) + 1, true));
  // Each turn, by hand or not, starts the time of the next one.
  useEffect(() => {
    if (!isTurning || standsStill) return undefined;
    const timer = setInterval(() => turn(), interval);
    return () => clearInterval(timer);
  }, [isTurning, standsStill, interval, place]);

  const stay = useEffectEvent(() => goTo(place, false));
  useLayoutEffect(() => stay(), [width, start]);
  useEffect(() => () => clearTimeout(still.current), []);

  function show(page: number) {
    if (page === place) return;
    setPlace(page);
    onTurn?.(indexOf(page));
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const page = Math.round((nativeEvent.contentOffset.x - start) / width);
    show(page);
    clearTimeout(still.current);
    const original = indexOf(page);
    if (page === original) return;
    still.current = setTimeout(() => {
      goTo(original, false);
      setPlace(original);
    }, STILL);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      {...(shownWidth > width && target !== 'web'
        ? { snapToInterval: width, decelerationRate: 'fast' }
        : { pagingEnabled: true })}
      scrollEnabled={isTurning}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      contentOffset={{ x: start, y: 0 }}
      onScroll={follow}
      {...drag}
      onFocus={() => setIsHeld(true)}
      onBlur={() => setIsHeld(false)}
      {...(name && { tabIndex: 0 as const, role: 'group' as const, 'aria-label': name })}
      style={[{ width: shownWidth, flexGrow: 0 }, style]}
    >
      {copies.map((at) => copyOf(at - copied))}
      {data.map((item, index) => (
        <View key={index} style={{ width }}>
          {renderItem(item)}
        </View>
      ))}
      {copies.map((at) => copyOf(data.length + at))}
    </ScrollView>
  );
}

/** Keeps screen readers and the keyboard away from a copied page; it still takes taps. */
const unheard = (isOutOfSight: boolean) => ({
  'aria-hidden': true,
  ...(target === 'web' && { inert: isOutOfSight }),
});
