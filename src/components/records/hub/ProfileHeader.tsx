/*
 * Draws a white band with photo, name and a line of details, in which the name row is what opens
 * the profile menu. One value, the profile that is undefined while all profiles are chosen,
 * decides the name, the line, the tag and whether the medical parameters show at all. The inputs
 * pass through untouched to those parameters.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { AccountCircleDarkIcon } from '@/components/ui/icons/AccountCircleDarkIcon';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { common } from '@/config/strings/common';
import { calendarRead, showDate } from '@/helpers/dates';
import { ifKnown, nameFormater } from '@/helpers/text';
import { isValidImageUrl } from '@/helpers/validation';
import type { Patient } from '@/providers/appCommonValues';
import { NewPhrProfileList } from './NewPhrProfileList';
import { NewTag } from './NewTag';
import { MedicalParameters } from './parameters/MedicalParameters';
import type { ParameterInputs } from './parameters/useParameterInputs';
import type { RecordsProfile } from './useRecordsProfile';

/**
 * A missing birth date or gender is filtered out before the join, so the divider stands only
 * between two known parts. With neither, the line is an empty text.
 */
const aboutProfile = ({ dateOfBirth, gender }: Patient) =>
  [dateOfBirth && showDate(calendarRead(dateOfBirth), 'DD MMM YYYY'), gender && nameFormater(gender, 'title')]
    .filter(Boolean)
    .join('    |    ');

type ProfileHeaderProps = { whose: RecordsProfile; inputs: ParameterInputs };

/** The profile whose records show, with its height, weight and blood group. */
export function ProfileHeader({ whose, inputs }: ProfileHeaderProps) {
  // Somebody may still be in whose.profile while isAll is set, so it is dropped here; everything
  // that tests this constant then treats both cases alike.
  const profile = whose.isAll ? undefined : whose.profile;
  const name = profile ? `hi${ifKnown` ${profile.firstName}`}!` : 'All Profiles';
  const line = profile ? aboutProfile(profile) : common.accessAllRecords;
  // Read from whose.profile, not from the constant above, so a photo can also show beside "All
  // Profiles".
  const photo = whose.profile?.photoUrl;
  const isEnlarged = useIsEnlarged();
  // The key on MedicalParameters mounts it anew for another profile, so a popup opened for one
  // person does not stay open over the next one's values.
  return (
    <View>
      <View style={styles.band}>
        {photo && isValidImageUrl(photo) ? (
          <CachedImage source={{ uri: photo }} style={styles.photo} />
        ) : (
          <AccountCircleDarkIcon style={styles.photo} />
        )}
        <View style={styles.texts}>
          <NewPhrProfileList
            whose={whose}
            childView={
              <View style={[styles.nameRow, isEnlarged && styles.wrapped]}>
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                {!profile && <NewTag />}
                <DropdownGreen size="sm" />
              </View>
            }
          />
          <Text numberOfLines={2} style={styles.line}>
            {line}
          </Text>
        </View>
      </View>
      {profile && (
        <View style={styles.parameters}>
          <MedicalParameters key={profile.id} patient={profile} inputs={inputs} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 16,
    paddingBottom: 20,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  photo: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 2 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  name: { ...fonts.IBMPlexSansSemiBold(24), flexShrink: 1, color: colors.LIGHT_BLUE },
  line: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  // Overlaps the lower edge of the band above.
  parameters: { marginTop: -8, marginHorizontal: 20 },
});
