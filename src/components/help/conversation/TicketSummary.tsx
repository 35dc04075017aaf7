/*
 * Draws the card above the messages with the ticket's status, type, category, number and date, or
 * nothing while neither number nor category is known.
 */
import { StyleSheet, View } from 'react-native';
import type { HelpTicket } from '@/components/shared/help/records';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TicketNumber } from '../shared/TicketCard';
import { TicketStatusIndicator } from '../shared/TicketStatusIndicator';

/** What the enquiry is about. Of one that a link names there is nothing to tell until it is found. */
export function TicketSummary({ ticket }: { ticket: HelpTicket }) {
  const { type, category, ticketNumber, createdTime, status } = ticket;
  // One of the two is enough for the card; a ticket with only an id has neither.
  if (!ticketNumber && !category) return null;
  return (
    <View style={styles.card}>
      <TicketStatusIndicator orderStatus={status} />
      <Text style={styles.type}>{type ? `${type}: ` : ''}</Text>
      <Text style={styles.category}>{category}</Text>
      <TicketNumber number={ticketNumber} createdTime={createdTime} />
    </View>
  );
}

/**
 * cardViewStyle is spread first, so the margins and padding given after it win over its own.
 */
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
});
