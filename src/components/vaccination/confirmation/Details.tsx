/*
 * Lists one booking: the person, the appointment and the status, with a button for the PDF at the
 * end. The rows come from detailsOf as pairs of label and value, and the status row takes its
 * colour from tintOf. It keeps no state and leaves the download to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { detailsOf, tintOf, type Booking } from './model';

type DetailsProps = { booking: Booking; onDownload: () => void };

/** Who is vaccinated, where, when and with what. */
export function Details({ booking, onDownload }: DetailsProps) {
  // The person may be missing, and so may each field. Empty texts stand in, but the separators
  // stay: without a person the first line is just " , , ".
  const { patient_info: person, status } = booking;
  const name = `${person?.firstName ?? ''} ${person?.lastName ?? ''}`;
  // The label serves as the key of its row, so detailsOf must not give one label twice for the
  // same booking.
  return (
    <View style={styles.section}>
      <Text style={styles.name}>{`${name}, ${person?.gender ?? ''}, ${person?.age ?? ''}`}</Text>
      <Text style={styles.value}>
        UHID Number:<Text style={styles.bold}>{` ${person?.uhid ?? ''} `}</Text>
      </Text>
      <SectionName leftText={vaccineBooking.appointment_details} isInside style={styles.heading} />
      {detailsOf(booking).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, styles.right]}>{value}</Text>
        </View>
      ))}
      <View style={[styles.row, styles.status, { backgroundColor: tintOf(status) }]}>
        <Text style={styles.bold}>Status</Text>
        <Text style={[styles.value, styles.bold]}>{status}</Text>
      </View>
      <TextButton
        title={` ${vaccineBooking.booking_detail_pdf}`}
        testID={vaccineBooking.booking_detail_pdf}
        onPress={onDownload}
        style={styles.download}
      />
    </View>
  );
}

/**
 * Later styles win: in the status row bold replaces the font of value but keeps its line height
 * and shrinking.
 */
const styles = StyleSheet.create({
  section: { margin: 20, gap: 8 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  heading: { marginTop: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
  value: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  right: { textAlign: 'right' },
  bold: { ...fonts.IBMPlexSansBold(14), color: colors.SHERPA_BLUE },
  status: { marginTop: 8, padding: 12, borderRadius: 6 },
  download: { alignSelf: 'flex-end' },
});
