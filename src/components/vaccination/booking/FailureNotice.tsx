import { StyleSheet, View } from 'react-native';
import { VaccineBookingFailed } from '@/components/ui/icons/VaccineBookingFailed';
import { Overlay } from '@/components/ui/Overlay';
import { SaveNotice } from '@/components/ui/SaveNotice';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { vaccineBooking } from '@/config/strings/vaccination';
import type { SaveError } from '@/helpers/settle';

const { request_submission_failed_message_1: PLEASE_RETRY } = vaccineBooking;

/** What the back end has to say to the user; its codes say nothing to them. */
const reasonOf = ({ outcome, message }: SaveError) =>
  outcome === 'refused' && !message.startsWith('GraphQL error') ? message : '';

type FailureNoticeProps = { error: SaveError; onClose: () => void };

/** Says why there is no booking. The user books again with the page's own button. */
export function FailureNotice({ error, onClose }: FailureNoticeProps) {
  const reason = reasonOf(error);
  return (
    <Overlay onClose={onClose}>
      <View style={styles.card}>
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
        <Touchable onPress={onClose} style={styles.retry}>
          <Text style={viewStyles.yellowTextStyle}>RETRY!</Text>
        </Touchable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    width: '85%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 12,
    padding: 24,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), textAlign: 'center', color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  retry: { alignSelf: 'flex-end', paddingVertical: 8 },
});
