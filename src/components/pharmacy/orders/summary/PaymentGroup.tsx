/*
 * Stacks the payment details, the refund of cash orders and the cashback earned, then offers a
 * rating. The order goes to each section, which receives only the further properties it needs. The
 * rating link needs both the `showRateDeliveryBtn` flag and a DELIVERED status, so the flag alone
 * does not bring it up early.
 */
import { StyleSheet } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import type { OrderSummaryProps } from '@/components/shared/orders/medicines/types';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { generateTestID } from '@/helpers/testId';
import { CashbackEarnedSection } from '../bill/CashbackEarnedSection';
import { CodRefundSection } from '../bill/CodRefundSection';
import { PaymentDetailsSection } from '../bill/PaymentDetailsSection';
import { Divider } from '../parts/Divider';

/**
 * Picking from OrderSummaryProps keeps these types in step with the view, which spreads all its
 * properties into this component.
 */
type PaymentGroupProps = { order: Order } & Pick<
  OrderSummaryProps,
  'cashbackDetails' | 'openRefundStatusModel' | 'showRateDeliveryBtn' | 'openFeedBackModel'
>;

/** All about the money of an order. */
export const PaymentGroup = ({ order, ...props }: PaymentGroupProps) => (
  <>
    <PaymentDetailsSection order={order} />
    <CodRefundSection order={order} openRefundStatusModel={props.openRefundStatusModel} />
    <Divider />
    <CashbackEarnedSection cashbackDetails={props.cashbackDetails} order={order} />
    {props.showRateDeliveryBtn && order.currentStatus === 'DELIVERED' && (
      <Touchable
        {...generateTestID(`button-${orders.rate_your_recent_purchase}`)}
        onPress={props.openFeedBackModel}
        style={styles.rate}
      >
        <Text style={styles.link}>{orders.rate_your_recent_purchase}</Text>
      </Touchable>
    )}
  </>
);

/**
 * `alignSelf` keeps the touchable as wide as its text; otherwise it would stretch across the
 * column and react to presses beside the link.
 */
const styles = StyleSheet.create({
  rate: { alignSelf: 'flex-start', marginTop: 16, marginHorizontal: 20 },
  link: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.TANGERINE_YELLOW },
});
