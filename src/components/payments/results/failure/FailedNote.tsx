import { StyleSheet } from 'react-native';
import { PaymentFailedIcon } from '@/components/ui/icons/PaymentFailedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/** What both displays of a failed payment say. */
export const FailedNote = () => (
  <>
    <PaymentFailedIcon style={styles.icon} />
    <Text {...generateTestID('paymentFailed')} role="heading" aria-level={1} style={styles.title}>
      Payment Failed
    </Text>
    <Text {...generateTestID('txnFail')} style={styles.text}>
      If any money is deducted, It will be refunded in 3-5 working days
    </Text>
  </>
);

const styles = StyleSheet.create({
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
