/*
 * Shows the photo, name, specialty and experience of the doctor, with a link to the profile. Until
 * the doctor has been loaded a placeholder stands there instead. The tab matters here because it
 * goes into the question whether the photo is marked with a price for members.
 */
import { StyleSheet, View } from 'react-native';
import { billFor } from '@/components/shared/booking/amounts';
import { renderDoctorDetailsShimmer } from '@/components/ui/shimmer/consultations';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { experienceText, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { generateTestID } from '@/helpers/testId';
import { DoctorPhoto } from '../doctors/card/DoctorPhoto';

type DoctorSummaryProps = {
  doctor?: DoctorRecord;
  tab: string;
  /** Whether the doctor will show a price for members, as far as the opener knows. */
  isOrvanaDoctor?: boolean;
  onPressProfile: () => void;
};

/** The doctor whose free times are listed. */
export function DoctorSummary({ doctor, tab, isOrvanaDoctor, onPressProfile }: DoctorSummaryProps) {
  // The opener's hint is used just for the height of the placeholder, 125 when it is true, so that
  // the page moves less when the card arrives. Once the doctor is there the hint no longer counts.
  if (!doctor) return renderDoctorDetailsShimmer(isOrvanaDoctor && styles.taller);
  // Nothing but hasMemberPrice is taken from the bill, so the price of 0 passed in is never shown
  // on this card.
  const { hasMemberPrice } = billFor({ doctor, selectedTab: tab, price: 0, isMember: false });
  // Leaving out what is missing before joining avoids a stray separator: a doctor with a specialty
  // but no experience text gets the name of the specialty alone, without " | " after it.
  const line = [doctor.specialty?.name, experienceText(doctor.experience)].filter(Boolean).join(' | ');
  return (
    <View style={styles.card}>
      <DoctorPhoto address={doctor.photoUrl} hasMemberPrice={hasMemberPrice} hasLogo={false} />
      <View style={styles.facts}>
        <Text role="heading" aria-level={2} style={styles.name}>
          {doctor.displayName}
        </Text>
        <Text style={styles.line}>{line}</Text>
        <Touchable
          {...generateTestID('button-viewProfile')}
          accessibilityLabel="View Profile"
          onPress={onPressProfile}
        >
          <Text style={styles.link}>View Profile</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  taller: { height: 125 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  facts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  line: { ...fonts.IBMPlexSansMedium(12), color: colors.SKY_BLUE },
  link: { ...fonts.IBMPlexSansSemiBold(13), paddingVertical: 4, color: colors.APP_GREEN },
});
