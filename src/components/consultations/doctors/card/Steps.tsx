/*
 * Draws a titled column of steps under a separator line, each row an icon beside its text. It
 * keeps no state, so what shows depends on the props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * The text doubles as the key of its row, so two steps of one list must not share the same text.
 */
export type Step = { icon: ReactNode; text: string; isHighlighted?: boolean };

/**
 * The icons sit in a column of fixed width, so the texts start at the same edge whatever the size
 * of each icon. An empty list still shows the title.
 */
export function Steps({ title, steps }: { title: string; steps: Step[] }) {
  return (
    <View style={styles.list}>
      <Text style={styles.title}>{title}</Text>
      {steps.map(({ icon, text, isHighlighted }) => (
        <View key={text} style={styles.step}>
          <View style={styles.icon}>{icon}</View>
          <Text style={[styles.text, isHighlighted && styles.highlighted]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.SEPARATOR_LINE },
  title: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  step: { flexDirection: 'row', gap: 12 },
  icon: { width: 22, alignItems: 'center' },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  highlighted: { color: colors.SKY_BLUE },
});
