/*
 * Shows one appointment of the list as a card with a pressable upper part and a row of buttons
 * below. The listed record is first replaced by its latest state, and the minutes to its start are
 * counted. From these two the helpers of model and facts derive the label, the capsule, the place
 * and the buttons, so the card itself decides little. Presses go to useCardActions, which gets the
 * same latest record.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dayText } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { AppointmentRecord } from '../record';
import { useLatest } from '../latestAppointments';
import { useMinutesToStart } from '../useMinutesToStart';
import { CardActions } from './CardActions';
import { CardTop } from './CardTop';
import { isFollowUp, placeOf } from './facts';
import { actionsOf, previousPrescription, startsSoon, getStatusLabel, timeText } from './model';
import { PreviousPrescription } from './PreviousPrescription';
import { useCardActions } from './useCardActions';

type AppointmentCardProps = { appointment: AppointmentRecord; index: number };

/** An appointment in the list, with the texts and buttons for its state. */
export function AppointmentCard({ appointment: listed, index }: AppointmentCardProps) {
  // Everything below has to read this record and not the listed one, or the texts and the buttons
  // could describe different states.
  const appointment = useLatest(listed);
  // The upper part opens the appointment, while press gets the button that was pressed.
  // CardActions stands outside the Touchable, so the two areas remain separate.
  const { openAppointmentFromCard, press } = useCardActions(appointment, index);
  // A single count feeds the capsule, its highlight and the buttons, so they change together as
  // the start comes near.
  const minutes = useMinutesToStart(appointment.appointmentDateTime);
  const { doctorInfo: doctor, patientName } = appointment;
  // A follow-up has its type in the capsule instead of the time; its date moves to the line under
  // the doctor's name, where other appointments show the specialty.
  const isAgain = isFollowUp(appointment);
  return (
    <View style={styles.card}>
      <Touchable {...generateTestID('button-appointment')} onPress={openAppointmentFromCard}>
        <CardTop
          label={getStatusLabel(appointment).toUpperCase()}
          isCancelled={appointment.status === 'CANCELLED'}
          labelColor={colors.APP_YELLOW}
          capsule={isAgain ? (appointment.appointmentType ?? '') : timeText(appointment, minutes)}
          isSoon={startsSoon(appointment, minutes)}
        />
        <Text style={styles.place}>{placeOf(appointment)}</Text>
        <Text {...generateTestID('doctorName')} numberOfLines={1} style={styles.doctor}>
          {doctor?.displayName}
        </Text>
        <Text style={styles.detail}>
          {isAgain ? ifKnown`${dayText(appointment.appointmentDateTime)}` : doctor?.specialty?.name}
        </Text>
        <Separator style={styles.line} />
        <Text style={styles.label}>
          {'Patient Name  '}
          <Text style={styles.patient}>{patientName}</Text>
        </Text>
        <PreviousPrescription medicines={previousPrescription(appointment)} />
      </Touchable>
      <CardActions {...actionsOf(appointment, minutes)} onPress={press} />
    </View>
  );
}

/**
 * The shared card style is spread first, so the smaller bottom padding set here takes effect.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, paddingBottom: 6 },
  place: { ...fonts.IBMPlexSansMedium(12), marginTop: 10, color: colors.TEXT_LIGHT_BLUE },
  doctor: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, marginTop: 2, color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(13), color: colors.SKY_BLUE },
  line: { marginVertical: 12 },
  label: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  patient: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
});
