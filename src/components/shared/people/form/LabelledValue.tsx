/*
 * Draws a label, a value and an icon over a bottom line, without handling presses itself; whoever
 * uses it wraps it in something that can be pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FloatingLabel } from '@/components/ui/FloatingLabel';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type LabelledValueProps = { label: string; value: string; icon: ReactNode };

/** Looks like the kit's text field with its floating label, for what is picked and not typed. */
export function LabelledValue({ label, value, icon }: LabelledValueProps) {
  // The raised label's size is worked out by hand from the font scale of the device: at a scale of
  // 1.5 it is 16.5.
  const { fontScale } = useWindowDimensions();
  // An empty value, such as a date not yet picked, leaves the label lowered and at its usual size.
  const isRaised = value !== '';
  return (
    <View style={styles.field}>
      <FloatingLabel label={label} raised={isRaised} style={isRaised && { fontSize: 11 * fontScale }} />
      <Text style={styles.value}>{value}</Text>
      <View style={styles.icon}>{icon}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 51,
    marginTop: 12,
    paddingLeft: 11,
    paddingBottom: 6,
    justifyContent: 'flex-end',
    borderBottomWidth: 1,
    borderColor: colors.LIGHT_BLUE,
  },
  value: { ...fonts.IBMPlexSansRegular(16), minHeight: 22, color: colors.SHERPA_BLUE },
  icon: { position: 'absolute', right: 4, bottom: 6 },
});
