/*
 * Shows one enquiry as a card to tap, with a link to previous ones below it, and ends in a dashed
 * line with OR in its middle.
 */
import { StyleSheet, View } from 'react-native';
import type { HelpTicket } from '@/components/shared/help/records';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { needHelpScreen } from '@/config/strings/help';
import { SectionLabel } from '../shared/SectionLabel';
import { TicketCard } from '../shared/TicketCard';
import { MoreLink } from './MoreLink';

type ActiveEnquiryProps = {
  ticket: HelpTicket;
  /**
   * Gets the same ticket that was passed in, so one handler can serve whichever enquiry is shown.
   */
  onPress: (ticket: HelpTicket) => void;
  onPressPrevious: () => void;
};

/** The enquiry that is not answered yet. Below it the user can begin another. */
export const ActiveEnquiry = ({ ticket, onPress, onPressPrevious }: ActiveEnquiryProps) => (
  <>
    <SectionLabel title={general.activeEnquiries} />
    <TicketCard ticket={ticket} number={ticket.id} onPress={() => onPress(ticket)} style={styles.band} />
    <MoreLink title={needHelpScreen.view_previous_enquiries} onPress={onPressPrevious} />
    <View style={styles.divider}>
      <View style={styles.dashes} />
      <Text style={styles.or}>OR</Text>
      <View style={styles.dashes} />
    </View>
  </>
);

/**
 * The band's margin of -20 stretches it 20 beyond its column on either side, and its padding of 20
 * brings the content back in line. Each dashes view has no height, so its top and bottom borders
 * meet and look like one line.
 */
const styles = StyleSheet.create({
  band: { marginHorizontal: -20, paddingHorizontal: 20, backgroundColor: colors.LIGHT_BLUE_BG },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  // Phones draw dashes only around a whole box.
  dashes: { flex: 1, height: 0, borderWidth: 0.5, borderStyle: 'dashed', borderColor: colors.PALE_GRAY },
  or: { ...fonts.IBMPlexSansMedium(12), color: colors.TEXT_LIGHT_BLUE },
});
