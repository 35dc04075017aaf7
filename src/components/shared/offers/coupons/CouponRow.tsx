/*
 * Draws a coupon as a pressable row, and derives its look, its lock and the reason it shows from
 * two sources: the verdict that came with the list and a refusal on this page. Look and lock are
 * separate, so a grey row may still be pressable. Savings and cashback are shown only while the
 * row is not grey.
 */
import { StyleSheet, View } from 'react-native';
import type { ListedCoupon } from '@/api/coupons';
import { DisabledOrvanaLogo } from '@/components/ui/icons/DisabledOrvanaLogo';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { compressCoupon } from '@/helpers/values';

type CouponRowProps = {
  coupon: ListedCoupon;
  /** Why it was refused on this page; undefined if it was not. */
  refusal?: string;
  /** The coupon can be tried: it was not refused here, whatever the list says of it. */
  canTry?: boolean;
  onPress: () => void;
};

/**
 * Keeps no state: once a try is refused, the parent passes the refusal down and the row turns grey
 * and locks at the next render.
 */
export function CouponRow({ coupon, refusal, canTry = false, onPress }: CouponRowProps) {
  const { coupon: code = '', savings, cashback } = coupon;
  // Compared with undefined because an empty string is a refusal too, one without a reason, and
  // still has to lock the row.
  const isRefused = refusal !== undefined;
  const isDisabled = isRefused || !coupon.valid;
  // A coupon that is not valid but was not refused here is grey either way; with canTry it can be
  // pressed, without it not. After a refusal it is locked whatever canTry says.
  const isLocked = isRefused || (isDisabled && !canTry);
  // An empty refusal falls through to the message from the list, which a plain check for undefined
  // would not allow. For a valid coupon that was not refused this is false, and no line is drawn.
  const reason = refusal || (isDisabled && coupon.validationMessage);
  // Last in each list of styles, so it overrides both text and border colour; false adds nothing.
  const grey = isDisabled && styles.grey;
  const Logo = isDisabled ? DisabledOrvanaLogo : OrvanaLogo;
  return (
    <Touchable
      {...generateTestID(`button-coupon-${code}`)}
      aria-disabled={isLocked}
      disabled={isLocked}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.head}>
        <View style={styles.tags}>
          <Text style={[styles.tag, styles.code, grey]}>{compressCoupon(code)}</Text>
          {coupon.exclusive && <Text style={[styles.tag, styles.exclusive, grey]}>EXCLUSIVE</Text>}
          {coupon.orvanaBenefits && (
            <View style={styles.benefits}>
              <Text style={[styles.text, grey]}>+</Text>
              <Logo resizeMode="contain" style={styles.logo} />
              <Text style={[styles.text, grey]}>Benefits</Text>
            </View>
          )}
        </View>
        <Text style={[styles.apply, grey]}>APPLY</Text>
      </View>
      {!!coupon.textOffer && <Text style={[styles.offer, grey]}>{coupon.textOffer}</Text>}
      {!!coupon.message && <Text style={[styles.text, grey]}>{coupon.message}</Text>}
      {!isDisabled && !!savings && <Text style={styles.worth}>Savings: {plainRupees(savings)}</Text>}
      {!isDisabled && !!cashback && <Text style={styles.worth}>Cashback: {cashback}</Text>}
      {!!reason && <Text style={styles.reason}>{reason}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, padding: 16 },
  head: { flexDirection: 'row', gap: 8 },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: { paddingVertical: 4, paddingHorizontal: 8, borderWidth: 1, borderRadius: 5 },
  code: { ...fonts.IBMPlexSansSemiBold(13), borderColor: colors.APP_GREEN, color: colors.APP_GREEN },
  exclusive: {
    ...fonts.IBMPlexSansSemiBold(10),
    borderColor: colors.DISCOUNT_BLUE_COLOR,
    color: colors.DISCOUNT_BLUE_COLOR,
  },
  benefits: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 34, height: 20 },
  apply: { ...fonts.IBMPlexSansBold(13), marginTop: 5, color: colors.APP_YELLOW },
  offer: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  worth: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.APP_GREEN },
  reason: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.DEEP_RED },
  grey: { color: colors.BOULD_GRAY, borderColor: colors.LIGHT_GRAY_2 },
});
