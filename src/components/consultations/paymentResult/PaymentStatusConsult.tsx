/*
 * Decides between three views after a payment for a consultation: the celebration, the lost time
 * and the booked consultation. It first finds out whether the time is still the patient's, and
 * swallows the back button until that is known. Only for a booked time does it mount the inner
 * component, whose hooks report the sale, save the position and ask the first questions. That
 * component starts its work behind the celebration and draws its content once the page is
 * revealed.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsultationSteps } from '@/components/shared/booking/ConsultationSteps';
import { PaymentStatus } from '@/components/shared/payment/result/PaymentStatus';
import { useCelebration } from '@/components/shared/payment/result/Reveal';
import { TabBar } from '@/components/shared/payment/result/TabBar';
import { ReferralBannerMain } from '@/components/shared/referral/ReferralBannerMain';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { LocationInfo } from '../locationCapture/LocationInfo';
import { useLocationCapture } from '../locationCapture/useLocationCapture';
import { AppointmentInfo } from './AppointmentInfo';
import { LostTime } from './LostTime';
import type { ConsultResultParams } from './model';
import { useConsultResult } from './useConsultResult';
import { useFirstQuestions } from './useFirstQuestions';
import { useIsTimeLost } from './useIsTimeLost';

const CELEBRATION = 2400;

/** What became of the payment for a consultation, and how it goes on. */
export function PaymentStatusConsult() {
  const { params } = useRoute<RouteProp<{ PaymentStatusConsult: ConsultResultParams }>>();
  const { orderDetails, paymentId, paymentStatus } = params;
  // Has three values: undefined while the answer is open, then true or false.
  const isTimeLost = useIsTimeLost(orderDetails.orderId ?? '');
  // What was booked is reported, and taken out of the cart, only once this is known.
  useBackPress(useIsFocused() && isTimeLost === undefined, () => {});
  const { isRevealed, celebration } = useCelebration({ after: CELEBRATION, status: paymentStatus });
  // Stands after the hooks, which React needs in the same order on every render. Leaving here
  // means that the inner component is never mounted for a lost time, so its booking events are not
  // sent.
  if (isTimeLost)
    return (
      <LostTime
        doctorId={orderDetails.appointmentInput?.doctorId ?? params.doctorId ?? ''}
        doctorName={orderDetails.doctorName}
        time={orderDetails.appointmentDateTime}
        displayId={orderDetails.displayId}
        paymentId={paymentId}
        hasMembership={Boolean(orderDetails.planSelected)}
      />
    );
  // Compared with false on purpose: a plain negation would take the open answer for a booked time
  // and report the sale too early.
  const isBooked = isTimeLost === false;
  return (
    <View style={viewStyles.newContainer}>
      {!(isRevealed && isBooked) && celebration}
      {isBooked && <BookedConsultation isRevealed={isRevealed} />}
    </View>
  );
}

/** Asks and tells what there is to ask and to tell while the page still celebrates. */
function BookedConsultation({ isRevealed }: { isRevealed: boolean }) {
  // These hooks run as soon as the time is known to be booked, also when the celebration still
  // covers the page.
  const { params, appointmentId, paymentStatus, order, goHome, enterRoom } = useConsultResult();
  const { orderDetails } = params;
  const capture = useLocationCapture(appointmentId);
  // The effect below runs once, on mounting, and the effect event lets it do so without listing
  // the function as a dependency.
  const savePosition = useEffectEvent(capture.savePosition);
  useEffect(() => savePosition(), []);
  useFirstQuestions(orderDetails.doctorName ?? '', capture);
  // Has to come after the hooks. Returning null keeps the component mounted, so requests under way
  // and answers already given survive until the page is revealed.
  if (!isRevealed) return null;
  // Used only for the invoice, which is passed on for a successful payment and left out for any
  // other status.
  const patientId = orderDetails.appointmentInput?.patientId ?? '';
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <PaymentStatus
          paymentId={params.paymentId}
          status={paymentStatus}
          amount={params.amount}
          paymentMethod={order?.method}
        />
        <View style={styles.section}>
          <AppointmentInfo
            params={params}
            displayId={order?.displayId ?? orderDetails.displayId}
            invoice={paymentStatus === 'success' ? { appointmentId, patientId } : undefined}
          />
        </View>
        <ReferralBannerMain comingFrom="payment success screen" />
        <View style={styles.section}>
          <LocationInfo capture={capture} />
        </View>
        <View style={styles.section}>
          <ConsultationSteps />
        </View>
      </ScrollView>
      <TabBar isConsult onPressGoToHome={goHome} onPressGoToMyOrders={enterRoom} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  section: { marginHorizontal: 16 },
});
