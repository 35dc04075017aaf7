/*
 * Shows the price of an item in a short form, or in a full form that adds the saving and the lines
 * about membership. One call to `getAllPricesValues` yields the figures, and `MembershipLines`
 * gets that same result, so the parts cannot disagree. The user's membership goes into that call
 * and also decides the texts of the ribbon.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics, diagnosticsDetails } from '@/config/strings/labTests';
import { createCashbackRibbonText, getAllPricesValues, roundOff } from '@/helpers/labTests/savings';
import { formatPrice, spacedRupees, twoDecimals } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { CashbackRibbon } from '../../cards/CashbackRibbon';
import { Saving } from '../../cards/Prices';
import { ribbonPart } from '../../cards/ribbon';
import type { TestInfo } from '../types';

/** What it shows follows from `getAllPricesValues`. */
type TestDetailsPriceBlockProps = {
  testInfo: TestInfo;
  isOrvanaSubscribed: boolean;
  /** Shows the price with all that the user saves, at the top of the page. */
  isTop?: boolean;
};

/** What the item costs the user, and in its full form what they save. */
export function TestDetailsPriceBlock({ testInfo, isOrvanaSubscribed, isTop }: TestDetailsPriceBlockProps) {
  const prices = getAllPricesValues(testInfo, isOrvanaSubscribed, testInfo.packageMrp);
  // `hasSlashedPrice` is an amount despite its name: it is the higher price that is struck
  // through. When nothing is cheaper it is falsy, so an item at 500 of 500 shows one price only.
  const { hasSlashedPrice, priceToShow, showDiscountPercent } = prices;
  // The saving shows at one of two places. In percent it stands beside the struck price: 500, "20%
  // off", then ₹ 400. In rupees it follows the price: 500, then ₹ 400 and "save ₹100".
  return (
    <View style={styles.block}>
      {!!hasSlashedPrice && (
        <View style={styles.row}>
          <Reduction label={`${diagnostics.MRP} ₹`} from={formatPrice(hasSlashedPrice)} />
          {isTop && showDiscountPercent && (
            <Saving listPrice={hasSlashedPrice} price={priceToShow} isInPercent />
          )}
        </View>
      )}
      <View style={styles.row}>
        {priceToShow > 0 && (
          <Text {...generateTestID('priceToShow')} style={styles.price}>
            {spacedRupees(priceToShow)}
          </Text>
        )}
        {isTop && !showDiscountPercent && (
          <Saving listPrice={hasSlashedPrice} price={priceToShow} isInPercent={false} />
        )}
      </View>
      {isTop && <MembershipLines prices={prices} isMember={isOrvanaSubscribed} />}
    </View>
  );
}

type MembershipLinesProps = { prices: ReturnType<typeof getAllPricesValues>; isMember: boolean };

function MembershipLines({ prices, isMember }: MembershipLinesProps) {
  const { width } = useWindowDimensions();
  const { hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback, priceToShow } = prices;
  const { leftText, rightText } = createCashbackRibbonText(
    isMember,
    hasOrvanaPrice,
    orvanaSpecialPrice,
    hasAdditionalCashback,
  );
  // No cashback counts as 0, so the subtraction and the comparison below work without a further
  // check.
  const cashback = roundOff(hasAdditionalCashback?.cashbackAmount ?? 0);
  // For a price of 399.1 and a cashback of 50 this is 349.1.
  const effectivePrice = twoDecimals(priceToShow - cashback);
  // The effective price is for members only, and only while something is left to pay after the
  // cashback. Others see the same item without that line. The ribbon takes a part of the window
  // width that depends on its texts.
  return (
    <>
      <CashbackRibbon
        leftText={leftText}
        cashbackText={rightText}
        width={width / ribbonPart(isMember, leftText, rightText)}
      />
      {isMember && cashback > 0 && effectivePrice > 0 && (
        <Text {...generateTestID('effectivePrice')} style={styles.effective}>
          {`${diagnosticsDetails.effectiveText}: ₹${effectivePrice}`}
        </Text>
      )}
    </>
  );
}

/**
 * `columnGap` parts items side by side only; a wrapped item gets no extra space above it.
 */
const styles = StyleSheet.create({
  block: { gap: 2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  price: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  effective: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
