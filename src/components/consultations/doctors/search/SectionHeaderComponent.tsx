/*
 * Draws a section's title through SectionName, with fixed margins above and below it.
 */
import { StyleSheet } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';

export const SectionHeaderComponent = ({ sectionTitle }: { sectionTitle: string }) => (
  <SectionName leftText={sectionTitle} style={styles.title} />
);

const styles = StyleSheet.create({ title: { marginTop: 24, marginBottom: 16 } });
