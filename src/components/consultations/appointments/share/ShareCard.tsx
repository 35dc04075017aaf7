/*
 * Renders one appointment as a card that can be pressed: the doctor's photo and name, then smaller
 * lines for the specialty, the type, the booking date and the patient. It keeps no state and
 * decides nothing itself; a press calls the onPress it was given. Missing texts leave their line
 * empty, whereas a missing booking date drops its line altogether.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { capitalizeWords } from '@/helpers/text';
import type { AppointmentRecord } from '../record';

type ShareCardProps = { appointment: AppointmentRecord; onPress: () => void };

/**
 * Lowers the whole text before capitalizing, so a term stored as "GENERAL PHYSICIAN" reaches
 * capitalizeWords as "general physician". The fallback to an empty string is needed because
 * toLowerCase cannot be called on null or undefined.
 */
const titled = (text?: string | null) => capitalizeWords((text ?? '').toLowerCase());

/** An appointment to which files can go. */
export function ShareCard({ appointment, onPress }: ShareCardProps) {
  const { doctorInfo: doctor, appointmentType, bookingDate, patientName } = appointment;
  return (
    <Touchable {...generateTestID('button-shareAppointment')} onPress={onPress} style={styles.card}>
      <DoctorPhoto address={doctor?.thumbnailUrl} size={40} />
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.doctor}>
          {doctor?.displayName}
        </Text>
        <Text style={styles.detail}>{titled(doctor?.specialty?.specialistSingularTerm)}</Text>
        <Text style={styles.detail}>{titled(appointmentType)}</Text>
        {!!bookingDate && (
          <Text style={styles.detail}>{dateFormatterDDMM(bookingDate, 'DD MMM YYYY, hh:mm A')}</Text>
        )}
        <Text style={styles.detail}>{patientName}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 20,
    padding: 16,
  },
  fill: { flex: 1 },
  doctor: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
