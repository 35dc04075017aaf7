import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { viewStyles } from '@/components/ui/theme';

/** A part of the bill, on a card of its own. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionName leftText={title} isInside />
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 12 },
});
