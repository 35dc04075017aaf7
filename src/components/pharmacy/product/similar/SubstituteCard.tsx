/*
 * Shows one substitute with its arrival, price and a way to buy it. The raw substitute is turned
 * into the product shape that the picture, prices and controls work with, while adding to the cart
 * passes on the raw one. What the buttons do depends on whether the page's own product can be
 * bought. Cart actions all come from the page through the cart prop.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import type { PageCart } from '../cart/useAddToCart';
import { ProductControl } from '../../productCards/ProductControl';
import { ProductPicture } from '../../productCards/ProductPicture';
import { PharmaButton } from '../../cart/shared/PharmaButton';
import type { FastSubstitute } from '../related/useFastSubstitutes';
import { arrivalOf, productOfSubstitute, substitutePrices } from './model';

type SubstituteCardProps = {
  substitute: FastSubstitute;
  cart: PageCart;
  /** Whether the product of the page, which this one would replace, is in stock. */
  isInStock: boolean;
};

/**
 * Keeps no state of its own: the quantity held is read from the cart actions on each render.
 */
export function SubstituteCard({ substitute, cart, isInStock }: SubstituteCardProps) {
  const navigation = useNavigation<StackNavigation>();
  const product = productOfSubstitute(substitute);
  const { sku, name, urlKey } = product;
  const arrival = arrivalOf(substitute);
  const prices = substitutePrices(product);
  const { actions } = cart;
  const held = actions.quantityOf(sku);

  // Pushes instead of navigating, since the card already sits on a product page and a further one
  // has to go on top of it.
  const open = () =>
    navigation.push(AppRoutes.ProductDetailPage, { urlKey, sku, movedFrom: 'PDP Fast Substitutes' });

  // With the page's product in stock, one press takes over the page's quantity, capped by the
  // substitute's own limit. A quantity of 3 with a limit of 2 and none held gives 2; a quantity of
  // 1 with 4 held gives 4. Otherwise the usual control shows, which starts with 1 and then goes up
  // or down. Its onPress does nothing, as the area around it already opens the page.
  return (
    <TouchArea onPress={open} style={styles.card}>
      <Touchable {...generateTestID(`button-substitute-${sku}`)} onPress={open} style={styles.content}>
        <ProductPicture product={{ ...product, picture: substitute.image }} />
        <View style={styles.texts}>
          <Text numberOfLines={3} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.small}>{nameFormater(substitute.manufacturer, 'title')}</Text>
          <View style={styles.arrival}>
            {arrival.isExpress && <ExpressDeliveryLogo resizeMode="contain" style={styles.express} />}
            <Text style={styles.small}>{arrival.text}</Text>
          </View>
        </View>
      </Touchable>
      <View style={styles.side}>
        {!!prices.listPrice && (
          <Reduction from={prices.listPrice} discount={prices.discount} style={styles.reduction} />
        )}
        <Text style={styles.name}>{prices.price}</Text>
        {isInStock ? (
          <PharmaButton
            buttonText="ADD TO CART"
            testID={`addSubstitute-${sku}`}
            // The quantity in the cart never becomes smaller.
            onButtonClick={() =>
              cart.addSubstitute(substitute, Math.max(Math.min(cart.quantity, product.maxOrderQty), held))
            }
          />
        ) : (
          <ProductControl
            product={product}
            quantity={held}
            onPress={() => {}}
            onPressAddToCart={() => cart.addSubstitute(substitute, 1)}
            onPressAddQty={() => actions.more(product)}
            onPressSubtractQty={() => actions.less(product)}
            onPressNotify={() => actions.notify(product)}
          />
        )}
      </View>
    </TouchArea>
  );
}

/**
 * The texts take the width that the picture leaves, and the side row stands below them, aligned to
 * the right.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 10 },
  content: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 3 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(11), flexShrink: 1, lineHeight: 16, color: colors.TEXT_LIGHT_BLUE },
  arrival: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  express: { width: 22, height: 18 },
  reduction: { flexShrink: 1 },
  side: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
