/*
 * Puts the logo beside a column that holds whatever children it is given, inside a dashed frame.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { colors, viewStyles } from '@/components/ui/theme';

/** Frames what concerns the membership. */
export const OrvanaCard = ({ children }: PropsWithChildren) => (
  <View style={styles.card}>
    <OrvanaLogo resizeMode="contain" style={styles.logo} />
    <View style={styles.column}>{children}</View>
  </View>
);

/**
 * The 120 are 40 of margins, 20 of padding, 4 of border, 45 of logo, 5 of gap and 6 at the
 * column's right.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginHorizontal: 20,
    padding: 10,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: colors.APP_GREEN,
  },
  logo: { width: 45, height: 27 },
  // Leaves 120 of the screen's width to all that is beside it.
  column: { flex: 1, marginRight: 6 },
});
