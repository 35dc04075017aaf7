import { StyleSheet, View } from 'react-native';
import { InvoiceActions } from '@/components/shared/booking/invoice/InvoiceActions';
import type { Invoice } from '@/components/shared/booking/invoice/useInvoice';
import { PaidWays } from '@/components/shared/payment/PaidWays';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { readable } from '@/components/ui/readable';
import { colors, viewStyles } from '@/components/ui/theme';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import { amountText, type PaymentRecord } from '@/components/shared/payment/records/paymentRecord';
import { StatusText } from '@/components/shared/payment/records/StatusText';
import { nameFormater } from '@/helpers/text';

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
  const { OfConsult: Icon, title, color } = paymentLooks[payment.state];
  const borderColor = borders[payment.code];
  return (
    <View style={[styles.card, borderColor ? { ...styles.bordered, borderColor } : undefined]}>
      <View style={styles.row}>
        <Icon style={styles.icon} resizeMode="contain" />
        <StatusText testID="paymentStatus" role="heading" aria-level={2} color={color} style={styles.fill}>
          {` ${nameFormater(title, 'title')}`}
        </StatusText>
        <StatusText testID="amount" color={color}>
          {amountText(payment)}
        </StatusText>
      </View>
      <StatusText testID="orderId" color={readable.faded}>
        {`Order ID: ${orderId ?? '--'}`}
      </StatusText>
      {payment.state === 'paid' && (
        <>
          <PaidWays paid={payment.paid} />
          <PaymentReference isAtLeft paymentId={payment.reference || '--'} />
          <InvoiceActions invoice={invoice} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  bordered: { borderWidth: 1.5, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 40, height: 40 },
  fill: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
});
