import dayjs from 'dayjs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { nameFormater } from '@/helpers/text';
import { CALENDAR_YEAR_MONTH_DATE_FORMAT, getDatesWithInRange } from '../time';
import { isLow } from '../summary/model';
import { tableOf, type Reading } from './model';

/** Darker than the dots of the chart, since values are to be read. */
const rangeColors = new Map<string | null | undefined, string>([
  ['ACCEPTABLE', readable.green],
  ['BORDERLINE', readable.amber],
  ['OUT_OF_RANGE', colors.RED_4],
]);

const ROW_HEIGHT = 45;
const LINE_HEIGHT = 18;
const TABLE_ROW_WIDTH = 100;
const TABLE_CELL_WIDTH_DIVISION_FACTOR = 1.5;

/** For those who cannot tell red from green. */
const wordOn = (reading: Reading) =>
  reading.rangeType === 'OUT_OF_RANGE' ? (isLow(reading) ? 'Low' : 'High') : '';
const linesIn = (readings: readonly Reading[]) => readings.length + readings.filter(wordOn).length;

type ReadingsTableViewProps = {
  /** "YYYY-MM-DD". */
  startDate: string;
  endDate: string;
  patientHistoryResult: readonly Reading[];
};

/** A row for each kind of reading and a column for each day: no value hides behind another. */
export function ReadingsTableView({ startDate, endDate, patientHistoryResult }: ReadingsTableViewProps) {
  const { width: screenWidth } = useWindowDimensions();
  const { dateArray, dayArray } = getDatesWithInRange(startDate, endDate);
  const columns = dateArray.slice(1).map((date, at) => ({
    date,
    letter: dayArray[at + 1],
    day: dayjs(startDate).add(at, 'day').format(CALENDAR_YEAR_MONTH_DATE_FORMAT),
  }));
  const width = screenWidth / (columns.length * TABLE_CELL_WIDTH_DIVISION_FACTOR);
  const rows = tableOf(
    patientHistoryResult,
    columns.map(({ day }) => day),
  ).map((row) => {
    const most = Math.max(...row.cells.map(linesIn));
    return { ...row, height: Math.max(ROW_HEIGHT, (most + 1) * LINE_HEIGHT) };
  });

  return (
    <View style={styles.table}>
      <View style={styles.titles}>
        {rows.map(({ title, height }) => (
          <View key={title} style={[styles.cell, { height }]}>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </View>
      {columns.map(({ date, letter, day }, column) => (
        <View key={day} style={{ width }}>
          {rows.map(({ title, height, cells }, row) => (
            <View key={title} style={[styles.cell, styles.centred, { height }, row > 0 && styles.rule]}>
              {cells[column]!.map((reading) => {
                const { id, bloodGlucose, rangeType } = reading;
                const word = wordOn(reading);
                return (
                  <Text
                    key={id}
                    accessibilityLabel={`${title}, ${dayjs(day).format('D MMMM')}: ${bloodGlucose}, ${word || nameFormater(rangeType)}`}
                    style={[styles.value, { color: rangeColors.get(rangeType) ?? colors.Grey1 }]}
                  >
                    {bloodGlucose}
                    {word && `\n${word}`}
                  </Text>
                );
              })}
            </View>
          ))}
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
  cell: { justifyContent: 'center' },
  centred: { alignItems: 'center' },
  rule: { borderTopWidth: 1, borderTopColor: colors.Grey6 },
  title: { ...fonts.IBMPlexSansMedium(12), color: colors.Grey2 },
  value: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: LINE_HEIGHT, textAlign: 'center' },
  day: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, textAlign: 'center', color: colors.Grey3 },
});
