/*
 * Shows the total saving of a bill as one pressable sentence, and under it, once opened, the parts
 * of that saving. The amount is worked out once with savingOf and handed down to Details, so the
 * sentence and the total at the bottom cannot differ. Which parts appear depends on the coupon and
 * on the membership fields of the bill. The component keeps nothing but whether it is open.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { savingOf, type Bill } from '@/components/shared/booking/amounts';
import { Down } from '@/components/ui/icons/Down';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Up } from '@/components/ui/icons/Up';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { BillRow } from './BillRow';
import { CashbackHint } from './CashbackHint';
import { Price } from './Price';

/**
 * The bracket opened here is closed after common.hcToRupee in Details, where the second half is
 * set in bold. Change both ends together.
 */
const CASHBACK_USE =
  '(Cashback can be used to buy medicines online as well as at physical Velora Pharmacy stores. ';

type ConsultDiscountCardProps = {
  bill: Bill;
  coupon?: string;
  /**
   * Called on closing as well as on opening, and without an argument, so the caller cannot tell
   * the two apart.
   */
  onPressCard?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The amount that the user saves. A press shows what it is made of. */
export function ConsultDiscountCard({ bill, coupon, onPressCard, style }: ConsultDiscountCardProps) {
  // This stands before the early return because hooks must run in the same order on each render.
  // It also outlives a saving that drops to 0 for a while: the card comes back open if it was
  // open.
  const [isOpen, setIsOpen] = useState(false);
  const saving = savingOf(bill);
  // A bill that saves nothing, or costs more than it would otherwise, gets no card at all.
  if (saving <= 0) return null;
  const Chevron = isOpen ? Up : Down;
  return (
    <View style={[styles.card, style]}>
      <Touchable
        {...generateTestID('button-saving')}
        accessibilityLabel={`You saved ${rupees(saving)} on your consult.`}
        aria-expanded={isOpen}
        onPress={() => {
          // The owner is told after the change is requested, but before the details are drawn.
          // Whoever scrolls in onPressCard has to wait for the new height, as toEnd does with its
          // pause.
          setIsOpen(!isOpen);
          onPressCard?.();
        }}
        style={styles.summary}
      >
        <Text style={styles.text}>
          You <Text style={styles.saved}>saved {rupees(saving)}</Text> on your consult.
        </Text>
        <Chevron style={styles.chevron} />
      </Touchable>
      {isOpen && <Details bill={bill} coupon={coupon} saving={saving} />}
    </View>
  );
}

type DetailsProps = { bill: Bill; coupon?: string; saving: number };

/**
 * Rendered only while the card is open, with a saving above 0.
 */
function Details({ bill, coupon, saving }: DetailsProps) {
  const { isForMember, cashback, cashbackAfterCoupon, memberDiscount } = bill;
  // A member sees either the cashback or the membership discount, never both. The test is against
  // undefined, so a cashback of 0 after the coupon still shows as "0 HC" instead of falling
  // through to the discount. Without isForMember both rows are left out. The note on the use of
  // cashback goes by the field cashback alone.
  const hasCashback = isForMember && cashbackAfterCoupon !== undefined;
  return (
    <View style={styles.details}>
      <Separator />
      {!!coupon && (
        <BillRow label={`${common.couponApplied} (${coupon})`}>
          <Price amount={bill.couponDiscount} />
        </BillRow>
      )}
      {hasCashback && (
        <View style={styles.cashback}>
          <Text style={styles.text}>
            Orvana{common.memberCashback}
            {!!coupon && '(HC)'}
          </Text>
          {!!coupon && <CashbackHint />}
          <Text style={[styles.text, styles.credits]}>{cashbackAfterCoupon} HC</Text>
        </View>
      )}
      {isForMember && !hasCashback && (
        <View style={styles.cashback}>
          <OrvanaLogo resizeMode="contain" style={styles.logo} />
          <Text style={styles.text}>{common.membershipDiscount}</Text>
          <Price amount={memberDiscount} style={styles.credits} />
        </View>
      )}
      {cashback !== undefined && (
        <Text style={styles.note}>
          {CASHBACK_USE}
          <Text style={styles.strong}>{common.hcToRupee})</Text>
        </Text>
      )}
      <Separator />
      <Price amount={saving} style={styles.total} />
    </View>
  );
}

/**
 * In the cashback row, credits comes after text in the style list, so its flexShrink of 0 wins
 * over the 1 in text: a long label wraps while the amount stays whole at the right edge.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginTop: 16, paddingHorizontal: 16 },
  summary: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 12, paddingVertical: 12 },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  saved: { ...fonts.IBMPlexSansSemiBold(14), color: colors.APP_GREEN },
  chevron: { width: 20, height: 20, marginLeft: 'auto' },
  details: { gap: 10, paddingBottom: 16 },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  credits: { flexShrink: 0, marginLeft: 'auto' },
  logo: { width: 40, height: 24 },
  note: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(12),
  total: { textAlign: 'right' },
});
