/*
 * Draws an enquiry as one pressable card with a status tag, a title and a line for number and
 * date. The number comes from the caller apart from the ticket, so the card does not decide which
 * identifier is shown. The line with the number is a component of its own, exported so that it can
 * also stand without the card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { HelpTicket } from '@/components/shared/help/records';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getDate } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { TicketStatusIndicator } from './TicketStatusIndicator';

type TicketCardProps = {
  ticket: HelpTicket;
  /** What stands behind "#". */
  number?: string | null;
  onPress: () => void;
  /**
   * Applied after the card's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
};

/** An enquiry: what it is about, when it was raised and how it stands. */
export function TicketCard({ ticket, number, onPress, style }: TicketCardProps) {
  // Type "Medicines" and category "Late" read "Medicines: Late"; without a type the category
  // stands alone, with no colon.
  const { type, category, createdTime, status } = ticket;
  return (
    <Touchable {...generateTestID('button-ticketCard')} onPress={onPress} style={[styles.card, style]}>
      <TicketStatusIndicator orderStatus={status} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>
            {!!type && <Text style={styles.unit}>{`${type}: `}</Text>}
            {category}
          </Text>
          <TicketNumber number={number} createdTime={createdTime} />
        </View>
        <ArrowRight />
      </View>
    </Touchable>
  );
}

type TicketNumberProps = Pick<HelpTicket, 'createdTime'> & Pick<TicketCardProps, 'number'>;

/**
 * Number 12 with a creation time reads "#12 | Raised on " and the date. Without a time everything
 * from the bar on is dropped, and getDate is not called; without a number a bare "#" remains.
 */
export const TicketNumber = ({ number, createdTime }: TicketNumberProps) => (
  <Text style={styles.details}>
    {`#${number ?? ''}${createdTime ? ` | Raised on ${getDate(createdTime)}` : ''}`}
  </Text>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  unit: fonts.IBMPlexSansSemiBold(14),
  details: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
