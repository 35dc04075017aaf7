/*
 * Gives the label all the width that the children leave free. Children that do not fit beside its
 * minimum of 90 wrap onto a line of their own, at the right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** One line of a bill: what it is for, and how much. */
export const BillRow = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 12 },
  label: {
    ...fonts.IBMPlexSansMedium(14),
    flex: 1,
    minWidth: 90,
    lineHeight: 19,
    color: colors.SHERPA_BLUE,
  },
});
