/*
 * Lists the ways in which an amount was paid, one row each with the name on the left and the value
 * on the right. Which rows there are is decided by waysOf; this component only lays them out.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { waysOf, type PaidBy } from '@/helpers/payments/paidBy';

/** Below an amount: how it was paid, where that was not in one way alone. */
export function PaidWays({ paid }: { paid: Maybe<PaidBy> }) {
  // The name serves as the key and in the test id, so waysOf must not give the same name twice.
  const ways = waysOf(paid);
  if (!ways.length) return null;
  return (
    <View testID="paidWays" style={styles.rows}>
      {ways.map(({ name, value }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.text}>{name}</Text>
          <Text testID={`${name} value`} style={styles.text}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * 240 wide, but never wider than the parent.
 */
const styles = StyleSheet.create({
  rows: { alignSelf: 'center', gap: 2, width: 240, maxWidth: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
});
