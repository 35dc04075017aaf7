/*
 * Drives the coupon list through real navigation and the real store: a customer's cart is filled,
 * the list is opened from a small Cart screen, and codes are then typed or tapped. The outcome is
 * checked both on the screen and in the stored cart.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { showTo } from '../../../../../jest/showScreen';
import { ViewCouponsList } from './ViewCouponsList';

const Stack = createNativeStackNavigator();
const setShowCouponImage = jest.fn();

/**
 * Gives the list a screen beneath it, so that closing has somewhere to go back to, and hands over
 * the callback as a route param.
 */
function Cart() {
  const navigation = useNavigation<Navigation>();
  const open = () => navigation.navigate(AppRoutes.ViewCouponsList, { setShowCouponImage });
  return <Text onPress={open}>Coupons</Text>;
}

/**
 * The order matters: the cart must hold its one line before the screens are mounted, and the
 * MEDS10 button must be there before a test presses anything.
 */
async function show(mobile: string) {
  const { change } = await pharmacyCustomer(mobile);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 3 }) });
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toHaveLength(1));
  await showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Cart" component={Cart} />
      <Stack.Screen name={AppRoutes.ViewCouponsList} component={ViewCouponsList} />
    </Stack.Navigator>
  ));
  await userEvent.press(screen.getByText('Coupons'));
  await screen.findByTestId('button-coupon-MEDS10');
}

// The store is shared by the whole module, so a coupon or line left in the cart would otherwise
// leak into the next test.
beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));

test('tells why the cart refuses a code, and closes with one that it takes', async () => {
  await show('9733200001');
  const field = screen.getByPlaceholderText('Enter coupon code');
  await userEvent.type(field, 'ABC');
  // Three characters are not enough to enable the button.
  expect(screen.getByTestId('button-sendCoupon')).toBeDisabled();
  await userEvent.clear(field);
  await userEvent.type(field, 'MONSOON30');
  await userEvent.press(screen.getByTestId('button-sendCoupon'));
  await screen.findByText('This coupon has expired.');
  // This one is disabled without having been pressed.
  expect(screen.getByTestId('button-coupon-ORVANA25')).toBeDisabled();

  await userEvent.press(screen.getByTestId('button-coupon-MEDS10'));
  await screen.findByText('Your items already sell at a higher discount.');
  expect(screen.getByTestId('button-coupon-MEDS10')).toBeDisabled();
  // Two refusals have passed by now, and neither may count as an accepted coupon.
  expect(setShowCouponImage).not.toHaveBeenCalled();

  await userEvent.press(screen.getByTestId('button-coupon-CASHBACK15'));
  await waitFor(() => expect(setShowCouponImage).toHaveBeenCalledWith(true));
  // The page's text disappears only when the list has closed.
  await waitFor(() => expect(screen.queryByText('APPLY COUPON')).toBeNull());
  expect(store.getState().pharmacyCart.cartCoupon).toMatchObject({ coupon: 'CASHBACK15', valid: true });
});
