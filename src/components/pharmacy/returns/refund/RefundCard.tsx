/*
 * Frames a view of the refund preference: a heading, the content that the caller passes in, and
 * two notes below it. The first note belongs to the view, the second is the same on each card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';

/**
 * `note` comes without "Note: ", which the card puts in front of it.
 */
type RefundCardProps = { title: string; note: string; children: ReactNode };

/** One of the views of the refund preference, with what cannot be changed later. */
export const RefundCard = ({ title, note, children }: RefundCardProps) => (
  <View style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
    <View style={styles.notes}>
      <Text style={styles.note}>{`Note: ${note}`}</Text>
      <Text style={styles.note}>{returns.refund_verification_note}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), marginBottom: 8, color: colors.SHERPA_BLUE },
  notes: { gap: 4, marginTop: 16 },
  note: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
