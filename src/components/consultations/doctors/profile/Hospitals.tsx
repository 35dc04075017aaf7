/*
 * Lists the doctor's facilities as cards in a horizontal strip under a heading. The facilities and
 * their address lines come from the helpers in `model`, and the profile is needed only for the
 * wording of the heading. `Practice` mounts this after checking that there is at least one
 * facility, so there is no empty state here.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { VeloraHospital } from '@/components/ui/icons/VeloraHospital';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { ifKnown } from '@/helpers/text';
import { capitalizeFirstLetter } from '@/helpers/values';
import { addressOf, facilitiesOf } from './model';
import { CardHeading } from './Section';
import type { SectionProps } from './useProfile';

/** Where the doctor sees people. */
export function Hospitals({ doctor, profile }: SectionProps) {
  // Used twice: after the doctor's name, and alone with a capital letter if `ifKnown` yields an
  // empty result for the name. That is why the longer phrase starts in lower case, while "Clinic"
  // reads well in both places.
  const what = profile.isByRequest ? 'Clinic' : 'location for physical visits';
  // Cards are keyed by facility id, with the position as the fallback for a facility that has
  // none. A facility without a picture gets an icon in a box of the same size, so the addresses
  // below stay level across the strip.
  return (
    <View style={styles.section}>
      <CardHeading text={ifKnown`${doctor.displayName}’s ${what}` || capitalizeFirstLetter(what)} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {facilitiesOf(doctor).map((facility, index) => (
          <View key={facility.id ?? index} style={styles.card}>
            {facility.imageUrl ? (
              <CachedImage source={{ uri: facility.imageUrl }} resizeMode="cover" style={styles.picture} />
            ) : (
              <View style={[styles.picture, styles.noPicture]}>
                <VeloraHospital />
              </View>
            )}
            <View style={styles.address}>
              <Text style={styles.street}>{addressOf(facility)}</Text>
              <Text style={styles.city}>{facility.city}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The strip's margin of -16 and the row's padding of 16 cancel out, so the first card starts level
 * with the heading. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  // Reaches to both edges of the card, so that an address wider than its text is cut off nowhere.
  strip: { marginHorizontal: -16 },
  row: { gap: 12, paddingVertical: 4, paddingHorizontal: 16 },
  card: { ...viewStyles.cardViewStyle, width: 320 },
  picture: { width: '100%', height: 136, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.AQUA_BLUE },
  address: { gap: 2, padding: 12 },
  street: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  city: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
});
