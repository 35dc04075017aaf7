/*
 * Puts a heading above the given children; the caller's style lands on the wrapper around both,
 * while the gap below the heading is fixed here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';

type SectionProps = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A part of an order's summary under its heading. */
export const Section = ({ title, style, children }: SectionProps) => (
  <View style={style}>
    <SectionHeader leftText={title} isInside style={styles.title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 10 },
});
