/*
 * Shows the attached files in a row that scrolls sideways, with a tile for adding more.
 * useAttachments gets the files and onChange and returns the state of the upload popup, the photo
 * under review and the actions for both. The tile opens the popup, whose response goes to take;
 * while there is a reviewed photo, the review is drawn with ways to keep it, remove it or take
 * another. The list itself stays with the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PhrRemoveBlueIcon } from '@/components/ui/icons/PhrRemoveBlueIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import { common } from '@/config/strings/common';
import { health_records_home } from '@/config/strings/records';
import { generateTestID } from '@/helpers/testId';
import type { AttachedFile } from '../../files';
import { FileTile } from './FileTile';
import { PhotoReview } from './PhotoReview';
import { useAttachments } from './useAttachments';

/**
 * The caller owns files and has to pass the changed list back in after onChange. isGrey only
 * changes the colours of the tile.
 */
type AttachmentStripProps = {
  files: AttachedFile[];
  /** Files can be neither added nor removed. */
  isFixed?: boolean;
  isGrey?: boolean;
  onChange: (files: AttachedFile[]) => void;
};

/** More of them push the tile out of sight: then it stays at the end of the row. */
const MOST_BEFORE_TILE = 3;

/** The files of a record, and the way to more of them. */
export function AttachmentStrip({ files, isFixed, isGrey, onChange }: AttachmentStripProps) {
  // popup is more than open or closed: any value but 'closed' shows the popup, and 'camera' also
  // tells it to open the camera.
  const { popup, reviewed, ...actions } = useAttachments(files, onChange);
  // With no files yet the tile asks for the first one, otherwise for more. The same text serves as
  // its test ID and accessibility label.
  const title = files.length ? common.upload_more : 'UPLOAD FILE';
  // False when the files are fixed, and React draws nothing for false, so both places below can
  // use it without another check.
  const tile = !isFixed && (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={title}
      onPress={actions.openPopup}
      style={[styles.tile, isGrey && styles.greyTile]}
    >
      <Text style={[styles.plus, isGrey && styles.white]}>+</Text>
      <Text style={[styles.title, isGrey && styles.white]}>{title}</Text>
    </Touchable>
  );
  // With 3 files the tile is still the last item inside the scrolling row. With 4 it moves outside
  // and stays visible while the files scroll. The two conditions are opposites, so the tile is
  // never drawn twice.
  const hasFixedTile = files.length > MOST_BEFORE_TILE;
  return (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.files}>
        {files.map((file, at) => (
          <FileTile
            key={file.key}
            file={file}
            name={file.title || `file ${at + 1}`}
            size={square}
            iconSize={{ width: 36, height: 48 }}
            cross={<PhrRemoveBlueIcon style={styles.cross} />}
            onRemove={isFixed ? undefined : () => actions.remove(file)}
          />
        ))}
        {!hasFixedTile && tile}
      </ScrollView>
      {hasFixedTile && tile}
      <UploadPrescriprionPopup
        phrUpload
        isVisible={popup !== 'closed'}
        openCamera={popup === 'camera'}
        onClickClose={actions.closePopup}
        onResponse={actions.take}
      />
      {reviewed && (
        <PhotoReview
          photo={reviewed}
          title="REVIEW YOUR PHOTO"
          advice="Ensure your document is clearly visible"
          onRemove={actions.removeReviewed}
          onClose={actions.closeReview}
        >
          <View style={styles.buttons}>
            <Button title="SAVE" onPress={actions.closeReview} style={styles.button} />
            <Button
              title={health_records_home.clickPhotos}
              onPress={actions.takeMore}
              isOutlined
              style={[styles.button, styles.more]}
            />
          </View>
        </PhotoReview>
      )}
    </View>
  );
}

/**
 * Shared by the file tiles and the adding tile, so that they are equally large. It has to stand
 * above the styles, which spread it as soon as the module loads; the component reads it only when
 * it renders.
 */
const square = { width: 82, height: 82 };
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, marginTop: 12 },
  files: { alignItems: 'flex-end', gap: 12, paddingTop: 10, paddingRight: 10 },
  tile: {
    ...square,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  greyTile: { backgroundColor: colors.SHADE_GREY },
  plus: { ...fonts.IBMPlexSansMedium(26), color: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansSemiBold(12), textAlign: 'center', color: colors.APP_GREEN },
  white: { color: colors.WHITE },
  cross: { width: 24, height: 24 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: undefined },
  // Wide enough for its title on one line.
  more: { minWidth: 160 },
});
