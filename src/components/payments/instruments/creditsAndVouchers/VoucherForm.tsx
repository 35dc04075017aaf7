/*
 * Puts the voucher fields above the balance, the redeem button and a note on what happens to the
 * rest. It reads everything from typed and passes the voucher to onRedeem on a press. While a
 * check is running, a status text takes the button's place, so nothing can be redeemed before the
 * answer.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vouchers } from '@/config/strings/vouchers';
import type { Voucher } from '../../sections';
import type { TypedVoucher } from './useVoucher';
import { redemption } from './voucher';
import { VoucherFields } from './VoucherFields';

type VoucherFormProps = { typed: TypedVoucher; amount: number; onRedeem: (voucher: Voucher) => void };

export function VoucherForm({ typed, amount, onRedeem }: VoucherFormProps) {
  const { isReady, isVerifying, state, voucher } = typed;
  // A ready voucher can still hold less than one rupee: with 0.5 the balance is shown, but the
  // button is disabled and its title stays general.
  const isUsable = isReady && state.balance >= 1;
  // Title and note depend on the amount as well: a balance of 500 against an amount of 500 gives
  // REDEEM 500 POINTS, against 499 it gives REDEEM AND PLACE ORDER.
  const { title, note } = redemption(amount, isUsable, state);
  const balance = `${vouchers.availableBalance} ${state.balance}`;
  return (
    <View style={styles.form}>
      <VoucherFields typed={typed} />
      <View style={styles.below}>
        {isReady && <Text style={styles.balance}>{balance}</Text>}
        {isVerifying ? (
          <Text role="status" style={[styles.balance, styles.verifying]}>
            {vouchers.verifying}
          </Text>
        ) : (
          <Button title={title} disabled={!isUsable} onPress={() => onRedeem(voucher)} />
        )}
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 4, paddingBottom: 12 },
  below: { gap: 8, paddingHorizontal: 12 },
  balance: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  verifying: { height: 40, lineHeight: 40, textAlign: 'center' },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
