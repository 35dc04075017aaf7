/*
 * Shows the CRED section of the payment page as one touchable card, or nothing at all when CRED
 * would open on the web and the configuration does not allow that. The payment method decides
 * whether the card can be pressed and which outage is told, while the layout sent along with the
 * CRED details supplies the icon and the words. A press is handed straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import CachedImage from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { OutagePrompt } from '../../pay/page/OutagePrompt';
import type { CredPayProps } from '../../sections';
import { OfferLine } from '../cards/OfferLine';
import { isDown, outageOf } from '../outages';
import { PaymentSection } from '../PaymentSection';

export function CredPay({ paymentMethod, credInfo, onPressPayNow }: CredPayProps) {
  const { enableCredWebView } = useConfiguration();
  const { icon, ctaText, subText } = credInfo.layout ?? {};
  // Without a payment method there is no outage to read, so the card stays usable and the prompt
  // is left out.
  const isUnusable = !!paymentMethod && isDown(paymentMethod);
  // Only the web flow depends on the switch; any other flow type is shown even while it is off.
  // The return stands below the hook, which has to run on each render.
  if (credInfo.flowType === 'web' && !enableCredWebView) return null;
  return (
    <PaymentSection title="CRED">
      <Touchable
        {...generateTestID('button-renderCard')}
        disabled={isUnusable}
        opacity={0.5}
        onPress={onPressPayNow}
        style={[styles.card, isUnusable && styles.dimmed]}
      >
        {paymentMethod && (
          <OutagePrompt
            outageStatus={outageOf(paymentMethod)}
            msg={`${paymentMethod.payment_method_name ?? 'This app'} is`}
          />
        )}
        <View style={styles.row}>
          <CachedImage source={{ uri: icon ?? '' }} resizeMode="contain" style={styles.icon} />
          <Text style={styles.name}>{ctaText}</Text>
          <Text style={styles.action}>{payment.payNow}</Text>
        </View>
        {/* Its icon shows also without words. */}
        <OfferLine text={subText || ' '} />
      </Touchable>
    </PaymentSection>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  dimmed: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  icon: { width: 25, height: 25 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SKY_BLUE },
});
