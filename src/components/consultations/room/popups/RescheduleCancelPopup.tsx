/*
 * Shows a menu with two entries, to reschedule and to cancel, in an overlay at the top right. Two
 * flags from the caller say whether the appointment is too close to its start; either one disables
 * both entries and adds a note with the reason. The menu does not check the clock itself, so the
 * flags must be up to date when it renders. A press runs the caller's handler, while `closeModal`
 * goes to the overlay alone.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { GRACE, LAST_CALL } from '@/config/tables/appointmentLimits';
import { calendarRead, showDate } from '@/helpers/dates';
import { statusBarHeight } from '@/helpers/deviceFacts';
import { generateTestID } from '@/helpers/testId';

type RescheduleCancelPopupProps = {
  appointmentDateTime: string;
  /** The appointment begins within a quarter of an hour. */
  isAppointmentStartsInFifteenMin: boolean;
  /** The appointment should have begun less than ten minutes ago. */
  isAppointmentExceedsTenMin: boolean;
  onPressRescheduleAppointment: () => void;
  onPressCancelAppointment: () => void;
  closeModal: () => void;
};

/** The menu to move or cancel an appointment, neither of which is possible around its start. */
export function RescheduleCancelPopup(props: RescheduleCancelPopupProps) {
  const { appointmentDateTime, isAppointmentStartsInFifteenMin, isAppointmentExceedsTenMin } = props;
  const isDisabled = isAppointmentStartsInFifteenMin || isAppointmentExceedsTenMin;
  // The end of the grace period, counted from the planned start: for an appointment at 16:30 and a
  // `GRACE` of 10 this reads 4:40 pm.
  const end = showDate(calendarRead(appointmentDateTime).add(GRACE, 'minute'), 'h:mm a');
  // If both flags are set, the note about the coming start wins. Without either flag the second
  // text is still built, but the card leaves it out.
  const note = isAppointmentStartsInFifteenMin
    ? `Appointment starts in less than ${LAST_CALL} minutes`
    : `Please wait till ${end} for doctor to start consult.`;
  // Takes the larger of the two heights, so the card stays below the status bar even where one of
  // them is reported as 0.
  const top = Math.max(useWindowEdges().top, statusBarHeight());
  return (
    <Overlay
      name="Manage the appointment"
      onClose={props.closeModal}
      style={[styles.layer, { paddingTop: top + 15 }]}
    >
      <View role="menu" style={styles.card}>
        <Entry
          title="Reschedule Appointment"
          isDisabled={isDisabled}
          onPress={props.onPressRescheduleAppointment}
        />
        <Entry title="Cancel Appointment" isDisabled={isDisabled} onPress={props.onPressCancelAppointment} />
        {isDisabled && <Text style={styles.note}>{note}</Text>}
      </View>
    </Overlay>
  );
}

type EntryProps = { title: string; isDisabled: boolean; onPress: () => void };

/**
 * The title also makes up the test id, so rewording an entry changes the id by which tests find
 * it.
 */
const Entry = ({ title, isDisabled, onPress }: EntryProps) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={title}
    role="menuitem"
    disabled={isDisabled}
    onPress={onPress}
    style={styles.entry}
  >
    <Text style={[styles.title, isDisabled && styles.disabled]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  layer: {
    alignItems: 'flex-end',
    justifyContent: 'flex-start',
    backgroundColor: colors.CLEAR,
  },
  card: { ...viewStyles.cardViewStyle, width: 210, paddingHorizontal: 16, paddingVertical: 6 },
  entry: { justifyContent: 'center', minHeight: 44 },
  title: { ...fonts.IBMPlexSansSemiBold(15), color: colors.APP_YELLOW },
  disabled: { color: colors.DISABLED_TEXT_COLOR },
  note: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, marginBottom: 8, color: colors.APP_RED },
});
