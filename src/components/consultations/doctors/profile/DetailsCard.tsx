/*
 * Draws the top card of a doctor's profile, from the name and share button down to the fees and
 * the offer of a membership. Most facts come straight from the doctor record through small
 * helpers, and a fact without content leaves no row. What depends on the user or the chosen way to
 * consult, such as fees, membership and the follow-up note, comes from `profile`, which also
 * receives the presses. The card itself keeps no state.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CTChat } from '@/components/ui/icons/CTChat';
import { DoctorLanguage } from '@/components/ui/icons/DoctorLanguage';
import { DoctorLocation } from '@/components/ui/icons/DoctorLocation';
import { FamilyDoctorIcon } from '@/components/ui/icons/FamilyDoctorIcon';
import { ShareYellowDocIcon } from '@/components/ui/icons/ShareYellowDocIcon';
import { VeloraDoctorIcon } from '@/components/ui/icons/VeloraDoctorIcon';
import { VeloraPartnerIcon } from '@/components/ui/icons/VeloraPartnerIcon';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { languagesOf } from '../card/model';
import { OrvanaPlanAddedToCart } from '../share/OrvanaPlanAddedToCart';
import { FeeBlocks } from './FeeBlocks';
import { followUpNote, hospitalOf, plainText, specialityLine } from './model';
import { UpgradeButton } from './UpgradeButton';
import type { SectionProps } from './useProfile';

export function DetailsCard({ doctor, profile }: SectionProps) {
  // `isByRequest` hides both the fee blocks and the upgrade button. The note about a plan in the
  // cart does not depend on it.
  const { membership, explained, isByRequest } = profile;
  // The hook renders again when the window changes, so the limit of half the width for the places
  // follows a rotation: 400 wide gives 200, and the rest is left for the brand.
  const { width } = useWindowDimensions();
  const hospital = hospitalOf(doctor);
  // May come out empty. The `!!` before such strings in the markup turns '' into false, because
  // React Native does not accept a bare string directly inside a View.
  const awards = plainText(doctor.awards);
  // Stays undefined unless the explained way to consult has such a note, so the block with the
  // chat icon goes as a whole.
  const note = explained.hasFollowUpNote ? followUpNote(doctor) : undefined;
  // Joining an empty list gives '', which hides the row together with its icon.
  const languages = languagesOf(doctor).join(' | ');

  return (
    <View style={styles.card}>
      {doctor.doctorsOfTheHourStatus && (
        <LinearGradientComponent style={styles.band}>
          <FamilyDoctorIcon style={styles.bandIcon} />
          <Text style={styles.bandText}>
            {doctor.availabilityTitle?.DOCTOR_OF_HOUR || 'Doctor of the Hour!'}
          </Text>
        </LinearGradientComponent>
      )}
      <View style={styles.body}>
        <View style={styles.heading}>
          <Text role="heading" aria-level={1} style={styles.name}>
            {doctor.displayName}
          </Text>
          <Touchable
            {...generateTestID('button-SHARE')}
            accessibilityLabel="Share"
            onPress={() => profile.sharing.open(doctor)}
            style={styles.share}
          >
            <Text style={styles.shareText}>SHARE</Text>
            <ShareYellowDocIcon style={styles.icon} />
          </Touchable>
        </View>
        <Text style={styles.speciality}>{specialityLine(doctor)}</Text>
        {!!doctor.qualification && <Text style={styles.line}>{doctor.qualification}</Text>}
        {!!awards && <Text style={styles.line}>{awards}</Text>}
        <View style={styles.facts}>
          <View style={[styles.places, { maxWidth: width / 2 }]}>
            {hospital && (
              <View style={styles.fact}>
                <DoctorLocation style={styles.icon} />
                <Text style={[styles.line, styles.factText]}>
                  {[hospital.name, hospital.city].filter(Boolean).join(', ')}
                </Text>
              </View>
            )}
            {!!languages && (
              <View style={styles.fact}>
                <DoctorLanguage style={styles.icon} />
                <Text style={[styles.line, styles.factText]}>{languages}</Text>
              </View>
            )}
          </View>
          <Brand type={doctor.doctorType} address={doctor.doctorBrandImage} />
        </View>
        {note && (
          <View style={styles.note}>
            <CTChat />
            <Text style={styles.noteText}>{note}</Text>
          </View>
        )}
        {!isByRequest && <FeeBlocks doctor={doctor} profile={profile} />}
        {!isByRequest && membership.isOffered && (
          <UpgradeButton price={membership.price} onPress={membership.choose} />
        )}
        {membership.isPlanInCart && <OrvanaPlanAddedToCart style={styles.planNote} />}
      </View>
    </View>
  );
}

/**
 * An image of the doctor's own brand comes before the built-in badges. Without one, 'PELLARIS'
 * gets the partner badge and any other type, null included, the doctor badge, so this place is
 * never empty.
 */
function Brand({ type, address }: { type?: string | null; address?: string | null }) {
  if (address) return <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.brand} />;
  // The capital letter is needed: JSX takes a lower-case name for a built-in element and not for a
  // variable.
  const Badge = type === 'PELLARIS' ? VeloraPartnerIcon : VeloraDoctorIcon;
  return <Badge resizeMode="contain" style={styles.brand} />;
}

/**
 * Two rows wrap on narrow cards. In `heading` the name keeps at least 100, so the share button
 * moves to the next line when both no longer fit, and `flex-end` holds it at the right. In `facts`
 * the places need 100, the gap 12 and the brand 80, so below 192 the brand drops under the places.
 * `flex: 1` in `factText` and `noteText` makes long text break beside its icon and not run out of
 * the row.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 8 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  // The icon is drawn for light grounds.
  bandIcon: { width: 24, height: 24, borderRadius: 6, backgroundColor: colors.WHITE },
  bandText: { ...fonts.IBMPlexSansSemiBold(13), color: colors.WHITE },
  body: { gap: 8, padding: 16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    columnGap: 12,
  },
  name: {
    ...fonts.IBMPlexSansSemiBold(20),
    flex: 1,
    minWidth: 100,
    lineHeight: 26,
    color: colors.SEARCH_DOCTOR_NAME,
  },
  share: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 26 },
  shareText: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  icon: { width: 18, height: 18 },
  speciality: {
    ...fonts.IBMPlexSansSemiBold(12),
    lineHeight: 17,
    color: colors.SKY_BLUE,
  },
  line: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 6,
  },
  places: { flex: 1, minWidth: 100, gap: 6 },
  fact: { flexDirection: 'row', gap: 8 },
  factText: { flex: 1 },
  brand: { width: 80, height: 32 },
  note: { flexDirection: 'row', gap: 10, padding: 10, borderRadius: 8, backgroundColor: colors.AQUA_BLUE },
  noteText: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
  planNote: { marginHorizontal: 0 },
});
