/*
 * Builds the head of a result page from the payment's status, its method and the amount. A few
 * flags worked out first decide everything drawn below: the mood of the band, its icon, its texts
 * and the optional rows for savings and cash. Alongside this, the id of a successful payment is
 * passed on to the code that tracks which payments were shown.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { PaymentPendingIcon } from '@/components/ui/icons/PaymentPendingIcon';
import { PaymentSuccess } from '@/components/ui/icons/PaymentSuccess';
import { SavingsBlast } from '@/components/ui/icons/SavingsBlast';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { payment } from '@/config/strings/payments';
import { exactRupees } from '@/helpers/money';
import { paidShown } from '@/helpers/payments/bankPayments';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { generateTestID } from '@/helpers/testId';
import type { PaymentOutcome } from '../types';
import { orderPlaced } from './orderPlaced';
import { StatusBand } from './StatusBand';

type PaymentStatusProps = {
  paymentId?: string | null;
  status?: PaymentOutcome;
  /** The amount of the order, in rupees. */
  amount?: number | null;
  /** What members saved, in rupees. */
  savings?: number | null;
  /** The back end's name for the way of paying. */
  paymentMethod?: string | null;
  /** The laboratory takes the sample again at its own cost. */
  isResampleFlow?: boolean;
};

/** What became of the order and of its payment, at the head of every result page. */
export function PaymentStatus({ status, amount, savings, ...order }: PaymentStatusProps) {
  // Any other status leaves this undefined, so a payment that is still open is not reported as
  // shown. The hook below is called either way, as hooks must run on every render.
  const paidId = status === 'success' ? order.paymentId : undefined;
  useOrdersSeen(paidId);
  // Depends on the id alone, so a new amount or savings does not report the same payment again.
  useEffect(() => {
    if (paidId) void paidShown(paidId);
  }, [paidId]);
  // A sample that is taken again costs the user nothing, so no cash is asked for even when the
  // method is 'COD'.
  const isInCash = order.paymentMethod === 'COD' && !order.isResampleFlow;
  // Cash on delivery has no bank to wait for. With status 'pending', method 'COD' and amount 350,
  // this is false: the band is good, the order reads as placed, and the cash box shows 350. A
  // missing status also draws as success.
  const isPending = status === 'pending' && !isInCash;
  // Without a title, the text below takes over the heading role, so the page keeps one heading of
  // level 1. An amount of 0 or null has no title.
  const hasTitle = !!amount && !isInCash;
  const title = isPending ? payment.paymentPending : common.paymentSuccess;
  const text = isPending ? payment.checkingWithBankThisMayTakeTime : orderPlaced(amount);
  // `!!savings` turns 0 into false; a bare 0 would be rendered as text outside a `Text`, which
  // React Native rejects.
  return (
    <StatusBand mood={isPending ? 'open' : 'good'}>
      {isPending ? <PaymentPendingIcon style={styles.icon} /> : <PaymentSuccess style={styles.icon} />}
      {hasTitle && (
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
      )}
      <Text
        {...generateTestID('orderPlaced')}
        {...(!hasTitle && { role: 'heading', 'aria-level': 1 })}
        style={styles.text}
      >
        {text}
      </Text>
      {!!savings && !isPending && (
        <View style={styles.row}>
          <OrvanaLogo style={styles.logo} resizeMode="contain" />
          <Text {...generateTestID('savings')} style={styles.text}>
            You <Text style={styles.saved}>{`saved ₹${savings}`}</Text> on your purchase
          </Text>
          <SavingsBlast style={styles.blast} />
        </View>
      )}
      {isInCash && (
        <Text {...generateTestID('cashToPay')} style={[styles.text, styles.cash]}>
          Amount to be paid via cash : <Text style={styles.strong}>{exactRupees(amount)}</Text>
        </Text>
      )}
    </StatusBand>
  );
}

const styles = StyleSheet.create({
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  strong: { ...fonts.IBMPlexSansBold(14) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap', gap: 6 },
  logo: { width: 31, height: 20 },
  saved: { color: colors.CONSULT_SUCCESS_TEXT },
  blast: { width: 20, height: 20 },
  cash: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: colors.CONSULT_SUCCESS_TEXT,
  },
});
