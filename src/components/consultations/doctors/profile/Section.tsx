import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** The heading of a part of the profile, with the number of its entries. */
export const SectionLabel = ({ text, count }: { text: string; count?: string }) => (
  <SectionName leftText={text} rightText={count} rightTextStyle={styles.count} style={styles.label} />
);

/** A heading within a card. */
export const CardHeading = ({ text }: { text: string }) => <SectionName leftText={text} isInside />;

export const SectionCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  label: { marginTop: 16, marginBottom: 4 },
  count: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  card: { ...viewStyles.pageCard, gap: 12 },
});
