/*
 * Draws a fixed, centred block for the payment screen: a heading and, under it, a row with the
 * marks of the two services. It takes no props and keeps no state, so it looks the same for any
 * order. The marks are pictures, so each carries a label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { PayTm } from '@/components/ui/icons/PayTm';
import { PayU } from '@/components/ui/icons/PayU';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/** Names the services that carry out the payments. */
export const SecureTags = () => (
  <View style={styles.tags}>
    <Text {...generateTestID('securedPayments')} style={styles.title}>
      100% Secured Payments
    </Text>
    <View style={styles.row}>
      <Text style={styles.text}>Powered By</Text>
      <PayTm accessibilityLabel="Paytm" resizeMode="contain" />
      <PayU accessibilityLabel="PayU" resizeMode="contain" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  tags: { alignItems: 'center', gap: 6, marginVertical: 24 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
