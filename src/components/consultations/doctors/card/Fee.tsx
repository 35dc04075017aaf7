/*
 * Draws the fee of a doctor in one of four forms. Without a membership price it is a plain amount;
 * a guest sees the full price beside an invitation to upgrade; a member sees either the full price
 * with the credits to come back, or the old price struck through beside the lower one. The early
 * returns make the order matter: each form relies on the cases above it having been ruled out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoBlue } from '@/components/ui/icons/InfoBlue';
import { Tick } from '@/components/ui/icons/Tick';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orvanaDoctors } from '@/config/strings/membership';
import { formatPrice, rupeesIfKnown } from '@/helpers/money';
import { replaceVariableInString } from '@/helpers/text';
import { generateTestID } from '@/helpers/testId';
import type { DoctorPrice } from '../price';

/**
 * The caller decides who is a member and what an upgrade does; nothing here reads the store or
 * navigates.
 */
type FeeProps = { price: DoctorPrice; isMember: boolean; onUpgrade: () => void };

export function Fee({ price: { pays, membership }, isMember, onUpgrade }: FeeProps) {
  if (!membership) {
    const amount = rupeesIfKnown(pays);
    // An unknown amount leaves out the whole line, so "You pay" doesn't stand there without a
    // number.
    if (!amount) return null;
    return (
      <Text style={styles.label}>
        {'You pay  '}
        <Text style={styles.amount}>{amount}</Text>
      </Text>
    );
  }

  const { cashback, fullPrice, memberPrice, discount } = membership;
  // Compared with undefined and not tested for truth, so a cashback of 0 still picks the cashback
  // form.
  const hasCashback = cashback !== undefined;
  // Made in each case, but shown just where hasCashback holds; otherwise there is no amount in it
  // to show.
  const credits = `Upto ${formatPrice(cashback)} HC`;

  // The left half holds the full price, as that is what a guest pays. For 500 and a member price
  // of 400, it reads ₹500 on the left and a discount of ₹100 on the right.
  if (!isMember)
    return (
      <Halves amount={rupeesIfKnown(fullPrice)}>
        <Touchable
          {...generateTestID('button-upgradeNow')}
          accessibilityLabel="Upgrade now"
          onPress={onUpgrade}
          style={styles.half}
        >
          <Text style={styles.label}>{hasCashback ? 'ORVANA CASHBACK' : 'ORVANA DISCOUNT'}</Text>
          <View style={styles.row}>
            <Text style={[styles.amount, styles.member]}>
              {hasCashback ? credits : rupeesIfKnown(discount)}
            </Text>
            <InfoBlue style={styles.icon} />
            <Text style={styles.upgrade}>Upgrade now</Text>
          </View>
        </Touchable>
      </Halves>
    );

  // With cashback a member still pays the full price first, so it isn't struck through, and a tick
  // takes the place of the invitation.
  if (hasCashback)
    return (
      <Halves amount={rupeesIfKnown(fullPrice)}>
        <View style={styles.half}>
          <View style={styles.row}>
            <Text style={styles.label}>ORVANA CASHBACK</Text>
            <Tick style={styles.icon} />
          </View>
          <Text style={[styles.amount, styles.member]}>{credits}</Text>
        </View>
      </Halves>
    );

  // From here on the user is a member with a direct discount. For 500 and 400, ₹500 is struck
  // through, ₹400 follows, and the sentence below names ₹100. An unknown discount becomes -1 and
  // drops the sentence, while 0 keeps it.
  const savings = replaceVariableInString(orvanaDoctors.orvanaSavings, {
    amount: formatPrice(discount),
  });
  return (
    <View>
      <View style={styles.row}>
        <OldPrice style={[styles.amount, styles.struck]}>{rupeesIfKnown(fullPrice)}</OldPrice>
        <Text style={[styles.amount, styles.member]}>{rupeesIfKnown(memberPrice)}</Text>
      </View>
      {(discount ?? -1) > -1 && <Text style={styles.savings}>{savings}</Text>}
    </View>
  );
}

/**
 * What is paid now stands left of the line, and what membership brings stands right of it as
 * children.
 */
const Halves = ({ amount, children }: { amount: string; children: ReactNode }) => (
  <View style={styles.halves}>
    <View>
      <Text style={styles.label}>You pay</Text>
      <Text style={styles.amount}>{amount}</Text>
    </View>
    <View style={styles.divider} />
    {children}
  </View>
);

/**
 * The divider has no height of its own: it stretches to the taller half. The right half may
 * shrink, so its words wrap instead of running off the card.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  half: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: colors.SEPARATOR_LINE },
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 21, color: colors.SHERPA_BLUE },
  member: { color: colors.APP_YELLOW },
  struck: { color: colors.BORDER_BOTTOM_COLOR },
  savings: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  upgrade: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SKY_BLUE },
  icon: { width: 14, height: 14 },
});
