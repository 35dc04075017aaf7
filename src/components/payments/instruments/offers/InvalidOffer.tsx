/*
 * Shows why an offer was refused and passes the user's choice to one of two callbacks. The error
 * code is turned into a message, and the buttons do nothing beyond calling what they were given.
 * It holds no state and does not close the alert around it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { InvalidOfferIcon } from '@/components/ui/icons/InvalidOfferIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getErrorMsg } from '@/helpers/payments/paymentOffers';
import { generateTestID } from '@/helpers/testId';

/**
 * Whoever shows the alert must also close it: the retry callback can be hideVelAlert itself, while
 * a continue callback that doesn't hide the alert leaves it open.
 */
type InvalidOfferProps = { errCode?: string; onPressContinue: () => void; onPressRetry: () => void };

/** Why an offer stopped the payment, and the two ways on; for the global alert. */
export function InvalidOffer({ errCode, onPressContinue, onPressRetry }: InvalidOfferProps) {
  // An empty message drops just the text; the icon and both buttons stay, so the user can still go
  // on.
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
      <Touchable
        {...generateTestID('button-continue')}
        onPress={onPressContinue}
        style={[styles.button, styles.outlined]}
      >
        <Text {...generateTestID('continueMsg')} style={styles.label}>
          CONTINUE WITHOUT OFFER & PAY
        </Text>
      </Touchable>
      <Button title="RETRY WITH ANOTHER PAYMENT METHOD" onPress={onPressRetry} style={styles.button} />
    </View>
  );
}

/**
 * The message takes the width left beside the icon, so long text wraps within the row.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  icon: { width: 24, height: 29 },
  message: { ...fonts.IBMPlexSansBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { width: 'auto', marginHorizontal: 25 },
  outlined: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_YELLOW,
  },
  label: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
