/*
 * Chooses the one control that a product card shows: a badge, a quantity stepper or a button. What
 * offerOf says of the product rules out the badge first, then the quantity in the cart decides
 * between stepper and button. Presses go straight to the handlers in the props, and nothing is
 * remembered here.
 */
import { StyleSheet } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';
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
  // A quantity of 0 falls through to the button. Otherwise the stepper wins over the offer: with 2
  // in the cart it stays even when the offer is 'notify', so the user can still take them out.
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
      isBoxed
      style={styles.size}
    />
  );
}

const styles = StyleSheet.create({
  size: { minWidth: 84, height: 32 },
});
