/*
 * Shows whom a clinic visit is to and when: the number, the doctor's name, a line on qualification
 * and experience, the time, and the photo beside them. The page passes in the record and gets a
 * press on the name back through onPress. Nothing is loaded or remembered here, so the texts
 * change only with the record.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { experienceText } from '@/helpers/consultations/doctorRecord';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { appointmentTime } from '../../changes/model';
import type { AppointmentRecord } from '../../record';

type AboutDoctorProps = { appointment: AppointmentRecord; onPress: () => void };

/** Whom the visit is to, and when. */
export function AboutDoctor({ appointment, onPress }: AboutDoctorProps) {
  // The record may come without doctorInfo, hence the optional reads below; the label falls back
  // to an empty string to remain a string.
  const { displayId, doctorInfo: doctor, appointmentDateTime } = appointment;
  // The detail line joins only the parts that are known. With a qualification but no experience
  // text a single part is left, so no " | " trails behind it; with neither the line is empty.
  return (
    <View>
      <Text style={styles.id}>{ifKnown`#${displayId}`}</Text>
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
            {[doctor?.qualification, experienceText(doctor?.experience)].filter(Boolean).join(' | ')}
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
 * Wrapping and the minimum width work together: once the photo no longer fits next to a text
 * column of 110, it drops to a line of its own. Without the wrap a narrow screen would have to
 * crowd both into one line.
 */
const styles = StyleSheet.create({
  id: { ...fonts.IBMPlexSansMedium(13), marginBottom: 8, color: colors.TEXT_LIGHT_BLUE },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  fill: { flex: 1, minWidth: 110 },
  doctor: {
    ...fonts.IBMPlexSansSemiBold(19),
    lineHeight: 26,
    color: colors.SKY_BLUE,
    textTransform: 'capitalize',
  },
  detail: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, marginTop: 2, color: colors.TEXT_LIGHT_BLUE },
  time: { ...fonts.IBMPlexSansSemiBold(15), marginTop: 6, color: colors.SHERPA_BLUE },
});
