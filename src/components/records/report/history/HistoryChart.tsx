import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BarChart } from 'react-native-gifted-charts';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { showDate } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { limitsOf, stepFor, type Point } from './model';

type HistoryChartProps = { points: Point[]; unit: string; selected: number; onSelect: (at: number) => void };

const AXIS = '#02475B';
const STEPS = 5;
/** Five values fit into the panel; of more it shows the first quarter. */
const FITTING = 5;
const ZOOM = 4;
/** The room that a day needs below its bar. */
const DAY = 50;
const SCALE = 36;
/** The height of a number on the scale. */
const MARK = 12;
const HEIGHT = 216;
/** The room for the days below the bars. */
const DAYS = 24;
/** Between a bar and its words. */
const AIR = 4;
/** The margins of the panel. */
const BESIDE = 32;
const limitLine = { color: '#BF2600', thickness: 1.2, dashWidth: 1, dashGap: 5 };

const dayOf = ({ at }: Point) => showDate(storedDayRead(at), 'DD MMM YY');

/** The values as bars with a line through them, between the ends of their range. */
export function HistoryChart({ points, unit, selected, onSelect }: HistoryChartProps) {
  const { width } = useWindowDimensions();
  const [from, to] = limitsOf(points) ?? [];
  const step = stepFor(Math.max(...points.map(({ value }) => value), to ?? 0), STEPS);
  const room = width * 0.9 - BESIDE - SCALE;
  const zoom = points.length > FITTING ? ZOOM : 1;
  const column = Math.max((room * zoom) / points.length, DAY);
  const bar = column / 10;
  const all = points.length * column;
  const { value } = points[selected]!;
  const [markerWidth, setMarkerWidth] = useState(0);
  // Above its bar, as far as the edges of the chart leave it room.
  const centred = (selected + 0.5) * column - markerWidth / 2;

  return (
    <View style={styles.chart}>
      {/* The scale stays in sight while the values are scrolled. */}
      <View aria-hidden style={styles.scale}>
        {Array.from({ length: STEPS + 1 }, (_, at) => (
          <Text key={at} style={[styles.mark, { bottom: (HEIGHT * at) / STEPS - MARK / 2 }]}>
            {String(Number((at * step).toPrecision(6)))}
          </Text>
        ))}
      </View>
      <ScrollView horizontal bounces={false} style={styles.values} contentContainerStyle={styles.content}>
        <View aria-hidden>
          <BarChart
            data={points.map((point, at) => ({
              value: point.value,
              frontColor: at === selected ? '#E08E00' : '#FCB716',
            }))}
            isAnimated
            animationDuration={1500}
            disablePress
            disableScroll
            width={all}
            height={HEIGHT}
            barWidth={bar}
            spacing={column - bar}
            // The library leaves this room twice.
            initialSpacing={(column - bar) / 4}
            endSpacing={0}
            maxValue={step * STEPS}
            stepValue={step}
            noOfSections={STEPS}
            hideYAxisText
            yAxisLabelWidth={0}
            yAxisThickness={0}
            xAxisColor={AXIS}
            hideRules
            showLine
            lineConfig={{ color: '#1180BF', thickness: 0.5, hideDataPoints: true }}
            showReferenceLine1={from !== undefined}
            referenceLine1Position={from}
            referenceLine1Config={limitLine}
            showReferenceLine2={to !== undefined}
            referenceLine2Position={to}
            referenceLine2Config={limitLine}
          />
        </View>
        {/* The bars are thin, and have no name that could be read out. */}
        <View style={styles.columns}>
          {points.map((point, at) => (
            <Touchable
              key={at}
              accessibilityLabel={`${dayOf(point)}: ${point.value} ${unit}`}
              aria-pressed={at === selected}
              onPress={() => onSelect(at)}
              style={[styles.column, { width: column }]}
            >
              <Text style={styles.label}>{dayOf(point)}</Text>
            </Touchable>
          ))}
        </View>
        <View
          aria-hidden
          onLayout={({ nativeEvent }) => setMarkerWidth(nativeEvent.layout.width)}
          style={[
            styles.marker,
            {
              bottom: DAYS + AIR + (HEIGHT * value) / (step * STEPS),
              transform: [{ translateX: Math.max(0, Math.min(centred, all - markerWidth)) }],
            },
          ]}
        >
          <Text style={styles.markerText}>{`${value} ${unit}`}</Text>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // The words on the highest bar stand above the scale.
  content: { paddingTop: 24 },
  label: { ...fonts.IBMPlexSansMedium(9), color: '#01475B' },
  chart: { flexDirection: 'row', alignItems: 'flex-end' },
  scale: {
    width: SCALE,
    height: HEIGHT + 10,
    marginBottom: DAYS,
    borderRightWidth: 1,
    borderRightColor: AXIS,
  },
  mark: { ...fonts.IBMPlexSansLight(9), position: 'absolute', right: 12, lineHeight: MARK, color: '#01475B' },
  values: { flex: 1 },
  marker: {
    position: 'absolute',
    left: 0,
    pointerEvents: 'none',
    paddingHorizontal: 4,
    borderRadius: 4,
    boxShadow: '0 1px 4px rgba(2, 71, 91, 0.3)',
    backgroundColor: colors.WHITE,
  },
  markerText: { ...fonts.IBMPlexSansMedium(14), textAlign: 'center', color: '#01475B' },
  columns: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  column: { height: '100%', alignItems: 'center', justifyContent: 'flex-end' },
});
