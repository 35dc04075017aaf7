/*
 * Shows the cart icon as a button that navigates to the cart screen, with the count from the carts
 * provider on a badge. The same count feeds the spoken label, so both agree. At zero the badge is
 * left out, yet the button still works.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { cartLabel, useCarts } from '@/providers/carts';
import { Badge } from './Badge';
import { CartIcon } from './icons/CartIcon';
import { Touchable } from './Touchable';

/** Opens the carts and shows how many items both hold. */
export function CartButton() {
  const navigation = useNavigation<Navigation>();
  const { count } = useCarts();
  return (
    <Touchable
      {...generateTestID('button-cart')}
      accessibilityLabel={cartLabel(count)}
      onPress={() => navigation.navigate(AppRoutes.MedAndTestCart)}
    >
      <CartIcon />
      {count > 0 && <Badge label={count} testID="count" />}
    </Touchable>
  );
}
