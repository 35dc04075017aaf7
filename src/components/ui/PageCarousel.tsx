import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';

type PageCarouselProps<Item> = {
  data: Item[];
  renderItem: (item: Item) => ReactElement;
  height: number;
  /** How long a page stays before the next one comes. */
  interval: number;
  onTurn?: (index: number) => void;
};

/** Pages as wide as the screen that turn by themselves, the first one again after the last. */
export function PageCarousel<Item>({ data, renderItem, height, interval, onTurn }: PageCarouselProps<Item>) {
  const { width } = useWindowDimensions();
  const isTurning = data.length > 1;
  return (
    <Carousel
      // It measures its pages once.
      key={width}
      data={data}
      loop={isTurning}
      autoplay={isTurning}
      autoplayInterval={interval}
      scrollEnabled={isTurning}
      onConfigurePanGesture={leaveScrollingToThePage}
      onSnapToItem={onTurn}
      style={{ width, height }}
      renderItem={({ item }) => renderItem(item)}
    />
  );
}

function leaveScrollingToThePage(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}
