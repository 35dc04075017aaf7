/*
 * Decides between three views of the payment under way: the waiting animation while the bank has
 * yet to decide, a spinner while the first answer loads, and otherwise the ways to pay. State and
 * actions come from usePaymentMethods, and what the animation reports goes back through outcome.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors, viewStyles } from '@/components/ui/theme';
import { PaymentAnimations } from '../waiting/PaymentAnimations';
import { Header } from './Header';
import { usePaymentMethods } from './usePaymentMethods';
import { WaysToPay } from './WaysToPay';

/** The one payment screen of every product line. */
export function PaymentMethods() {
  const screen = usePaymentMethods();
  const { payment, outcome } = screen;
  const { order, wait, toPay, methods } = payment;

  // Waiting comes first, so neither the header nor the ways to pay are mounted until it is over.
  if (wait)
    return (
      <PaymentAnimations
        paymentId={order.paymentId}
        waitTime={wait.seconds}
        onPaymentSuccess={() => outcome.succeed('success')}
        onPaymentFailure={() => outcome.fail()}
        onTimeOut={() => outcome.stopWaiting(screen.showsCash)}
        onNoAnswer={outcome.openPending}
      />
    );
  return (
    <View style={viewStyles.newContainer}>
      <Header amount={toPay} onPressLeftIcon={screen.leave} />
      {methods.isFetching && !methods.answer ? (
        <ActivityIndicator
          size="large"
          color={colors.APP_GREEN}
          accessibilityLabel="Loading"
          style={styles.loader}
        />
      ) : (
        <WaysToPay screen={screen} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 } });
