import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { CameraOutline } from '@/components/ui/icons/CameraOutline';
import { GalleryOutline } from '@/components/ui/icons/GalleryOutline';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { CommonBugFender } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';
import { showAlert } from '@/platform/alerts';
import type { LocalFile } from '@/platform/files/types';
import { pickPhotos, takePhoto } from '@/platform/photos';

type PhotoChooserProps = { onClose: () => void; onChoose: (photo: LocalFile) => void };

const LARGEST = 25_000_000;
const settings = { quality: 0.5, crop: true };

const options = [
  { title: 'TAKE A PHOTO', Icon: CameraOutline, pick: () => takePhoto(settings) },
  { title: 'CHOOSE FROM GALLERY', Icon: GalleryOutline, pick: () => pickPhotos(settings) },
];

/** Where the picture of a profile comes from. */
export function PhotoChooser({ onClose, onChoose }: PhotoChooserProps) {
  async function choose(pick: () => Promise<LocalFile[]>) {
    try {
      const [photo] = await pick();
      if (!photo) return;
      if (photo.size > LARGEST) showAlert('Note!', 'Invalid File Size. File size must be less than 25MB.');
      else onChoose(photo);
    } catch (error) {
      void CommonBugFender('EditProfile_choosePhoto', error);
    }
  }

  return (
    <BottomPopUp
      title="Upload Profile Picture"
      removeTopIcon
      showCloseIcon
      onCloseIconPress={onClose}
      onPressBack={onClose}
    >
      <View style={styles.row}>
        {options.map(({ title, Icon, pick }) => (
          <Touchable
            key={title}
            {...generateTestID(title)}
            onPress={() => void choose(pick)}
            style={styles.option}
          >
            <Icon style={styles.icon} />
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, padding: 20 },
  option: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  icon: { width: 32, height: 32 },
  text: { ...fonts.IBMPlexSansSemiBold(12), textAlign: 'center', color: colors.SHERPA_BLUE },
});
