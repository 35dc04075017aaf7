/*
 * Lays out the review of a single plan; its values and actions come from useSubscriptionCart, and
 * the screen keeps no state of its own. A sale brings in the bill, the coupon card and the
 * celebration, which both read the same coupon. Without a sale the header and a disabled pay
 * button remain.
 */
import { StyleSheet, View } from 'react-native';
import { BottomButton } from '@/components/ui/BottomButton';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { Coupon } from './Coupon';
import { CouponCelebration } from './CouponCelebration';
import { OrvanaTotalBill } from './OrvanaTotalBill';
import { useSubscriptionCart } from './useSubscriptionCart';

/** The plan that is about to be bought by itself, and what it costs. */
export function SubscriptionCart() {
  // sale and isReady are independent: the spinner follows isReady alone, so it can also show over
  // a page that already has its bill.
  const { sale, isReady, ...cart } = useSubscriptionCart();
  return (
    <View style={viewStyles.container}>
      <Header title={general.reviewOrder} leftIcon="backArrow" onPressLeftIcon={cart.leave} />
      <View style={styles.page}>
        {sale && (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <OrvanaTotalBill {...sale} />
              <Coupon
                applied={sale.coupon}
                onPressApplyCoupon={cart.openCoupons}
                onPressRemove={cart.removeCoupon}
              />
            </ScrollView>
            <CouponCelebration coupon={sale.coupon} />
          </>
        )}
        <BottomButton buttonText={general.proceedToPay} disabled={!sale} onButtonPress={cart.proceed} />
      </View>
      <Spinner visible={!isReady} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, paddingTop: 16, paddingBottom: 90 },
});
