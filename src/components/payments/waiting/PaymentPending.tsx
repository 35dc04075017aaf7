/*
 * Shows a paid-for order whose payment the bank has not yet settled: the amount and a notice on a
 * coloured band, then the order ids, the payment reference and a note. Everything displayed comes
 * from the route's parameters; the component loads nothing and keeps no state, so the screen does
 * not change by itself when the bank decides. Pressing the reference row copies it, and the ways
 * out are the button at the bottom and the device's back press.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Copy } from '@/components/ui/icons/Copy';
import { PaymentPendingIcon } from '@/components/ui/icons/PaymentPendingIcon';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { payment } from '@/config/strings/payments';
import { goToConsultRoom, navigateToHome } from '@/helpers/navigation';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';
import type { PaymentParams } from '../types';
import { orderIdsOf } from './orderIds';

/**
 * Narrows the shared payment parameters to the four that this screen reads, so whoever navigates
 * here has to supply only these.
 */
type Params = Pick<PaymentParams, 'paymentId' | 'amount' | 'orderDetails' | 'businessLine'>;

const ground = [colors.GRADIENT_LIGHT_YELLOW_TWO, colors.WHITE] as const;

/** The bank will not decide soon: there is nothing to wait for here. */
export function PaymentPending() {
  // A missing paymentId is tolerated: the row then shows no value, and the label and the copied
  // text fall back to an empty string. The amount goes through Number() before toFixed(2), so
  // 499.5 is shown as ₹499.50 whether it arrives as text or as a number.
  const { paymentId, amount, orderDetails, businessLine } =
    useRoute<RouteProp<{ PaymentPending: Params }>>().params;
  // The hook follows rotation and resizing, so the band keeps its proportion: a window 400 wide
  // gives it a minimum height of 264. As a minimum, it still lets larger text stretch the band.
  const { width } = useWindowDimensions();
  // Depends on businessLine alone, so a render caused by a new window width does not tag the
  // screen again. React receives the returned value as the effect's cleanup, so it has to be a
  // function or undefined.
  useEffect(() => tagScreenForUxCam(paymentPageNameForUxcam(businessLine)), [businessLine]);
  useBackPress(true, navigateToHome);

  // The toast waits for the result of copyText and appears only when that is truthy, so a copy
  // reported as unsuccessful stays silent. The button lies outside the ScrollView and therefore
  // stays in place while the page scrolls.
  return (
    <View style={viewStyles.newContainer}>
      <ScrollView contentContainerStyle={styles.page}>
        <LinearGradientVerticalComponent colors={ground} style={[styles.band, { minHeight: 0.66 * width }]}>
          <PaymentPendingIcon style={styles.icon} />
          <Text {...generateTestID('paymentPending')} role="heading" aria-level={1} style={styles.title}>
            {payment.paymentPending}
          </Text>
          <Text {...generateTestID('amount')} style={styles.amount}>
            {`Amount : ₹${Number(amount).toFixed(2)}`}
          </Text>
          <Text {...generateTestID(payment.checkingWithBankThisMayTakeTime)} style={styles.text}>
            {payment.checkingWithBankThisMayTakeTime}
          </Text>
        </LinearGradientVerticalComponent>
        <View style={styles.box}>
          <View style={styles.row}>
            <Text {...generateTestID('orderId')} style={styles.label}>
              {payment.orderId}
            </Text>
            <Text {...generateTestID('displayId')} style={styles.value}>
              {orderIdsOf(orderDetails)}
            </Text>
          </View>
          <Touchable
            {...generateTestID('button-copy')}
            aria-label={`Copy the payment reference number ${paymentId ?? ''}`}
            opacity={0.5}
            onPress={() => void copyText(paymentId ?? '').then((isCopied) => isCopied && showToast('Copied'))}
            style={styles.row}
          >
            <Text {...generateTestID(payment.paymentRefNumber)} style={styles.label}>
              {payment.paymentRefNumber}
            </Text>
            <Text {...generateTestID('paymentId')} style={styles.value}>
              {paymentId}
            </Text>
            <Copy style={styles.copy} />
          </Touchable>
        </View>
        <View style={styles.box}>
          <Text {...generateTestID(payment.intimateNoteOnceBankConfirmsPayment)} style={styles.value}>
            {payment.intimateNoteOnceBankConfirmsPayment}
          </Text>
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
 * The button floats 16 above the bottom edge, over the page; the 80 of bottom padding leaves 64
 * above that edge, so the last box can scroll clear of it. Its width is 'auto' so that left and
 * right determine it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 80 },
  band: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  box: {
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
  },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 6 },
  label: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  value: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  copy: { width: 18, height: 18 },
  home: { position: 'absolute', left: 16, right: 16, bottom: 16, width: 'auto' },
});
