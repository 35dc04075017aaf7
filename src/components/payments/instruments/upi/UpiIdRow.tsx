/*
 * Draws the row that leads to paying by UPI ID, shared by the section on the page and the sheet
 * with all apps. It holds no state and only reports the press.
 */
import { StyleSheet } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { UPI } from '@/components/ui/icons/UPI';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * isRuled draws a line along the top edge, wanted where app tiles stand above the row in the same
 * section.
 */
type UpiIdRowProps = { isRuled: boolean; onPress: () => void };

export const UpiIdRow = ({ isRuled, onPress }: UpiIdRowProps) => (
  <Touchable
    {...generateTestID('button-upiCollect')}
    opacity={0.5}
    onPress={onPress}
    style={[styles.row, isRuled && styles.ruled]}
  >
    <UPI resizeMode="contain" style={styles.logo} />
    <Text {...generateTestID('payWithUPI')} style={styles.text}>
      Pay with UPI ID
    </Text>
    <ArrowRight />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.D4_GRAY },
  logo: { width: 30, height: 30 },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
