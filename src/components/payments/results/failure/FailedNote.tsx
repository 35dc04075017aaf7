/*
 * Draws the icon, the heading and the note on refunds as a fragment, so spacing comes from the
 * parent: the status band in PaymentFailed, the card in TxnFailed. Both parents thus show the same
 * words, and textId changes nothing but the test id of the second text.
 */
import { StyleSheet } from 'react-native';
import { PaymentFailedIcon } from '@/components/ui/icons/PaymentFailedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';

/** What both displays of a failed payment say; each names the second text its own way. */
export const FailedNote = ({ textId }: { textId: string }) => (
  <>
    <PaymentFailedIcon style={styles.icon} />
    <Text {...generateTestID('paymentFailed')} role="heading" aria-level={1} style={styles.title}>
      {payment.paymentFailed}
    </Text>
    <Text {...generateTestID(textId)} style={styles.text}>
      {payment.refundedIfDeducted}
    </Text>
  </>
);

const styles = StyleSheet.create({
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
