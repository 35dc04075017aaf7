/*
 * Answers messages about cancelled appointments and failed appointment payments with alerts. Both
 * cancellation handlers take their second button from `checkStatus`, which leads to the payments
 * page, while a failed payment goes through `tellFailedPayment`.
 */
import { AppRoutes } from '@/common/routes';
import { takeToHomePage } from '@/helpers/navigation';
import { dataSavedUserID } from '@/helpers/profiles';
import { ask, BLANK, dismiss } from './ask';
import { isAtItsDetails } from './consultations';
import { tellFailedPayment } from './tellFailedPayment';
import type { PushData, PushHandlers, PushHost } from './types';

const plansWithoutRefund = ['DOCTOR_PACKAGE', 'ONE_TAP'];

async function checkStatus({ appointmentId }: PushData, host: PushHost) {
  // A failed read becomes null, so the alert still appears and its button passes on `patientId:
  // null`.
  const patientId = await dataSavedUserID('selectedProfileId').catch(() => null);
  return {
    text: 'CHECK STATUS',
    next: () => host.open(AppRoutes.MyPaymentsScreen, { patientId, fromNotification: true, appointmentId }),
  };
}

/** By the type of the message. */
export const payments: PushHandlers = {
  async Patient_Cancel_Appointment(data, host) {
    if (plansWithoutRefund.includes(data.plansPurchasedWith ?? '')) return;
    const alert = { title: BLANK, description: data.content, unDismissable: true, untilAnswered: true };
    // A "PHYSICAL" appointment gets the alert without the status button. Any other value, or none,
    // gets both buttons.
    if (data.appointmentType === 'PHYSICAL') host.showVelAlert(alert);
    else ask(host, alert, dismiss, await checkStatus(data, host));
  },

  async Appointment_Canceled_Refund(data, host) {
    const leaveAppointment = () => {
      // Checked when the button is pressed, not when the message comes, since the user may have
      // moved to another page meanwhile.
      if (isAtItsDetails(data, host)) takeToHomePage();
    };
    const alert = { description: data.content };
    ask(host, alert, { ...dismiss, next: leaveAppointment }, await checkStatus(data, host));
  },

  Appointment_Payment_Pending_Failure(data, host) {
    const { appointmentId, doctorId } = data;
    tellFailedPayment(data, host, appointmentId, {
      text: 'BOOK AGAIN',
      next: () => host.open(AppRoutes.DoctorDetails, { doctorId }),
    });
  },
};
