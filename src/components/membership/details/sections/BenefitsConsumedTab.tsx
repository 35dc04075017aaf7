/*
 * Draws the benefits of a plan as a table that scrolls sideways, with one row for each benefit
 * under a fixed set of column titles. Header and body cells take their widths from the same
 * function, which keeps the columns aligned.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { OrvanaBenefit } from '@/helpers/membership/heldPlans';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { sectionText } from './sectionText';

/**
 * The order must match that of the cells built for each benefit below. The titles also serve as
 * React keys, so they have to differ from each other.
 */
const titles = ['BENEFITS', 'WHAT DO YOU GET', 'REDEMPTION LIMIT', 'STATUS'];

/** How much of each benefit is left. */
export function BenefitsConsumedTab({ benefitsConsumed }: { benefitsConsumed: readonly OrvanaBenefit[] }) {
  const { width } = useWindowDimensions();
  // In a window 330 wide the first three columns get 150 each and the last gets 100. That makes
  // 550 in all, which is why the table has to scroll sideways.
  const widthOf = (column: number) => ({ width: width / (column < 3 ? 2.2 : 3.3) });
  return (
    <ScrollView horizontal bounces={false}>
      <View role="table" aria-label="Benefits Consumed" style={styles.table}>
        <View role="row" style={styles.row}>
          {titles.map((title, column) => (
            <Text
              key={title}
              role="columnheader"
              style={[sectionText.heading, styles.cell, widthOf(column), column === 3 && styles.status]}
            >
              {title}
            </Text>
          ))}
        </View>
        {benefitsConsumed.map((benefit, at) => {
          const use = benefit.attributeType;
          // Missing values become blank cells, so a benefit without attributeType still fills four
          // columns. A remaining count of 0 is printed as 0, because ?? replaces just null and
          // undefined.
          const cells = [benefit.headerContent, benefit.description, use?.type, use?.remaining];
          return (
            <View key={benefit._id ?? at} role="row" style={styles.row}>
              {cells.map((cell, column) => (
                <Text key={column} role="cell" style={[sectionText.body, styles.cell, widthOf(column)]}>
                  {String(cell ?? '').toUpperCase()}
                </Text>
              ))}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  table: { backgroundColor: colors.WHITE },
  row: { flexDirection: 'row' },
  cell: { flexShrink: 0, padding: 10 },
  status: { color: colors.APP_GREEN },
});
