/*
 * Lays out the page for choosing a coupon: the code field stays in place above a scrolling list.
 * Categories have three states: undefined shows the shimmer, an empty list a notice, and a filled
 * one the coupons. The page fetches nothing and keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { CouponCategory, ListedCoupon } from '@/api/coupons';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderCouponViewShimmer } from '@/components/ui/shimmer/pharmacy';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { CommonLogEvent } from '@/platform/logging';
import { CodeField } from './CodeField';
import { CouponCategories } from './CouponCategories';
import type { CouponPicker } from './useCouponPicker';

type CouponPageProps = {
  picker: CouponPicker;
  /** Undefined while they load. */
  categories?: CouponCategory[];
  /**
   * Shows the spinner, independently of the shimmer, which follows from the categories alone.
   */
  isBusy?: boolean;
  onBack: () => void;
};

/** The coupons for a purchase, and a field for others. */
export function CouponPage({ picker, categories, isBusy = false, onBack }: CouponPageProps) {
  // Stands in for the picker's own pick in the copy given to the list. The log is not awaited, so
  // a slow one does not hold up the coupon. A typed code goes through the picker's send and does
  // not pass here.
  function pick(coupon: ListedCoupon) {
    void CommonLogEvent('ViewCoupons', 'Apply Coupon');
    picker.pick(coupon);
  }
  return (
    <View style={viewStyles.container}>
      <Header title="APPLY COUPON" leftIcon="backArrow" onPressLeftIcon={onBack} />
      <CodeField picker={picker} />
      <ScrollView contentContainerStyle={styles.page}>
        {!categories && <View style={styles.waiting}>{renderCouponViewShimmer()}</View>}
        {categories?.length === 0 && (
          <Text role="status" style={styles.none}>
            No coupons available
          </Text>
        )}
        {categories && <CouponCategories picker={{ ...picker, pick }} categories={categories} />}
      </ScrollView>
      <Spinner visible={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  waiting: { margin: 20 },
  none: { ...fonts.IBMPlexSansMedium(15), marginTop: 40, textAlign: 'center', color: colors.SHERPA_BLUE },
});
