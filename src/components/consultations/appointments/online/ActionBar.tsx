import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { colors, viewStyles } from '@/components/ui/theme';
import { isAwaitingMove, isCalledOff } from '../changes/model';
import type { DetailActions } from './useDetailActions';

type ActionBarProps = {
  actions: DetailActions;
  /** The button once the consultation is over. */
  afterwards: { title: string; onPress: () => void };
};

/** The button at the bottom of the page, for the next step of the appointment. */
export function ActionBar({ actions, afterwards }: ActionBarProps) {
  const { appointment, mayMove } = actions;
  const { status, doctorInfo } = appointment;
  const isAwaiting = isAwaitingMove(appointment);
  if (isCalledOff(appointment))
    return (
      <View style={styles.bar}>
        <Button title="BOOK AGAIN" onPress={actions.openDoctor} style={styles.button} />
      </View>
    );
  if (status === 'COMPLETED')
    return (
      <View style={styles.bar}>
        <Outlined title="BOOK AGAIN" onPress={actions.openDoctor} />
        {!isAwaiting && (
          <Button title={afterwards.title} onPress={afterwards.onPress} style={styles.button} />
        )}
      </View>
    );
  return (
    <View style={styles.bar}>
      <Outlined
        title="RESCHEDULE"
        disabled={!mayMove || status === 'IN_PROGRESS'}
        onPress={actions.pressReschedule}
        titleTextStyle={!mayMove && viewStyles.disabled}
      />
      {!isAwaiting && doctorInfo && (
        <Button title="PROCEED" onPress={actions.enterRoom} style={styles.button} />
      )}
    </View>
  );
}

const Outlined = ({ titleTextStyle, ...button }: ButtonProps) => (
  <Button
    {...button}
    style={[styles.button, styles.outlined]}
    disabledStyle={styles.outlined}
    titleTextStyle={[styles.outlinedTitle, titleTextStyle]}
  />
);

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
  button: { flex: 1, width: 'auto', minWidth: 110, maxWidth: 240 },
  outlined: { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE },
  outlinedTitle: { color: colors.APP_YELLOW },
});
