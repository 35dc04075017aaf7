/*
 * Shows one record enlarged in an overlay, as a document or as a picture, with buttons to select
 * and to close it. The caller holds whether it is selected; here lives just the timer that closes
 * the preview shortly after a choice.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

/** The user sees that it is chosen before it closes. */
const SHOWS_CHOICE = 700;

type RecordPreviewProps = {
  record: { url: string; isPdf: boolean };
  isSelected: boolean;
  onSelect: () => void;
  onClose: () => void;
  /** The back key changes nothing. */
  ignoresBackKey?: boolean;
};

/** A record to look at, and to choose. */
export function RecordPreview(props: RecordPreviewProps) {
  const { record, isSelected, onSelect, onClose } = props;
  const { width, height } = useWindowDimensions();
  // Kept in a ref because it must outlast a redraw, and changing it needs none.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a pending close when the preview goes away, for instance when CLOSE is tapped within
  // the 700 ms; otherwise `onClose` would run a second time.
  useEffect(() => () => clearTimeout(closing.current), []);

  const select = () => {
    // The picker passes a toggle as `onSelect`, so calling it for a selected record would untick
    // it.
    if (!isSelected) onSelect();
    // A further tap starts the 700 ms afresh instead of leaving two timers running.
    clearTimeout(closing.current);
    closing.current = setTimeout(onClose, SHOWS_CHOICE);
  };

  return (
    <Overlay name="Preview" onClose={onClose} ignoresBackKey={props.ignoresBackKey}>
      <View style={styles.card}>
        {record.isPdf ? (
          <RenderPdfDocument uri={record.url} width={width / 1.4} height={height / 2.7} />
        ) : (
          <PreviewPicture url={record.url} resizeMode="cover" style={styles.picture} />
        )}
        <View style={styles.actions}>
          <Touchable testID="button-selected" onPress={select} style={styles.action}>
            <Text testID="Selected" style={viewStyles.yellowTextStyle}>
              {isSelected ? 'SELECTED' : 'SELECT'}
            </Text>
          </Touchable>
          <TextButton title="CLOSE" testID="close" onPress={onClose} style={styles.action} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 10, backgroundColor: colors.WHITE },
  picture: { width: 250, height: 340 },
  actions: { flexDirection: 'row', justifyContent: 'space-around' },
  action: { paddingVertical: 10, paddingHorizontal: 20 },
});
