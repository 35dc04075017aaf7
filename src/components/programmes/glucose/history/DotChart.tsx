/*
 * Draws readings as coloured dots that rise into place, with a legend below. `ChartFrame` supplies
 * the size of the free area, and `placesOf` turns points, days and scale into positions within it.
 * Each dot sits in a column that can be pressed as a whole; pressing it stores its index, and the
 * card with the details is placed from that index. Points and places must therefore keep the same
 * order.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { dateFormatterDDMM } from '@/helpers/dates';
import { ifKnown, nameFormater } from '@/helpers/text';
import { target } from '@/platform/os';
import { ChartFrame } from './ChartFrame';
import { monthsOf, placesOf, type Days, type Point, type Scale } from './model';

const RISES_MS = 1500;
/**
 * The dot gets a negative margin of the same size, which puts its centre, not its corner, on the
 * reading's position.
 */
const RADIUS = 6;
/**
 * A fixed width lets the card be kept inside the chart. In an area 300 wide, a dot at 20 would put
 * its left edge at 20 - 85 = -65, which becomes 0; a dot at 290 gives 205, which becomes 300 - 170
 * = 130.
 */
const CARD = 170;
/**
 * Given to `ChartFrame` as the footer and to the legend as its height: the chart shrinks by just
 * what the legend takes up.
 */
const LEGEND = 28;

const rangeColors = new Map([
  ['ACCEPTABLE', colors.EarthGreen4],
  ['BORDERLINE', colors.YELLOW_4],
  ['OUT_OF_RANGE', colors.RED_6],
]);
const legend = [
  ['ACCEPTABLE', colors.EarthGreen4],
  ['BORDERLINE', colors.YELLOW_4],
  ['OUT_OF_RANGE', colors.RED_4],
] as const;

/**
 * What a screen reader says for a dot, for example "Mar 05, 12:00 AM: 100 mg/dL, Acceptable".
 */
const nameOf = ({ at, value, range }: Point) =>
  `${dateFormatterDDMM(at, 'MMM DD, hh:mm A')}: ${value} ${texts.glucoseUnitTxt}${ifKnown`, ${nameFormater(range)}`}`;

type DotChartProps = { points: readonly Point[]; days: Days; scale: Scale };

/** Readings as dots in the colour of their range, each of which tells more when it is tapped. */
export function DotChart({ points, days, scale }: DotChartProps) {
  // Kept in state so that renders share one value; a new one each time would put the dots back at
  // the bottom.
  const [rise] = useState(() => new Animated.Value(0));
  // An index, where 0 is the first dot. That is why it is compared with undefined and not tested
  // for truth.
  const [openAt, setOpenAt] = useState<number>();

  // `rise` stays the same, so this runs once per mount: new points in a mounted chart appear in
  // place without rising. Leaving the chart stops the animation.
  useEffect(() => {
    const animation = Animated.timing(rise, {
      toValue: 1,
      duration: RISES_MS,
      easing: Easing.inOut(Easing.poly(4)),
      useNativeDriver: target !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [rise]);

  return (
    <View>
      <ChartFrame days={days} hasLines footer={LEGEND} {...scale}>
        {(size) => {
          // Uses the same scale as the frame's marks, so a dot lies level with its value on the
          // left.
          const places = placesOf(points, days, { ...size, ...scale });
          // If the points change and the index is now past the end, this is undefined and no card
          // shows. An open card takes no touches, so the columns beneath it can still be pressed.
          const open = openAt === undefined ? undefined : places[openAt];
          return (
            <>
              {places.map(({ x, y, isBelow, left, right }, at) => {
                const { value, range } = points[at]!;
                // Starts each dot at the bottom edge: with a height of 342 and `y` 100 it is
                // shifted down by 242 at first and by 0 at the end.
                const translateY = rise.interpolate({
                  inputRange: [0, 1],
                  outputRange: [size.height - y, 0],
                });
                // The column spans the full height and reaches halfway to its neighbours, a far
                // larger target than the dot. Positions inside it count from its own left edge:
                // `x` 112 with `left` 106 puts the dot at 6.
                return (
                  <Pressable
                    key={at}
                    role="button"
                    accessibilityLabel={nameOf(points[at]!)}
                    aria-expanded={at === openAt}
                    onPress={() => setOpenAt(at === openAt ? undefined : at)}
                    style={[styles.column, { left, width: right - left }]}
                  >
                    <Animated.View
                      style={[styles.reading, { top: y, left: x - left, transform: [{ translateY }] }]}
                    >
                      <View style={[styles.dot, { backgroundColor: rangeColors.get(range) }]} />
                      <Text style={[styles.value, isBelow ? styles.below : styles.above]}>{value}</Text>
                    </Animated.View>
                  </Pressable>
                );
              })}
              {open && (
                <View
                  pointerEvents="none"
                  style={[
                    styles.card,
                    { left: Math.min(Math.max(open.x - CARD / 2, 0), size.width - CARD) },
                    open.y > size.height / 2 ? { bottom: size.height - open.y + 24 } : { top: open.y + 24 },
                  ]}
                >
                  <Text role="status" style={styles.details}>
                    {points[openAt!]!.details}
                  </Text>
                </View>
              )}
            </>
          );
        }}
      </ChartFrame>
      <View style={styles.legend}>
        {legend.map(([range, color]) => (
          <View key={range} style={styles.entry}>
            <View style={[styles.swatch, { backgroundColor: color }]} />
            <Text style={styles.range}>{nameFormater(range)}</Text>
          </View>
        ))}
        <Text style={styles.months}>{monthsOf(points)}</Text>
      </View>
    </View>
  );
}

/**
 * `reading` has no size of its own and marks a single position. The value, 30 wide and moved left
 * by 15, is centred on it, 8 above or below.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, bottom: 0 },
  reading: { position: 'absolute' },
  dot: { width: 2 * RADIUS, height: 2 * RADIUS, margin: -RADIUS, borderRadius: RADIUS },
  value: {
    ...fonts.IBMPlexSansRegular(10),
    position: 'absolute',
    left: -15,
    width: 30,
    textAlign: 'center',
    color: colors.BlackOlive,
  },
  above: { bottom: 8 },
  below: { top: 8 },
  card: { position: 'absolute', width: CARD, paddingVertical: 6, backgroundColor: '#000000' },
  details: { ...fonts.IBMPlexSansRegular(10), lineHeight: 15, color: colors.WHITE },
  legend: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, height: LEGEND, marginHorizontal: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  swatch: { width: 10, height: 2 },
  range: { ...fonts.IBMPlexSansRegular(10), color: colors.BlackOlive },
  months: { ...fonts.IBMPlexSansRegular(10), marginLeft: 'auto', color: colors.DARK_CHARCOAL },
});
