/*
 * Lays the readings out as a grid built column by column: first the titles, then one column for
 * each day with its date and letter at the foot. The rows come from the vocabulary and the days
 * from the range passed in. Each cell looks up its own reading in the list, so the list may hold
 * gaps or readings of other days without shifting anything.
 */
import dayjs from 'dayjs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getDatesWithInRange } from '../time';
import { createTabularFormatReadingMealType } from '../vocabulary';
import type { Reading } from './model';

/**
 * A range that is missing here, or null, falls back to Grey1 in the cell.
 */
const rangeColors = new Map<string | null | undefined, string>([
  ['ACCEPTABLE', colors.EarthGreen4],
  ['BORDERLINE', colors.YELLOW_4],
  ['OUT_OF_RANGE', colors.RED_6],
]);

const rows = createTabularFormatReadingMealType();

/**
 * Shared by the titles and the values. They stand in separate columns, so only the equal height
 * keeps a title level with its row.
 */
const ROW_HEIGHT = 45;
const TABLE_ROW_WIDTH = 100;
const TABLE_CELL_WIDTH_DIVISION_FACTOR = 1.5;

type ReadingsTableViewProps = {
  /** "YYYY-MM-DD". */
  startDate: string;
  endDate: string;
  /**
   * Where two readings share a day, a reading type and a meal type, the earlier one in this list
   * is shown.
   */
  patientHistoryResult: readonly Reading[];
};

/** A row for each kind of reading and a column for each day. */
export function ReadingsTableView({ startDate, endDate, patientHistoryResult }: ReadingsTableViewProps) {
  const { width: screenWidth } = useWindowDimensions();
  const { dateArray, dayArray } = getDatesWithInRange(startDate, endDate);
  // The first entry of dateArray is left out, so the letter is read one place further on, while
  // the day counts from startDate itself. With a start of 2024-05-01, column 2 takes entry 3 of
  // both arrays and stands for 3 May.
  const columns = dateArray.slice(1).map((date, at) => ({
    date,
    letter: dayArray[at + 1],
    day: dayjs(startDate).add(at, 'day'),
  }));
  // Together the columns take two thirds of the screen, however many there are. Seven days on a
  // width of 420 get 420 / 10.5 = 40 each, 280 in all, which leaves 140 for the titles.
  const width = screenWidth / (columns.length * TABLE_CELL_WIDTH_DIVISION_FACTOR);

  return (
    <View style={styles.table}>
      <View style={styles.titles}>
        {rows.map(({ title }) => (
          <View key={title} style={styles.cell}>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </View>
      {columns.map(({ date, letter, day }, column) => (
        <View key={column} style={{ width }}>
          {rows.map(({ title, readingType, mealType }, row) => {
            const reading = patientHistoryResult.find(
              (one) =>
                one.readingType === readingType &&
                one.mealType === mealType &&
                day.isSame(one.prickDateTimeInUTC as string, 'day'),
            );
            // A value of 0 leaves the cell empty, just as a missing reading does. The double
            // negation below matters: a bare 0 would be rendered outside a Text, which React
            // Native does not allow. The cell itself stays, to keep the rows aligned.
            const value = reading?.bloodGlucose;
            return (
              <View key={title} style={[styles.cell, styles.centred, row > 0 && styles.rule]}>
                {!!value && (
                  <Text
                    accessibilityLabel={`${title}, ${day.format('D MMMM')}: ${value}`}
                    style={[styles.value, { color: rangeColors.get(reading.rangeType) ?? colors.Grey1 }]}
                  >
                    {value}
                  </Text>
                )}
              </View>
            );
          })}
          <Text style={styles.day}>{date}</Text>
          <Text style={styles.day}>{letter}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row', alignSelf: 'center', marginTop: 16 },
  titles: { width: TABLE_ROW_WIDTH },
  cell: { height: ROW_HEIGHT, justifyContent: 'center' },
  centred: { alignItems: 'center' },
  rule: { borderTopWidth: 1, borderTopColor: colors.Grey6 },
  title: { ...fonts.IBMPlexSansMedium(12), color: colors.Grey2 },
  value: fonts.IBMPlexSansSemiBold(12),
  day: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, textAlign: 'center', color: colors.Grey3 },
});
