import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { health_records_home } from '@/config/strings/records';
import { generateTestID } from '@/helpers/testId';
import { RecordFor } from '../../form/RecordFor';
import { PhotoReview } from '../../form/files/PhotoReview';
import { PageStrip } from '../PageStrip';
import { RenameRecordPopup } from './RenameRecordPopup';
import { useNewDocument } from './useNewDocument';

/** Gathers the pages of a new document. */
export function ClinicalDocumentPreview() {
  const { bottom } = useSafeAreaInsets();
  const page = useNewDocument();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={page.leave} title="REVIEW YOUR DOCUMENT" />
      <View style={styles.body}>
        <PageStrip files={page.files} size={[112, 122]} onRemove={page.remove} />
        <View style={styles.owner}>
          <RecordFor whose={page.whose} picked={page.picked} onPick={page.setPicked} />
        </View>
      </View>
      <View style={[styles.buttons, { marginBottom: bottom + 20 }]}>
        <Button title="SAVE" onPress={page.save} isOutlined style={styles.button} />
        <Button title={health_records_home.clickPhotos} onPress={page.addMore} style={styles.button} />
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
          title="Review your document"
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
            <GreenCircleTick style={styles.tick} />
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

const styles = StyleSheet.create({
  body: { flex: 1 },
  owner: { ...viewStyles.cardViewStyle, margin: 20, paddingHorizontal: 16, paddingBottom: 8 },
  buttons: { flexDirection: 'row', gap: 16, marginHorizontal: 20 },
  button: { flex: 1, width: undefined },
  keep: { alignSelf: 'center' },
  tick: { width: 56, height: 56 },
});
