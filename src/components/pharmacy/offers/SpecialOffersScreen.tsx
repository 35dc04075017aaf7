/*
 * Builds a scrolling page whose make-up is decided by data: every possible section is prepared
 * under a title, and the widgets from useSpecialOffers then settle which of them appear and in
 * what order. Banners and hot sellers are read from the Redux store, while coupons, brands and
 * categories come from the hook.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { BannerSection } from '../home/sections/BannerSection';
import { MedicineListingHeader } from '../listing/toolbar/MedicineListingHeader';
import { CouponsSection } from './coupons/CouponsSection';
import { DealsByBrandsSection } from './deals/DealsByBrandsSection';
import { DealsByCategorySection } from './deals/DealsByCategorySection';
import { HotSellersSection } from './deals/HotSellersSection';
import { sectionTitles } from './model';
import { SOURCE } from './texts';
import { useSpecialOffers } from './useSpecialOffers';

/** Everything that the pharmacy offers at a better price. */
export function SpecialOffersScreen() {
  // The params are undefined when the screen is opened without any, hence the optional access to
  // movedFrom further down.
  const { params } = useRoute<RouteProp<{ SpecialOffersScreen: { movedFrom?: string } | undefined }>>();
  const { widgets, coupons, brands, categories } = useSpecialOffers();
  const { medicineHomeBannerData: banners, medicineHotSellersData: hotSellers } =
    useSelector(pharmacyHomepageSelector);
  useCartErrorAlert();

  // The keys must equal the strings that sectionTitles yields, as a title without an entry gives
  // undefined and so renders nothing. A section without data holds false: with no coupons,
  // 'offers' is false and CouponsSection is not mounted. The !! turns a length of 0 into false,
  // because React Native refuses a bare number outside a Text.
  const sections: Record<string, ReactNode> = {
    'carousel banner': banners.length > 0 && <BannerSection />,
    offers: coupons.length > 0 && <CouponsSection offersdata={coupons} />,
    'top deals on brands': brands.length > 0 && <DealsByBrandsSection brandsData={brands} />,
    'offers for you': !!hotSellers?.products?.length && <HotSellersSection products={hotSellers.products} />,
    'deals by category': categories.length > 0 && <DealsByCategorySection categoryData={categories} />,
  };

  // The index in the key keeps it unique even if one title comes twice.
  return (
    <View style={styles.screen}>
      <MedicineListingHeader movedFrom={params?.movedFrom} navSrcForSearchSuccess={SOURCE} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {sectionTitles(widgets).map((title, index) => (
          <Fragment key={`${title} ${index}`}>{sections[title]}</Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  page: { paddingBottom: 20 },
});
