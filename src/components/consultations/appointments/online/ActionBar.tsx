import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { colors, viewStyles } from '@/components/ui/theme';
import { isAwaitingMove, isCalledOff } from '../changes/model';
import type { OnlineAppointment } from './model';

type Step = { title: string; onPress: () => void };

type ActionBarProps = {
  actions: {
    appointment: OnlineAppointment;
    mayMove: boolean;
    pressReschedule: () => void;
    openDoctor: () => void;
  };
  /** The way into the consult room, where the appointment has one. */
  room?: Step;
  /** The button once the consultation is over. */
  afterwards?: Step;
};

/** The buttons at the bottom of the page of an appointment, for its next step. One that stands alone is the main one. */
export function ActionBar({ actions, room, afterwards }: ActionBarProps) {
  const { appointment, mayMove } = actions;
  const { status } = appointment;
  const isOver = status === 'COMPLETED';
  const later = isOver ? afterwards : room;
  const next = isCalledOff(appointment) || isAwaitingMove(appointment) ? undefined : later;
  return (
    <View style={styles.bar}>
      {isCalledOff(appointment) || (isOver && afterwards) ? (
        <Button title="BOOK AGAIN" isOutlined={!!next} onPress={actions.openDoctor} style={styles.button} />
      ) : (
        <Button
          title="RESCHEDULE"
          isOutlined={!!next}
          // Pressed after a visit it says that it is too late.
          disabled={!isOver && (!mayMove || status === 'IN_PROGRESS')}
          onPress={actions.pressReschedule}
          style={styles.button}
        />
      )}
      {next && <Button title={next.title} onPress={next.onPress} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...viewStyles.shadowStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.WHITE,
  },
  button: { flex: 1, width: 'auto', minWidth: 110 },
});
