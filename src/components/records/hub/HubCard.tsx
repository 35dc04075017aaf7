/*
 * Puts its children in one card with the theme's card style and 12 points of side padding, and
 * draws a section name above it only when a heading is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { viewStyles } from '@/components/ui/theme';

type HubCardProps = { heading?: string; children: ReactNode };

export const HubCard = ({ heading, children }: HubCardProps) => (
  <View>
    {heading && <SectionName leftText={heading} isInside style={styles.heading} />}
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  heading: { marginBottom: 12 },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 12 },
});
