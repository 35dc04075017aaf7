/*
 * Shows cash as the chosen method in a sheet, with the button that places the order below the
 * section instead of inside the row. Availability and message come from the same `cashRule` that
 * the page section uses, so both give the same verdict for the same rules.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PayCash } from '@/components/ui/icons/PayCash';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import type { PayByCashRules } from '../../sections';
import { PaymentSection } from '../PaymentSection';
import { CashMessage } from './CashMessage';
import { cashRule } from './cashRule';

type PayByCashPopUpProps = PayByCashRules & { onPressPayNow: () => void };

/** Cash, in the sheet. */
export function PayByCashPopUp({ disabled, onPressPayNow, ...rules }: PayByCashPopUpProps) {
  // Unlike the page section, this one does not look at the business line before drawing. When
  // `HCselected` is not set, the test ID passed on is undefined, and `CashMessage` then falls back
  // to the text itself.
  const { isAvailable, message } = cashRule(rules);
  return (
    <>
      <PaymentSection style={styles.section}>
        <View style={[styles.row, !isAvailable && styles.dimmed]}>
          <PayCash style={styles.icon} resizeMode="contain" />
          <Text {...generateTestID('payByCash')} style={styles.name}>
            Pay by Cash
          </Text>
          <RadioButtonIcon />
        </View>
        <CashMessage text={message} testID={rules.HCselected ? 'codeAlertMsg' : undefined} />
      </PaymentSection>
      <Button
        title={payment.placeOrder}
        disabled={disabled || !isAvailable}
        onPress={onPressPayNow}
        style={[styles.button, !isAvailable && styles.dimmed]}
      />
    </>
  );
}

/**
 * The button lies outside the row, so it is given the dimmed style separately.
 */
const styles = StyleSheet.create({
  section: { marginTop: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  dimmed: { opacity: 0.7 },
  icon: { width: 36, height: 36 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { width: 'auto', marginTop: 16, marginHorizontal: 16 },
});
