/*
 * Confirms an order of prescriptions after a short animation. The hook reads the order; the page
 * waits behind the animation until there is an order or the reading has failed. A failure
 * therefore still leads to the confirmation, only without the date and the details card, and the
 * user can go on to the home page or the orders.
 */
import { StyleSheet, View } from 'react-native';
import { ExpectCallBanner } from '@/components/shared/orders/labTests/ExpectCallBanner';
import { Reveal } from '@/components/shared/payment/result/Reveal';
import { TabBar } from '@/components/shared/payment/result/TabBar';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { PrescriptionOrderDetailsCard } from './PrescriptionOrderDetailsCard';
import { PrescriptionOrderStatusCard } from './PrescriptionOrderStatusCard';
import { usePrescriptionOrder } from './usePrescriptionOrder';

/** The animation takes a second; the page follows it. */
const CELEBRATION = 1200;

/** Says that the hospital has the prescriptions and will call. */
export function PrescriptionOrderConfirmed() {
  // Waiting ends on either outcome: with no order and hasFailed true, isLoading is false and the
  // page appears. Without hasFailed an unreadable order would keep the user waiting.
  const page = usePrescriptionOrder();
  const { order } = page;
  return (
    <View style={viewStyles.newContainer}>
      <Reveal after={CELEBRATION} status="success" isLoading={!order && !page.hasFailed}>
        <ScrollView contentContainerStyle={styles.page}>
          <PrescriptionOrderStatusCard createdDate={order?.createdDate} />
          {order && <PrescriptionOrderDetailsCard order={order} />}
          <ExpectCallBanner callbackText={AppConfig.Configuration.DIAGNOSTICS_EXECUTIVE_CALL_TEXT} />
        </ScrollView>
        <TabBar onPressGoToHome={page.goHome} onPressGoToMyOrders={page.openOrders} />
      </Reveal>
    </View>
  );
}

/**
 * Leaves room between the last banner and the tab bar when scrolled to the end.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
});
