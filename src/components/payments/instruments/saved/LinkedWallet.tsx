/*
 * Shows one linked wallet with a button to unlink it. The row only reports the press, and the
 * caller unlinks the wallet and updates the list.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { getWalletUrl } from '@/helpers/payments/paymentMethods';
import { WalletIcon } from '../WalletIcon';
import type { LinkedAccount } from './accounts';

type LinkedWalletProps = { wallet: LinkedAccount; onPressDelink: (walletName: string) => void };

export function LinkedWallet({ wallet, onPressDelink }: LinkedWalletProps) {
  const logo = getWalletUrl(wallet);
  // The wallet's code, such as 'AMAZONPAY', and not its display name 'Amazon Pay'. It has to be
  // this field because delinkWallet looks for the same value in the list to see whether the wallet
  // is gone.
  const name = wallet.wallet ?? '';
  return (
    <View style={styles.row}>
      {!!logo && <WalletIcon imageUrl={logo} />}
      <Text style={styles.name}>{name}</Text>
      <TextButton
        title={payment.delinkAccount}
        testID={`delink-${name}`}
        accessibilityLabel={`${payment.delinkAccount} ${name}`}
        onPress={() => onPressDelink(name)}
        style={styles.action}
      />
    </View>
  );
}

/**
 * If name and button do not fit side by side, the button wraps below and stays at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    padding: 16,
  },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, minWidth: 90, lineHeight: 20, color: colors.SHERPA_BLUE },
  action: { minHeight: 44, justifyContent: 'center' },
});
