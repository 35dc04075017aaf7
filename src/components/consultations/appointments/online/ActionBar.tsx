import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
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

/** The buttons at the bottom of the page of an appointment, for its next step. */
export function ActionBar({ actions, room, afterwards }: ActionBarProps) {
  const { appointment } = actions;
  const later = appointment.status === 'COMPLETED' ? afterwards : room;
  const next = isCalledOff(appointment) || isAwaitingMove(appointment) ? undefined : later;
  return (
    <View style={styles.bar}>
      <OtherTime actions={actions} isOver={appointment.status === 'COMPLETED' && Boolean(afterwards)} />
      {next && <Button title={next.title} onPress={next.onPress} style={styles.next} />}
    </View>
  );
}

function OtherTime({ actions, isOver }: Pick<ActionBarProps, 'actions'> & { isOver: boolean }) {
  const { appointment, mayMove, openDoctor, pressReschedule } = actions;
  const { status } = appointment;
  if (isCalledOff(appointment))
    return <Button title="BOOK AGAIN" onPress={openDoctor} style={styles.button} />;
  if (isOver) return <Outlined title="BOOK AGAIN" onPress={openDoctor} />;
  return (
    <Outlined
      title="RESCHEDULE"
      // Pressed after a visit it says that it is too late.
      disabled={status !== 'COMPLETED' && (!mayMove || status === 'IN_PROGRESS')}
      onPress={pressReschedule}
      titleTextStyle={!mayMove && viewStyles.disabled}
    />
  );
}

/** Keeps its looks while it is disabled. */
const Outlined = ({ titleTextStyle, ...button }: ButtonProps) => (
  <Button
    {...button}
    style={[styles.button, styles.outlined]}
    disabledStyle={styles.outlined}
    titleTextStyle={[styles.outlinedTitle, titleTextStyle]}
  />
);

const button: ViewStyle = { flex: 1, width: 'auto', minWidth: 110, maxWidth: 240 };

const styles = StyleSheet.create({
  bar: {
    ...viewStyles.shadowStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.WHITE,
  },
  button,
  // "VIEW PRESCRIPTION" stays on one line on narrow phones.
  next: { ...button, minWidth: 152 },
  outlined: { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE },
  outlinedTitle: { color: colors.APP_YELLOW },
});
