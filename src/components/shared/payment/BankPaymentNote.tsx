/*
 * Shows a notice in place of its children while a bank payment covers one of the given things. The
 * payments come from useBankPayments, and bankPaymentFor picks the one that matters for these
 * things. With such a payment the reason is shown with a button that opens it; without one the
 * children are rendered untouched.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment as texts } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import { bankPaymentFor, whyNotSold } from '@/helpers/payments/bankPayments';
import { useBankPayments } from '@/helpers/payments/useBankPayments';
import { openBankPayment } from './useTellOfPayment';

/**
 * The style goes to the box of the notice alone, so it has no effect on the children.
 */
type BankPaymentNoteProps = PropsWithChildren<{ things: readonly string[]; style?: StyleProp<ViewStyle> }>;

/** Tells why these things cannot be bought for the moment. Where they can, its children show. */
export function BankPaymentNote({ things, style, children }: BankPaymentNoteProps) {
  // The hook runs on each render, before the early return, as the rules of hooks demand.
  const open = bankPaymentFor(useBankPayments(), things);
  if (!open) return children;
  return (
    <View style={[styles.note, style]}>
      <Text {...generateTestID('bankPaymentNote')} role="status" style={styles.text}>
        {whyNotSold(open)}
      </Text>
      <Touchable
        {...generateTestID('button-viewPaymentStatus')}
        onPress={() => openBankPayment(open)}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{texts.viewStatus}</Text>
      </Touchable>
    </View>
  );
}

/**
 * The box has no padding at the bottom: the button, at least 44 high around a line of 20, leaves
 * the space there.
 */
const styles = StyleSheet.create({
  note: {
    gap: 4,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.GRADIENT_LIGHT_YELLOW_TWO,
  },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  buttonText: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.APP_YELLOW },
});
