/*
 * Offers a sheet with two ways to add a prescription, from photos or from PDF documents. Either
 * way goes through the shared file choice, which gets a picker, a check that may refuse the files,
 * and a handler for the files taken. The handler passes them to the screen and then asks it to
 * close the pop-up. Nothing is kept here between choices.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { common } from '@/config/strings/common';
import { diagnosticsUploadPrescription } from '@/config/strings/labTestPrescriptions';
import { diagnostics } from '@/config/strings/labTests';
import { UPLOAD_PRESCRIPTION_OPTION_TYPE } from '@/config/tables/labTestWords';
import { PRESCRIPTION_GALLERY_OPTION_ARRAY } from '@/config/tables/prescriptions';
import { MAX_FILE_SIZE } from '@/config/tables/uploads';
import { storagePermissions } from '@/helpers/permissions';
import { generateTestID } from '@/helpers/testId';
import { pickFiles } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { pickPhotos } from '@/platform/photos';
import type { HeldFile } from './types';
import { useFileChoice } from './useFileChoice';

type UploadPrescriptionPopUpProps = {
  /** Counts when the pop-up is first drawn; its screen closes it by taking it away. */
  isVisible: boolean;
  onClosePopUp: () => void;
  prescriptionCallBack: (picked: {
    type: typeof UPLOAD_PRESCRIPTION_OPTION_TYPE.GALLERY;
    phyPrescriptionsProp: HeldFile[];
  }) => void;
};

/**
 * The options are told apart by title: the one equal to `photoLibrary` opens the photos, any other
 * the documents.
 */
const { galleryText, photoLibrary } = diagnosticsUploadPrescription;

/**
 * One photo above the limit refuses them all; a photo of exactly the limit passes. The pair is the
 * title and text of the alert.
 */
const photoRefusal = (photos: readonly LocalFile[]): [string, string] | undefined =>
  photos.some(({ size }) => size > MAX_FILE_SIZE) ? [common.note, diagnostics.invalidFileSize] : undefined;

/**
 * The ending is checked before the size, so an oversized b.png is refused for its type. A document
 * of exactly the limit is refused, unlike a photo. With no files neither check finds anything, so
 * an empty choice is not refused here.
 */
function documentRefusal(files: readonly LocalFile[]): [string, string] | undefined {
  if (files.some(({ name }) => !/\.pdf$/i.test(name))) return [common.uhOh, diagnostics.invalidFileType];
  if (files.some(({ size }) => size >= MAX_FILE_SIZE)) return [common.uhOh, diagnostics.invalidFileSize];
  return undefined;
}

/** Takes prescriptions from the photos or the documents of the device. */
export function UploadPrescriptionPopUp(props: UploadPrescriptionPopUpProps) {
  const { onClosePopUp, prescriptionCallBack } = props;
  // State keeps the value of the first render, so later changes of the prop neither open nor close
  // the pop-up. The screen has to mount it anew to show it again.
  const [isVisible] = useState(props.isVisible);
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  const choose = useFileChoice();

  // Photos and documents both arrive here and carry the same GALLERY type. The screen gets the
  // files before it is asked to close, since closing may take this component away.
  function onPicked(phyPrescriptionsProp: HeldFile[]) {
    prescriptionCallBack({ type: UPLOAD_PRESCRIPTION_OPTION_TYPE.GALLERY, phyPrescriptionsProp });
    onClosePopUp();
  }
  const choosePhoto = () =>
    choose({
      issue: 'UploadPrescriptionPopUp_onClickGallery',
      pick: () => pickPhotos(),
      refusalOf: photoRefusal,
      onPicked,
    });
  // The picker opens from the callback given to `storagePermissions`, not straight from the press.
  const chooseDocuments = () =>
    storagePermissions(
      () =>
        void choose({
          issue: 'SubmittedPrescription_onClickGallery',
          pick: () => pickFiles(['pdf']),
          refusalOf: documentRefusal,
          keepsNames: true,
          onPicked,
        }),
    );

  // This has to stay below the hooks, which React needs to run in the same order at each render.
  if (!isVisible) return null;
  return (
    <Overlay name={galleryText} onClose={onClosePopUp} style={styles.layer}>
      <Touchable
        {...generateTestID('button-cross')}
        accessibilityLabel="Close"
        onPress={onClosePopUp}
        style={styles.cross}
      >
        <CrossPopup style={styles.crossIcon} />
      </Touchable>
      <View style={[styles.panel, { maxHeight: height * 0.8, paddingBottom: 20 + bottom }]}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {galleryText}
        </Text>
        {PRESCRIPTION_GALLERY_OPTION_ARRAY.map(({ title }) => (
          <Touchable
            key={title}
            {...generateTestID(`button-${title}`)}
            onPress={() => void (title === photoLibrary ? choosePhoto() : chooseDocuments())}
            style={styles.option}
          >
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </Overlay>
  );
}

/**
 * The bottom padding of the panel is replaced where it is drawn, to clear the window's edge: an
 * edge of 34 gives 20 + 34 = 54.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  cross: { alignSelf: 'flex-end', margin: 16 },
  crossIcon: { width: 28, height: 28 },
  panel: {
    ...viewStyles.sheet,
    gap: 4,
    padding: 20,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), marginBottom: 8, color: colors.SHERPA_BLUE },
  option: { minHeight: 44, justifyContent: 'center' },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
