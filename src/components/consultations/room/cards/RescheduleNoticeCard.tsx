/*
 * Shows two bubbles, a fixed apology and a sentence naming the doctor, and adds the new time once
 * it is settled. It takes the doctor's name from the caller but the appointment from the open
 * room, so the text changes when that appointment does.
 */
import { StyleSheet, View } from 'react-native';
import { getDate } from '@/helpers/dates';
import { isAwaitingMove } from '../../appointments/changes/model';
import { useOpenRoom } from '../core/context';
import { codes, type ChatMessage } from '../protocol';
import { Bubble, Words } from './Bubble';

/** Why the patient has to move an appointment that the doctor cannot keep. */
export function RescheduleNoticeCard({ record, doctor }: { record: ChatMessage; doctor: string }) {
  const { appointment } = useOpenRoom().room;
  // The appointment has its old time until the patient accepts another.
  const isMoved = record.message === codes.anotherTime && !isAwaitingMove(appointment);
  // The time is read from the appointment, not from the record, and begins with a space because it
  // is joined straight onto the sentence before it. When nothing has been moved, the empty string
  // leaves that sentence alone.
  const time = isMoved ? ` Your new appointment time is ${getDate(appointment.appointmentDateTime)}.` : '';
  return (
    <View style={styles.column}>
      <Bubble>
        <Words>
          We&apos;re sorry that doctor is not available and you have to reschedule this appointment, however
          you can reschedule it for free.
        </Words>
      </Bubble>
      <Bubble style={styles.explanation}>
        <Words>{`Unfortunately ${doctor} had to reschedule your appointment.${time}`}</Words>
      </Bubble>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 244, maxWidth: '100%', gap: 8, marginTop: 8 },
  explanation: { minHeight: 150 },
});
