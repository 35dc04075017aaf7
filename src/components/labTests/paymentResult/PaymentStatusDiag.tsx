/*
 * Puts together the page that follows a payment for lab tests. The route's params are known at
 * once and the order is loaded, so the page falls back on the params for what the order does not
 * yet give. Reveal holds the content back while the order loads. Passport numbers have their own
 * state, shared by the button on the page and the overlay above it.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { PaymentStatus } from '@/components/shared/payment/result/PaymentStatus';
import { Reveal } from '@/components/shared/payment/result/Reveal';
import { TabBar } from '@/components/shared/payment/result/TabBar';
import { ReferralBannerMain } from '@/components/shared/referral/ReferralBannerMain';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsRefundResample } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { OrvanaPurchase } from '../orders/membership/OrvanaPurchase';
import { AddPassportNo } from '../patients/passport/AddPassportNo';
import { PassportPaitentOverlay } from '../patients/passport/PassportPaitentOverlay';
import { usePassports } from '../patients/passport/usePassports';
import { LabTestsInfo } from './LabTestsInfo';
import { useLabTestResult } from './useLabTestResult';
import { useWaysOn } from './useWaysOn';

const CELEBRATION = 2700;
const { viewOrderSummary } = diagnosticsRefundResample;

/** What became of an order of lab tests and of its payment. */
export function PaymentStatusDiag() {
  // What remains in result are the amounts and the payment method, already worked out for display.
  const { params, order, paymentStatus, ...result } = useLabTestResult();
  const { isModify, isResampleFlow, orderDetails } = params;
  const ways = useWaysOn(params);
  // Empty while nothing is loaded or if loading fails, so everything below has to cope with no
  // orders.
  const orders = order.payment?.orders ?? [];
  // Called without options, so after a refusal the field goes back to the number that was last
  // saved.
  const passports = usePassports(orders);
  // Two orders numbered 12 and 13 give "12, 13". Without orders the joined text is empty, and the
  // number from the params is used instead.
  const displayIds = orders.map(({ displayId }) => displayId).join(', ') || orderDetails.displayId;
  // For a changed order the page shows the number of that order, and its tests as they are after
  // the change if these could be read. The change id goes along only then, since otherwise orderId
  // is that of an ordinary order. A resample flow shows neither the payment number nor the
  // membership part. The summary link needs exactly one order, as it leads to one. The overlay
  // stands outside Reveal and is mounted only while open.
  return (
    <View style={viewStyles.newContainer}>
      <Reveal after={CELEBRATION} status={paymentStatus} isLoading={order.status === 'loading'}>
        <ScrollView contentContainerStyle={styles.page}>
          <PaymentStatus
            paymentId={params.paymentId}
            status={paymentStatus}
            amount={result.amount}
            savings={result.memberSavings}
            paymentMethod={result.paymentMethod}
            isResampleFlow={isResampleFlow}
          />
          <View style={styles.section}>
            <PaymentInfo
              isBoxed
              orderIds={isModify?.displayId ?? displayIds}
              paymentId={isResampleFlow ? undefined : params.paymentId}
            />
          </View>
          <ReferralBannerMain comingFrom="payment success screen" />
          <View style={styles.section}>
            {!isResampleFlow && paymentStatus === 'success' && (
              <OrvanaPurchase
                subscriptionInfo={order.payment?.plan}
                cartSavings={result.savings}
                orvanaSavings={result.memberSavings}
                orvanaCashback={result.cashback}
                onPressBenefits={ways.openBenefits}
              />
            )}
            <AddPassportNo ordersList={orders} isAdded={passports.isAdded} onPressAdd={passports.open} />
          </View>
          {order.status === 'loaded' && (
            <LabTestsInfo
              orders={order.changed ? [order.changed] : orders}
              changeId={isModify ? orderDetails.orderId : undefined}
            />
          )}
          {orders.length === 1 && (
            <Touchable
              {...generateTestID('button-viewOrderSummary')}
              onPress={ways.openSummary}
              style={styles.link}
            >
              <Text style={styles.linkText}>{viewOrderSummary}</Text>
            </Touchable>
          )}
        </ScrollView>
        <TabBar onPressGoToHome={ways.goHome} onPressGoToMyOrders={ways.openOrders} />
      </Reveal>
      {passports.isOpen && (
        <PassportPaitentOverlay
          patientArray={orders}
          numbers={passports.numbers}
          onChange={passports.setNumbers}
          onPressDone={passports.done}
          onPressClose={passports.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  section: { gap: 16, marginHorizontal: 16 },
  link: { alignSelf: 'center' },
  linkText: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.TANGERINE_YELLOW },
});
