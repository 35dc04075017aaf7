/*
 * Shows the outcome of a consultation's payment as a card with icon, words, amount and order
 * number. Two values of the payment record steer it: the state picks icon, words and colour, and
 * the code decides on a coloured border. The payment reference and the invoice actions join only
 * in the paid state; the invoice itself is prepared by the caller and passed through.
 */
import { StyleSheet, View } from 'react-native';
import { InvoiceActions } from '@/components/shared/booking/invoice/InvoiceActions';
import type { Invoice } from '@/components/shared/booking/invoice/useInvoice';
import { ConsultFailure } from '@/components/ui/icons/ConsultFailure';
import { ConsultPending } from '@/components/ui/icons/ConsultPending';
import { ConsultRefund } from '@/components/ui/icons/ConsultRefund';
import { ConsultSuccess } from '@/components/ui/icons/ConsultSuccess';
import { readable } from '@/components/ui/readable';
import { colors, viewStyles } from '@/components/ui/theme';
import { PaymentReference } from '../../results/confirmation/PaymentReference';
import { rupees, type PaymentRecord, type PaymentState } from '../paymentRecord';
import { stateColors } from './statusLooks';
import { StatusText } from './StatusText';

/**
 * `satisfies` makes the compiler demand an entry for each payment state while keeping the exact
 * type of every icon. A state added to the type without a look here fails the type check, so the
 * lookup below needs no fallback.
 */
const looks = {
  paid: { Icon: ConsultSuccess, text: ' Payment Successful' },
  failed: { Icon: ConsultFailure, text: ' Payment Failed' },
  pending: { Icon: ConsultPending, text: ' Payment Pending' },
  refunded: { Icon: ConsultRefund, text: ' Refund Processed' },
  refundInitiated: { Icon: ConsultRefund, text: ' Refund Initiated' },
  refundFailed: { Icon: ConsultRefund, text: ' Refund Failed' },
} satisfies Record<PaymentState, object>;

/**
 * Keyed by the payment's code and not by its state. A code that is not listed gives undefined, and
 * the card then has no border.
 */
const borders: Record<string, string | undefined> = {
  TXN_FAILURE: colors.APP_RED,
  PENDING: colors.PENDING_TEXT,
};

type ConsultStatusCardProps = {
  payment: PaymentRecord;
  orderId?: number | string | null;
  invoice: Invoice;
};

/** What became of the money of a consultation, with the invoice once it is paid. */
export function ConsultStatusCard({ payment, orderId, invoice }: ConsultStatusCardProps) {
  const { Icon, text } = looks[payment.state];
  const color = stateColors[payment.state];
  // A code of 'PENDING' gives the pending colour, whereas 'TXN_SUCCESS' finds nothing.
  const borderColor = borders[payment.code];
  // The border's width and corners are applied together with its colour, so a card without a
  // colour keeps the plain card style. An order number of 0 is still shown, since `??` replaces
  // just null and undefined, while an empty payment reference turns into '--' through `||`.
  return (
    <View style={[styles.card, borderColor ? { ...styles.bordered, borderColor } : undefined]}>
      <View style={styles.row}>
        <Icon style={styles.icon} resizeMode="contain" />
        <StatusText testID="paymentStatus" role="heading" aria-level={2} color={color} style={styles.fill}>
          {text}
        </StatusText>
        <StatusText testID="amount" color={color}>
          {rupees(payment.amount)}
        </StatusText>
      </View>
      <StatusText testID="orderId" color={readable.faded}>
        {`Order ID: ${orderId ?? '--'}`}
      </StatusText>
      {payment.state === 'paid' && (
        <>
          <PaymentReference paymentId={payment.reference || '--'} />
          <InvoiceActions invoice={invoice} />
        </>
      )}
    </View>
  );
}

/**
 * The words take the free width, which keeps the amount at the right edge.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  bordered: { borderWidth: 1.5, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 40, height: 40 },
  fill: { flex: 1 },
});
