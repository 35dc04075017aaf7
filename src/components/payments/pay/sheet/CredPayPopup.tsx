/*
 * Shows CRED as a single way to pay, with its icon, texts and a pay button. The texts come from
 * the layout in credInfo, while paymentMethod serves only to find an outage. An outage changes how
 * the row looks but not the button, which calls onPressPayNow in either case.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentMode } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import CachedImage from '@/components/ui/CachedImage';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { OfferLine } from '../../instruments/cards/OfferLine';
import { PaymentSection } from '../../instruments/PaymentSection';
import type { CredPayProps } from '../../sections';

/**
 * The method may be missing here, unlike in CredPayProps; the row then counts as having no outage.
 */
type CredPayPopupProps = Omit<CredPayProps, 'paymentMethod'> & { paymentMethod?: PaymentMode };

export function CredPayPopup({ credInfo, paymentMethod, onPressPayNow }: CredPayPopupProps) {
  // Without a layout the three values are undefined: the icon falls back to an empty address and
  // the texts stay blank.
  const { icon, ctaText, subText } = credInfo.layout ?? {};
  // Reads the first outage of the first method only. DOWN dims the row and clears the radio
  // button; another non-empty status clears the button without dimming.
  const outage = paymentMethod?.payment_methods?.[0]?.outage_list?.[0]?.outage_status;
  return (
    <>
      <PaymentSection style={styles.section}>
        <View style={[styles.row, outage === OUTAGE_STATUS.DOWN && styles.down]}>
          <CachedImage source={{ uri: icon ?? '' }} resizeMode="contain" style={styles.icon} />
          <Text style={styles.name}>{ctaText}</Text>
          {outage ? <RadioButtonUnselectedIcon /> : <RadioButtonIcon />}
        </View>
        <View style={styles.offer}>
          <OfferLine text={subText} />
        </View>
      </PaymentSection>
      <Button title={payment.payNow} onPress={onPressPayNow} style={styles.button} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  down: { opacity: 0.5 },
  icon: { width: 25, height: 25 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  offer: { paddingHorizontal: 12, paddingBottom: 12 },
  button: { width: 'auto', marginTop: 16, marginHorizontal: 16 },
});
