import { StyleSheet } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';
import { colors } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { AddToCartButtons } from './AddToCartButtons';
import type { ProductCardProps } from './cardProps';
import { offerOf } from './model';
import { NotForSaleBadge } from './NotForSaleBadge';

/** What the user can do with a product on its card. */
export function ProductControl(props: Omit<ProductCardProps, 'onPressCashback'>) {
  const { product, quantity } = props;
  const { name, sku } = product;
  const offer = offerOf(product);
  if (offer === 'notSold') return <NotForSaleBadge />;
  if (quantity)
    return (
      <AddToCartButtons
        name={name}
        numberOfItemsInCart={quantity}
        maxOrderQty={product.maxOrderQty}
        addToCart={props.onPressAddQty}
        removeItemFromCart={props.onPressSubtractQty}
        removeFromCart={props.onPressSubtractQty}
        containerStyle={styles.size}
      />
    );
  const text = offer === 'add' ? pharmacyStrings.add : pharmacyStrings.notifyMe;
  return (
    <TextButton
      title={text}
      testID={`${offer}-${sku}`}
      accessibilityLabel={`${text} ${name}`}
      onPress={offer === 'add' ? props.onPressAddToCart : props.onPressNotify}
      style={[styles.size, styles.button]}
    />
  );
}

const styles = StyleSheet.create({
  size: { minWidth: 84, height: 36 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.TANGERINE_YELLOW,
  },
});
