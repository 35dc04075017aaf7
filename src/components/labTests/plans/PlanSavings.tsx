import { StyleSheet, View } from 'react-native';
import { CoinSavingsIcon } from '@/components/ui/icons/CoinSavingsIcon';
import { SavingLines, type SavingLinesProps } from './SavingLines';

export type PlanSavingsProps = SavingLinesProps & {
  /** What the order costs a member, without the plan. */
  effectivePrice: number;
  /** The price of the chosen plan. */
  planPrice: number;
};

/** What membership saves on the order, and what both cost together. */
export const PlanSavings = ({ effectivePrice, planPrice, ...lines }: PlanSavingsProps) => (
  <View style={styles.row}>
    <CoinSavingsIcon style={styles.coins} />
    <View style={styles.lines}>
      <SavingLines {...lines} price={effectivePrice + planPrice} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  coins: { width: 36, height: 28 },
  lines: { flex: 1, gap: 2 },
});
