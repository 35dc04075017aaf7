/*
 * Shows how the payment ended and offers the way on. The route's parameters feed usePaymentStatus,
 * whose outcome picks the button's label and, through useWayOn, its destination. Until both the
 * payment status and the check for a lost time slot are in, only a spinner shows. A paid
 * consultation whose time is lost gets a screen of its own; otherwise the status, the button and
 * the follow-up questions appear here.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { common } from '@/config/strings/common';
import { NotificationPermissionAlert } from '../../checkout/parts/NotificationPermissionAlert';
import { PlaceSearch } from '../../locationCapture/PlaceSearch';
import { useLocationCapture, type LocationCapture } from '../../locationCapture/useLocationCapture';
import { LostTime } from '../../paymentResult/LostTime';
import { useFirstQuestions } from '../../paymentResult/useFirstQuestions';
import { useIsTimeLost } from '../../paymentResult/useIsTimeLost';
import type { PaymentStatusParams } from '../types';
import type { Outcome } from './model';
import { StatusContent } from './StatusContent';
import { usePaymentStatus } from './usePaymentStatus';
import { useTellLocation } from './useTellLocation';
import { useWayOn } from './useWayOn';

/**
 * The labels match the ways that goOn takes in useWayOn: to the chat room after success, to the
 * doctor's details after failure, and home while pending.
 */
const actions: Record<Outcome, string> = {
  success: 'Go To Consult Room',
  failure: 'TRY AGAIN',
  pending: 'GO TO HOME',
};

/** How a payment on the page of the payment service ended, and how it goes on. */
export function ConsultPaymentStatus() {
  const { params } = useRoute<RouteProp<{ ConsultPaymentStatus: PaymentStatusParams }>>();
  const { orderId, doctorName = '' } = params.orderDetails;
  // The capture has to come first, since usePaymentStatus takes its saveKnown and calls it once
  // the payment turns out to be successful.
  const capture = useLocationCapture(orderId, useTellLocation(params.orderDetails));
  const payment = usePaymentStatus(params, capture.saveKnown);
  const { outcome, prompt } = payment;
  const isTimeLost = useIsTimeLost(orderId);
  // An undefined isTimeLost means the check has not answered yet. Waiting for it keeps the
  // ordinary success content from flashing up before LostTime replaces it.
  const isLoading = payment.isLoading || isTimeLost === undefined;
  const { isLeaving, goOn, goBack } = useWayOn(params, outcome);
  useBackPress(useIsFocused(), () => {
    // While loading, the outcome is still the provisional one from the route's parameters, and
    // goBack chooses its destination by outcome. Leaving then could lead to the wrong place.
    if (!isLoading) goBack();
  });
  useLightStatusBar(colors.SHERPA_BLUE);

  // Only a successful payment leads here. After a failed or pending one a lost time changes
  // nothing, and the usual content with its button is shown.
  if (!isLoading && isTimeLost && outcome === 'success')
    return (
      <LostTime
        doctorId={params.orderDetails.doctorID}
        doctorName={doctorName}
        time={params.orderDetails.appointmentDateTime}
        displayId={payment.displayId}
        paymentId={params.paymentId}
        hasMembership={Boolean(params.orderDetails.planSelected)}
      />
    );

  return (
    <View style={viewStyles.container}>
      {!isLoading && (
        <>
          <Header title={common.paymentStatus} leftIcon="backArrow" onPressLeftIcon={goBack} />
          <ScrollView contentContainerStyle={styles.page}>
            <StatusContent params={params} payment={payment} location={capture.location} />
          </ScrollView>
          <StickyBottomComponent position={false} defaultBG>
            <Button title={actions[outcome]} onPress={goOn} />
          </StickyBottomComponent>
        </>
      )}
      <Spinner visible={isLoading || isLeaving} />
      {capture.isSearching && <PlaceSearch onClose={capture.closeSearch} onChoose={capture.choose} />}
      {payment.mayAskMore && <FirstQuestions doctorName={doctorName} capture={capture} />}
      {prompt.isShown && (
        <NotificationPermissionAlert onPressOutside={prompt.hide} onButtonPress={prompt.allow} />
      )}
    </View>
  );
}

/** Mounted once the consultation is paid, to ask for permissions and the patient's location. */
function FirstQuestions({ doctorName, capture }: { doctorName: string; capture: LocationCapture }) {
  // A hook may not be called conditionally, so this component, which renders nothing, wraps it.
  // The questions start when mayAskMore becomes true and the component mounts.
  useFirstQuestions(doctorName, capture);
  return null;
}

const styles = StyleSheet.create({ page: { gap: 20, paddingVertical: 20 } });
