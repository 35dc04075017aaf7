/*
 * Lays a small menu with a single entry over the page, near the top right corner. It holds no
 * state: the parent mounts it to open it and removes it to close it.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { statusBarHeight } from '@/helpers/deviceFacts';
import { generateTestID } from '@/helpers/testId';

type MoreMenuProps = { title?: string; onPressCancel: () => void; onClose: () => void };

/**
 * Pressing the entry calls onPressCancel and nothing else, so that handler also has to see to
 * closing the menu. The overlay is what receives onClose.
 */
export function MoreMenu({ title = 'Cancel Appointment', onPressCancel, onClose }: MoreMenuProps) {
  // The larger of the two heights counts: an edge of 0 and a status bar of 24 give a padding of 24
  // + 44 = 68.
  const top = Math.max(useWindowEdges().top, statusBarHeight());
  return (
    <Overlay
      name="More"
      backdropID="appointment details cancel"
      onClose={onClose}
      style={[styles.layer, { paddingTop: top + 44 }]}
    >
      <View role="menu" style={styles.card}>
        <Touchable
          {...generateTestID('button-cancel')}
          role="menuitem"
          onPress={onPressCancel}
          style={styles.entry}
        >
          <Text style={styles.title}>{title}</Text>
        </Touchable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'flex-end',
    justifyContent: 'flex-start',
    paddingRight: 16,
    backgroundColor: colors.CLEAR,
  },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16, paddingVertical: 6 },
  entry: { justifyContent: 'center', minHeight: 44 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
