/*
 * Lays out the bill of the review page: coupon line, charge rows, the amount to pay, health
 * credits, savings and the disclaimer. The figures are worked out in the model from the cart and
 * the review, and this code decides which parts appear for a new order, a modified one or a second
 * sample. sumsOf has to run first, as the savings and the rows are both built from its result.
 */
import { StyleSheet, View } from 'react-native';
import { useFetchHealthCredits } from '@/components/shared/payment/customer/useFetchHealthCredits';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { News } from '@/components/ui/News';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { HealthCreditsCard } from '../bar/HealthCreditsCard';
import type { Review } from '../review/types';
import { CouponEntry } from './CouponEntry';
import { Disclaimer } from './Disclaimer';
import { chargeRows, savingsOf, sumsOf, type ChargeRow } from './model';
import { SavingsBanner } from './SavingsBanner';

const { codDisableTextForOrvana: noCash } = diagnostics;

/**
 * A new order needs just the setting. A modified one must also have been paid online; if its order
 * is missing, the comparison fails and the credits stay hidden.
 */
const areCreditsShown = ({ mode, order }: Review) =>
  AppConfig.Configuration.DIAGNOSTICS_SHOW_HEALTH_CREDITS &&
  mode !== 'resample' &&
  (mode !== 'modify' || order?.paymentType === 'ONLINE_PAYMENT');

/** What the order costs, how that comes about, and what the user saves. */
export function ReviewCharges({ review }: { review: Review }) {
  const cart = useDiagnosticsCart();
  // Called even where the credits end up hidden, since a hook can't be put behind a condition.
  const { healthCredits } = useFetchHealthCredits('diagnostics');
  const sums = sumsOf(cart, review);
  const savings = savingsOf(cart, review, sums);
  const rows = chargeRows(cart, review, sums);
  // Labels serve as keys, so two rows must not share one. The amount to pay stands outside the
  // rows and is therefore shown for a second sample too, which has none. The check for 0 credits
  // keeps the separator from standing alone, as the card itself draws nothing then.
  return (
    <>
      <View style={styles.card}>
        {review.mode === 'new' && <CouponEntry review={review} toPayPrice={sums.toPayPrice} />}
        {rows.map((row) => (
          <Row key={row.label} {...row} />
        ))}
        <News role="status" says={`To Pay ${exactRupees(sums.toPayPrice)}`}>
          <Row label="To Pay" value={exactRupees(sums.toPayPrice)} isTotal />
        </News>
        {areCreditsShown(review) && healthCredits !== 0 && (
          <>
            <Separator />
            <HealthCreditsCard availableHC={healthCredits} />
          </>
        )}
        {cart.isOrvanaAddedToCart && <Text style={styles.notice}>{noCash}</Text>}
      </View>
      {savings && <SavingsBanner {...savings} />}
      {review.mode !== 'resample' && <Disclaimer />}
    </>
  );
}

/**
 * The colour follows the text: a value that starts with "-" is green, so the model's "- ₹500.00"
 * must keep its leading sign. The total's style comes later in the list and thereby overrides the
 * font and size.
 */
function Row({ label, value, isOfMembers, isTotal }: ChargeRow & { isTotal?: boolean }) {
  const text = [styles.text, isTotal && styles.total];
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {isOfMembers && <OrvanaLogo style={styles.logo} />}
        <Text style={text}>{label}</Text>
      </View>
      <Text {...generateTestID(`price-${label}`)} style={[text, value.startsWith('-') && styles.discount]}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The label takes the free width but not less than 100, so on a narrow screen the value wraps
 * below it, still on the right.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6, flex: 1, minWidth: 100 },
  logo: { width: 34, height: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  total: { ...fonts.IBMPlexSansBold(16), lineHeight: 22 },
  discount: { color: colors.APP_GREEN },
  notice: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.DEEP_RED },
});
