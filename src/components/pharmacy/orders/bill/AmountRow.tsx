/*
 * Draws one line of a bill, a text on the left and its amount on the right, between dividers.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { spacedExactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../parts/Divider';

type AmountRowProps = {
  amount: number;
  txt: string;
  /** Struck out: the amount holds no longer. */
  isRemove?: boolean;
  /**
   * Adds a margin of 12 above the upper divider, for a row that has no other amount row before it.
   */
  isTopMr?: boolean;
};

export function AmountRow({ amount, txt, isRemove, isTopMr }: AmountRowProps) {
  // A false entry in a style list is ignored, so removed applies to struck rows alone; standing
  // last, it overrides the colour of text. A struck row also goes without its lower divider,
  // because the row that follows it draws its own upper one.
  const look = [styles.text, isRemove && styles.removed];
  return (
    <View style={isTopMr && styles.apart}>
      <Divider />
      <View style={styles.row}>
        <Text style={look}>{txt}</Text>
        <Text {...generateTestID(`${txt} value`)} style={look}>
          {spacedExactRupees(amount)}
        </Text>
      </View>
      {!isRemove && <Divider />}
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: 12 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 10,
    marginHorizontal: 20,
  },
  text: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.CONSULT_SUCCESS_TEXT },
  removed: { textDecorationLine: 'line-through', color: colors.GAINS_BORO },
});
