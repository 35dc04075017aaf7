/*
 * Carries out presses on an appointment card: it records them for analytics, remembers the
 * position of the card in the list and opens the matching screen. The hook offers one function for
 * the card as a whole and one for its buttons, which looks up the handler by the button's way.
 * Most handlers end in the shared helper that stores the index before it navigates. Without doctor
 * details some screens stay closed, though the press is still recorded.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation, Open, ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { CleverTapEventName as events } from '@/helpers/analytics/names';
import { getApptDetailRoute } from '@/helpers/navigation';
import { CommonLogEvent } from '@/platform/logging';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { isOnline, isVisit } from '../changes/model';
import type { AppointmentRecord } from '../record';
import {
  postBookAgainEvent,
  postCardEvent,
  postPastDetailsEvent,
  postPrescriptionEvent,
  postRoomEvent,
} from './events';
import { isPast } from './facts';
import type { CardButton, Way } from './model';

const log = (text: string) => void CommonLogEvent(AppRoutes.Consult, text);

/** What a press on the card at `index` of the list does. */
export function useCardActions(appointment: AppointmentRecord, index: number) {
  const navigation = useNavigation<Navigation>();
  const { setSelectedAppointmentIndex } = useConsultData();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  // The events receive the patient together with the family.
  const reader = { patient, family };
  const { doctorInfo: doctor, appointmentType: type, status } = appointment;

  /** Opens a screen, and has the list show this card again when the user comes back. */
  const open: Open = (name, ...given) => {
    setSelectedAppointmentIndex(index);
    navigation.navigate(name, ...given);
  };
  const openData = (route: ScreenName, from: string) => open(route, { data: appointment, from });
  // The second argument tells analytics which kind of appointment led to the doctor's page:
  // 'Active', 'Past' or 'Cancelled'.
  const openDoctor = (doctorId: string, appointmentCTA: string) =>
    open(AppRoutes.DoctorDetails, {
      doctorId,
      cleverTapAppointmentAttributes: { source: 'Appointment CTA', appointmentCTA },
    });

  /** There is no room without a doctor. */
  const openRoom = (more?: { disableChat: boolean }) =>
    doctor && open(AppRoutes.ChatRoom, { data: appointment, callType: '', ...more });

  const openVisit = () => openData(AppRoutes.AppointmentDetailsPhysical, 'Consult');
  const openProfile = (appointmentCTA: string) => {
    log('Prepare for Consult clicked');
    openDoctor(appointment.doctorId ?? '', appointmentCTA);
  };

  // The Record type demands a handler for each way, so a new way in the model does not compile
  // until it is handled here. Handlers that have no use for the title leave the parameter out.
  const ways: Record<Way, (title: string) => void> = {
    otherSlot() {
      log('Consult RESCHEDULE clicked');
      // Set here as well because without a doctor nothing is opened, and the helper that would
      // store the index does not run.
      setSelectedAppointmentIndex(index);
      if (doctor)
        openData(isOnline(appointment) ? getApptDetailRoute() : AppRoutes.AppointmentDetails, 'notification');
    },
    room(title) {
      const event = appointment.isConsultStarted
        ? events.CONTINUE_CONSULT_CLICKED
        : events.CONSULT_MEDICAL_DETAILS_FILLED;
      postCardEvent(event, appointment, reader);
      log('Prepare for Consult clicked');
      // The press has been posted and logged by now, so it counts even where there is no room to
      // open.
      if (!doctor) return;
      log('Chat Room Move clicked');
      // The title tells the stages apart: the model gives this one when the senior consultation
      // has not begun but the consultation has started or the questions are complete. The button
      // must therefore take its text from the same string.
      if (title === common.continueConsult) postRoomEvent(appointment, reader);
      openRoom();
    },
    chat() {
      postCardEvent(events.CHAT_WITH_DOCTOR, appointment, reader);
      log('Prepare for Consult clicked');
      openRoom({ disableChat: false });
    },
    prescription() {
      // Not awaited, so the screen opens without waiting for the event.
      void postPrescriptionEvent(appointment);
      open(AppRoutes.ConsultDetails, {
        CaseSheet: appointment.id,
        DoctorInfo: doctor,
        appointmentType: type,
        DisplayId: appointment.displayId,
      });
    },
    visit: openVisit,
    pastDetails() {
      postPastDetailsEvent(appointment, reader);
      // A visit has a page of its own, and an online consultation reopens its room with the chat
      // disabled. Any other type falls back to the doctor's profile.
      if (isVisit(appointment)) openVisit();
      else if (isOnline(appointment)) openRoom({ disableChat: true });
      else openProfile('Past');
    },
    doctor: () => openProfile('Active'),
    bookAgain(title) {
      // The id on the appointment comes first, and the one in the doctor's details stands in when
      // it is null or undefined.
      const doctorId = appointment.doctorId ?? doctor?.id ?? '';
      // A completed consultation can offer a follow-up before it is past, when it is neither
      // online nor a visit. That press opens the doctor without the event for booking again.
      if (!isPast(appointment)) return openDoctor(doctorId, 'Active');
      postBookAgainEvent(title, appointment, reader);
      return openDoctor(doctorId, status === 'CANCELLED' ? 'Cancelled' : 'Past');
    },
  };

  // Event, log and index come before the checks, so they also happen when the card opens nothing.
  function openAppointmentFromCard() {
    postCardEvent(events.APPOINTMENT_CONSULT_CARD_CLICKED, appointment, reader);
    log(`Consult ${type ?? ''} clicked`);
    setSelectedAppointmentIndex(index);
    if (!doctor || !opensDetails(appointment)) return;
    if (isOnline(appointment)) openData(getApptDetailRoute(), 'Consult');
    else if (isVisit(appointment)) openVisit();
    else openData(AppRoutes.AppointmentDetails, 'Consult');
  }

  return { openAppointmentFromCard, press: ({ way, title }: CardButton) => ways[way](title) };
}

/**
 * A past appointment opens only if it was completed, or if it was cancelled and the configuration
 * shows the new details page.
 */
const opensDetails = (appointment: AppointmentRecord) =>
  !isPast(appointment) ||
  appointment.status === 'COMPLETED' ||
  (appointment.status === 'CANCELLED' && AppConfig.Configuration.SHOW_NEW_APPOINTMENT_DETAIL);
