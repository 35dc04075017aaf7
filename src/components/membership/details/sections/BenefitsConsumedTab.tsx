import { StyleSheet, View } from 'react-native';
import type { PlanBenefit } from '@/helpers/membership/heldPlans';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { sectionText } from './sectionText';

/** Each with its share of the screen: what is left, in the last one, must stand beside its benefit. */
const columns = [
  { title: 'BENEFITS', width: '29.5%' },
  { title: 'WHAT DO YOU GET', width: '30.5%' },
  { title: 'REDEMPTION LIMIT', width: '24.5%' },
  { title: 'STATUS', width: '15.5%' },
] as const;

/** How much of each benefit is left. */
export const BenefitsConsumedTab = ({ benefitsConsumed }: { benefitsConsumed: readonly PlanBenefit[] }) => (
  <View role="table" aria-label="Benefits Consumed" style={styles.table}>
    <View role="row" style={styles.row}>
      {columns.map(({ title, width }) => (
        <Text
          key={title}
          role="columnheader"
          style={[sectionText.heading, styles.cell, { width }, title === 'STATUS' && styles.status]}
        >
          {title}
        </Text>
      ))}
    </View>
    {benefitsConsumed.map((benefit, at) => {
      const use = benefit.attributeType;
      const cells = [benefit.headerContent, benefit.description, use?.type, use?.remaining];
      return (
        <View key={benefit._id ?? at} role="row" style={styles.row}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              role="cell"
              style={[sectionText.body, styles.cell, { width: columns[column].width }]}
            >
              {String(cell ?? '').toUpperCase()}
            </Text>
          ))}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  table: { backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.SEPARATOR_LINE },
  cell: { flexShrink: 0, paddingVertical: 10, paddingHorizontal: 3, fontSize: 11, lineHeight: 16 },
  status: { color: readable.green },
});
