/*
 * Draws the coupon line of the checkout in one of two states, decided solely by whether an applied
 * coupon is passed in. It keeps no state of its own: pressing and removing are reported to the
 * parent, which has to pass new props for the row to change.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CouponIcon } from '@/components/ui/icons/CouponIcon';
import { ListCard } from '@/components/ui/ListCard';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { CouponOfferMessage } from './CouponOfferMessage';
import type { AppliedCoupon } from './validate';

type CouponRowProps = {
  applied?: AppliedCoupon;
  onPress: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Leads to the coupons, or tells which one is applied. */
export function CouponRow({ applied, onPress, onRemove, style }: CouponRowProps) {
  // Both states take the same icon, press handler and container, so an applied coupon can still be
  // pressed to open the coupons. The caller's style comes last and wins over the card's own
  // margin.
  const shared = { leftIcon: <CouponIcon style={styles.icon} />, onPress, container: [styles.card, style] };
  // The hint about an offer is shown only while no coupon is applied, so it does not compete with
  // the one in use.
  if (!applied)
    return (
      <ListCard {...shared} title="Apply Coupon" titleStyle={styles.title}>
        <CouponOfferMessage movedFrom="consultation" />
      </ListCard>
    );
  // The code and " applied" are separate titles because they differ in colour and weight; the
  // leading space keeps them apart.
  return (
    <ListCard
      {...shared}
      leftTitle={applied.code}
      leftTitleStyle={styles.code}
      title=" applied"
      titleStyle={styles.title}
      showRemoveBtn
      onRemoveCoupon={onRemove}
    >
      <View style={styles.saving}>
        {!!applied.message && <Text style={styles.text}>{applied.message}</Text>}
        <Text style={[styles.text, styles.line]}>
          {common.savingsOnBill.replace('{amount}', String(applied.discount))}
        </Text>
      </View>
    </ListCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20 },
  icon: { width: 24, height: 24 },
  title: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  code: { ...fonts.IBMPlexSansSemiBold(15), color: colors.APP_GREEN },
  saving: { gap: 6, marginBottom: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { padding: 8, borderWidth: 1, borderRadius: 5, borderColor: colors.APP_GREEN },
});
