/*
 * Shows tickets as a scrolling list of cards with month labels between them. withMonths pairs each
 * ticket with a month taken from its creation time, and a label is drawn above the card only where
 * that month is not empty. Tickets are not sorted here, so the caller has to pass them in order of
 * time.
 */
import { StyleSheet } from 'react-native';
import type { HelpTicket } from '@/components/shared/help/records';
import { FlashList } from '@/components/ui/FlashList';
import { colors } from '@/components/ui/theme';
import { withMonths } from '../shared/months';
import { SectionLabel } from '../shared/SectionLabel';
import { TicketCard } from '../shared/TicketCard';

/**
 * The tickets are undefined until their load has answered; the component then falls back to an
 * empty list.
 */
type PreviousEnquiriesProps = {
  tickets?: readonly HelpTicket[];
  onPress: (ticket: HelpTicket) => void;
};

/** Everything that the user has ever asked, by month. */
export const PreviousEnquiries = ({ tickets = [], onPress }: PreviousEnquiriesProps) => (
  <FlashList
    // What is new shows at the top, not above it.
    maintainVisibleContentPosition={{ disabled: true }}
    data={withMonths(tickets, ({ createdTime }) => createdTime, 'MMM YY')}
    keyExtractor={({ item }, at) => item.id ?? String(at)}
    renderItem={({ item: { item: ticket, month } }) => (
      <>
        {!!month && <SectionLabel title={month} />}
        <TicketCard ticket={ticket} number={ticket.id} onPress={() => onPress(ticket)} style={styles.card} />
      </>
    )}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  card: { marginBottom: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.LIGHT_BORDER_COLOR },
});
