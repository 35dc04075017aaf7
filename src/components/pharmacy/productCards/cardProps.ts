import type { StyleProp, ViewStyle } from 'react-native';
import type { Product } from './model';

/** What a list hands to the card of a product. */
export type ProductCardProps = {
  product: Product;
  /** How many of the product the cart holds. */
  quantity: number;
  onPress: () => void;
  onPressAddToCart: () => void;
  onPressAddQty: () => void;
  /** Takes the product out of the cart when there is only one left. */
  onPressSubtractQty: () => void;
  onPressNotify: () => void;
  onPressCashback: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};
