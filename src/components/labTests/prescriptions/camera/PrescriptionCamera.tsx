/*
 * Shows the first of the photos that came with the route and waits for the user's decision.
 * Keeping them hands the whole list to the callback from the route; deleting, like the arrow in
 * the header, only goes back, and the callback never hears of it. The screen stores nothing
 * itself, so photos that are not accepted are gone with it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { DeleteIconWhite } from '@/components/ui/icons/DeleteIconWhite';
import { WhiteTick } from '@/components/ui/icons/WhiteTick';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import type { HeldFile } from '../booking/types';

/**
 * The callback is a function, which cannot be written out as text, so these params work only while
 * the navigation state stays in memory.
 */
export type PrescriptionCameraParams = {
  /** The photos that were just taken; the first one is shown. */
  responseData?: HeldFile[];
  /** Runs with the photos that the user keeps. */
  goBackCallback?: (photos: HeldFile[]) => void;
};

/** Shows the photo of a prescription, to keep it or to take another. */
export function PrescriptionCamera() {
  const navigation = useNavigation();
  // The cast checks nothing. Opened without params, the screen has an empty list and shows just
  // the header.
  const { responseData: photos = [], goBackCallback } = (useRoute().params ?? {}) as PrescriptionCameraParams;
  const [photo] = photos;
  const goBack = () => navigation.goBack();
  // Goes back first, so that any navigation the callback does starts from the screen beneath. With
  // three photos, all three are handed over although one was shown.
  function accept() {
    goBack();
    goBackCallback?.(photos);
  }
  return (
    <View style={viewStyles.container}>
      <Header title={common.uploadPrescriptionText} leftIcon="backArrow" onPressLeftIcon={goBack} />
      {photo && (
        <View style={styles.panel}>
          <Image
            source={{ uri: `data:image/jpeg;base64,${photo.base64}` }}
            accessible
            role="img"
            accessibilityLabel="Your prescription"
            resizeMode="contain"
            style={styles.photo}
          />
          <View style={styles.actions}>
            <Touchable
              {...generateTestID('button-delete')}
              accessibilityLabel="Delete the photo"
              onPress={goBack}
              style={styles.action}
            >
              <DeleteIconWhite style={styles.icon} />
            </Touchable>
            <Touchable
              {...generateTestID('button-accept')}
              accessibilityLabel="Use the photo"
              onPress={accept}
              style={styles.action}
            >
              <WhiteTick style={styles.icon} />
            </Touchable>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The actions lie over the foot of the photo as a half-transparent strip, 80 high: 48 for a button
 * and 16 of padding above and below. A 28 icon in a 48 button leaves 10 to tap on each side.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    margin: 20,
    borderWidth: 4,
    borderColor: colors.WHITE,
    borderRadius: 10,
    backgroundColor: colors.BLACK_COLOR,
  },
  photo: { flex: 1, width: '100%' },
  actions: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  action: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
});
