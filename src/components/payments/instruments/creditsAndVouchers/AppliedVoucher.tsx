/*
 * Renders a green box that says a voucher is applied and what is left to pay, with a cross to take
 * the voucher back. It keeps no state: the cross calls onRemove, and the box stays until the
 * parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { GreyCrossIcon } from '@/components/ui/icons/GreyCrossIcon';
import { Voucher } from '@/components/ui/icons/Voucher';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { vouchers } from '@/config/strings/vouchers';
import { generateTestID } from '@/helpers/testId';

/**
 * The amount is what is still to be paid, not what the voucher covers: an order of 300 with a
 * voucher of 250 arrives here as 50, and nothing is subtracted in this component.
 */
type AppliedVoucherProps = { amount: number; onRemove: () => void };

/** A voucher that pays a part. */
export function AppliedVoucher({ amount, onRemove }: AppliedVoucherProps) {
  const rest = `${vouchers.payTheRemaining} ₹ ${amount} ${vouchers.withOtherPaymentMethod}`;
  return (
    <View style={styles.box}>
      <Voucher style={styles.icon} resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={styles.name}>{vouchers.vouchersApplied}</Text>
        <Text style={styles.rest}>{rest}</Text>
      </View>
      <Touchable
        {...generateTestID('button-removeVoucher')}
        accessibilityLabel="Remove the voucher"
        onPress={onRemove}
      >
        <GreyCrossIcon style={styles.cross} />
      </Touchable>
    </View>
  );
}

/**
 * The negative margin of the box makes up for its border of the same width, so the content is not
 * pushed inwards by it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: -1,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.PALE_GREEN,
  },
  icon: { width: 30, height: 18 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  rest: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  cross: { width: 20, height: 20 },
});
