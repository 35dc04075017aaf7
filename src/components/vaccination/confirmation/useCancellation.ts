/*
 * Cancels a booking after a question to the user, or explains why it is too late. The path runs
 * from askToCancel over the 'Yes' button to run, which carries out cancel and hands its failures
 * to the alert. Only when settle has come through are the screen and the analytics told.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { unsure } from '@/config/strings/lostAnswers';
import { vaccineBooking } from '@/config/strings/vaccination';
import { cancelVaccination, getVaccinationBooking } from '@/graphql/calls/vaccination';
import { failureOf, noResult, settle } from '@/helpers/settle';
import { ifKnown } from '@/helpers/text';
import { useSaving } from '@/helpers/useSaving';
import { cancellationWindow, isLate } from '../labels';
import { standingOf } from '../status';
import { useVaccinationClient } from '../useVaccinationClient';
import { vaccinationCancelled } from './events';
import { isPaidInApp, type Booking } from './model';

function refusal(booking: Booking | undefined) {
  const lost = booking?.resource_session_details?.resource_detail?.is_corporate_site
    ? 'Cancellation'
    : 'Cancellation & refund';
  return `${lost} is not allowed on this booking as you have surpassed the cancellation period. \nCancellation is only allowed till ${cancellationWindow()} before the scheduled vaccination slot time.`;
}

const refundText = (number: Booking['display_id']) =>
  `Your booking has been cancelled. Your refund against Booking${ifKnown` #${number}`} has  been initiated from our end. It takes 4-5 working days for processing.`;

/** Gives a booking back, as long as there is time. */
export function useCancellation(onCancelled: () => void) {
  const buildClient = useVaccinationClient();
  const { showVelAlert } = useUIElements();
  // An unsure outcome gets its own text, because the booking may be cancelled although no answer
  // arrived.
  const { isBusy, run } = useSaving((failure) => {
    const isOpen = failureOf(failure).outcome === 'unsure';
    const description = isOpen ? unsure.vaccinationCancelled : vaccineBooking.error_cancel_message;
    showVelAlert({ title: vaccineBooking.error_title, description });
  });

  async function cancel(booking: Booking) {
    const { id, display_id: number } = booking;
    const client = await buildClient();
    await settle({
      async send() {
        const isCancelled = await cancelVaccination(client, id, number ?? 0);
        // A falsy answer is thrown, so that it does not pass for a cancellation.
        if (!isCancelled) throw noResult(isCancelled);
        return true;
      },
      ask: () => getVaccinationBooking(client, id),
      // The || turns false into undefined: a booking that is not cancelled counts as no result,
      // not as a result of false.
      resultIn: (held) => held?.status === 'CANCELLED' || undefined,
      isEnding: true,
    });
    onCancelled();
    vaccinationCancelled(booking);
    // The booking passed in still has its status from before the cancellation, so this asks
    // whether it had been confirmed.
    if (isPaidInApp(booking) && standingOf(booking.status) === 'confirmed')
      showVelAlert({ title: 'Hi ,', description: refundText(number) });
  }

  return {
    isCancelling: isBusy,
    /** Without a booking there is nothing to cancel any more. */
    askToCancel(booking: Booking | undefined) {
      // A booking without slot details has no start. dayjs reads undefined as now, so about 0
      // hours remain, which is less than the default 12, and it is refused. With 12 hours, a slot
      // 11.5 hours ahead is late and one 12.5 hours ahead is not.
      if (!booking || isLate(booking.resource_session_details ?? {}))
        return showVelAlert({ title: 'Oops! ', description: refusal(booking), unDismissable: true });
      const confirm = () => void run('VaccineBookingConfirmationScreen_cancel', () => cancel(booking));
      return showVelAlert({
        title: 'Hi, ',
        description: 'Are you sure you want to cancel your booking?',
        untilAnswered: true,
        CTAs: [
          { text: 'Yes', type: 'white-button', onPress: confirm },
          { text: 'No', type: 'orange-button' },
        ],
      });
    },
  };
}
