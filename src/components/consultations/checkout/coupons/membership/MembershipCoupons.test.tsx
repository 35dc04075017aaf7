/*
 * Walks through choosing a coupon for a membership plan on the real screens and store, while the
 * medicine cart already holds a coupon of its own. The two coupons live in different slices, and
 * the test reads both to show that accepting one leaves the other as it was. On the way it tries
 * an unknown code and a lost connection.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { setOrvanaPlanSelected } from '@/store/orvanaMembership/slice';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../../jest/showScreen';
import { ViewCoupons } from '../ViewCoupons';

const Stack = createNativeStackNavigator();

function Plan() {
  const navigation = useNavigation<Navigation>();
  const open = () => navigation.navigate(AppRoutes.ViewCoupons, { movedFrom: 'subscription' });
  return <Text onPress={open}>Your plan</Text>;
}

/**
 * The page closes itself by going back, so it needs a screen beneath it to return to.
 */
const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Plan" component={Plan} />
    <Stack.Screen name={AppRoutes.ViewCoupons} component={ViewCoupons} />
  </Stack.Navigator>
);

const cartCoupon = () => store.getState().pharmacyCart.cartCoupon;
const planCoupon = () => store.getState().pharmacyHomepage.subscriptionCoupon;

// The store is shared by the whole module, so the cart, the plan and its coupon are put back after
// the test.
afterEach(() =>
  act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(setOrvanaPlanSelected(null));
    store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));
  }),
);

test('keeps the accepted coupon for the plan, and leaves the one in the medicine cart alone', async () => {
  const mobile = '9733900011';
  const { change } = await pharmacyCustomer(mobile);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 3 }) });
  // The coupon is added only once the cart has its line in the store.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toHaveLength(1));
  change('COUPON_ADDED_TO_CART', { coupon: 'CASHBACK15', subscription: { subscriptionApplied: false } });
  await waitFor(() => expect(cartCoupon()).toMatchObject({ valid: true }));
  // The price set here is the base for the discount checked at the end.
  store.dispatch(setOrvanaPlanSelected({ subPlanId: 'orvana-3', currentSellingPrice: 199 }));

  await showTo(mobile, Screens);
  await userEvent.press(screen.getByText('Your plan'));
  const field = await screen.findByPlaceholderText('Enter coupon code');
  await screen.findByTestId('button-coupon-ORVANA50');
  const send = () => userEvent.press(screen.getByTestId('button-sendCoupon'));
  await userEvent.type(field, 'NOSUCH');
  await send();
  await screen.findByTestId('couponError');

  // From here on requests for this code fail as if there were no connection, until restore is
  // called.
  const restore = disturb('ORVANA50', 'noConnection');
  // Types the listed code by hand instead of pressing it in the list, and waits for the message of
  // a failed check.
  async function sendListed() {
    await userEvent.clear(field);
    await userEvent.type(field, 'ORVANA50');
    await send();
    await screen.findAllByText('Sorry, unable to validate coupon right now.');
  }
  const listed = () => screen.getByTestId('button-coupon-ORVANA50');
  await sendListed();
  // The first failure disables the listed coupon, the second enables it again, which the press
  // further down depends on.
  expect(listed()).toBeDisabled();
  await sendListed();
  expect(listed()).toBeEnabled();
  // Neither the unknown code nor the failed tries may have left a coupon for the plan.
  expect(planCoupon()).toBeNull();
  restore();
  await userEvent.press(listed());
  // The title disappears once the coupon is accepted and the page has gone back.
  await waitFor(() => expect(screen.queryByText('APPLY COUPON')).toBeNull());
  // 19.9 is a tenth of the plan's price of 199, so the discount was reckoned on the plan and not
  // on the medicines.
  expect(planCoupon()).toMatchObject({ coupon: 'ORVANA50', discount: 19.9 });
  expect(cartCoupon()).toMatchObject({ coupon: 'CASHBACK15', valid: true });
});
