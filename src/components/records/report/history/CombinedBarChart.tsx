/*
 * Shows the history of one value in an overlay: a chart, and below it a card for the selected
 * point. Tapping the chart changes the selection, which is the only state; everything else is
 * worked out from it at each render. Pressing the card hands the point to onChoose, which opens
 * its report. TestReport mounts this only while a history is open, so every opening starts without
 * a choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { RedArrow } from '@/components/ui/icons/RedArrow';
import { RedDownArrow } from '@/components/ui/icons/RedDownArrow';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { HistoryChart } from './HistoryChart';
import { changeAt, type Point } from './model';
import type { History } from './useHistory';

type CombinedBarChartProps = {
  history: History;
  /** The laboratory to name for values that do not name their own. */
  labTestSource?: string | null;
  onClickClose: () => void;
  /** Opens the report in which the value stands. */
  onChoose: (point: Point) => void;
};

const TITLE = 'HEALTH INSIGHTS';

/**
 * The day is read from the stored time of the point, with a placeholder text handed along to the
 * formatter.
 */
const dayOf = ({ at }: Point) => dateFormatterDDMM(storedDayRead(at), common.date_placeholder_text);

/** One value over time, above the report. */
export function CombinedBarChart({ history, labTestSource, onClickClose, onChoose }: CombinedBarChartProps) {
  // There must be at least one point: with none, selected would be -1 and reading the point's
  // value would throw.
  const { points, tapped, testName } = history;
  // The value that was tapped, or else the latest.
  const start = points.findIndex(({ at }) => at === Number(tapped.resultDate));
  // Set by the chart with the index of a point. This choose is only the local selection; the
  // page's own choose arrives as onChoose.
  const [chosen, choose] = useState<number>();
  // The chosen index may be 0, hence ?? and not ||. If the tapped date is not among four points,
  // start is -1 and the last one, index 3, is selected.
  const selected = chosen ?? (start < 0 ? points.length - 1 : start);
  // Its parameterName may differ from that of the tapped value, so the card names the point and
  // not what was tapped.
  const point = points[selected]!;
  // The unit of the tapped value is used for every point, in the chart and on the card.
  const unit = tapped.unit ?? '';
  // Until one is chosen, the tapped value reads as in its report, with all its decimals.
  const value = `${(chosen === undefined && start >= 0 ? tapped.result : undefined) ?? point.value} ${unit}`;
  // Undefined when there is nothing to tell, in which case neither arrow nor text is drawn.
  const change = changeAt(points, selected);
  // Goes by the first character of the text: "-" gives the arrow down, and anything else the arrow
  // up.
  const Arrow = change?.startsWith('-') ? RedDownArrow : RedArrow;
  // Relies on the points being in order of time. Of five points the first and the last give the
  // span; a single point gives one day instead of the same day twice.
  const ends = points.length > 1 ? [points[0]!, points.at(-1)!] : points;
  const days = `● ${ends.map(dayOf).join(' - ')}`;
  // An empty brand name falls back to the laboratory as well, which ?? would not do.
  const brand = point.brandName || labTestSource;
  const note = ifKnown`Note: Loinc code for these parameters is ${tapped.loincCode}. The values plotted together represent the same clinical outcome according to LOINC standard.`;

  return (
    <Overlay name={TITLE} darkness={0.2} ignoresTaps onClose={onClickClose}>
      <Touchable
        {...generateTestID('button-crossPopup')}
        accessibilityLabel="Close"
        onPress={onClickClose}
        style={styles.close}
      >
        <CrossPopup style={styles.cross} />
      </Touchable>
      <ScrollView bounces={false} style={styles.panel} contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {TITLE}
        </Text>
        <Text style={styles.test}>{testName}</Text>
        <Text style={styles.days}>{days}</Text>
        <HistoryChart points={points} unit={unit} selected={selected} onSelect={choose} />
        <Touchable
          {...generateTestID('button-serviceName')}
          accessibilityLabel={`${point.parameterName} ${value} ${change ?? ''} ${brand ?? ''}`}
          onPress={() => onChoose(point)}
          style={styles.card}
        >
          <View style={styles.fill}>
            <Text numberOfLines={1} style={styles.name}>
              {point.parameterName}
            </Text>
            <View style={styles.row}>
              <Text style={styles.value}>{value}</Text>
              {change !== undefined && (
                <>
                  <Arrow style={styles.arrow} />
                  <Text style={styles.change}>{change}</Text>
                </>
              )}
            </View>
            {!!brand && (
              <Text numberOfLines={1} style={styles.brand}>
                {brand}
              </Text>
            )}
          </View>
          <ArrowRight />
        </Touchable>
        <Text style={styles.note}>{note}</Text>
      </ScrollView>
    </Overlay>
  );
}

/**
 * With flexGrow at 0 the panel is only as tall as its content, and it scrolls beyond 80% of the
 * height.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginRight: 20, marginBottom: 10 },
  cross: { width: 28, height: 28 },
  panel: { flexGrow: 0, width: '90%', maxHeight: '80%', borderRadius: 10, backgroundColor: colors.WHITE },
  content: { padding: 16, gap: 10 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  test: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: '#1180BF' },
  days: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: 'rgba(2, 71, 91, 0.2)',
  },
  fill: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { ...fonts.IBMPlexSansBold(18), color: colors.SHERPA_BLUE },
  arrow: { width: 12, height: 12 },
  change: { ...fonts.IBMPlexSansMedium(13), color: '#BF2600' },
  brand: { ...fonts.IBMPlexSansMedium(12), color: '#FCB716' },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.SHERPA_BLUE },
});
