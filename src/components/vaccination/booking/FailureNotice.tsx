/*
 * Shows a card that tells of a failed booking request, with an icon, a heading and one line of
 * text. Both the action and the close control get `onClose`, so "RETRY!" sends nothing by itself.
 * It only takes the card away, and the order behind it stays as the caller holds it.
 */
import { StyleSheet } from 'react-native';
import { VaccineBookingFailed } from '@/components/ui/icons/VaccineBookingFailed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { NoticeCard } from '../NoticeCard';

/** Says that there is no booking. The user books again with the page's own button. */
export const FailureNotice = ({ onClose }: { onClose: () => void }) => (
  <NoticeCard
    name={vaccineBooking.request_submission_failed}
    action="RETRY!"
    onAction={onClose}
    onClose={onClose}
  >
    <VaccineBookingFailed size="lg" />
    <Text role="heading" aria-level={2} style={styles.title}>
      {vaccineBooking.request_submission_failed}
    </Text>
    <Text style={styles.text}>{vaccineBooking.request_submission_failed_message_1}</Text>
  </NoticeCard>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(16), textAlign: 'center', color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
