/*
 * Covers the whole screen with an invisible pressable that closes the menu, and draws the one
 * action box after it, so that a press on the box reaches `onDelete` and a press elsewhere reaches
 * `onClose`. Deleting does not close the menu by itself; the parent has to do that.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { generateTestID } from '@/helpers/testId';

type DeleteMenuProps = { title?: string; onClose: () => void; onDelete: () => void };

/** A small box at the top right of the screen. */
export function DeleteMenu({ title = 'Delete Profile', onClose, onDelete }: DeleteMenuProps) {
  // Constantly on, because the menu has no visibility flag: it is open for as long as it is
  // mounted.
  useBackPress(true, onClose);
  return (
    <View style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <Touchable {...generateTestID(`button-${title}`)} onPress={onDelete} style={styles.box}>
        <Text {...generateTestID(title)} style={styles.text}>
          {title}
        </Text>
      </Touchable>
    </View>
  );
}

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
