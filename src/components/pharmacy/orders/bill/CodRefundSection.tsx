/*
 * Shows how an order is settled: the amount paid or payable in cash, and the amount refunded with
 * a link to its status. Both parts are derived from the order on each render, and either can be
 * absent. Once there is a refund, the cash row is struck out and the refund row stands below it.
 * The status itself is shown by the caller, through openRefundStatusModel.
 */
import { StyleSheet, View } from 'react-native';
import { isRefundOrCod, type Order } from '@/components/shared/orders/medicines/order';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { generateTestID } from '@/helpers/testId';
import { AmountRow } from './AmountRow';

type CodRefundSectionProps = { order: Order; openRefundStatusModel: () => void };

/** What the bill left to be paid at the door, and what goes back to the user. */
export function CodRefundSection({ order, openRefundStatusModel }: CodRefundSectionProps) {
  const { currentStatus, medicineOrderRefunds } = order;
  const settlement = isRefundOrCod(order);
  const refunds = medicineOrderRefunds ?? [];
  // A refund without an amount counts as 0: amounts of 120, null and 30 add up to 150. The refund
  // row depends on the number of refunds and not on this sum, so it appears even when the sum is
  // 0.
  const refunded = refunds.reduce((sum, { refundAmount }) => sum + (refundAmount ?? 0), 0);
  // A cash row is left out for a cancelled order, and its text changes from 'to pay' to 'paid'
  // once the status is DELIVERED.
  const isCod = settlement.typ === 'Cod';
  return (
    <>
      {isCod && currentStatus !== 'CANCELLED' && (
        <AmountRow
          txt={currentStatus === 'DELIVERED' ? orders.cod_amount_paid : orders.cod_amount_to_pay}
          amount={settlement.value}
          isRemove={refunds.length > 0}
          isTopMr
        />
      )}
      {refunds.length > 0 && (
        <>
          <AmountRow txt={orders.amount_to_be_refunded} amount={refunded} isTopMr={!isCod} />
          <View style={styles.line}>
            <Text style={styles.text}>{orders.refund_status_clicking}</Text>
            <Touchable {...generateTestID(`button-${orders.refund_status}`)} onPress={openRefundStatusModel}>
              <Text style={styles.link}>{orders.refund_status}</Text>
            </Touchable>
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 10, marginHorizontal: 20 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.TANGERINE_YELLOW },
});
