import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Badge } from '@/components/ui/Badge';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { cartLabel, useCarts } from '@/providers/carts';

/** Opens the cart of medicines, or both carts where there are lab tests too. */
export function CartLink({ tintColor }: { tintColor?: string }) {
  const navigation = useNavigation<Navigation>();
  const { count, labTests } = useCarts();
  return (
    <Touchable
      {...generateTestID('button-cart')}
      accessibilityLabel={cartLabel(count)}
      onPress={() => navigation.navigate(labTests ? AppRoutes.MedAndTestCart : AppRoutes.PharmacyCart)}
    >
      <CartIcon tintColor={tintColor} />
      {count > 0 && <Badge label={count} testID="count" />}
    </Touchable>
  );
}
