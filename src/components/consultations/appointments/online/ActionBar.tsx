import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { colors, viewStyles } from '@/components/ui/theme';
import { isAwaitingMove } from '../changes/model';
import type { OnlineDetails } from './useOnlineDetails';

/** What comes next for the appointment. */
export function ActionBar({ details }: { details: OnlineDetails }) {
  const { appointment, mayMove } = details;
  const { status, doctorInfo } = appointment;
  const isAwaiting = isAwaitingMove(appointment);
  if (status === 'CANCELLED')
    return (
      <View style={styles.bar}>
        <Button title="BOOK AGAIN" onPress={details.openDoctor} style={styles.button} />
      </View>
    );
  if (status === 'COMPLETED')
    return (
      <View style={styles.bar}>
        <Outlined title="BOOK AGAIN" onPress={details.openDoctor} />
        {!isAwaiting && (
          <Button title="VIEW PRESCRIPTION" onPress={details.openPrescription} style={styles.button} />
        )}
      </View>
    );
  return (
    <View style={styles.bar}>
      <Outlined
        title="RESCHEDULE"
        disabled={!mayMove || status === 'IN_PROGRESS'}
        onPress={details.pressReschedule}
        titleTextStyle={!mayMove && viewStyles.disabled}
      />
      {!isAwaiting && doctorInfo && (
        <Button title="PROCEED" onPress={details.enterRoom} style={styles.button} />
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
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.WHITE,
  },
  button: { flex: 1, width: 'auto', maxWidth: 240 },
  outlined: { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE },
  outlinedTitle: { color: colors.APP_YELLOW },
});
