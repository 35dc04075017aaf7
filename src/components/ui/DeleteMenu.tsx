/*
 * Lays a layer over its parent with a single button on it. The touch area fills the layer behind
 * the button, so a press beside the button calls `onClose` and a press on it calls `onDelete`.
 * Neither hides the menu by itself; the parent must stop rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable, TouchArea } from './Touchable';

type DeleteMenuProps = { title: string; onClose: () => void; onDelete: () => void };

/** Offers to delete what the screen shows, in a small box at its top right. */
export const DeleteMenu = ({ title, onClose, onDelete }: DeleteMenuProps) => (
  <View style={styles.layer}>
    <TouchArea onPress={onClose} style={StyleSheet.absoluteFill} />
    <Touchable {...generateTestID(`button-${title}`)} onPress={onDelete} style={styles.box}>
      <Text style={styles.text}>{title}</Text>
    </Touchable>
  </View>
);

/**
 * `zIndex` lifts the layer above its siblings, and Android also goes by `elevation` when it
 * decides what is drawn on top.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, elevation: 500 },
  box: {
    ...viewStyles.cardViewStyle,
    position: 'absolute',
    top: 50,
    right: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
  },
  text: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
});
