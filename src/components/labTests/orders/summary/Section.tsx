import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { viewStyles } from '@/components/ui/theme';

/** A part of the bill, on a card of its own. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle title={title} />
    <View style={styles.card}>{children}</View>
  </View>
);

/** Where the page has a padding of its own. */
export const SectionTitle = ({ title }: { title: string }) => (
  <SectionHeader leftText={title} style={styles.title} />
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { marginHorizontal: 0 },
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 12 },
});
