/*
 * Draws the page for a payment whose waiting time has run out. usePaymentFailed supplies the
 * params, the state `end` and the handlers, and nearly everything here follows from `end`:
 * 'asking', 'failed', 'refunded' or 'unknown'. Paying again is offered only for 'failed', since in
 * the other states the money may have arrived or be on its way. From 'unknown' the user can have
 * the status checked again.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { StatusBand } from '@/components/shared/payment/result/StatusBand';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { payment } from '@/config/strings/payments';
import { navigateToHome } from '@/helpers/navigation';
import { target } from '@/platform/os';
import { orderIdsOf } from '../pending/orderIds';
import { FailedNote } from './FailedNote';
import { canOrderAgain } from './useOrderAgain';
import { usePaymentFailed } from './usePaymentFailed';
import { WaysOn } from './WaysOn';

const RETURNED = 'What you have paid for was cancelled. The money for it is on its way back to you.';

/** The time in which the bank had to decide is over. */
export function PaymentFailed() {
  // `ways` gathers the handlers that are left over: retry, payInCash and checkAgain. isBusy
  // disables the ways of paying, so that a second press can't start another order.
  const { params, end, isBusy, ...ways } = usePaymentFailed();
  // With 'asking' there is a neutral band and no button at all. 'failed' turns the band bad and
  // brings WaysOn, where either of the two params against cash is enough to rule it out. 'unknown'
  // brings the status check, and 'refunded' explains the return without a way to pay. The order
  // ids and the payment reference stay visible throughout, so the user can always quote them.
  return (
    <ScrollView style={viewStyles.newContainer}>
      <StatusBand mood={end === 'failed' ? 'bad' : 'open'} says={news[end]}>
        {end === 'failed' && <FailedNote textId="paymentInfo" />}
        {end === 'refunded' && <Told title={news.refunded} text={RETURNED} />}
        {end === 'asking' && <Told title={payment.pleaseWait} text={payment.verifyingPaymentWithBank} />}
        {end === 'unknown' && (
          <Told title={payment.paymentPending} text={payment.checkingWithBankThisMayTakeTime} />
        )}
      </StatusBand>
      <View style={styles.box}>
        <PaymentInfo
          orderIds={orderIdsOf(params.orderDetails)}
          paymentId={params.paymentId}
          ids={{ copy: 'button-paymentRef', label: 'ref' }}
        />
      </View>
      <View style={styles.ways}>
        {end === 'failed' && (
          <WaysOn
            businessLine={params.businessLine}
            canRetry={canOrderAgain(params.businessLine)}
            disableCodOption={Boolean(params.disableCodOption || params.disableCOD)}
            disabled={isBusy}
            onPressRetry={ways.retry}
            onPressCOD={ways.payInCash}
          />
        )}
        {end === 'unknown' && <Button title={common.checkStatus} onPress={ways.checkAgain} />}
        {/* Other phones have a back key for it. */}
        {end !== 'asking' && target === 'ios' && (
          <Button title={payment.goToHomePage} testID="goToHome" onPress={navigateToHome} isOutlined />
        )}
      </View>
    </ScrollView>
  );
}

/** Nobody may be told that a payment failed before that is certain. */
const news = {
  failed: payment.paymentFailed,
  refunded: 'Payment Returned',
  asking: payment.pleaseWait,
  unknown: payment.paymentPending,
};

/**
 * Has the heading and text of FailedNote without the icon, for the states that are not a failure.
 * The heading role lets screen readers find the outcome.
 */
const Told = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text role="heading" aria-level={1} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
  </>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  box: { ...viewStyles.frame, margin: 20, padding: 16 },
  ways: { gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
});
