/*
 * Offers the gallery, the camera and past prescriptions as ways to add a prescription. The first
 * two drive UploadPrescriprionPopup through a ref, and the picked files come back through its
 * onResponse, which hands them to onFiles. The third only asks the parent, through
 * setSelectPrescriptionVisible, to show a picker of its own. Nothing is counted or put into the
 * cart here; that is left to the parent. The same options serve inside a page and in an overlay,
 * and a close callback makes the difference.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CameraOutline } from '@/components/ui/icons/CameraOutline';
import { GalleryOutline } from '@/components/ui/icons/GalleryOutline';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import {
  UploadPrescriprionPopup,
  type UploadHandle,
} from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';

type PrescriptionUploadOptionsProps = {
  /**
   * Receives the picked files with the source they came from.
   */
  onFiles: (files: PickedFile[], source: Source) => void;
  /**
   * Called with true only; the parent hides its picker itself once records are submitted.
   */
  setSelectPrescriptionVisible: (isVisible: boolean) => void;
  /** Shows a note for users without a prescription, which leads to a doctor. */
  showBottomMessage?: boolean;
  /** Closes the options; given where they lie over a screen. */
  hidePrescriptionOptions?: () => void;
};

/** The ways to add a prescription. */
export function PrescriptionUploadOptions(props: PrescriptionUploadOptionsProps) {
  // Undefined where the options are part of a page, as in UploadPrescriptionMain; then there is no
  // close button, and a choice leaves the options in place.
  const { onFiles, hidePrescriptionOptions: hide } = props;
  const navigation = useNavigation<Navigation>();
  // Handle of the popup that is rendered at the end of this component. It is null until the popup
  // is mounted, hence the optional calls in the buttons.
  const picking = useRef<UploadHandle>(null);

  // Starts the chosen way and then calls hide where there is one, so that an overlay goes away
  // with the same tap while a page stays as it is.
  function choose(open: () => void) {
    open();
    hide?.();
  }

  // The link in the hint is a Text nested in another Text, not a Touchable, so that it flows in
  // one line with the words after it.
  return (
    <View style={styles.sheet}>
      <View style={styles.row}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {pharmacyStrings.addPhotosPdfs}
        </Text>
        {hide && (
          <Touchable {...generateTestID('button-closeOptions')} accessibilityLabel="Close" onPress={hide}>
            <Text style={styles.title}>X</Text>
          </Touchable>
        )}
      </View>
      <View style={styles.row}>
        <Way
          title="Gallery"
          Icon={GalleryOutline}
          onPress={() => choose(() => picking.current?.onBrowseClicked())}
        />
        <Way
          title={pharmacyStrings.camera}
          Icon={CameraOutline}
          onPress={() => choose(() => picking.current?.onPressCamera())}
        />
      </View>
      <Touchable
        {...generateTestID('button-pastPrescription')}
        onPress={() => choose(() => props.setSelectPrescriptionVisible(true))}
        style={[styles.way, styles.past]}
      >
        <Text style={styles.wayText}>{pharmacyStrings.selectFromPastPrescription}</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{pharmacyStrings.fasterOrder}</Text>
        </View>
      </Touchable>
      {props.showBottomMessage && (
        <View style={styles.hint}>
          <Text style={styles.hintText}>{pharmacyStrings.dontHaveValidPrescription}</Text>
          <Text style={styles.hintText}>
            <Text
              {...generateTestID('button-consult')}
              accessibilityLabel={pharmacyStrings.clickHere}
              role="link"
              onPress={() => navigation.navigate(AppRoutes.ConsultHomeScreen)}
              style={styles.link}
            >
              {pharmacyStrings.clickHere}
            </Text>
            {pharmacyStrings.forVeloraPrescription}
          </Text>
        </View>
      )}
      <UploadPrescriprionPopup
        ref={picking}
        type="Non-cart"
        onResponse={(kind, files, source = 'Gallery') => {
          // The popup tells by a kind what it answers. The kind is compared with a text constant,
          // and an answer of another kind is dropped. Files without a source count as 'Gallery'.
          if (kind === pharmacyStrings.cameraAndGallery) onFiles(files, source);
        }}
      />
    </View>
  );
}

/**
 * Icon is the component itself, not an element; Way renders it without props.
 */
type WayProps = { title: string; Icon: ComponentType; onPress: () => void };

/**
 * Two of these share a row equally through flex 1. The title is also part of the test id, so
 * "Gallery" gives 'button-Gallery', which the tests press; a changed title changes the id too.
 */
const Way = ({ title, Icon, onPress }: WayProps) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress} style={[styles.way, styles.half]}>
    <Icon />
    <Text style={styles.wayText}>{title}</Text>
  </Touchable>
);

/**
 * The badge is positioned absolutely, so it takes no room in its button and rises above the top
 * edge. The margin of 6 on `past` adds to the gap of 16 in the sheet, which leaves 22 between the
 * rows for the badge to rise into.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    gap: 16,
    padding: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: pharmaColors.defaultText },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: pharmaColors.defaultButtonColor,
  },
  half: { flex: 1 },
  past: { marginTop: 6 },
  wayText: { ...fonts.IBMPlexSansBold(14), color: pharmaColors.defaultButtonColor },
  badge: {
    position: 'absolute',
    top: -10,
    right: 8,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.SKY_BLUE,
  },
  badgeText: { ...fonts.IBMPlexSansBold(10), lineHeight: 14, color: colors.WHITE },
  hint: { alignItems: 'center' },
  hintText: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: pharmaColors.defaultText },
  link: { ...fonts.IBMPlexSansBold(13), color: pharmaColors.defaultButtonColor },
});
