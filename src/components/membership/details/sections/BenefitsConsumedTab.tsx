import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PlanBenefit } from '@/helpers/membership/heldPlans';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { sectionText } from './sectionText';

type Use = { type?: string; remaining?: number | string } | null | undefined;

const columns = ['BENEFITS', 'WHAT DO YOU GET', 'REDEMPTION LIMIT', 'STATUS'];

/** How much of each benefit is left. It is wider than the screen. */
export function BenefitsConsumedTab({ benefitsConsumed }: { benefitsConsumed: readonly PlanBenefit[] }) {
  const { width } = useWindowDimensions();
  const widthOf = (column: number) => ({ width: width / (column === columns.length - 1 ? 3.3 : 2.2) });
  return (
    <ScrollView
      horizontal
      // Its end can also be reached with the keys.
      tabIndex={0}
      accessibilityLabel="Benefits Consumed"
      style={styles.table}
    >
      <View role="table">
        <View role="row" style={styles.row}>
          {columns.map((title, column) => (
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
          const use = benefit.attributeType as Use;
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
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.SEPARATOR_LINE },
  cell: { flexShrink: 0, padding: 10 },
  status: { color: readable.green },
});
