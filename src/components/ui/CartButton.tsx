import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { useCarts } from '@/providers/carts';
import { Badge } from './Badge';
import { CartIcon } from './icons/CartIcon';
import { Touchable } from './Touchable';

/** Opens the carts and shows how many items both hold. */
export function CartButton() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { count } = useCarts();
  return (
    <Touchable
      {...generateTestID('button-cart')}
      accessibilityLabel={count ? `Cart, ${count} items` : 'Cart'}
      onPress={() => navigation.navigate(AppRoutes.MedAndTestCart)}
    >
      <CartIcon />
      {count > 0 && <Badge label={count} testID="count" />}
    </Touchable>
  );
}
