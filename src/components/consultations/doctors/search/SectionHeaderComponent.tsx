import { StyleSheet } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';

export const SectionHeaderComponent = ({ sectionTitle }: { sectionTitle: string }) => (
  <SectionHeader leftText={sectionTitle} style={styles.title} />
);

const styles = StyleSheet.create({ title: { marginTop: 24, marginBottom: 16 } });
