/*
 * Lays out the buying area of the product page: the quantity menu with the pack size, the
 * substitutes and the main button. It keeps no state. The chosen quantity lives in `cart`, which
 * the menu reads and writes and the substitutes also receive, while the button only reports its
 * press through `onPress`. Until the details arrive, two placeholders take the place of it all.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getMaxQtyForMedicineItem } from '@/helpers/pharmacy/items';
import { isSoldOnline } from '../model';
import { Substitutes } from '../similar/Substitutes';
import { PharmaButton } from '../../cart/shared/PharmaButton';
import type { MainAction } from './model';
import { QuantityMenu } from './QuantityMenu';
import type { PageCart } from './useAddToCart';

type ProductQuantityProps = {
  details?: ProductDetails;
  isInStock?: boolean;
  cart: PageCart;
  /**
   * Without an action there is no button. Any action other than 'add' gets the outlined look.
   */
  action?: MainAction;
  /** The cart is being changed, or another product is being loaded. */
  isBusy: boolean;
  onPress: () => void;
  onExplainSubstitutes: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** How much of the product there is to be, what could replace it, and the button for it. */
export function ProductQuantity({ details, cart, action, onLayout, ...props }: ProductQuantityProps) {
  // The placeholders sit in a view with the same `onLayout`, so the parent gets a measurement
  // during loading as well as afterwards.
  if (!details)
    return (
      <View onLayout={onLayout} style={styles.area}>
        {renderPDPComponentsShimmer(styles.placeholder)}
        {renderPDPComponentsShimmer(styles.placeholder)}
      </View>
    );

  const { pack_size: size, product_form: form, unit_of_measurement: unit } = details;
  // `||` rather than `??`, so that an empty pack form also becomes 'Quantity' and the menu reads
  // '2 Quantity' instead of a bare '2'.
  const packForm = details.pack_form || 'Quantity';
  // A size of 10, the unit 'ml', the form 'Syrup' and the pack form 'Bottle' read '10ml Syrup in 1
  // Bottle'. The `!!` matters: a bare 0 or empty string outside a Text is an error in React
  // Native. The key on the substitutes remounts them for another sku, so state kept for one
  // product does not reach the next.
  return (
    <View onLayout={onLayout} style={styles.area}>
      {isSoldOnline(details) && (
        <View style={styles.row}>
          <QuantityMenu
            quantity={cart.quantity}
            most={getMaxQtyForMedicineItem(details.MaxOrderQty)}
            packForm={packForm}
            onChange={cart.setQuantity}
          />
          {!!size && !!form && (
            <Text style={styles.pack}>{`  ${size}${unit ?? ''} ${form} in 1 ${packForm}`}</Text>
          )}
        </View>
      )}
      <Substitutes
        key={details.sku}
        details={details}
        isInStock={props.isInStock}
        cart={cart}
        onExplain={props.onExplainSubstitutes}
      />
      {action && (
        <PharmaButton
          buttonText={action.label}
          isOutlined={action.does !== 'add'}
          isDisabled={props.isBusy}
          onButtonClick={props.onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  placeholder: { width: '100%', height: 40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pack: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, color: colors.TEXT_LIGHT_BLUE },
});
