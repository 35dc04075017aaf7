import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { showTo } from '@/components/account/profiles/testFrame';
import { ViewCoupons } from '@/components/consultations/checkout/coupons/ViewCoupons';
import { PaymentMethods } from '@/components/payments/methods/PaymentMethods';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import {
  resetOrvanaMembershipSlice,
  setOrvanaPlanSelected,
  type MembershipPlan,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { payerPresses as letPayerPress } from '../../../../jest/payer';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../../jest/planBuyer';
import { lastOrder } from './planOrder';
import { SubscriptionCart } from './SubscriptionCart';

jest.setTimeout(40_000);

const Stack = createNativeStackNavigator();

const Screens = () => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.SubscriptionCart} component={SubscriptionCart} />
      <Stack.Screen name={AppRoutes.ViewCoupons} component={ViewCoupons} />
      <Stack.Screen name={AppRoutes.PaymentMethods} component={PaymentMethods} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

const opened: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => opened.push(request));

const year: MembershipPlan = { subPlanId: 'orvana-12', currentSellingPrice: 499, durationInMonth: 12 };

async function open(mobile: string, plan: MembershipPlan | null = year) {
  const buyer = await planBuyer(mobile);
  store.dispatch(setOrvanaPlanSelected(plan));
  await showTo(mobile, Screens);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  return buyer;
}

const press = async (text: string) => userEvent.press(await screen.findByText(text));
const proceed = () => press('PROCEED TO PAY');
const welcomed = () =>
  waitFor(
    () =>
      expect(opened).toEqual([
        expect.objectContaining({
          name: 'TabBar',
          params: expect.objectContaining({ orvanaActivated: true, paymentStatus: 'success' }),
        }),
      ]),
    { timeout: 8000 },
  );

let dialog: ReturnType<typeof letPayerPress> | undefined;
function payerPresses(name: string) {
  dialog?.mockRestore();
  return (dialog = letPayerPress(name));
}

afterEach(() => {
  dialog?.mockRestore();
  opened.length = 0;
  lastOrder.current = undefined;
  act(() => {
    store.dispatch(resetOrvanaMembershipSlice());
    store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));
  });
});

test('a membership whose payment fails, is given up and succeeds is bought once', async () => {
  const mobile = '9727100011';
  const { change } = await pharmacyCustomer(mobile);
  change('SUBSCRIPTION_ADDED_TO_CART', {
    subscription: {
      planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: 'orvana-12' },
      orvanaAddedToCart: true,
      subscriptionApplied: true,
    },
  });
  const { memberships } = await open(mobile);
  payerPresses('Refuse');
  await proceed();
  await press('Deccan Bank');
  await screen.findByText('Payment Failed');
  const first = lastOrder.current!.paymentId;
  expect(await memberships()).toHaveLength(0);
  expect(opened).toEqual([]);

  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  await userEvent.press(await screen.findByTestId('button-backArrow'));
  await proceed();
  expect(lastOrder.current!.paymentId).toBe(first);
  const asked = payerPresses('Pay');
  await press('Coastal Bank');
  await welcomed();
  expect(asked).toHaveBeenCalledTimes(1);
  expect(await memberships()).toHaveLength(1);
  // Neither the medicine cart nor the next purchase knows of it any more.
  expect(store.getState().orvanaMembership.orvanaPlanSelected).toBeNull();
  expect(lastOrder.current).toBeUndefined();
});
