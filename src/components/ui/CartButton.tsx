import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { Badge } from './Badge';
import { CartIcon } from './icons/CartIcon';
import { LabTestCartCount } from '@/providers/handedDown';
import { Touchable } from './Touchable';

/** Opens the carts and shows how many items both hold. */
export function CartButton() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const medicines = useSelector(pharmacyCartSelector).serverCartItems?.length ?? 0;
  const count = medicines + use(LabTestCartCount);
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
