/*
 * Draws an Arrival in two rows, headings above and values below, with an optional note underneath.
 * The right end of the upper row holds one thing at a time: the ON HOLD tag if the order is on
 * hold, otherwise the OTP heading if there is a password. The `!!` before `otp` and `note`
 * matters, because an empty string left as a direct child of a View makes React Native fail.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { Arrival } from './estimate';
import { StatusTag } from './StatusTag';

/** When the order arrives, and the password for whoever brings it. */
export function ArrivalSection({ label, isOnHold, text, note, otp }: Arrival) {
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text {...generateTestID(label ?? 'Estimate')} style={styles.label}>
          {label}
        </Text>
        {isOnHold ? (
          <StatusTag txt="ON HOLD" width={70} height={25} fontsize={12} color={colors.BUTTON_ORANGE_NEW} />
        ) : (
          !!otp && <Text style={styles.label}>OTP</Text>
        )}
      </View>
      <View style={styles.row}>
        <Text {...generateTestID('etaText')} style={[styles.text, styles.estimate]}>
          {text}
        </Text>
        {!!otp && (
          <Text {...generateTestID('otpValue')} style={styles.text}>
            {otp}
          </Text>
        )}
      </View>
      {!!note && (
        <Text {...generateTestID('etaNote')} style={styles.label}>
          {note}
        </Text>
      )}
    </View>
  );
}

/**
 * `label` and `estimate` may shrink, so long wording wraps and leaves room for the tag or password
 * on the right.
 */
const styles = StyleSheet.create({
  section: { gap: 6, marginTop: 14, marginHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  estimate: { flexShrink: 1 },
});
