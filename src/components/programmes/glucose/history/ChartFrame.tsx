/*
 * Draws the frame of a chart: five values down the left side, the days along the bottom and a free
 * area between them. The size of that area is worked out from the window and passed to `children`,
 * which is called during rendering and places its content in those measures. The day labels come
 * from `getDatesWithInRange`, whose leading blank is cut off.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getDatesWithInRange } from '../time';
import type { Days } from './model';

/**
 * Both the free area and the row of days start this far from the left, which keeps each day under
 * its part of the chart.
 */
const SCALE = 28;
const DAYS = 20;
const MARGIN = 16;
const TOP = 10;
/**
 * Shares of the height counted from the top, so 0 is the high end. With `low` 50 and `high` 190
 * the labels read 190, 155, 120, 85 and 50.
 */
const MARKS = [0, 0.25, 0.5, 0.75, 1];

type ChartFrameProps = {
  days: Days;
  /** The ends of the scale. */
  low: number;
  high: number;
  hasLines?: boolean;
  /** How much of the chart's height is for what stands below the days. */
  footer?: number;
  children: (size: { width: number; height: number }) => ReactNode;
};

/** A scale on the left and the days below; what is drawn between them learns how large it can be. */
export function ChartFrame({ days, low, high, hasLines, footer = 0, children }: ChartFrameProps) {
  const screen = useWindowDimensions();
  const width = screen.width - 2 * MARGIN - SCALE;
  // A window 760 high gives 760 / 1.9 = 400, less 10 and 20, so 370; a footer of 28 leaves 342.
  const height = screen.height / 1.9 - TOP - DAYS - footer;
  return (
    <View style={styles.chart}>
      <View style={[styles.plot, { height }]}>
        {MARKS.map((mark) => (
          <View key={mark} aria-hidden style={[styles.mark, { top: mark * height }]}>
            <Text style={styles.value}>{Math.round(high - mark * (high - low))}</Text>
            {hasLines && <View style={styles.line} />}
          </View>
        ))}
        <View style={[styles.content, { width }]}>{children({ width, height })}</View>
      </View>
      <View aria-hidden style={styles.days}>
        {getDatesWithInRange(days.from, days.to)
          .dateArray.slice(1)
          .map((day, at) => (
            <Text key={at} style={styles.day}>
              {day}
            </Text>
          ))}
      </View>
    </View>
  );
}

const label = { ...fonts.IBMPlexSansRegular(10), color: colors.Grey3 };

/**
 * A mark is 12 high and pulled up by 6, so its middle, not its top edge, lies at the value it
 * names.
 */
const styles = StyleSheet.create({
  chart: { marginHorizontal: MARGIN, paddingTop: TOP },
  plot: { width: '100%' },
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: 12,
    marginTop: -6,
  },
  value: { ...label, width: SCALE },
  line: { flex: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.LIGHT_GREY },
  content: { position: 'absolute', top: 0, bottom: 0, left: SCALE },
  days: { flexDirection: 'row', alignItems: 'flex-end', height: DAYS, marginLeft: SCALE },
  day: { ...label, flex: 1, textAlign: 'center' },
});
