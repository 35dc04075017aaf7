/*
 * Draws a line of a list with a dot before it, which screen readers skip.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const Bullet = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <Text aria-hidden style={styles.text}>
      ●
    </Text>
    <Text style={[styles.text, styles.words]}>{children}</Text>
  </View>
);

/**
 * `flexShrink` lets long words wrap beside the dot, as on phones nothing shrinks by default.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  words: { flexShrink: 1 },
});
