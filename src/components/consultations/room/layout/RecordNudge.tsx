/*
 * Covers the room with a dark layer that carries a short text, an arrow and a working copy of the
 * upload button. RoomPopups mounts it only while the popup is 'recordNudge', so it keeps no
 * visibility of its own.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowDownWhite } from '@/components/ui/icons/ArrowDownWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { UploadButton } from './InputBar';

type RecordNudgeProps = { onClose: () => void; onUpload: () => void };

/** Points once at the button with which records are shared. A tap anywhere else closes it. */
export function RecordNudge({ onClose, onUpload }: RecordNudgeProps) {
  // Can be true throughout, since the component exists only while the nudge is shown.
  useBackPress(true, onClose);
  // Order matters: the closing surface comes first and fills the layer, so the button drawn after
  // it gets its own taps. The words let touches through to that surface.
  return (
    <View style={styles.layer}>
      <Touchable accessibilityLabel="Close" opacity={1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View pointerEvents="none" style={styles.words}>
        <Text style={styles.text}>Upload and share your health records with doctor here.</Text>
        <ArrowDownWhite style={styles.arrow} />
      </View>
      <View style={styles.button}>
        <UploadButton onPress={onUpload} />
      </View>
    </View>
  );
}

/**
 * The button has the same padding, 12 and 10, as the bar in InputBar.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  words: { marginHorizontal: 40, marginBottom: 12 },
  text: { ...fonts.IBMPlexSansMedium(18), lineHeight: 26, color: colors.WHITE },
  arrow: { width: 32, height: 32, marginTop: 12 },
  button: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
});
