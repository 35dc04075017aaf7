/*
 * Shows a payment that the bank has not decided on: the amount, the numbers to ask about it with,
 * and a way home. For a user who comes back, the status is asked for, and a decided payment leads
 * away from here, to the result page if paid and to the failure page if failed or refunded. In
 * other states the page stays as it is. The button and the back key both lead home, though through
 * different helpers.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { StatusBand } from '@/components/shared/payment/result/StatusBand';
import type { PaymentParams } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { PaymentPendingIcon } from '@/components/ui/icons/PaymentPendingIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { payment } from '@/config/strings/payments';
import { useClient } from '@/graphql/client/context';
import { exactRupees } from '@/helpers/money';
import { goToConsultRoom, navigateToHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { useLoad } from '@/helpers/useLoad';
import { useShowPaid } from '../useShowPaid';
import { orderIdsOf } from './orderIds';

/**
 * The failure page is opened with these same parameters, so they have to remain a superset of
 * `PaymentParams`.
 */
export type PaymentPendingParams = PaymentParams & {
  /** What the bank was asked for, where health credits or a voucher cover a part. */
  asked?: number;
  /** The user comes back to a payment: the bank may have decided meanwhile. */
  isLater?: boolean;
};

/** The bank will not decide soon. */
export function PaymentPending() {
  const { params } = useRoute<RouteProp<{ PaymentPending: PaymentPendingParams }>>();
  // `asked` falls back to the full amount only when it is absent. For an order of 500 with 200
  // covered by credits, `asked` is 300 and the page shows 300; without it the page shows 500.
  const { paymentId, amount, asked = amount, orderDetails, businessLine, isLater } = params;
  const client = useClient();
  const showPaid = useShowPaid();
  // The key is the payment id only if the user comes back. Directly after paying it is empty, as
  // the bank was asked a moment ago.
  useLoad('PaymentPending_status', () => paymentStatusOf(client, paymentId), {
    key: isLater ? paymentId : '',
    onAnswer(status) {
      // The raw status is first reduced to a state, so that this page and `closePayment` read the
      // bank's answers alike. A state not named below, such as one still open, changes nothing.
      const state = paymentStateOf(status);
      // `showPaid` is called without its second argument, so the order is shown as paid online and
      // late, not as cash.
      if (state === 'paid') showPaid(params);
      else if (state === 'failed' || state === 'refunded')
        navigateToScreenWithEmptyStack(AppRoutes.PaymentFailed, params);
    },
  });
  // Tags the screen for the session recording, and again only if the business line changes.
  useEffect(() => tagScreenForUxCam(paymentPageNameForUxcam(businessLine)), [businessLine]);
  // The focus is passed along so that this page handles the back key only while it is in front.
  useBackPress(useIsFocused(), navigateToHome);

  return (
    <View style={viewStyles.newContainer}>
      <ScrollView contentContainerStyle={styles.page}>
        <StatusBand mood="open">
          <PaymentPendingIcon style={styles.icon} />
          <Text {...generateTestID('paymentPending')} role="heading" aria-level={1} style={styles.title}>
            {payment.paymentPending}
          </Text>
          <Text {...generateTestID('amount')} style={styles.amount}>
            {`Amount : ${exactRupees(asked)}`}
          </Text>
          <Text style={styles.text}>{payment.checkingWithBankThisMayTakeTime}</Text>
        </StatusBand>
        <View style={styles.box}>
          <PaymentInfo orderIds={orderIdsOf(orderDetails)} paymentId={paymentId} />
        </View>
        <View style={styles.box}>
          <Text style={styles.note}>{payment.intimateNoteOnceBankConfirmsPayment}</Text>
        </View>
      </ScrollView>
      <Button
        title={payment.goToHomePage}
        testID="goToHome"
        onPress={() => goToConsultRoom()}
        style={styles.home}
      />
    </View>
  );
}

/**
 * The home button lies over the scrolled content at the bottom of the page. The bottom padding of
 * 80 in `page` lets the last box scroll clear of it; with less, the note could stay hidden behind
 * the button. In `home`, `width: 'auto'` leaves the width to the left and right insets of 16.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 80 },
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  box: {
    marginTop: 16,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
  },
  note: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  home: { position: 'absolute', left: 16, right: 16, bottom: 16, width: 'auto' },
});
