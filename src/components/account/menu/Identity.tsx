import { StyleSheet, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { CachedImage } from '@/components/ui/CachedImage';
import { EditIconNew } from '@/components/ui/icons/EditIconNew';
import { LinkedUhidIcon } from '@/components/ui/icons/LinkedUhidIcon';
import { PatientDefaultImage } from '@/components/ui/icons/PatientDefaultImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { genderAndAge } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import { photoOf } from '../family/model';

type IdentityProps = { profile: Patient; onPressEdit: () => void };

/** Whose account this is. */
export function Identity({ profile, onPressEdit }: IdentityProps) {
  const photo = photoOf(profile);
  const name = fullName(profile);
  const lines = [
    `UHID: ${profile.uhid ?? '-'}`,
    [genderAndAge(profile), profile.mobileNumber].filter(Boolean).join(' · '),
  ];
  return (
    <View style={styles.card}>
      {photo ? (
        <CachedImage source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
      ) : (
        <PatientDefaultImage style={styles.photo} />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text {...generateTestID(name)} role="heading" aria-level={1} style={styles.name}>
            {name}
          </Text>
          {profile.isUhidPrimary && <LinkedUhidIcon accessibilityLabel="Primary UHID" resizeMode="contain" />}
        </View>
        {lines.map((line) => (
          <Text key={line} {...generateTestID(line)} style={styles.text}>
            {line}
          </Text>
        ))}
      </View>
      <Touchable
        {...generateTestID('button-editProfile')}
        accessibilityLabel="Edit profile"
        onPress={onPressEdit}
        style={styles.edit}
      >
        <EditIconNew />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    margin: 16,
    marginBottom: 12,
    paddingLeft: 12,
    paddingVertical: 8,
  },
  photo: { width: 64, height: 64, borderRadius: 32 },
  texts: { flex: 1, minWidth: 136 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...fonts.IBMPlexSansSemiBold(20), flexShrink: 1, lineHeight: 28, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  edit: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});
