/*
 * Shows one refund from the route params alone: a card with its state, amount and reference, then
 * its date and mode, a note on when the money arrives, and a button to the home screen. The card
 * and the details block are the ones that the payment screen uses, here filled with the facts of
 * the refund. The state is worked out once and decides both the looks of the card and whether the
 * note appears.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { PaymentModes } from '@/config/strings/payments';
import { navigateToHome } from '@/helpers/navigation';
import { refundStateOf } from '@/components/shared/payment/records/paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote, StatusText } from '@/components/shared/payment/records/StatusText';

export type RefundStatusParams = {
  orderAutoId?: number | string | null;
  refundAmount?: number | null;
  /**
   * Shown as '--' when it is missing or empty.
   */
  refundId?: string | null;
  /**
   * Stands under 'Date of Refund', so the page gives the day on which the refund began.
   */
  initiationDate?: string | null;
  /**
   * A key of `PaymentModes`, not a text to show: one that is not found there leaves the mode
   * blank.
   */
  paymentMode?: string | null;
  /** A refund without a status is done. */
  refundStatus?: string | null;
};

/**
 * Goes with every state but 'refundFailed', where no money is to be awaited.
 */
const NOTE = 'Note : The amount should be credited in your account in 10-14 business days';
/**
 * Widened to plain string keys because the mode comes in as any string; the `undefined` makes the
 * lookup below provide for a miss.
 */
const modes: Record<string, string | undefined> = PaymentModes;

/** One refund of an order of medicines. */
export function RefundStatus() {
  const navigation = useNavigation();
  useLightStatusBar(colors.ASTRONAUT_BLUE);
  const { params } = useRoute<RouteProp<{ RefundStatus: RefundStatusParams }>>();
  // An empty status counts as none, so `refundStateOf` is asked only when there is something to
  // read.
  const state = params.refundStatus ? refundStateOf(params.refundStatus) : 'refunded';
  return (
    <View style={viewStyles.container}>
      <ScrollView bounces={false}>
        <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
        <PaymentStatusCard state={state} amount={params.refundAmount} orderId={params.orderAutoId}>
          <StatusText testID="refundReferenceTitle" color={colors.SHADE_GREY}>
            {'Refund Ref. Number - '}
          </StatusText>
          <StatusText testID="refundReference" color={colors.SHADE_GREY}>
            {params.refundId || '--'}
          </StatusText>
        </PaymentStatusCard>
        <PaymentOrderDetails
          dateTitle="Date of Refund"
          date={params.initiationDate}
          mode={modes[params.paymentMode ?? ''] ?? ''}
        />
        <StatusNote text={state === 'refundFailed' ? undefined : NOTE} />
        <Button
          title="GO TO HOME"
          onPress={() => navigateToHome()}
          style={styles.button}
          titleTextStyle={styles.buttonText}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: '80%', marginVertical: 20 },
  buttonText: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 24 },
});
