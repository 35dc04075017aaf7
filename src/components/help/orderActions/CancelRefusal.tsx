/*
 * Puts the refusal in a card with the status role, where the list of issues would stand, for as
 * long as `actions.refusal` holds a reason.
 */
import { StyleSheet } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** Says why the order can no longer be cancelled. */
export const CancelRefusal = ({ reason }: { reason: string }) => (
  <News role="status" style={styles.card}>
    <Text style={styles.text}>{reason}</Text>
  </News>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
