/*
 * Shows a sideways row of recommended products that are not yet in the cart, and puts one unit of
 * a product into the cart when its button is pressed. The cart slice drives the row:
 * `serverCartItems` decides which products remain, and `awaitedQuantities` which buttons are held
 * back. A tap therefore changes nothing here directly; the card leaves once the server's cart
 * holds the product.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { callTurretSearchAddToCartApi } from '@/api/productSearch';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { FlatList } from '@/components/ui/FlatList';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { ProductPageViewedSource } from '@/helpers/analytics/names/sources';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { useAuth } from '@/providers/Auth';
import type { RecommendedProduct } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { reportCartAction } from '../../cart/shared/events';
import { useCartChange } from '../../cart/shared/useCartChange';
import { useCartPayment } from '../../cart/shared/useCartPayment';
import { LastMinuteBuysItem } from './LastMinuteBuysItem';

type LastMinuteBuysItemsListProps = {
  lastMinuteBuyProducts: RecommendedProduct[];
  /**
   * Only sets the space below the row: 16 when delivery is free, 32 otherwise.
   */
  isDeliveryFree: boolean;
};

/** Small products that others add at the end of their order; those in the cart are left out. */
export function LastMinuteBuysItemsList(props: LastMinuteBuysItemsListProps) {
  const navigation = useNavigation<StackNavigation>();
  const { authToken } = useAuth();
  const { healthCredits } = useCartPayment();
  const { serverCartItems, awaitedQuantities } = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  // Filters on the cart as the server has it, not on awaited quantities, so a card stays visible
  // while its addition is pending and remains if that fails.
  const products = props.lastMinuteBuyProducts.filter(({ sku }) => !getCartItemQty(serverCartItems, sku));
  // Must stay below the hooks, since React needs the same hooks to run on every render; with
  // nothing left, the title goes too.
  if (!products.length) return null;

  // Neither request is awaited, and the event is reported before the cart has answered, so it also
  // counts additions that fail afterwards.
  function add(sku: string) {
    void callTurretSearchAddToCartApi(authToken, sku);
    reportCartAction('add_to_cart', healthCredits, { 'SKU ID': sku, Quantity: 1 });
    void change('ADD_TO_CART', { medicineOrderCartLineItems: [{ medicineSKU: sku, quantity: 1 }] });
  }

  // The cards depend on `awaitedQuantities`, which is not part of `data`, so the list gets it as
  // `extraData`. The check against `undefined` makes an awaited quantity of 0 count as pending
  // too.
  return (
    <View style={{ marginBottom: props.isDeliveryFree ? 16 : 32 }}>
      <SectionTitleHeader title={pharmacyStrings.lastMinuteBuys} style={styles.title} />
      <FlatList
        horizontal
        data={products}
        extraData={awaitedQuantities}
        keyExtractor={({ sku }) => sku}
        renderItem={({ item }) => (
          <LastMinuteBuysItem
            item={item}
            isAdding={awaitedQuantities[item.sku] !== undefined}
            onPressAdd={add}
            onPressItem={(urlKey) =>
              navigation.push(AppRoutes.ProductDetailPage, {
                urlKey,
                movedFrom: ProductPageViewedSource.CART,
              })
            }
          />
        )}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 16 },
  row: { gap: 10, paddingHorizontal: 16, paddingVertical: 12 },
});
