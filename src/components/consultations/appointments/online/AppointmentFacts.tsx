/*
 * Draws the head of an appointment's page from the appointment, a time that is already formatted
 * and, where it has loaded, the summary. The summary serves only to find a refund line, which then
 * gets a block of its own above the doctor's name. Pressing the name is handed to the caller, so
 * nothing here navigates or keeps state.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Initiated } from '@/components/ui/icons/Initiated';
import { Processed } from '@/components/ui/icons/Processed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { nameOf } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { isCalledOff } from '../changes/model';
import {
  isRefundUnderway,
  linesOf,
  refundIn,
  type OnlineAppointment,
  type PaymentLine,
  type Summary,
} from './model';

type AppointmentFactsProps = {
  appointment: OnlineAppointment;
  time: string;
  /**
   * May be missing, for instance when it couldn't be loaded; the refund block then has no line to
   * show and the rest is drawn as usual.
   */
  summary?: Summary;
  nameLabel?: string;
  /**
   * Applied after the built-in style of the name, so whatever it sets wins.
   */
  doctorStyle?: StyleProp<TextStyle>;
  onPressDoctor: () => void;
};

/** Which appointment it is: with whom, when and for whom. */
export function AppointmentFacts({ appointment, time, summary, ...props }: AppointmentFactsProps) {
  // The default label steps in only for undefined; an empty string passed by the caller stays
  // empty.
  const { nameLabel = common.patientName, doctorStyle, onPressDoctor } = props;
  const { displayId, status, doctorInfo } = appointment;
  const refund = refundIn(linesOf(summary));
  // A missing doctor and an empty name both leave the link out. The double negation where it is
  // used matters: a bare empty string inside a View is text outside a Text, which React Native
  // doesn't accept.
  const doctor = doctorInfo?.displayName;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text {...generateTestID('appointmentId')} style={styles.tag}>
          {ifKnown`Appointment ID ${displayId}`}
        </Text>
        {isCalledOff(appointment) && (
          <Text {...generateTestID('appointmentStatus')} style={styles.cancelled}>{`⬤ ${status}`}</Text>
        )}
      </View>
      {refund && <Refund line={refund} />}
      {!!doctor && (
        <Touchable
          {...generateTestID('button-doctor')}
          accessibilityLabel={doctor}
          role="link"
          onPress={onPressDoctor}
        >
          <Text style={[styles.doctor, doctorStyle]}>{doctor}</Text>
        </Touchable>
      )}
      <Text {...generateTestID('appointmentTime')} style={styles.time}>
        {time}
      </Text>
      <Text style={styles.label}>
        {nameLabel}
        <Text {...generateTestID('patientName')} style={styles.patient}>
          {appointment.patientName || nameOf(appointment.patientInfo) || ''}
        </Text>
      </Text>
    </View>
  );
}

/**
 * One flag picks both the icon and the colour, so the two can't disagree: a refund still underway
 * gets Initiated in the failure colour, any other gets Processed in green. The line's key serves
 * as title and its value as the text below.
 */
function Refund({ line }: { line: PaymentLine }) {
  const isUnderway = isRefundUnderway(line);
  const color = isUnderway ? colors.FAILURE_TEXT : colors.APP_GREEN;
  return (
    <View style={styles.refund}>
      {isUnderway ? <Initiated /> : <Processed />}
      <View style={styles.fill}>
        <Text style={[styles.refundTitle, { color }]}>{line.key}</Text>
        <Text style={[styles.refundText, { color }]}>{line.value}</Text>
      </View>
    </View>
  );
}

/**
 * The row wraps, so a long status drops below the ID on a narrow screen. The tag hides its
 * overflow to clip the background to the rounded corners, and `fill` keeps the refund text within
 * the width that the icon leaves.
 */
const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 20, paddingTop: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  fill: { flex: 1 },
  tag: {
    ...fonts.IBMPlexSansMedium(12),
    borderRadius: 5,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 5,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.AQUA_BLUE,
  },
  cancelled: { ...fonts.IBMPlexSansSemiBold(12), color: colors.FAILURE_TEXT },
  refund: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  refundTitle: fonts.IBMPlexSansSemiBold(14),
  refundText: fonts.IBMPlexSansMedium(13),
  doctor: {
    ...fonts.IBMPlexSansSemiBold(18),
    lineHeight: 24,
    marginTop: 4,
    color: colors.SKY_BLUE,
  },
  time: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  label: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  patient: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
});
