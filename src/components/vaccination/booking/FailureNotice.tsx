import { StyleSheet } from 'react-native';
import { VaccineBookingFailed } from '@/components/ui/icons/VaccineBookingFailed';
import { SaveNotice } from '@/components/ui/SaveNotice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { refusalOf, type SaveError } from '@/helpers/settle';
import { NoticeCard } from '../NoticeCard';

const { request_submission_failed_message_1: PLEASE_RETRY } = vaccineBooking;

type FailureNoticeProps = { error: SaveError; onClose: () => void };

/** Says why there is no booking. The user books again with the page's own button. */
export function FailureNotice({ error, onClose }: FailureNoticeProps) {
  const reason = refusalOf(error);
  return (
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
      {!!reason && (
        <Text role="alert" style={styles.text}>
          {reason}
        </Text>
      )}
      {error.outcome === 'unsure' ? (
        <SaveNotice error={error} />
      ) : (
        <Text style={styles.text}>{PLEASE_RETRY}</Text>
      )}
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(16), textAlign: 'center', color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
