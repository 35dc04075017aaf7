/*
 * Offers cash as a section of its own on the payment page, with a button that places the order
 * directly. `cashRule` decides from the order's rules whether cash is available and what to tell
 * the buyer.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PayCash } from '@/components/ui/icons/PayCash';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import type { PayByCashRules } from '../../sections';
import { PaymentSection } from '../PaymentSection';
import { CashMessage } from './CashMessage';
import { cashRule } from './cashRule';

const lines = ['diagnostics', 'pharma'];

type PayByCashProps = PayByCashRules & { onPressPlaceOrder: () => void };

/** Cash when the medicines arrive or the samples are collected. */
export function PayByCash({ disabled, onPressPlaceOrder, ...rules }: PayByCashProps) {
  // Any other business line gets no section at all, rather than a dimmed one.
  if (!lines.includes(rules.businessLine)) return null;
  // `disabled` is kept out of the rules: it only turns the button off, while an unavailable method
  // also dims the row.
  const { isAvailable, message } = cashRule(rules);
  return (
    <PaymentSection title="PAY ON DELIVERY">
      <View style={[styles.row, !isAvailable && styles.dimmed]}>
        <PayCash style={styles.icon} resizeMode="contain" />
        <Text {...generateTestID('payByCash')} style={styles.name}>
          Pay by cash
        </Text>
        <Button
          title={payment.placeOrder}
          disabled={disabled || !isAvailable}
          onPress={onPressPlaceOrder}
          style={styles.button}
          disabledStyle={styles.button}
          titleTextStyle={styles.buttonText}
        />
      </View>
      <CashMessage text={message} />
    </PaymentSection>
  );
}

/**
 * The opacity covers everything in the row, button included. The message stands outside the row
 * and stays readable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  dimmed: { opacity: 0.4 },
  icon: { width: 30, height: 30 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { width: 'auto', backgroundColor: colors.CLEAR },
  buttonText: { fontSize: 13, color: colors.SKY_BLUE },
});
