/*
 * Explains in one or two bubbles why an appointment has to be moved. The apology is fixed; a
 * record with the code anotherTime adds a second bubble, whose content depends on whether the
 * room's appointment still awaits the move. The component for that bubble reads the open room, so
 * it must be rendered within the room's context.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { getDate } from '@/helpers/dates';
import { isAwaitingMove } from '../../appointments/changes/model';
import { useOpenRoom } from '../core/context';
import { codes, type ChatMessage } from '../protocol';
import { Bubble, Words } from './Bubble';

/**
 * The full stop is added here, so the sentences that use it must not add their own.
 */
const timeText = (time?: string) => `${getDate(time)}.`;

/** Why the patient has to move an appointment that the doctor cannot keep. */
export const MoveNotice = ({ record, doctor }: { record: ChatMessage; doctor: string }) => (
  <View style={styles.column}>
    <Bubble>
      <Words>
        We&apos;re sorry that doctor is not available and you have to reschedule this appointment, however you
        can reschedule it for free.
      </Words>
    </Bubble>
    {record.message === codes.anotherTime && <OtherTime record={record} doctor={doctor} />}
  </View>
);

/** The other time that the doctor offers, with buttons as long as the patient has not answered. */
function OtherTime({ record, doctor }: { record: ChatMessage; doctor: string }) {
  const { room, moves } = useOpenRoom();
  const { appointment } = room;
  const begin = `Unfortunately ${doctor} had to reschedule your appointment.`;
  // Once the move is settled, the valid time is the appointment's own, not the one in the record,
  // which may differ if another time was chosen.
  if (!isAwaitingMove(appointment))
    return (
      <Bubble>
        <Words>{`${begin} Your new appointment time is ${timeText(appointment.appointmentDateTime)}`}</Words>
      </Bubble>
    );
  // While the move is open, the time comes from the record's transferInfo, because the appointment
  // does not hold the offered time yet.
  return (
    <Bubble style={styles.offer}>
      <Words>
        {`${begin} The doctor offers you ${timeText(record.transferInfo?.transferDateTime)} It is booked once you accept it, or choose another time.`}
      </Words>
      <Button title="RESCHEDULE" onPress={moves.reschedule.start} />
    </Bubble>
  );
}

const styles = StyleSheet.create({
  column: { width: 282, maxWidth: '100%', gap: 8, marginTop: 8 },
  offer: { gap: 12 },
});
