/*
 * Shows the result of a payment from the route's params alone: a coloured card with title, amount
 * and reference, a note, and a button home. One comparison, isPaid, picks the looks, the note and
 * whether an order is passed on as seen. On mounting it tags the screen for session recording and,
 * if event attributes were handed over, reports the status. The header's arrow, the back key and
 * the button share one handler.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import type { BusinessLine, PaymentOutcome } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { payment } from '@/config/strings/payments';
import { firePaymentOrderStatusEvent, type PaymentInformation } from '@/helpers/analytics/paymentEvents';
import { goToConsultRoom } from '@/helpers/navigation';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { ifKnown } from '@/helpers/text';
import type { ProcessResult } from '@/platform/payments';

export type PaymentConfirmationParams = {
  paymentId?: string;
  businessLine: BusinessLine;
  paymentStatus: PaymentOutcome;
  amount: number | string;
  /**
   * Without these attributes no order status event is sent; the screen is tagged all the same.
   */
  defaultClevertapEventParams?: PaymentInformation;
  /**
   * Not shown on the page, only passed on to the status event.
   */
  payload?: ProcessResult;
};

const CONFIRMED =
  'Note : Your Order is confirmed, please login with mobile number used to place this order to proceed further.';

/**
 * The wrapper keeps the arguments of its callers, such as a press event, from reaching
 * goToConsultRoom.
 */
const goHome = () => goToConsultRoom();

/** What became of a payment that a payment link asked for. */
export function PaymentConfirmation() {
  const { params } = useRoute<RouteProp<{ PaymentConfirmation: PaymentConfirmationParams }>>();
  const { paymentId, businessLine, paymentStatus, defaultClevertapEventParams } = params;
  // Whatever is not 'success' is drawn as pending, so a status that is missing or new is not
  // announced as paid.
  const isPaid = paymentStatus === 'success';
  const { Large: Icon, ground: backgroundColor, color, title } = paymentLooks[isPaid ? 'paid' : 'pending'];
  const heading = isPaid ? ` ${title}` : title;
  // An amount of 250 is shown as "₹ 250"; it may come as text as well.
  const amount = ifKnown`₹ ${params.amount}`;
  const note = isPaid ? CONFIRMED : payment.intimateNoteOnceBankConfirmsPayment;

  // An effect event reads the current params without making them dependencies. Listed as
  // dependencies, they could send the same event again on a later render.
  const begin = useEffectEvent(() => {
    tagScreenForUxCam(paymentPageNameForUxcam(businessLine));
    if (defaultClevertapEventParams)
      firePaymentOrderStatusEvent(paymentStatus, params.payload, defaultClevertapEventParams);
  });
  // The empty list ties this to mounting, so new params on a mounted page report nothing more.
  useEffect(() => begin(), []);
  // Focus is passed along because a screen can stay mounted beneath another one, where the back
  // key is not meant for it.
  useBackPress(useIsFocused(), goHome);
  // Hooks can't be called conditionally, so a payment that is still pending passes undefined
  // instead of its id.
  useOrdersSeen(isPaid ? paymentId : undefined);

  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={goHome} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={[styles.card, { backgroundColor }]}>
          <Icon />
          <Text role="heading" aria-level={2} style={[styles.title, { color }]}>
            {heading}
          </Text>
          <Text style={[styles.amount, { color }]}>{amount}</Text>
          <PaymentReference paymentId={paymentId} none="--" />
        </View>
        <Text style={styles.note}>{note}</Text>
        <Button title={payment.goToHomePage} testID="homepage" titleID="goToHome" onPress={goHome} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  card: { alignItems: 'center', gap: 8, padding: 20, borderRadius: 10 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22 },
  amount: { ...fonts.IBMPlexSansBold(18), lineHeight: 24 },
  note: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
