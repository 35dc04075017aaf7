import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { News } from '@/components/ui/News';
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
  const isUsable = isReady && state.balance >= 1;
  const { title, note } = redemption(amount, isUsable, state);
  const balance = `${vouchers.availableBalance} ${state.balance}`;
  return (
    <View style={styles.form}>
      <VoucherFields typed={typed} />
      <View style={styles.below}>
        {isReady && <Text style={styles.balance}>{balance}</Text>}
        {isVerifying ? (
          <News role="status" style={styles.verifying}>
            <ActivityIndicator color={colors.APP_GREEN} accessible={false} />
            <Text style={styles.balance}>{vouchers.verifying}</Text>
          </News>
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
  verifying: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 40 },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
