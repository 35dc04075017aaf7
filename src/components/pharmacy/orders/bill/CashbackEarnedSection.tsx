/*
 * Shows a band with the health credits an order earns, and opens a card with their breakdown on
 * demand. The amount comes from cashbackEarned, which gets the cashback details and the order's
 * status; the card reads the same details. Whether the card is open is the only state, and it is
 * switched by tapping the amount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { VeloraOne } from '@/components/ui/icons/VeloraOne';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { exactHealthCredits } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { cashbackEarned, type Cashback } from './cashback';
import { CashbackDetailsCard } from './CashbackDetailsCard';

type CashbackEarnedSectionProps = { cashbackDetails?: Cashback; order?: Order | null };

/** How many health credits the order earns; a tap shows what they are given for. */
export function CashbackEarnedSection({ cashbackDetails, order }: CashbackEarnedSectionProps) {
  // This hook must stay above the early return, since React needs the same hooks in the same order
  // on every render.
  const [isOpen, setIsOpen] = useState(false);
  const earned = cashbackEarned(cashbackDetails, order?.currentStatus);
  // An amount of 0 hides the whole band, as does a missing one.
  if (!earned) return null;
  const amount = exactHealthCredits(earned);
  return (
    <View style={styles.band}>
      <VeloraOne resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={styles.label}>{orders.orvana_cashback}</Text>
        <Touchable
          {...generateTestID('button-cashback')}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.underlined}
        >
          <Text style={styles.amount}>{amount}</Text>
        </Touchable>
      </View>
      {isOpen && <CashbackDetailsCard cashbackDetails={cashbackDetails} />}
    </View>
  );
}

/**
 * The card is placed against this band and takes no room in its row, so opening it does not move
 * the icon or the texts. The radius of 0 must follow the spread of cardViewStyle to override what
 * that may set.
 */
const styles = StyleSheet.create({
  band: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    borderRadius: 0,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  texts: { alignItems: 'flex-start', gap: 2 },
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  underlined: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: colors.SKY_BLUE },
  amount: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SKY_BLUE },
});
