import type { StyleProp, ViewStyle } from 'react-native';
import type { Product } from './model';

/** What a list hands to the card of a product. */
export type ProductCardProps = {
  product: Product;
  /** How many of it the cart holds. */
  quantity: number;
  onPress: () => void;
  onPressAddToCart: () => void;
  onPressAddQty: () => void;
  /** From one on it takes the product out. */
  onPressSubtractQty: () => void;
  onPressNotify: () => void;
  onPressCashback: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};
