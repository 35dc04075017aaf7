/*
 * Shows a titled row of catalogue products, with a link to the full listing where a category is
 * given. The products are turned into the cards' own model and passed to ProductList, together
 * with the names under which events report the row. Recommended products differ from a category in
 * two ways: the listing receives the products themselves, and opening it posts an event of its
 * own.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { ProductPageViewedSource } from '@/helpers/analytics/names/sources';
import { isProductInStock } from '@/helpers/pharmacy/items';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { productOfCatalogue } from '../model';
import { ProductList } from '../ProductList';
import { postpharmacyHomepageRecommendationViewedEvent } from './events';
import { ProductCard } from './ProductCard';

/** The cards of a row show the product's large picture, where it has one. */
const cardOf = (product: CatalogueProduct) => ({
  ...productOfCatalogue(product),
  picture: product.image || product.thumbnail,
});

type HotSellersProps = {
  title: string;
  products: readonly CatalogueProduct[];
  /** The category that lists all the products; -1 for those that are recommended to the patient. */
  categoryId?: string | number;
  /** How add-to-cart events name the row. */
  source?: string;
};

/**
 * Text, since it is compared after String() has made -1 and '-1' the same.
 */
const RECOMMENDED = '-1';

/** A row of products of the pharmacy, with the way to all of its category. */
export function HotSellers({ title, products, categoryId = '', source }: HotSellersProps) {
  const navigation = useNavigation<StackNavigation>();
  const patient = useCurrentPatient();
  const cart = useSelector(pharmacyCartSelector);
  // An omitted category stays an empty text, which drops the link. A numeric 0 becomes '0', which
  // is truthy and keeps it.
  const category = String(categoryId);
  // Must stay below the hooks: returning before them would change their number once products
  // arrive, which React does not allow.
  if (!products.length) return null;

  function viewAll() {
    const isRecommended = category === RECOMMENDED;
    // push opens a new listing even when one is already on the stack. A category travels as its
    // id; recommendations travel as the products of this row that are in stock.
    navigation.push(AppRoutes.MedicineListing, {
      ...(isRecommended ? { products: products.filter(isProductInStock) } : { category_id: category }),
      title: title || 'Products',
      movedFrom: 'home',
      productPageViewedEventProps: { SectionName: title },
    });
    if (!isRecommended) return;
    // Taken from the last render of the row. The subscription may be missing, and its id is then
    // undefined.
    const { cartSubscriptionDetails: subscription, cartLocationDetails: place } = cart;
    postpharmacyHomepageRecommendationViewedEvent(patient, subscription?.userSubscriptionId, place);
  }

  // Link text and handler both depend on the category, so neither appears without the other.
  return (
    <View>
      <SectionHeader
        leftText={title}
        rightText={category && 'VIEW ALL'}
        onPressRightText={category ? viewAll : undefined}
      />
      <ProductList
        data={products.map(cardOf)}
        Component={ProductCard}
        addToCartSource={source ?? 'Pharmacy Home'}
        sectionName={title}
        movedFrom={ProductPageViewedSource.HOME_PAGE}
        productPageViewedEventProps={{ SectionName: title, CategoryID: category }}
      />
    </View>
  );
}
