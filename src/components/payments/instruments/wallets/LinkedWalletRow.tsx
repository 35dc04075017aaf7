/*
 * Shows a linked wallet with its balance and a radio mark, and opens a pay button beneath it when
 * selected. The balance is compared with the amount to pay, and that one comparison decides the
 * wording, the colour and the button's title. Both titles lead to the same callback, so the caller
 * has to tell a top-up from a plain payment.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { plainRupees } from '@/helpers/money';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { MethodRow } from '../MethodRow';

/**
 * The balance is taken out of the row's own props and declared anew, because it is shown here and
 * not passed on to MethodRow.
 */
type LinkedWalletRowProps = Omit<ComponentProps<typeof MethodRow>, 'action' | 'children' | 'balance'> & {
  /** What the wallet holds. */
  balance?: number | null;
  amount: number;
  isSelected: boolean;
  onPay: () => void;
};

/** A wallet that is linked. Selected, it pays. */
export function LinkedWalletRow({ balance, amount, isSelected, onPay, ...row }: LinkedWalletRowProps) {
  // A missing balance counts as 0. A balance equal to the amount is enough: 199 for 199 offers to
  // pay, while 198 is low and asks for money to be added.
  const isLow = (balance ?? 0) < amount;
  const text = isLow ? ` Low Balance: ${plainRupees(balance)}` : plainRupees(balance);
  return (
    <MethodRow
      {...row}
      isExpanded={isSelected}
      action={
        <View style={styles.state}>
          <View ref={hideSectionForUxCam}>
            <Text
              {...generateTestID(isLow ? 'lowBalance' : 'linkedCurrentBalance')}
              style={[styles.balance, isLow && styles.low]}
            >
              {text}
            </Text>
          </View>
          {isSelected ? <RadioButtonIcon /> : <RadioButtonUnselectedIcon />}
        </View>
      }
    >
      {isSelected && (
        <Button
          title={isLow ? 'ADD MONEY AND PAY' : `PAY ${plainRupees(amount)}`}
          onPress={onPay}
          style={styles.pay}
        />
      )}
    </MethodRow>
  );
}

/**
 * The low colour comes after the balance style in the array and so replaces its colour alone.
 */
const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  balance: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  low: { color: colors.FAILURE_STATUS_TEXT },
  pay: { width: 'auto', marginHorizontal: 12, marginBottom: 12 },
});
