import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { target } from '@/platform/os';

/** Offers the restart that puts a version from the store into use. */
export function RestartPrompt({ visible }: { visible: boolean }) {
  const { bottom } = useWindowEdges();
  if (!visible) return null;
  const restart = () => {
    if (target === 'android') InAppUpdate.restartAppCompletely();
  };
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      <Text {...generateTestID('Update')} style={styles.text}>
        An update has just been downloaded.
      </Text>
      <Touchable {...generateTestID('button-Restart')} style={styles.button} onPress={restart}>
        <Text style={styles.label}>Restart</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: { ...getTextStyle('M', 14, colors.WHITE), flexShrink: 1 },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: colors.ORANGE_ENABLED,
  },
  label: getTextStyle('SB', 14, colors.WHITE),
});
