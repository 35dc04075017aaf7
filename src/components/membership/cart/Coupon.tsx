/*
 * Draws one card in two states, chosen by whether a coupon is applied. Without one it is a plain
 * row; with one it names the code, offers removal and lists the messages beneath. Both states
 * share the icon, the title style and the press handler, so the card keeps its way to the coupons
 * while one is applied.
 */
import { StyleSheet, View } from 'react-native';
import type { PlanCoupon } from '@/helpers/membership/membershipPlans';
import { CouponIcon } from '@/components/ui/icons/CouponIcon';
import { ListCard } from '@/components/ui/ListCard';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type CouponProps = {
  /**
   * Null picks the plain row.
   */
  applied: PlanCoupon | null;
  onPressApplyCoupon: () => void;
  onPressRemove: () => void;
};

/** Leads to the coupons for a membership, or tells which one is applied. */
export function Coupon({ applied, onPressApplyCoupon, onPressRemove }: CouponProps) {
  const shared = {
    leftIcon: <CouponIcon style={styles.icon} />,
    titleStyle: styles.title,
    onPress: onPressApplyCoupon,
  };
  // Returns early, so that the code below can read applied without a null check.
  if (!applied) return <ListCard {...shared} title="Apply Coupon" container={styles.card} />;
  // A missing or empty message gives way to the discount: 50 without a message reads (Savings of ₹
  // 50), and a missing discount counts as 0.
  return (
    <ListCard
      {...shared}
      title={`Coupon : ${applied.coupon ?? ''}`}
      showRemoveBtn
      onRemoveCoupon={onPressRemove}
      container={[styles.card, styles.applied]}
    >
      <View style={styles.texts}>
        <Text {...generateTestID('couponMessage')} style={styles.text}>
          {`(${applied.message || `Savings of ₹ ${applied.discount ?? 0}`})`}
        </Text>
        {!!applied.successMessage && (
          <>
            <Separator />
            <Text {...generateTestID('couponSuccess')} style={styles.text}>
              {`(${applied.successMessage})`}
            </Text>
          </>
        )}
      </View>
    </ListCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginVertical: 0 },
  applied: { paddingTop: 8, backgroundColor: colors.LIGHT_BLUE_BG },
  icon: { width: 24, height: 24 },
  title: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  texts: { gap: 8, marginLeft: 36, marginBottom: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
