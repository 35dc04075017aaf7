/*
 * Shows the person an account belongs to: a photo with an edit button over it, then a card with
 * name, hospital id, gender and age, and mobile number. It holds no state: the texts are derived
 * from the profile at each render, and a press on the edit button is passed to the caller. When
 * photoOf yields nothing, a bundled picture is shown instead.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { CachedImage } from '@/components/ui/CachedImage';
import { EditIconNew } from '@/components/ui/icons/EditIconNew';
import { LinkedUhidIcon } from '@/components/ui/icons/LinkedUhidIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import { photoOf } from '../family/model';
import { identityTexts } from './model';

type IdentityProps = { profile: Patient; onPressEdit: () => void };

/** Whose account this is. */
export function Identity({ profile, onPressEdit }: IdentityProps) {
  // The photo is a square with this side, capped so that it does not fill a wide window: 390 stays
  // 390, while 1024 becomes 480.
  const width = Math.min(useWindowDimensions().width, 480);
  // The pattern is not tied to the end of the text and is case-sensitive: it matches a.jpg?v=1,
  // but neither a.jpeg nor a.JPG.
  const photo = photoOf(profile, /\.(?:jpg|gif|png)/);
  const { hospitalId, genderAndAge } = identityTexts(profile);
  const name = fullName(profile);
  return (
    <>
      <View style={styles.photoArea}>
        {photo ? (
          <CachedImage source={{ uri: photo }} resizeMode="contain" style={{ width, height: width }} />
        ) : (
          <Image
            source={require('@/images/account/no_photo.webp')}
            resizeMode="contain"
            style={styles.noPhoto}
          />
        )}
        <Touchable
          {...generateTestID('button-editProfile')}
          accessibilityLabel="Edit profile"
          onPress={onPressEdit}
          style={styles.edit}
        >
          <EditIconNew />
        </Touchable>
      </View>
      <View style={styles.card}>
        <View style={styles.line}>
          <Text role="heading" aria-level={1} style={styles.name}>
            {name}
          </Text>
          {profile.isUhidPrimary && <LinkedUhidIcon accessibilityLabel="Primary UHID" resizeMode="contain" />}
        </View>
        <Separator style={styles.separator} />
        <View style={[styles.line, styles.apart]}>
          <Text style={styles.text}>{hospitalId}</Text>
          <Text style={styles.text}>{genderAndAge}</Text>
        </View>
        <Separator style={styles.separator} />
        <Text style={[styles.text, styles.number]}>{profile.mobileNumber}</Text>
      </View>
    </>
  );
}

/**
 * edit is positioned absolutely, so it lies over the lower right corner of photoArea and takes no
 * room. The minHeight of photoArea keeps a place for it whatever the picture's size. In a line,
 * flexShrink lets a long name wrap instead of pushing the icon out, and apart lets the second text
 * move to a new line when both do not fit side by side.
 */
const styles = StyleSheet.create({
  photoArea: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  noPhoto: { height: 200, width: 200, marginTop: 20 },
  edit: { position: 'absolute', right: 20, bottom: 12 },
  card: { ...viewStyles.cardViewStyle, margin: 16, marginTop: 8, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { flexWrap: 'wrap', justifyContent: 'space-between' },
  name: { ...fonts.IBMPlexSansSemiBold(20), flexShrink: 1, lineHeight: 28, color: colors.SHERPA_BLUE },
  separator: { marginVertical: 8 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, letterSpacing: 0.3, color: colors.SHERPA_BLUE },
  number: { textAlign: 'right' },
});
