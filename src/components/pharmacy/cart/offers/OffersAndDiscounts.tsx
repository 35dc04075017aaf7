/*
 * Stacks the cards under one heading and passes the parent's props on to them; it holds no state.
 * The membership card is always there, as benefits or as an offer to buy, while the other two
 * depend on the customer.
 */
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { BuyOrRenewOrvana } from '../membership/BuyOrRenewOrvana';
import { OrvanaBenefits } from '../membership/OrvanaBenefits';
import type { OffersAndDiscountsProps } from '../sections';
import { CouponSection } from './CouponSection';
import { HealthCreditsSection } from './HealthCreditsSection';

/** What makes the order cheaper: the membership, a coupon, health credits. */
export function OffersAndDiscounts({ isOrvanaCart, ...props }: OffersAndDiscountsProps) {
  // Coupons need a non-empty list and health credits exactly `REPEAT`. The `gap` spaces whichever
  // cards remain.
  return (
    <View>
      <SectionHeader leftText={pharmacyStrings.offersAndDiscounts} style={styles.header} />
      <View style={styles.cards}>
        {isOrvanaCart ? <OrvanaBenefits isOrvanaCart /> : <BuyOrRenewOrvana {...props} />}
        {props.validatedCouponsList.length > 0 && <CouponSection {...props} />}
        {props.pharmacyUserType === 'REPEAT' && <HealthCreditsSection />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: 16 },
  cards: { gap: 12, marginHorizontal: 16, marginVertical: 14 },
});
