import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BusinessLine, PaymentOutcome } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Pending } from '@/components/ui/icons/Pending';
import { Success } from '@/components/ui/icons/Success';
import { News } from '@/components/ui/News';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { payment } from '@/config/strings/payments';
import { firePaymentOrderStatusEvent, type PaymentInformation } from '@/helpers/analytics/paymentEvents';
import { goToConsultRoom } from '@/helpers/navigation';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import type { ProcessResult } from '@/platform/payments';
import { PaymentReference } from './PaymentReference';

export type PaymentConfirmationParams = {
  paymentId?: string;
  businessLine: BusinessLine;
  paymentStatus: PaymentOutcome;
  amount: number | string;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
};

const CONFIRMED =
  'Note : Your Order is confirmed, please login with mobile number used to place this order to proceed further.';

const goHome = () => goToConsultRoom();

/** What became of a payment that a payment link asked for. */
export function PaymentConfirmation() {
  const { params } = useRoute<RouteProp<{ PaymentConfirmation: PaymentConfirmationParams }>>();
  const { paymentId, businessLine, paymentStatus, amount, defaultClevertapEventParams } = params;
  const isPaid = paymentStatus === 'success';
  const title = isPaid ? ' PAYMENT SUCCESSFUL' : 'PAYMENT PENDING';
  const note = isPaid ? CONFIRMED : payment.intimateNoteOnceBankConfirmsPayment;

  const begin = useEffectEvent(() => {
    tagScreenForUxCam(paymentPageNameForUxcam(businessLine));
    if (defaultClevertapEventParams)
      firePaymentOrderStatusEvent(paymentStatus, params.payload, defaultClevertapEventParams);
  });
  useEffect(() => begin(), []);
  useBackPress(useIsFocused(), goHome);

  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={goHome} />
      <ScrollView contentContainerStyle={styles.page}>
        <News
          role="status"
          style={[styles.card, { backgroundColor: isPaid ? colors.SUCCESS : colors.PENDING }]}
        >
          {isPaid ? <Success /> : <Pending />}
          <Text
            {...generateTestID(title)}
            role="heading"
            aria-level={2}
            style={[styles.title, isPaid && styles.paid]}
          >
            {title}
          </Text>
          <Text {...generateTestID('amount')} style={styles.amount}>
            {`₹ ${amount}`}
          </Text>
          <PaymentReference paymentId={paymentId} />
        </News>
        <Text {...generateTestID(note)} style={styles.note}>
          {note}
        </Text>
        <Button title={payment.goToHomePage} testID="homepage" onPress={goHome} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  card: { alignItems: 'center', gap: 8, padding: 20, borderRadius: 10 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  paid: { color: readable.green },
  amount: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
