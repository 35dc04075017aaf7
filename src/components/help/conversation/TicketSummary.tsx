import { StyleSheet, View } from 'react-native';
import type { HelpTicket } from '@/components/shared/help/records';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { getDate } from '@/helpers/dates';
import { TicketStatusIndicator } from '../shared/TicketStatusIndicator';

/** What the enquiry is about. Of one that a link names there is nothing to tell until it is found. */
export function TicketSummary({ ticket }: { ticket: HelpTicket }) {
  const { type, category, ticketNumber, createdTime, status } = ticket;
  if (!ticketNumber && !category) return null;
  return (
    <View style={styles.card}>
      <TicketStatusIndicator orderStatus={status} />
      <Text style={styles.type}>{type ? `${type}: ` : ''}</Text>
      <Text style={styles.category}>{category}</Text>
      <Text style={styles.details}>
        {`#${ticketNumber ?? ''}${createdTime ? ` | Raised on ${getDate(createdTime)}` : ''}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    gap: 2,
    marginHorizontal: 20,
    marginTop: 16,
    marginBottom: 8,
    padding: 12,
  },
  type: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  category: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  details: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: readable.faded },
});
