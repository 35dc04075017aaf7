import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { viewStyles } from '@/components/ui/theme';

type HubCardProps = { heading?: string; children: ReactNode };

export const HubCard = ({ heading, children }: HubCardProps) => (
  <View>
    {heading && <SectionHeader leftText={heading} isInside style={styles.heading} />}
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  heading: { marginBottom: 12 },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 12 },
});
