import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Badge } from '@/components/ui/Badge';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { cartLabel, useCarts } from '@/providers/carts';

type CartLinkProps = {
  tintColor?: string;
  /** Counts the lab tests of the other cart, too. */
  countsBoth?: boolean;
};

/** Opens the cart of medicines, or both carts where there are lab tests too. */
export function CartLink({ tintColor, countsBoth = false }: CartLinkProps) {
  const navigation = useNavigation<Navigation>();
  const { count: all, medicines, labTests } = useCarts();
  const count = countsBoth ? all : medicines;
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
