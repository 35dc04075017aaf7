import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';

type SectionHeaderComponentProps = { sectionTitle: string; style?: StyleProp<ViewStyle> };

export const SectionHeaderComponent = ({ sectionTitle, style }: SectionHeaderComponentProps) => (
  <SectionHeader leftText={sectionTitle} style={[styles.area, style]} />
);

const styles = StyleSheet.create({ area: { marginTop: 24, marginBottom: 16 } });
