/*
 * Lists the payment modes that can be opened, as rows with an icon, a name and sometimes a banner.
 * The rows come from rowsOf, which drops modes this user or app version can't use and adds the
 * look of the rest. A press reports the mode and then passes it to the parent, which opens what
 * belongs to it.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { OtherPaymentOptionsProps } from '../../sections';
import { postPaymentModeExpandEvent } from '../instrumentEvents';
import { PaymentSection } from '../PaymentSection';
import { rowsOf } from './modes';

/** The kinds of ways to pay that open in a sheet. */
export function OtherPaymentOptions({
  paymentOptions,
  cred,
  onPressOtherPaymentOption,
}: OtherPaymentOptionsProps) {
  // Without options the section title is left out too.
  if (!paymentOptions.length) return null;
  return (
    <PaymentSection title="OTHER PAYMENT METHODS">
      {rowsOf({ paymentOptions, cred }).map(({ mode, name, Icon }, index) => (
        <Touchable
          key={mode.name}
          opacity={0.5}
          onPress={() => {
            // Analytics gets the shown name, such as 'UPI Apps', while the parent gets the
            // untouched mode with its own name, 'UPI'.
            postPaymentModeExpandEvent(name);
            onPressOtherPaymentOption(mode);
          }}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          <View style={styles.iconBox}>
            <Icon style={mode.name === 'VOUCHER' ? styles.voucher : styles.icon} resizeMode="contain" />
          </View>
          <View style={styles.texts}>
            <Text style={styles.name}>{name}</Text>
            {!!mode.banner_text && <Text style={styles.banner}>{mode.banner_text}</Text>}
          </View>
          <ArrowRight />
        </Touchable>
      ))}
    </PaymentSection>
  );
}

/**
 * Icons sit in a box of 30 by 30, so the names line up although the voucher icon is just 27 by 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.D4_GRAY },
  iconBox: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30 },
  voucher: { width: 27, height: 16 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  banner: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.APP_GREEN },
});
