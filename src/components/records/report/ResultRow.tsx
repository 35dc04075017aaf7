/*
 * Draws one value with its result, range, history button and explanation, in the colours of the
 * verdict it is given. The verdict is decided by the caller; here only the text is measured, to
 * choose between columns and stacked blocks and to cut a long result short. A cut result can be
 * read whole in a pop-up, whose visibility is the row's only state. The other presses go to the
 * callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParameterExplanation } from '@/api/contentTypes';
import { ArrowOrange } from '@/components/ui/icons/ArrowOrange';
import { BarChar } from '@/components/ui/icons/BarChar';
import { LightBulb } from '@/components/ui/icons/LightBulb';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { rangeIn, type Verdict } from './classifier';
import type { Result } from './model';
import { ResultTestReportsPopUp } from './ResultTestReportsPopUp';

type ResultRowProps = {
  value: Result;
  /**
   * Picks the colours from looks, so a new verdict needs an entry there as well.
   */
  verdict: Verdict;
  /** What its buttons are called, for tests. */
  ids: { history: string; more: string };
  /**
   * Without one, the line with the light bulb is not drawn.
   */
  explanation?: ParameterExplanation;
  onExplain: (explanation: ParameterExplanation) => void;
  /** Shows how the value was before. */
  onHistory?: () => void;
};

/**
 * Counted in characters, and the limit itself still fits: a result of 100 is shown whole, one of
 * 101 is cut to three lines and gets the READ MORE button.
 */
const LONG_RESULT = 100;
/**
 * Here too the limit is included: a range of 40 characters stands beside the result, one of 41
 * goes below it.
 */
const LONG_RANGE = 40;

const looks = {
  NORMAL: { edge: '#16DE9B', text: '#006644', background: colors.COMPLETE_STATUS_BGK },
  ABNORMAL: { edge: '#D87878', text: '#BF2600', background: '#FFEBE6' },
  UNKNOWN: { edge: '#9B9B9B', text: '#01475B', background: colors.WHITE },
};

/** One value of a report, coloured by whether it lies within its range. */
export function ResultRow({ value, verdict, ids, explanation, onExplain, onHistory }: ResultRowProps) {
  // Kept by the row itself, so opening one result leaves the other rows as they are.
  const [isReading, setIsReading] = useState(false);
  const { parameterName, unit } = value;
  // An unfilled range such as "0 - 0" comes back as an empty string, which hides the whole range
  // block.
  const range = rangeIn(value.range);
  // A missing result becomes an empty string, so that its length can be measured below.
  const result = value.result ?? '';
  // The unit is for show only. Length is measured on the bare result, and the pop-up gets that
  // too, so 98 characters plus " mg/dL" still count as short.
  const shownResult = `${result} ${unit ?? ''}`;
  // Never empty, because of the space between its parts. That is why the block below asks for
  // range and not for this text.
  const shownRange = `${range} ${unit ?? ''}`;
  const look = looks[verdict];
  const isLong = result.length > LONG_RESULT;
  // An empty range has length 0 and so counts as beside; the result is then the only column and
  // takes the full width.
  const standsBeside = range.length <= LONG_RANGE;
  return (
    <View style={[styles.row, { borderLeftColor: look.edge }]}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {parameterName}
        </Text>
        {onHistory && (
          <Touchable
            {...generateTestID(ids.history)}
            accessibilityLabel={`History${ifKnown` of ${parameterName}`}`}
            hitSlop={10}
            onPress={onHistory}
          >
            <BarChar style={styles.icon} />
          </Touchable>
        )}
      </View>
      <View style={standsBeside ? styles.columns : styles.rows}>
        <View style={[styles.value, standsBeside && styles.column]}>
          <Text style={styles.label}>Result:</Text>
          <Text
            numberOfLines={isLong ? 3 : undefined}
            style={[styles.result, { color: look.text, backgroundColor: look.background }]}
          >
            {shownResult}
          </Text>
          {isLong && (
            <Touchable
              {...generateTestID(ids.more)}
              accessibilityLabel={`READ MORE${ifKnown` of ${parameterName}`}`}
              onPress={() => setIsReading(true)}
            >
              <Text style={styles.more}>READ MORE</Text>
            </Touchable>
          )}
        </View>
        {!!range && (
          <View style={[styles.value, standsBeside && [styles.column, styles.divided]]}>
            <Text style={styles.label}>Range:</Text>
            <Text style={styles.range}>{shownRange}</Text>
          </View>
        )}
      </View>
      {explanation && (
        <Touchable
          {...generateTestID('button-lightBulb')}
          accessibilityLabel={explanation.desc || `About ${parameterName ?? 'this result'}`}
          onPress={() => onExplain(explanation)}
          style={styles.explanation}
        >
          <LightBulb style={styles.icon} />
          <Text numberOfLines={2} style={styles.about}>
            {explanation.desc}
          </Text>
          <ArrowOrange style={styles.icon} />
        </Touchable>
      )}
      <ResultTestReportsPopUp
        title={result}
        heading="RESULT"
        isVisible={isReading}
        onClickClose={() => setIsReading(false)}
      />
    </View>
  );
}

/**
 * The two columns share the width equally through flex: 1. When stacked, the blocks go without it
 * and without the dividing line.
 */
const styles = StyleSheet.create({
  row: {
    gap: 8,
    marginTop: 10,
    padding: 12,
    borderLeftWidth: 4,
    borderRadius: 6,
    backgroundColor: colors.WHITE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  icon: { width: 20, height: 20 },
  columns: { flexDirection: 'row', gap: 12 },
  rows: { gap: 8 },
  value: { alignItems: 'flex-start', gap: 2 },
  column: { flex: 1 },
  divided: { paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: 'rgba(2, 71, 91, 0.2)' },
  label: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  result: { ...fonts.IBMPlexSansSemiBold(14), paddingHorizontal: 4, lineHeight: 20, borderRadius: 4 },
  range: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  more: { ...fonts.IBMPlexSansBold(12), paddingVertical: 4, color: colors.SKY_BLUE },
  explanation: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  about: { ...fonts.IBMPlexSansRegular(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
