/*
 * Provides the actions behind the cards at the end of the chat. Starting the assessment only opens
 * the questions; their answers come back through onChatBotClosed and go to the doctor's side as a
 * message on the room's channel. Booking again leaves the room for the doctor's page.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { Room } from '../core/types';
import { assessmentSet, bookAppointmentSet } from '../events/attributes';
import { codes } from '../protocol';

/**
 * Milliseconds between closing the questions and publishing the answers.
 */
const PAUSE = 1_000;

/** What the chat invites the patient to at its end. */
export function useInvitation(room: Room) {
  const { appointment, channel, send } = room;
  const navigation = useNavigation<Navigation>();
  const membership = useSelector(orvanaMembershipSelector);

  return {
    startAssessment() {
      postCleverTapEvent(CleverTapEventName.VITAL_QUESTION_ASSESSMENT_STARTED, assessmentSet(room));
      send({ type: 'changed', to: { popup: 'questions' } });
    },
    /** The page with the questions has closed, with what was answered there. */
    onChatBotClosed(answers: unknown) {
      // Comes before the check of the answers, so closing without any also ends the pending
      // questions and the card is not kept waiting.
      send({ type: 'changed', to: { areQuestionsPending: false, popup: undefined } });
      // Anything but a filled list sends no message.
      if (!Array.isArray(answers) || !answers.length) return;
      const summary = {
        message: JSON.stringify(answers),
        automatedText: codes.assessment,
        id: appointment.patientId,
        isVisible: true,
        cardType: 'patient',
      } as const;
      // A failure is caught here, as nobody awaits this promise and it would surface as an
      // unhandled rejection.
      setTimeout(() => void channel.publish(summary).catch(() => {}), PAUSE);
    },
    bookAgain() {
      postCleverTapEvent(
        CleverTapEventName.CONSULT_BOOK_APPOINTMENT_CONSULT_CLICKED,
        bookAppointmentSet(room, membership),
      );
      navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId: appointment.doctorInfo.id,
        cleverTapAppointmentAttributes: {
          source: 'Appointment CTA',
          appointmentCTA: 'Inside consult room',
        },
      });
    },
  };
}

export type Invitation = ReturnType<typeof useInvitation>;
