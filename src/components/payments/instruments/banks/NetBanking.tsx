/*
 * Shows a short row of banks to pay with and a button that leads to the others. The list is first
 * cut by topOf, the same four go to the outage note and to the tiles, and a tile whose minimum
 * version this app does not meet is left out. The component keeps no state: a press only reports a
 * bank code, or the wish for more banks, to the parent.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { OrangeArrowRightIcon } from '@/components/ui/icons/OrangeArrowRightIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import { generateTestID } from '@/helpers/testId';
import { MethodTile } from '../MethodTile';
import { PaymentSection } from '../PaymentSection';
import { BankOutageNote } from './BankOutageNote';
import { topOf } from './topBanks';

type NetBankingProps = {
  topBanks: PaymentMethod[];
  /**
   * Gets the payment_method_code of the pressed tile, or an empty string when the bank has none,
   * so the parent must be ready for ''.
   */
  onPressBank: (code: string) => void;
  onPressOtherBanks: () => void;
};

export function NetBanking({ topBanks, onPressBank, onPressOtherBanks }: NetBankingProps) {
  const { width } = useWindowDimensions();
  // The space between tiles grows with the window and never goes below zero. At a width of 360 it
  // is 0.328 * 64, about 21; at 296 or less the product is zero or negative and the tiles touch.
  const gap = Math.max(0, 0.328 * (width - 56 - 240));
  // The cut to four comes before the version check in the list below, so a bank hidden by its
  // version is not replaced by the fifth: with one of the four too new, three tiles are left.
  const banks = topOf(topBanks);
  return (
    <PaymentSection title="NET BANKING">
      <BankOutageNote banks={banks} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.banks}>
        {banks.map(
          (bank, index) =>
            paymentModeVersionCheck(bank.minimum_supported_version) && (
              <MethodTile
                key={bank.payment_method_code}
                testID="button-paymentCode"
                method={bank}
                onPress={() => onPressBank(bank.payment_method_code ?? '')}
                style={index > 0 && { marginLeft: gap }}
              />
            ),
        )}
      </ScrollView>
      <Touchable
        {...generateTestID('button-moreBanks')}
        opacity={0.5}
        onPress={onPressOtherBanks}
        style={styles.more}
      >
        <Text {...generateTestID('MORE BANKS')} style={styles.moreText}>
          {' MORE BANKS'}
        </Text>
        <OrangeArrowRightIcon />
      </Touchable>
    </PaymentSection>
  );
}

const styles = StyleSheet.create({
  banks: { padding: 12 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.D4_GRAY,
  },
  moreText: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
