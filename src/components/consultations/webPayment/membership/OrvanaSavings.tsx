/*
 * Writes the savings as one sentence with the amount picked out in green, such as "You saved
 * ₹149.50 on your consult".
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

/**
 * The value of on is printed as it stands, and style comes last, so it wins over the sentence's
 * own style.
 */
type OrvanaSavingsProps = { amount: number; on: 'consult' | 'purchase'; style?: TextStyle };

/** What the membership was worth. */
export const OrvanaSavings = ({ amount, on, style }: OrvanaSavingsProps) => (
  <Text {...generateTestID('orvanaSavings')} style={[styles.text, style]}>
    You <Text style={styles.amount}>saved {rupees(amount)}</Text> on your {on}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansSemiBold(12), color: colors.APP_GREEN },
});
