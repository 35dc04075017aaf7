/*
 * Lays out a product page from what useProductDetailPage returns: the sections in a scrolling
 * column, with bars, dialogs and notices around it. The route's parameters go into the hook, and
 * its data and callbacks are handed down to the sections, which report choices back through them.
 * Stock, the right to sell and the scroll position decide which sections are rendered. A product
 * that is missing replaces the whole column with a card, while the header stays in either case.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/ui/Card';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { MedicineListingHeader } from '../listing/toolbar/MedicineListingHeader';
import { SuggestedQuantityNudge } from '../productCards/SuggestedQuantityNudge';
import { AddedNotice } from './cart/AddedNotice';
import { BottomStickyComponent } from './cart/BottomStickyComponent';
import { CheckoutBar } from './cart/CheckoutBar';
import { ProductQuantity } from './cart/ProductQuantity';
import { PharmaManufacturer } from './facts/PharmaManufacturer';
import { ProductInfo } from './facts/ProductInfo';
import { ProductManufacturer } from './facts/ProductManufacturer';
import { compositionOf, isBanned, isPharma, isSoldOnline, type ProductPageParams } from './model';
import { CouponSectionPDP } from './offers/CouponSectionPDP';
import { FrequentlyBoughtTogether } from './offers/FrequentlyBoughtTogether';
import { OrvanaBannerPDP } from './offers/OrvanaBannerPDP';
import { OutOfStock } from './outOfStock/OutOfStock';
import { ExplainSubstitutes } from './similar/ExplainSubstitutes';
import { productOfSubstitute } from './similar/model';
import { SimilarProducts } from './similar/SimilarProducts';
import { ProductNameImage } from './top/ProductNameImage';
import { ProductPriceDelivery } from './top/ProductPriceDelivery';
import { useProductDetailPage } from './useProductDetailPage';

/**
 * The parameters may be absent altogether, which is why the page falls back to an empty object.
 */
type Route = RouteProp<{ ProductDetailPage: ProductPageParams | undefined }>;

/** All about one product, with the way into the cart. */
export function ProductDetailPage() {
  // The SKU goes before the urlKey as the key of Page. A new key mounts Page afresh, so quantity,
  // scroll position and loaded lists of the former product cannot leak into the next one.
  const { params = {} } = useRoute<Route>();
  // A link may ask for another product while one is open.
  return <Page key={params.sku ?? params.urlKey} params={params} />;
}

/**
 * Holds no state itself; whatever changes here comes from the hook. The details are undefined
 * until they are loaded, so sections that cannot do without them are guarded, while the others
 * accept undefined.
 */
function Page({ params }: { params: ProductPageParams }) {
  const page = useProductDetailPage(params);
  // The scrolling part gets the layout of the named sections through place() and answers with
  // isInView() whether one is to be rendered. Their wrapping Views are therefore rendered even
  // when empty: without them there would be no position to compare with, and the lists inside
  // would never appear.
  const { details, cart, delivery, lists, scrolling } = page;
  // Has three values: true, false, and undefined while the stock is not known. The comparisons
  // with false below are deliberate, since a plain negation would treat an unknown stock as sold
  // out and show substitutes too early.
  const { isInStock } = delivery;
  const composition = details && compositionOf(details);
  // Stands for a product that does not exist. A request that failed is not counted here, so the
  // column stays.
  const isMissing = page.status === 'missing';
  // Looking up the delivery place counts as loading too. This only holds back the checkout bar;
  // the column is rendered meanwhile.
  const isLoading = page.status === 'loading' || page.place.isLookingUp;
  // Both conditions are needed for the bundle and the out of stock dialog, so a banned product
  // gets neither. The checkout bar still appears when such a product is in the cart, but is told
  // that it cannot be had.
  const isSold = isSoldOnline(details) && !isBanned(details);

  // Substitutes have two places. With isInStock false they come high up, before the product
  // information, and without waiting for the scroll position. With true, the faster ones come
  // below the information once that place is in view. With undefined neither is shown. The pinned
  // bar needs an id, a product sold online and a scroll position past the quantity section, so
  // that two add buttons are not offered side by side. The nudge, the notice and the explanation
  // come last in the container and so lie over the rest.
  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader movedFrom="productdetail" navSrcForSearchSuccess="PDP" showVeloraPharmacyLogo />
      {isMissing && (
        <Card
          heading="Uh oh! :("
          description="Product Details Not Available!"
          headingTextStyle={styles.cardText}
          descriptionTextStyle={styles.cardText}
          cardContainer={styles.card}
        />
      )}
      {!isMissing && (
        <View onLayout={scrolling.onLayout} style={styles.body}>
          <ScrollView
            {...scrolling.scrollProps}
            bounces={false}
            keyboardShouldPersistTaps="always"
            style={styles.column}
          >
            <ProductNameImage details={details} userVisitsStat={delivery.visits} />
            <ProductPriceDelivery
              details={details}
              delivery={delivery}
              place={page.place}
              chosenSku={page.chosenSku}
              onSelectVariant={(sku) => page.choose(sku, 'multivariant')}
            />
            <ProductQuantity
              details={details}
              isInStock={isInStock}
              cart={cart}
              action={page.action}
              isBusy={page.isBusy}
              onPress={page.act}
              onExplainSubstitutes={page.explain}
              onLayout={scrolling.place('quantity')}
            />
            <OrvanaBannerPDP />
            {isInStock && isSold && !page.isChanging && page.bundle.length > 0 && (
              // Other products begin with all of them ticked.
              <FrequentlyBoughtTogether
                key={`bundle-${page.bundle.map(({ sku }) => sku).join(' ')}`}
                items={page.bundle}
                onAdded={cart.tellBundleAdded}
              />
            )}
            {page.coupons.isLoading && renderPDPComponentsShimmer(styles.coupons)}
            {!page.coupons.isLoading && (
              <CouponSectionPDP key={`coupons-${page.sku}`} offersData={page.coupons.offers} />
            )}
            {details && <PharmaManufacturer details={details} />}
            <View onLayout={scrolling.place('substitutes')}>
              {isInStock === false && (
                <SimilarProducts
                  kind="substitutes"
                  products={lists.substitutes}
                  composition={composition}
                  onExplain={page.explain}
                />
              )}
            </View>
            {details && <ProductInfo details={details} />}
            <View onLayout={scrolling.place('fastSubstitutes')}>
              {isInStock && scrolling.isInView('fastSubstitutes') && (
                <SimilarProducts
                  kind="substitutes"
                  products={page.fastSubstitutes.map(productOfSubstitute)}
                  composition={composition}
                  onExplain={page.explain}
                />
              )}
            </View>
            <View onLayout={scrolling.place('similar')}>
              {scrolling.isInView('similar') && <SimilarProducts kind="similar" products={lists.similar} />}
            </View>
            <View onLayout={scrolling.place('alsoBought')}>
              {scrolling.isInView('alsoBought') && (
                <SimilarProducts kind="alsoBought" products={lists.alsoBought} />
              )}
            </View>
            {details && <ProductManufacturer details={details} />}
            {isPharma(details) && <Disclaimer />}
            <View style={styles.end} />
          </ScrollView>
          {!!details?.id && scrolling.isQuantityPassed && isSoldOnline(details) && (
            <BottomStickyComponent
              details={details}
              isInStock={isInStock}
              isBusy={page.isChanging}
              onAddCartItem={cart.addFromBar}
              onNotifyMeClick={page.notify}
            />
          )}
        </View>
      )}
      {!isMissing && details && (
        <>
          {cart.isInCart && !isLoading && <CheckoutBar canBeHad={isSold && isInStock !== false} />}
          {isSold && isPharma(details) && (
            <OutOfStock
              details={details}
              isInStock={isInStock}
              chosenSku={page.chosenSku}
              onSelectVariant={(sku) => page.choose(sku, 'multivariant oos')}
              onRequested={page.request}
            />
          )}
        </>
      )}
      <SuggestedQuantityNudge nudge={cart.nudge} />
      {cart.isNoticeShown && <AddedNotice />}
      {page.isExplaining && <ExplainSubstitutes onClose={page.endExplanation} />}
    </View>
  );
}

/**
 * Rendered for Pharma products only. The text comes from the homepage settings in the store, and
 * without one the heading is left out as well.
 */
function Disclaimer() {
  const { pdpDisclaimerMessage } = useSelector(pharmacyHomepageSelector);
  if (!pdpDisclaimerMessage) return null;
  return (
    <View style={styles.disclaimer}>
      <Text style={styles.disclaimerHeading}>Disclaimer</Text>
      <Text style={styles.disclaimerText}>{pdpDisclaimerMessage}</Text>
    </View>
  );
}

/**
 * The body fills the space under the header and is the parent of the pinned bar, whose absolute
 * top of 0 thus means the lower edge of the header. The fixed height for coupons belongs to the
 * placeholder shown while they load.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  column: { flex: 1, backgroundColor: colors.WHITE },
  card: { marginTop: 50 },
  cardText: { fontSize: 14 },
  coupons: { width: '95%', height: 200, alignSelf: 'center' },
  disclaimer: { gap: 6, padding: 16 },
  disclaimerHeading: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  disclaimerText: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  // The last section can be read above the bars.
  end: { height: 170 },
});
