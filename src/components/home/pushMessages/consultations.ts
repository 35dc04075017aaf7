/*
 * Maps the types of push messages about consultations to what they do. Several handlers raise an
 * alert through `ask` with buttons that open the appointment, while others open it at once or only
 * inform. Where the user already is matters too: the route in front is compared with the message's
 * appointment, and some messages are then dropped or offer another button. The functions above the
 * table supply these checks and the buttons that its entries share.
 */
import { AppRoutes } from '@/common/routes';
import type { RoomEntry } from '@/components/consultations/room/core/types';
import { getApptDetailRoute, takeToHomePage } from '@/helpers/navigation';
import { doctorTitled, ifKnown } from '@/helpers/text';
import { ask, BLANK, dismiss } from './ask';
import { openAppointmentFromPush } from './openAppointmentFromPush';
import type { PushData, PushHandler, PushHandlers, PushHost } from './types';

/** Whether the user has one of these pages open for the appointment that a message is about. */
function isAtIts(routes: readonly string[], { appointmentId }: PushData, host: PushHost) {
  // Without a route in front the name is empty and matches no page. The page alone is not enough:
  // the room of another appointment does not count as this one's.
  const { name = '', params } = host.frontRoute() ?? {};
  return routes.includes(name) && (params as Partial<RoomEntry> | undefined)?.data?.id === appointmentId;
}
const isInItsRoom = (data: PushData, host: PushHost) => isAtIts([AppRoutes.ChatRoom], data, host);
/**
 * Two route names are tried, the fixed one and the one `getApptDetailRoute` gives, since the
 * details may be open under either.
 */
export const isAtItsDetails = (data: PushData, host: PushHost) =>
  isAtIts([AppRoutes.AppointmentDetails, getApptDetailRoute()], data, host);

/** Ignores messages about the appointment whose consult room the user is in: the room shows the news itself. */
const unlessInItsRoom =
  (handle: PushHandler): PushHandler =>
  (data, host, isInFront) =>
    isInItsRoom(data, host) ? undefined : handle(data, host, isInFront);

const enterConsultRoom: PushHandler = (data, host) => {
  // Only the messages of junior doctors name a type.
  if (!data.doctorType) host.setDoctorJoinedChat(data.appointmentId ?? false);
  // Comes after the flag is set, so a user who is already in the room still has the doctor marked
  // as joined, but is led nowhere.
  return isInItsRoom(data, host) ? undefined : openAppointmentFromPush(data, host);
};

const remind: PushHandler = (data, host) =>
  ask(host, { description: data.content }, dismiss, {
    text: 'CONSULT ROOM',
    next: () => void openAppointmentFromPush(data, host),
  });

/** A button that opens the appointment to cancel it, which brings the refund. */
const claimRefund = (data: PushData, host: PushHost, onFailure?: () => void) => ({
  text: 'CLAIM REFUND',
  async next() {
    // A falsy answer means the appointment was not opened. `onFailure` then runs if the caller
    // gave one.
    if (!(await openAppointmentFromPush(data, host, 'cancel'))) onFailure?.();
  },
  staysOpen: true,
});
const reschedule = (data: PushData, host: PushHost, onFailure?: () => void) => ({
  text: 'RESCHEDULE',
  async next() {
    // Without 'cancel' the appointment opens for a new time instead of a cancellation.
    if (!(await openAppointmentFromPush(data, host))) onFailure?.();
  },
  staysOpen: true,
});

/** Tells that the doctor did not come, in an alert that must be answered: no later message may replace it. */
function tellOfAbsence(data: PushData, host: PushHost) {
  // Given to both buttons as `onFailure`. This alert closes by itself when answered, so if the
  // appointment then fails to open, for example without a network, the same notice is raised again
  // and the user does not lose it.
  const tellAgain = () => tellOfAbsence(data, host);
  ask(
    host,
    {
      title: `Hi${ifKnown` ${data.patientName}`},`,
      description: `Unfortunately ${data.doctorName || 'your doctor'} will not be able to make it for your appointment due to an emergency`,
      unDismissable: true,
      untilAnswered: true,
    },
    claimRefund(data, host, tellAgain),
    reschedule(data, host, tellAgain),
  );
}

/** By the type of the message. */
export const consultations: PushHandlers = {
  chat_room: enterConsultRoom,
  call_started: enterConsultRoom,

  patient_chat_message(data, host, isInFront) {
    // Whoever tapped the notification has already chosen to read the message, so only a user with
    // the app in front is asked.
    if (!isInFront) return openAppointmentFromPush(data, host);
    return ask(
      host,
      {
        title: `Hi${ifKnown` ${host.patient?.firstName}`},`,
        description: `You have 1 new message from ${data.doctorName || 'doctor'}`,
      },
      dismiss,
      { text: 'VIEW DETAILS', next: () => void openAppointmentFromPush(data, host) },
    );
  },

  Reminder_Appointment_15: remind,
  Reminder_Appointment_Casesheet_15: remind,

  PRESCRIPTION_READY: (data, host) =>
    ask(host, { description: data.content }, dismiss, {
      text: 'VIEW NOW',
      // The alert is hidden before this runs, because `dismiss` and this choice both leave
      // `staysOpen` unset.
      next: () => void openAppointmentFromPush(data, host),
    }),

  Reschedule_Appointment(data, host) {
    // The check includes the appointment's ID, so the details of a different appointment do not
    // hold the notice back.
    if (!isAtItsDetails(data, host)) tellOfAbsence(data, host);
  },

  doctor_Noshow_Reschedule_Appointment: unlessInItsRoom((data, host) =>
    ask(host, { description: data.content }, claimRefund(data, host), reschedule(data, host)),
  ),

  // Not wrapped in `unlessInItsRoom`: in the consult room the alert still appears, but its quiet
  // button leads home instead of to the refund.
  Patient_Noshow_Reschedule_Appointment: (data, host) =>
    ask(
      host,
      { description: data.content },
      isInItsRoom(data, host) ? { text: 'GO BACK', next: takeToHomePage } : claimRefund(data, host),
      reschedule(data, host),
    ),

  Appointment_Canceled: unlessInItsRoom(({ patientName, doctorName, doctorType }, host) =>
    host.showVelAlert({
      title: `Hi${ifKnown` ${patientName}`} :)`,
      description: `We are really sorry. ${doctorTitled(doctorName ?? '')}${doctorType === 'JUNIOR' ? '`s team doctor' : ''} will not be able to make it for this appointment. Any payment that you have made for this consultation would be refunded in 2-4 working days. We request you to please book appointment with any of our other Velora certified Doctor`,
      unDismissable: true,
      untilAnswered: true,
    }),
  ),

  Registration_Success({ content }, host) {
    // Held back while a web view is in front. If the front route is unknown, the alert is shown.
    if (host.frontRoute()?.name !== AppRoutes.CommonWebView)
      host.showVelAlert({ title: BLANK, description: content });
  },
};
