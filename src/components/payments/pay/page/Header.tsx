/*
 * Draws the bar at the top of the payment page: an arrow back, the title and the amount. It keeps
 * no state; the amount and what the arrow does come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

const TITLE = 'Amount to be Paid';

type HeaderProps = { amount: number; onPressLeftIcon: () => void };

/**
 * The amount has a test ID of its own, so a test can read the sum apart from the title.
 */
export const Header = ({ amount, onPressLeftIcon }: HeaderProps) => (
  <View style={styles.bar}>
    <Touchable
      {...generateTestID('button-backArrow')}
      accessibilityLabel="Back"
      onPress={onPressLeftIcon}
      style={styles.back}
    >
      <BackArrow />
    </Touchable>
    <View style={styles.row}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {TITLE}
      </Text>
      <Text {...generateTestID('amount')} style={styles.amount}>
        {plainRupees(amount)}
      </Text>
    </View>
  </View>
);

/**
 * `row` wraps and `bar` has a minimum height instead of a fixed one. Where title and amount don't
 * fit side by side, the amount moves to a second line and the bar grows with it.
 */
const styles = StyleSheet.create({
  bar: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 56,
    paddingHorizontal: 20,
    paddingVertical: 6,
    backgroundColor: colors.WHITE,
  },
  back: { height: 35, justifyContent: 'center' },
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginLeft: 16 },
  title: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
});
