/*
 * Draws a round photo of the current patient, or an account icon where there is no usable photo,
 * as one button that hands each press to the caller. It keeps no state and follows currentPatient
 * alone.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { AccountCircleDarkIcon } from '@/components/ui/icons/AccountCircleDarkIcon';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isValidImageUrl } from '@/helpers/validation';

type ProfileImageComponentProps = {
  currentPatient?: { firstName?: string | null; photoUrl?: string | null } | null;
  onPressProfileImage: () => void;
};

/** Shows in a header whose records these are. */
export function ProfileImageComponent({ currentPatient, onPressProfileImage }: ProfileImageComponentProps) {
  // A patient who is null or not yet known becomes an empty object, so both fields are undefined:
  // the label is then plain "Profile" and the icon stands in for the photo.
  const { firstName, photoUrl } = currentPatient ?? {};
  return (
    <Touchable
      {...generateTestID('button-ProfileImage')}
      accessibilityLabel={firstName ? `Profile of ${firstName}` : 'Profile'}
      onPress={onPressProfileImage}
    >
      {photoUrl && isValidImageUrl(photoUrl) ? (
        <CachedImage source={{ uri: photoUrl }} style={styles.photo} />
      ) : (
        <AccountCircleDarkIcon style={styles.icon} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  photo: { width: 30, height: 30, borderRadius: 15 },
  icon: { width: 36, height: 36 },
});
