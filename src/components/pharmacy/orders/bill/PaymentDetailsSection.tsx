/*
 * Draws the bill of an order: its rows, the total and the way it was paid. The figures are
 * prepared by paymentOf, and the small components below only lay them out, so a change to an
 * amount belongs there and not here. Total and Method take their props from the parts of Payment,
 * which ties them to its shape. Nothing is drawn when paymentOf yields nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { BitmapVeloraIcon } from '@/components/ui/icons/BitmapVeloraIcon';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { OrderSummery } from '@/config/strings/pharmacyOrders';
import { generateTestID } from '@/helpers/testId';
import { StatusTag } from '../summary/StatusTag';
import { paymentOf, type BillRow, type Payment } from './payment';

/** The bill of an order, or what it will come to. */
export function PaymentDetailsSection({ order }: { order: Order }) {
  const payment = paymentOf(order);
  if (!payment) return null;
  // The three parts are independent. Rows can stand without a total, in which case a sentence says
  // that the amount will follow, and the method is left out when there is none.
  const { rows, total, method } = payment;
  return (
    <View style={styles.section}>
      <SectionName leftText={OrderSummery.paymentDetails} isInside />
      {rows.map((row) => (
        <Row key={row.label} {...row} />
      ))}
      {total ? (
        <Total {...total} />
      ) : (
        <Text style={styles.text}>{OrderSummery.payment_amount_will_be_updated_later}</Text>
      )}
      {method && <Method {...method} />}
    </View>
  );
}

/**
 * The label serves as React key in the list and as base of the test ID, so two rows of one bill
 * must not share it.
 */
const Row = ({ label, amount }: BillRow) => (
  <View style={styles.row}>
    <Text style={styles.text}>{label}</Text>
    <Text {...generateTestID(`${label} value`)} style={styles.text}>
      {amount}
    </Text>
  </View>
);

/**
 * When there is an earlier amount, two things appear together: a 'NEW' tag beside the current
 * total and the earlier amount in small type below it. Without one, only the current total is
 * shown.
 */
const Total = ({ amount, before }: NonNullable<Payment['total']>) => (
  <View style={styles.total}>
    <View style={styles.row}>
      <Text style={styles.strong}>{OrderSummery.total}</Text>
      <View style={styles.changed}>
        {!!before && <StatusTag txt="NEW" width={30} height={15} fontsize={8} color="#4CAF50" />}
        <Text {...generateTestID(`${OrderSummery.total} value`)} style={styles.strong}>
          {amount}
        </Text>
      </View>
    </View>
    {!!before && (
      <Text {...generateTestID('priceBefore')} style={styles.before}>
        {before}
      </Text>
    )}
  </View>
);

/**
 * The heading depends on whether a paid amount is known: plain strong text with one, a section
 * heading without. Redeemed health credits get a row of their own, and the !! keeps an empty text
 * from being rendered straight into a View.
 */
const Method = ({ name, paid, healthCredits }: NonNullable<Payment['method']>) => (
  <View style={styles.method}>
    {paid ? (
      <Text style={styles.strong}>{OrderSummery.payment_method}</Text>
    ) : (
      <SectionName leftText={OrderSummery.payment_method} isInside />
    )}
    <View style={styles.row}>
      <Text {...generateTestID('paymentMethodName')} style={styles.text}>
        {name}
      </Text>
      {!!paid && (
        <Text {...generateTestID('amountPaid')} style={styles.text}>
          {paid}
        </Text>
      )}
    </View>
    {!!healthCredits && (
      <View style={styles.row}>
        <View style={styles.changed}>
          <BitmapVeloraIcon style={styles.icon} />
          <Text {...generateTestID('Health Credits')} style={styles.text}>
            Health Credits (Redeemed)
          </Text>
        </View>
        <Text {...generateTestID('healthCreditsRedeemed')} style={styles.text}>
          {healthCredits}
        </Text>
      </View>
    )}
  </View>
);

/**
 * The text style may shrink, so a long label wraps and leaves room for the amount beside it. The
 * changed style serves both the tagged total and the icon with its health credits text.
 */
const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 16, marginHorizontal: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  strong: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  total: { gap: 2 },
  changed: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
  before: {
    ...fonts.IBMPlexSansRegular(11),
    lineHeight: 16,
    textAlign: 'right',
    color: colors.BLUE_BAYOUX,
  },
  method: { gap: 6, marginTop: 8 },
  icon: { width: 24, height: 18 },
});
