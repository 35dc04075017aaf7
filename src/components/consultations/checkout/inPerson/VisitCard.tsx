/*
 * Shows the doctor, the kind of visit, its time and the address of the hospital on one card.
 * Everything is drawn from the props and no state is kept; a press on the doctor's name is passed
 * up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { AppointmentCalendarIcon } from '@/components/ui/icons/AppointmentCalendarIcon';
import { PhysicalAppointmentMarkerIcon } from '@/components/ui/icons/PhysicalAppointmentMarkerIcon';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultModeTab } from '@/config/strings/consultations';
import { experienceText, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { dateFormatter } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { DoctorPhoto } from '../../doctors/card/DoctorPhoto';
import { clinicAddress } from './model';

type VisitCardProps = {
  /**
   * Gives the name, specialty, experience, photo and address. A missing specialty is filtered out
   * together with its ' | ', so the experience then stands alone. The address is that of the first
   * hospital in the record, or '' when there is none.
   */
  doctor: DoctorRecord;
  /** When the visit begins. */
  at: string;
  /**
   * Bound to the name only: the photo beside it is not given this handler.
   */
  onPressDoctor: () => void;
};

/** Whom the patient visits, when and where. */
export const VisitCard = ({ doctor, at, onPressDoctor }: VisitCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.facts}>
        <Touchable
          {...generateTestID('button-doctor')}
          accessibilityLabel={doctor.displayName ?? ''}
          accessibilityHint="Opens the profile"
          onPress={onPressDoctor}
        >
          <Text style={styles.name}>{doctor.displayName}</Text>
        </Touchable>
        <Text style={styles.profession}>
          {[doctor.specialty?.name, experienceText(doctor.experience)].filter(Boolean).join(' | ')}
        </Text>
        <View style={styles.row}>
          <PhysicalAppointmentMarkerIcon resizeMode="contain" style={styles.icon} />
          <Text style={styles.line}>{consultModeTab.HOSPITAL_VISIT}</Text>
        </View>
        <View style={styles.row}>
          <AppointmentCalendarIcon resizeMode="contain" style={styles.icon} />
          <Text style={styles.time}>{dateFormatter(at)}</Text>
        </View>
      </View>
      <DoctorPhoto address={doctor.photoUrl} hasMemberPrice={false} />
    </View>
    <SectionHeader leftText="LOCATION" isInside style={styles.title} />
    <Text style={styles.line}>{clinicAddress(doctor)}</Text>
  </View>
);

/**
 * `head` wraps: the facts shrink to 130 at the least, and when the photo no longer fits beside
 * them it moves below. With the gap of 12, a photo 80 wide would need a row of 130 + 12 + 80 =
 * 222. The card's own margin and padding already take 2 × (20 + 16) = 72 from the width.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, margin: 20, padding: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  facts: { flex: 1, minWidth: 130, gap: 6 },
  name: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  profession: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SKY_BLUE },
  line: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  time: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  title: { marginTop: 8 },
});
