/*
 * Shows a field for typing a coupon code above the coupons on offer, both working on the same
 * picker, so a typed and a tapped code share one state. The hook supplies that picker, the
 * categories, the checking flag and the way to close; the screen itself holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { CodeField } from '@/components/shared/offers/coupons/CodeField';
import { CouponCategories } from '@/components/shared/offers/coupons/CouponCategories';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderCouponViewShimmer } from '@/components/ui/shimmer/pharmacy';
import { viewStyles } from '@/components/ui/theme';
import { diagnosticsCoupons } from '@/config/strings/labTestCart';
import { nameFormater } from '@/helpers/text';
import { useCouponScreen } from './useCouponScreen';

/** The coupons for a booking of lab tests. */
export function CouponScreen() {
  // The placeholder stays until categories has a value; an empty array counts as one and ends the
  // waiting.
  const { picker, categories, isChecking, close } = useCouponScreen();
  return (
    <View style={viewStyles.container}>
      <Header title={diagnosticsCoupons.applyCouponText} leftIcon="backArrow" onPressLeftIcon={close} />
      <CodeField
        picker={picker}
        placeholder={diagnosticsCoupons.couponPlcaholder}
        sendText={nameFormater(diagnosticsCoupons.apply, 'upper')}
      />
      <ScrollView contentContainerStyle={styles.page}>
        {categories ? (
          <CouponCategories picker={picker} categories={categories} canTryAll />
        ) : (
          <View style={styles.waiting}>{renderCouponViewShimmer()}</View>
        )}
      </ScrollView>
      {isChecking && <View testID="checkingCoupon" style={styles.dimmed} />}
    </View>
  );
}

/**
 * The dimmed layer is rendered last and fills the container, so it lies over the header, field and
 * list while a coupon is checked.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  waiting: { margin: 20 },
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
