/*
 * Shows the picture behind a url, or a placeholder when the url does not pass `isValidImageUrl`,
 * as with a member who has no photo yet. The pencil on top only reports the press; choosing and
 * saving a picture is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { EditIcon } from '@/components/ui/icons/EditIcon';
import { EditProfilePlaceHolder } from '@/components/ui/icons/EditProfilePlaceHolder';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isValidImageUrl } from '@/helpers/validation';

type PhotoProps = { url: string; onPressEdit: () => void };

export const Photo = ({ url, onPressEdit }: PhotoProps) => (
  <View style={styles.area}>
    {isValidImageUrl(url) ? (
      <CachedImage source={{ uri: url }} style={styles.photo} />
    ) : (
      <EditProfilePlaceHolder style={styles.photo} />
    )}
    <Touchable
      {...generateTestID('button-editPhoto')}
      accessibilityLabel="Change the photo"
      onPress={onPressEdit}
      style={styles.pencil}
    >
      <EditIcon />
    </Touchable>
  </View>
);

/**
 * A radius of 45 is half of the 90 wide image, which makes it a circle. The pencil is placed
 * against `area`, so both have to keep the same size.
 */
const styles = StyleSheet.create({
  area: { width: 90, height: 90, alignSelf: 'center', marginBottom: 8 },
  photo: { width: 90, height: 90, borderRadius: 45 },
  pencil: { position: 'absolute', right: 0, bottom: 0 },
});
