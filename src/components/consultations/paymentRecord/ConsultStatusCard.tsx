/*
 * Draws the outcome of a payment as a card with icon, title, amount and order number. Two fields
 * of the record steer it: state picks the looks and decides whether the payment reference and the
 * invoice appear, while code picks the border and the size of the icon. The card only displays
 * what it is given and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { InvoiceActions } from '@/components/shared/booking/invoice/InvoiceActions';
import type { Invoice } from '@/components/shared/booking/invoice/useInvoice';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { twoDecimals } from '@/helpers/money';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import type { PaymentRecord } from '@/components/shared/payment/records/paymentRecord';
import { StatusText } from '@/components/shared/payment/records/StatusText';
import { nameFormater } from '@/helpers/text';

/**
 * A code that is not listed, such as TXN_SUCCESS, gives undefined, and the card then stays without
 * the coloured border.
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

/** The status of the payment for a consultation, with the invoice once it is paid. */
export function ConsultStatusCard({ payment, orderId, invoice }: ConsultStatusCardProps) {
  const isPaid = payment.state === 'paid';
  // The icon is renamed with a capital letter because JSX takes a lower-case name for a built-in
  // element.
  const { OfConsult: Icon, title, ...looks } = paymentLooks[payment.state];
  // A paid consultation has a colour of its own; the other states keep the one from the shared
  // table.
  const color = isPaid ? colors.CONSULT_SUCCESS_TEXT : looks.color;
  const borderColor = borders[payment.code];
  // A missing amount is shown as zero and a missing order number as '--'. An order number of 0
  // would still be printed, since ?? gives way only to null and undefined.
  return (
    <View style={[styles.card, borderColor ? { ...styles.bordered, borderColor } : undefined]}>
      <View style={styles.row}>
        <Icon
          style={[styles.icon, payment.code === 'TXN_REFUND' && styles.refundIcon]}
          resizeMode="contain"
        />
        <StatusText testID="paymentStatus" role="heading" aria-level={2} color={color} style={styles.fill}>
          {` ${nameFormater(title, 'title')}`}
        </StatusText>
        <StatusText testID="amount" color={color}>
          {`₹ ${twoDecimals(payment.amount ?? 0)}`}
        </StatusText>
      </View>
      <StatusText testID="orderId" color={colors.SLATE_GRAY} style={styles.orderId}>
        {`Order ID: ${orderId ?? '--'}`}
      </StatusText>
      {isPaid && (
        <PaymentReference paymentId={payment.reference}>
          <InvoiceActions invoice={invoice} tellsCode />
        </PaymentReference>
      )}
    </View>
  );
}

/**
 * The title starts from a width of 90 and grows into the free space, so the amount wraps to the
 * next line only when icon, 90 and amount no longer fit side by side. The refund icon changes just
 * the width, 36 instead of 40, and keeps the height.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  bordered: { borderWidth: 1.5, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 40, height: 40 },
  refundIcon: { width: 36 },
  orderId: fonts.IBMPlexSansRegular(10),
  fill: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
});
