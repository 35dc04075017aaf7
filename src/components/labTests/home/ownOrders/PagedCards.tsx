import { useState, type ReactElement } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/components/ui/theme';

type PagedCardsProps<Item> = {
  data: Item[];
  keyOf: (item: Item) => string;
  renderCard: (item: Item) => ReactElement;
  pageTestID: string;
  decelerationRate: 'normal' | 'fast';
  /** How far above the foot of the cards their dots stand. */
  dotsAt: number;
  /** What stays free below the cards, so that the dots stand beside their buttons. */
  room?: number;
};

/** Cards that are turned like pages, one as wide as the screen. */
export function PagedCards<Item>({ data, keyOf, renderCard, room = 4, ...props }: PagedCardsProps<Item>) {
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  return (
    <View>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        horizontal
        pagingEnabled
        bounces={false}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate={props.decelerationRate}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: false,
        })}
      >
        {data.map((item) => (
          <View
            key={keyOf(item)}
            testID={props.pageTestID}
            style={[styles.page, { width, paddingBottom: room }]}
          >
            {renderCard(item)}
          </View>
        ))}
      </Animated.ScrollView>
      {data.length > 1 && (
        <View style={[styles.dots, { bottom: props.dotsAt }]}>
          {data.map((item, index) => {
            const near = (away: number, here: number) =>
              offset.interpolate({
                inputRange: [(index - 1) * width, index * width, (index + 1) * width],
                outputRange: [away, here, away],
                extrapolate: 'clamp',
              });
            return (
              <Animated.View
                key={keyOf(item)}
                style={[styles.dot, { opacity: near(0.2, 1), width: near(8, 14) }]}
              />
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers wrap each page: it fills its wrapper, and so all cards are as high as the highest.
  page: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4 },
  dots: { position: 'absolute', left: 32, flexDirection: 'row', gap: 6, pointerEvents: 'none' },
  dot: { height: 8, borderRadius: 4, backgroundColor: colors.APP_YELLOW },
});
