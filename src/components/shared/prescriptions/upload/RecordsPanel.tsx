/*
 * Shows a panel at the bottom of the window for adding a health record by camera, from the gallery
 * or as a PDF. A press runs the parent's callback directly and leaves the panel open, so the
 * parent decides when it goes away. While the parent is busy, a spinner is shown inside the panel.
 */
import { StyleSheet, View } from 'react-native';
import { PhrCameraIcon } from '@/components/ui/icons/PhrCameraIcon';
import { PhrCloseIcon } from '@/components/ui/icons/PhrCloseIcon';
import { PhrFileIcon } from '@/components/ui/icons/PhrFileIcon';
import { PhrGalleryIcon } from '@/components/ui/icons/PhrGalleryIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';

type RecordsPanelProps = {
  /**
   * Controls the spinner only; the options keep their handlers while it is set.
   */
  isBusy: boolean;
  /**
   * Serves both the overlay and the close button. Without it the button is still drawn but has
   * nothing to run.
   */
  onClose?: () => void;
  onCamera: () => void;
  onPictures: () => void;
  onDocuments: () => void;
};

/** The way in which files come to the health records. */
export function RecordsPanel(props: RecordsPanelProps) {
  // The inset is added to the panel's usual padding of 20, so an inset of 34 gives 54 at the
  // bottom. paddingBottom takes precedence over the general padding of the style.
  const { bottom } = useWindowEdges();
  // Titles serve as React keys and in the test IDs too, so two options must not share one.
  const options = [
    { title: 'Take A Photo', Icon: PhrCameraIcon, run: props.onCamera },
    { title: 'Upload From Gallery', Icon: PhrGalleryIcon, run: props.onPictures },
    { title: 'Upload Pdf', Icon: PhrFileIcon, run: props.onDocuments },
  ];
  return (
    <Overlay darkness={0.2} name="Add a record" ignoresTaps onClose={props.onClose} style={styles.layer}>
      <View style={[styles.panel, { paddingBottom: 20 + bottom }]}>
        <Touchable
          {...generateTestID('button-closeRecords')}
          accessibilityLabel="Close"
          onPress={props.onClose}
          style={styles.close}
        >
          <PhrCloseIcon style={styles.closeIcon} />
        </Touchable>
        <Text role="heading" aria-level={2} style={styles.title}>
          Add a record
        </Text>
        {options.map(({ title, Icon, run }) => (
          <Touchable key={title} {...generateTestID(`button-${title}`)} onPress={run} style={styles.option}>
            <Icon style={styles.icon} />
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
        <Spinner visible={props.isBusy} />
      </View>
    </Overlay>
  );
}

/**
 * The layer pushes its content to the end of the column, which is what places the panel at the
 * bottom.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  panel: {
    ...viewStyles.sheet,
    overflow: 'hidden',
    padding: 20,
  },
  close: { alignSelf: 'flex-end' },
  closeIcon: { width: 28, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(16), marginBottom: 8, color: colors.SHERPA_BLUE },
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
});
