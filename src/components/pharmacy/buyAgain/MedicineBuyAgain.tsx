/*
 * Lays out the page from a header, a heading, the product list and the cart bar. The products come
 * from useBuyAgainProducts, which also tells the user when there are none. Adding a product
 * happens inside the list, which calls back to show the toast. The bar reads the cart from the
 * store by itself, so the page hands it no cart data, just what to do on its two buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { Waiting } from '../listing/Waiting';
import { MedicineListingHeader } from '../listing/toolbar/MedicineListingHeader';
import { AddedToCartToast } from '../productCards/AddedToCartToast';
import { MedicineListingProducts } from '../productCards/MedicineListingProducts';
import { useAddedToast } from '../productCards/useAddedToast';
import { OrvanaBottomContainer } from './OrvanaBottomContainer';
import { PharmacyPlansPopup } from './PharmacyPlansPopup';
import { useBuyAgainProducts } from './useBuyAgainProducts';

/** Earlier medicines, to be ordered again with one tap. */
export function MedicineBuyAgain() {
  const navigation = useNavigation<Navigation>();
  // The default covers the time before the first answer and a failed load, so that
  // `products.length` can be read in both.
  const { state, answer: products = [] } = useBuyAgainProducts();
  const toast = useAddedToast();
  const [hasPlans, setHasPlans] = useState(false);
  useCartErrorAlert();
  // The empty dependency list reports the view on mounting, not on each render.
  useEffect(() => postCleverTapEvent('Pharmacy Buy Again Viewed', {}), []);

  // The waiting sign stands in the empty list just during loading. After an empty answer or a
  // failure the list stays blank, since the hook has already told the reason in an alert. The
  // plans are mounted when asked for and unmounted on closing, so the popup starts afresh at the
  // next opening.
  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader
        movedFrom="home"
        navSrcForSearchSuccess="Medicine Buy Again"
        showVeloraPharmacyLogo
      />
      <View style={styles.band}>
        <Text role="heading" aria-level={1} style={styles.text}>
          {general.selectFromOrderedItems}
        </Text>
      </View>
      <MedicineListingProducts
        data={products}
        totalProducts={products.length}
        view="list"
        addToCartSource="Pharmacy List"
        movedFrom="buy again"
        productPageViewedEventProps={{ SectionName: 'Buy Again' }}
        onAddedSuccessfully={toast.show}
        ListEmptyComponent={state === 'loading' ? <Waiting /> : null}
      />
      {toast.isShown && <AddedToCartToast />}
      <OrvanaBottomContainer
        onPressGoToCart={() => navigation.navigate(AppRoutes.PharmacyCart)}
        onPressUpgradeTo={() => setHasPlans(true)}
      />
      {hasPlans && (
        <PharmacyPlansPopup
          orvanaEventSource="Medicine Homepage Sticky"
          closeModal={() => setHasPlans(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
});
