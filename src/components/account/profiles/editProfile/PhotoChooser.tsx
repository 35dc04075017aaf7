/*
 * Offers the camera and the gallery in a bottom pop-up and passes the one picture that results to
 * `onChoose`. The work of picking lies in `usePicking`, which also says when to show the spinner.
 * The pop-up does not close itself after a choice: the parent has to unmount it.
 */
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { usePicking } from '@/components/shared/prescriptions/upload/usePicking';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { CameraOutline } from '@/components/ui/icons/CameraOutline';
import { GalleryOutline } from '@/components/ui/icons/GalleryOutline';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PhotoChooserProps = { onClose: () => void; onChoose: (photo: PickedFile) => void };

/** Where the picture of a profile comes from. */
export function PhotoChooser({ onClose, onChoose }: PhotoChooserProps) {
  // Both ways of picking come from one call, so they share `isBusy` and the same `onPicked`.
  const { isBusy, takePicture, pickPictures } = usePicking({
    isProfileImage: true,
    // A profile has one picture, so further files are dropped. For an empty list `photo` is
    // undefined and `onChoose` is not called.
    onPicked: ([photo]) => photo && onChoose(photo),
  });
  // The title is also the React key and the test id, so the two must differ, and a new wording
  // changes the id.
  const options = [
    { title: 'TAKE A PHOTO', Icon: CameraOutline, pick: takePicture },
    { title: 'CHOOSE FROM GALLERY', Icon: GalleryOutline, pick: pickPictures },
  ];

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
          <Touchable key={title} {...generateTestID(title)} onPress={pick} style={styles.option}>
            <Icon style={styles.icon} />
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <Spinner visible={isBusy} />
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
