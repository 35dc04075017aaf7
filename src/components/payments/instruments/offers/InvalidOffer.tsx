import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { InvalidOfferIcon } from '@/components/ui/icons/InvalidOfferIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getErrorMsg } from '@/helpers/payments/paymentOffers';
import { generateTestID } from '@/helpers/testId';
import type { InvalidOfferProps } from '../../sections';

/** Why an offer stopped the payment, and the two ways on; for the global alert. */
export function InvalidOffer({ errCode, onPressContinue, onPressRetry }: InvalidOfferProps) {
  const message = getErrorMsg(errCode);
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <InvalidOfferIcon style={styles.icon} resizeMode="contain" />
        {!!message && (
          <Text {...generateTestID('errorCode')} style={styles.message}>
            {message}
          </Text>
        )}
      </View>
      <Button title="CONTINUE WITHOUT OFFER & PAY" testID="continue" isOutlined onPress={onPressContinue} />
      <Button title="RETRY WITH ANOTHER PAYMENT METHOD" onPress={onPressRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingHorizontal: 25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 29 },
  message: { ...fonts.IBMPlexSansBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
