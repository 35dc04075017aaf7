/*
 * Shows the bill of a return in one of three states: a request to upload it, a document that can
 * only be looked at, or a picture that can also be removed. The parent holds the bill and changes
 * it on upload and removal.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { itemStyles } from '../parts/itemStyles';
import { ReturnImageThumbnail } from '../parts/ReturnImageThumbnail';
import { ReturnPdfThumbnail } from '../parts/ReturnPdfThumbnail';
import { UploadButton } from '../parts/UploadButton';

type BillBlockProps = {
  /**
   * `null` asks for an upload, whatever `isOnFile` says.
   */
  billUrl: string | null;
  /** The back end holds the bill already, as a document. */
  isOnFile: boolean;
  onUpload: () => void;
  /**
   * Takes no indexes: there is a single bill, so the zeros given to the thumbnail have no effect
   * here.
   */
  onRemove: () => void;
};

export const BillBlock = ({ billUrl, isOnFile, onUpload, onRemove }: BillBlockProps) => (
  <View style={itemStyles.card}>
    <Text role="heading" aria-level={3} style={styles.title}>
      {billUrl ? 'Bill' : 'Upload Bill'}
    </Text>
    {!billUrl && (
      <>
        <Text style={itemStyles.text}>{returns.bill_image_instructions}</Text>
        <UploadButton about="the bill" onPress={onUpload} />
      </>
    )}
    {billUrl && isOnFile && <ReturnPdfThumbnail url={billUrl} />}
    {billUrl && !isOnFile && (
      <ReturnImageThumbnail img={{ path: billUrl }} index={0} objIndex={0} previewImageRemove={onRemove} />
    )}
  </View>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
