import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SectionHeader } from './SectionHeader';

type SectionTitleHeaderProps = { title: string; style?: StyleProp<ViewStyle> };

/** A section's title that stands apart from what is above it. */
export const SectionTitleHeader = ({ title, style }: SectionTitleHeaderProps) => (
  <SectionHeader leftText={title} style={[styles.apart, style]} />
);

const styles = StyleSheet.create({ apart: { marginTop: 16 } });
