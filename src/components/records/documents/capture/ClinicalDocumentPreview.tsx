/*
 * Draws the page on which a new document is put together: the strip of its pages, the buttons to
 * save or add, and at most one layer on top. The state and the actions come from useNewDocument,
 * and this component only maps them to views. The layer value picks between the upload choice, the
 * review of a shot and the name popup, so two of them cannot be open together. The review also
 * needs a shot, which is undefined until something has been picked.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { YellowCamera } from '@/components/ui/icons/YellowCamera';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { health_records_home } from '@/config/strings/records';
import { generateTestID } from '@/helpers/testId';
import { PhotoReview } from '../../form/files/PhotoReview';
import { PageStrip } from '../PageStrip';
import { RenameRecordPopup } from './RenameRecordPopup';
import { useNewDocument } from './useNewDocument';

/** Gathers the pages of a new document. */
export function ClinicalDocumentPreview() {
  // The inset is added to the fixed margin of the buttons: an inset of 34 gives 54, and none gives
  // 20.
  const { bottom } = useSafeAreaInsets();
  // Call this once per screen: the files, the name, the layer and the keeper of the document live
  // in it, and a second call would hold a separate document.
  const page = useNewDocument();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={page.leave} title="REVIEW YOUR DOCUMENT" />
      <View style={styles.body}>
        <PageStrip files={page.files} size={[112, 122]} onRemove={page.remove} />
      </View>
      <View style={[styles.buttons, { marginBottom: bottom + 20 }]}>
        <Button title="SAVE" onPress={page.save} isOutlined style={styles.button} />
        <Button
          title={health_records_home.clickPhotos}
          onPress={page.addMore}
          style={[styles.button, styles.more]}
        />
      </View>
      <UploadPrescriprionPopup
        phrUpload
        isVisible={page.layer === 'choice'}
        onClickClose={page.close}
        onResponse={page.take}
      />
      {page.layer === 'review' && page.shot && (
        <PhotoReview
          photo={page.shot}
          title="REVIEW YOUR DOCUMENT"
          advice="Ensure your document is in focus and placed with in the box"
          onRemove={page.dropShot}
          onClose={page.close}
        >
          <Touchable
            {...generateTestID('button-keepPhoto')}
            accessibilityLabel="Keep photo"
            onPress={page.keepShot}
            style={styles.keep}
          >
            <YellowCamera style={styles.camera} />
          </Touchable>
        </PhotoReview>
      )}
      {page.layer === 'rename' && (
        <RenameRecordPopup file={page.name} handleOk={page.rename} handleCancel={page.close} />
      )}
      <Spinner visible={page.isBusy} />
    </View>
  );
}

/**
 * Both buttons share the row through flex. The radius of the keep button is half its side, 32 of
 * 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 16, marginHorizontal: 20 },
  button: { flex: 1, width: undefined },
  // Wide enough for its title on one line.
  more: { minWidth: 160 },
  keep: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: colors.WHITE,
  },
  camera: { width: 36, height: 36 },
});
