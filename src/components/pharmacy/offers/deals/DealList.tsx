/*
 * Lays products out in a horizontal strip and connects each card to the cart and to the product
 * page. Catalogue records are turned into the shape that the cards expect, with the record's image
 * added as the picture. One useCartActions serves the whole strip, supplying the quantities as
 * well as the changes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { callTurretSearchAddToCartApi } from '@/api/productSearch';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { FlatList } from '@/components/ui/FlatList';
import { useAuth } from '@/providers/Auth';
import { useCartActions } from '../../cart/useCartActions';
import { productOfCatalogue, type Product } from '../../productCards/model';
import { SOURCE } from '../texts';
import { DealCard } from './DealCard';

type DealListProps = {
  products: readonly CatalogueProduct[];
  /** The products belong to a featured brand: events tell only when one is put into the cart. */
  isOfBrand?: boolean;
  /** Other deals are loading, and will take the place of these. */
  isLoading?: boolean;
};

/** Products at a better price, side by side. */
export function DealList({ products, isOfBrand = false, isLoading = false }: DealListProps) {
  const navigation = useNavigation<StackNavigation>();
  const { authToken } = useAuth();
  const actions = useCartActions({ source: SOURCE });

  // A brand's product goes through actions.add, any other has its quantity set to 1. The search
  // service is told of the SKU in both cases, and neither call waits for the other.
  function add(product: Product) {
    void (isOfBrand ? actions.add(product) : actions.setQuantity(product, 1));
    void callTurretSearchAddToCartApi(authToken, product.sku);
  }

  // Quantities and the loading flag are not part of data, so extraData names them to have the rows
  // redrawn. The SKU is the key and should occur once in a strip. Using push opens a fresh product
  // page even when one is already in the stack.
  return (
    <FlatList
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      data={products.map((record) => ({ ...productOfCatalogue(record), picture: record.image }))}
      extraData={[actions, isLoading]}
      keyExtractor={({ sku }) => sku}
      renderItem={({ item: product }) => (
        <DealCard
          product={product}
          quantity={actions.quantityOf(product.sku)}
          isOfBrand={isOfBrand}
          isLoading={isLoading}
          onPress={() =>
            navigation.push(AppRoutes.ProductDetailPage, {
              urlKey: product.urlKey,
              sku: product.sku,
              movedFrom: SOURCE,
            })
          }
          onPressAddToCart={() => add(product)}
          onPressAddQty={() => actions.more(product)}
          onPressSubtractQty={() => actions.less(product)}
        />
      )}
      contentContainerStyle={styles.strip}
    />
  );
}

/**
 * The side padding belongs to the content and not to the list, so cards scroll right up to the
 * screen's edges.
 */
const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 12 },
});
