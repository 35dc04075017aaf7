import { StyleSheet, View } from 'react-native';
import { isRefundOrCod, type Order } from '@/components/shared/orders/medicines/order';
import { refundStateOf } from '@/components/shared/payment/records/paymentRecord';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { exactRupees, healthCredits as inCredits } from '@/helpers/money';
import { givenBackBy } from '@/helpers/payments/paidBy';
import { generateTestID } from '@/helpers/testId';
import { AmountRow } from './AmountRow';

type CodRefundSectionProps = { order: Order; openRefundStatusModel: () => void };

/** What the bill left to be paid at the door, and what goes back to the user. */
export function CodRefundSection({ order, openRefundStatusModel }: CodRefundSectionProps) {
  const { currentStatus, medicineOrderRefunds } = order;
  const settlement = isRefundOrCod(order);
  const refunds = medicineOrderRefunds ?? [];
  const { money, healthCredits } = givenBackBy(...refunds);
  const isBack = refunds.every(({ refundStatus }) => refundStateOf(refundStatus) === 'refunded');
  const isCod = settlement.typ === 'Cod';
  return (
    <>
      {isCod && currentStatus !== 'CANCELLED' && (
        <AmountRow
          txt={currentStatus === 'DELIVERED' ? orders.cod_amount_paid : orders.cod_amount_to_pay}
          amount={exactRupees(settlement.value)}
          isRemove={refunds.length > 0}
          isTopMr
        />
      )}
      {refunds.length > 0 && (
        <>
          {money > 0 && (
            <AmountRow
              txt={isBack ? 'Amount refunded' : orders.amount_to_be_refunded}
              amount={exactRupees(money)}
              isTopMr={!isCod}
            />
          )}
          {healthCredits > 0 && (
            <AmountRow
              txt="Health Credits returned"
              amount={inCredits(healthCredits)}
              isTopMr={!isCod && !money}
            />
          )}
          <View style={styles.line}>
            <Text {...generateTestID(orders.refund_status_clicking)} style={styles.text}>
              {orders.refund_status_clicking}
            </Text>
            <Touchable {...generateTestID(`button-${orders.refund_status}`)} onPress={openRefundStatusModel}>
              <Text {...generateTestID(orders.refund_status)} style={styles.link}>
                {orders.refund_status}
              </Text>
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
