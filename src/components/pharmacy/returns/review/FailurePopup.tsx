/*
 * Tells the user in a modal that the return request did not go through and offers a button to
 * dismiss it. No state is held here: the parent decides when it is mounted, and pressing the
 * button only calls back to it.
 */
import { StyleSheet, View } from 'react-native';
import { VaccineBookingFailed } from '@/components/ui/icons/VaccineBookingFailed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { ReturnModal } from '../parts/ReturnModal';
import { OkayLink } from './OkayLink';

/**
 * `ReturnModal` is given just a name, so the link is the one element here wired to `onClose`.
 */
export const FailurePopup = ({ onClose }: { onClose: () => void }) => (
  <ReturnModal name={returns.return_request_fail}>
    <View style={styles.content}>
      <VaccineBookingFailed size="lg" />
      <Text role="alert" style={styles.title}>
        {returns.return_request_fail}
      </Text>
      <Text style={styles.text}>{returns.sorry_try_later}</Text>
      <OkayLink onPress={onClose} />
    </View>
  </ReturnModal>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.INPUT_FAILURE_TEXT },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
