/*
 * Shows a label, a value and an icon at fixed places on an underlined field. While the value is
 * empty the label rests on the line; with a value it shrinks and moves above it. Nothing here
 * reacts to a press, so the parent has to provide that.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * Pass '' when nothing is picked: any other value, even a space, raises the label.
 */
type LabelledValueProps = { label: string; value: string; icon: ReactNode };

/** Looks like the kit's text field with its floating label, for what is picked and not typed. */
export const LabelledValue = ({ label, value, icon }: LabelledValueProps) => (
  <View style={styles.field}>
    <Text {...generateTestID(label)} style={[styles.label, value !== '' && styles.raised]}>
      {label}
    </Text>
    <Text {...generateTestID(value)} style={styles.value}>
      {value}
    </Text>
    <View style={styles.icon}>{icon}</View>
  </View>
);

/**
 * The label is positioned absolutely, so raising it from 8 to 34 above the bottom of the 51 high
 * field does not move the value.
 */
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
  label: {
    ...fonts.IBMPlexSansRegular(14),
    position: 'absolute',
    left: 10,
    bottom: 8,
    color: colors.LIGHT_BLUE,
    opacity: 0.7,
  },
  raised: { fontSize: 11, bottom: 34 },
  value: { ...fonts.IBMPlexSansRegular(16), minHeight: 22, color: colors.SHERPA_BLUE },
  icon: { position: 'absolute', right: 4, bottom: 6 },
});
