/*
 * Shows the head of a visit's page: the appointment's number, a mark if it is cancelled, the
 * doctor's name, qualification and experience, the time and the photo. All of it is read from the
 * given record, and no state is kept. The name is the one part that reacts to a press, which goes
 * to the caller through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { appointmentTime } from '../changes/model';
import type { AppointmentRecord } from '../record';

type AboutDoctorProps = { appointment: AppointmentRecord; onPress: () => void };

/** Whom the visit is to, and when. */
export function AboutDoctor({ appointment, onPress }: AboutDoctorProps) {
  const { displayId, status, doctorInfo: doctor, appointmentDateTime } = appointment;
  // Number lets the text "1" and the number 1 both give "YR". "12" gives "YRS", and so does a
  // missing value, since Number(undefined) is NaN and equals nothing.
  const years = Number(doctor?.experience) === 1 ? 'YR' : 'YRS';
  return (
    <View>
      <View style={styles.top}>
        <Text style={styles.id}>{`#${displayId ?? ''}`}</Text>
        {status === 'CANCELLED' && <Text style={styles.cancelled}>CANCELLED</Text>}
      </View>
      <View style={styles.row}>
        <View style={styles.fill}>
          <Touchable
            {...generateTestID('button-doctorname')}
            accessibilityLabel={doctor?.displayName ?? ''}
            role="link"
            onPress={onPress}
          >
            <Text style={styles.doctor}>{doctor?.displayName}</Text>
          </Touchable>
          <Text style={styles.detail}>
            {`${doctor?.qualification ?? ''} | ${doctor?.experience ?? ''} ${years} Exp.`}
          </Text>
          <Text {...generateTestID('appointmentTime')} style={styles.time}>
            {appointmentTime(appointmentDateTime)}
          </Text>
        </View>
        <DoctorPhoto address={doctor?.thumbnailUrl} />
      </View>
    </View>
  );
}

/**
 * The row may wrap: the text column takes the free width but never less than 110, so a photo that
 * does not fit beside 110 plus the gap of 16 moves to the next line instead of squeezing the text.
 * The capitalizing of the name is a matter of display; the accessibility label keeps the name as
 * stored.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 8 },
  id: { ...fonts.IBMPlexSansMedium(13), color: readable.faded },
  cancelled: { ...fonts.IBMPlexSansSemiBold(13), color: colors.FAILURE_TEXT },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  fill: { flex: 1, minWidth: 110 },
  doctor: {
    ...fonts.IBMPlexSansSemiBold(18),
    lineHeight: 26,
    color: readable.blue,
    textTransform: 'capitalize',
  },
  detail: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, marginTop: 2, color: readable.faded },
  time: { ...fonts.IBMPlexSansSemiBold(16), marginTop: 6, color: colors.SHERPA_BLUE },
});
