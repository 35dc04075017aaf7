/*
 * Tests the page after a package payment from purchase to booking, and the pure functions that
 * judge an order. buy makes a real order through the calls of the app and settles it with the mock
 * payment, so the screens find something to ask about. disturb makes a named request fail or
 * answer otherwise, and the function it returns ends that. What counts in the end is read back
 * from the subscription itself, not only from the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { Text } from '@/components/ui/Text';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { cleverTap } from '@/platform/analytics';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { bookPackageConsult } from '../booking/bookConsult';
import { orderPackage } from '../checkout/purchase';
import type { PackageSubscription } from '../types';
import { newerOf, outcomeOf, type PaidOrder } from './model';
import { PackagePaymentStatus } from './PackagePaymentStatus';
import { useOneTapBooking } from './useOneTapBooking';

const notConfirmed = /^We could not confirm your payment at this moment/;

/** Buys the package of one consultation. */
async function buy(mobile: string) {
  // Signing in comes first, as the client it returns carries out the order, the payment and the
  // later queries.
  const { client } = await signInForTests(mobile);
  const [buyer] = await (await familyOf(mobile))();
  const order = await orderPackage(client, {
    buyer,
    packageId: 'onetap-doctor',
    planId: 'onetap-doctor-single',
    amount: 299,
  });
  // The same 299 as in the order, all of it prepaid and nothing left to collect in cash.
  const order_input = { payment_order_id: order.paymentId, cash_to_collect: 0, prepaid_amount: 299 };
  await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
  const netbankingPayment = { order_id: order.paymentId, payment_method: 'NB_DECCAN' };
  // The payment begins under the id of the order, and only its answer holds the txn_id that the
  // next call needs to settle it as SUCCESS.
  const begun = await initiateMockNetbankingPayment(client, { netbankingPayment });
  await initiateMockTransactionStatus(client, { status: 'SUCCESS', txn_id: begun!.txn_id! });
  // Asks again at each call, so a test can look at the benefit after the booking. The match by
  // subscription_id matters because one user may hold several packages, as in the first test.
  const held = async () => {
    const { data } = await getUserSubscriptions(client, `+91${mobile}`);
    const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2!.response;
    const all = (response as { VELORA_CONSULT: PackageSubscription[] }).VELORA_CONSULT;
    return all.find(({ subscription_id }) => subscription_id === order.subscriptionId)!;
  };
  return { ...order, client, held };
}

const show = (params: object, mobile: string) =>
  showWidget(mobile, PackagePaymentStatus, [AppRoutes.ConsultPackagePostPurchase], {}, params);

test('what was bought to be used at once is booked from that very package, once', async () => {
  const mobile = '9829111001';
  const [patient] = await (await familyOf(mobile))();
  // An earlier package of the same kind, whose consultation is used up below. If the page booked
  // from whichever package came first, the new one would not show its consultation as used and the
  // last check would fail.
  const earlier = await buy(mobile);
  const used = await earlier.held();
  await bookPackageConsult(
    earlier.client,
    {
      specialityName: '',
      benefitId: used.benefits![0]!._id,
      subscriptionId: earlier.subscriptionId,
      subscriptionDetails: {},
    },
    patient!.id,
  );
  const { paymentId, held } = await buy(mobile);

  // Listening starts before the page is shown, so that no navigation message is missed.
  const moved = jest.fn();
  const forget = subscribe(PubSubTypes.Navigation, moved);
  // With the purchase query failing, the check runs out and the notice appears, although the route
  // says success.
  const end = disturb('getPackagePurchaseInfo', 'noConnection');
  await show({ paymentId, paymentStatus: 'success', oneTapPatient: patient }, mobile);
  expect(screen.getByText('We are checking your payment status')).toBeOnTheScreen();
  await screen.findByText(notConfirmed);
  // Nothing is pressed from here on: once the query works again the page has to drop the notice
  // and start the countdown by itself.
  end();
  await screen.findByText('Talk to a top doctor in 6 seconds');
  expect(screen.queryByText(notConfirmed)).toBeNull();
  await waitFor(() => expect(moved).toHaveBeenCalled());
  forget();
  // The list has one entry, so a second navigation message up to this point would fail the test.
  expect(moved.mock.calls).toEqual([[expect.objectContaining({ name: AppRoutes.TabBar })]]);
  expect(moved.mock.calls[0][0].params.params.appointmentData.patientId).toBe(patient!.id);
  expect((await held()).benefits![0]!.attribute_type).toMatchObject({ total: 1, used: 1 });
});

test('whoever is told that the payment cannot be confirmed looks again, and goes on to the package', async () => {
  const mobile = '9829111002';
  const { paymentId, subscriptionId } = await buy(mobile);
  const end = disturb('getPackagePurchaseInfo', 'noConnection');
  // The route says pending and names no oneTapPatient, so PAYMENT SUCCESSFUL can only come from
  // the order that is fetched after the press, and the page takes its ordinary form.
  await show({ paymentId, paymentStatus: 'pending' }, mobile);
  await screen.findByText(notConfirmed);
  end();
  await userEvent.press(screen.getByTestId('button-alert'));
  await screen.findByText('PAYMENT SUCCESSFUL');
  expect(screen.getByText('Your order of ₹299 is placed')).toBeOnTheScreen();
  await userEvent.press(screen.getByTestId('button-VIEW PACKAGE'));
  expect(await whereItLed()).toEqual([
    AppRoutes.ConsultPackagePostPurchase,
    expect.objectContaining({ subPlanId: 'onetap-doctor-single', subscriptionId }),
  ]);
});

test('who leaves while the payment is checked gets the consultation all the same', async () => {
  const mobile = '9829111003';
  const [patient] = await (await familyOf(mobile))();
  const { paymentId, held } = await buy(mobile);
  const params = { paymentId, paymentStatus: 'success' as const, oneTapPatient: patient };
  // Filled in by the press on Visit, since the navigation object exists only inside that screen.
  // Until then it does nothing.
  let leave = () => {};
  function Visit() {
    const navigation = useNavigation<StackNavigation>();
    const visit = () => {
      leave = navigation.popToTop;
      navigation.navigate(AppRoutes.PackagePaymentStatus, params);
    };
    return <Text onPress={visit}>Visit</Text>;
  }
  // A real stack is needed here: popping it unmounts the status page, which is the case under
  // test.
  const Stack = createNativeStackNavigator();
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator>
        <Stack.Screen name="Visit" component={Visit} />
        <Stack.Screen name={AppRoutes.PackagePaymentStatus} component={PackagePaymentStatus} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));
  await userEvent.press(screen.getByText('Visit'));
  await screen.findByText('We are checking your payment status');
  // Called by hand and not through userEvent, so act has to wrap the state changes it sets off.
  await act(async () => leave());
  await screen.findByText('Visit');
  // Looked for after Visit is back, so the booking has to finish and be announced without the page
  // that began it.
  await screen.findByText(/^Yayy! Your booking is complete/);
  expect((await held()).benefits![0]!.attribute_type).toMatchObject({ total: 1, used: 1 });
});

/**
 * Holds nothing but the status; the cast hides that the other fields are missing, so code that is
 * given this order must not count on them.
 */
const order = (payment_status: string | null) => ({ payment_status }) as PaidOrder;

test('a consultation that is refused without a reason is said, and is no failed request', async () => {
  const mobile = '9829111004';
  const [patient] = await (await familyOf(mobile))();
  // The request itself succeeds and the refusal lies in its data, with no reason given. The user
  // still has to be told something, while no API error may be posted.
  const bookFreeAppointmentForPharmacy = { isError: true, error: null };
  disturb('bookFreeAppointmentForPharmacy', () => ({ data: { bookFreeAppointmentForPharmacy } }));
  // Without a replacement the spy lets calls through and merely records them; the check below
  // looks at the event names alone.
  const told = jest.spyOn(cleverTap, 'event');
  function Paid() {
    const { begin } = useOneTapBooking(patient);
    return <Text onPress={() => begin(order('TXN_SUCCESS'))}>Paid</Text>;
  }
  await showWidget(mobile, Paid);
  await userEvent.press(screen.getByText('Paid'));
  await screen.findByText('Something went wrong.');
  expect(told.mock.calls.map(([name]) => name)).not.toContain('Patient API_Error');
});

// A missing status counts as pending, not as a failure.
test.each([
  ['TXN_SUCCESS', 'success'],
  ['TXN_FAILURE', 'failure'],
  ['AUTO_REFUNDED', 'refunded'],
  ['PENDING', 'pending'],
  [null, 'pending'],
])('a payment that is %s counts as %s', (status, outcome) => {
  expect(outcomeOf(order(status))).toBe(outcome);
});

// Tried in both orders, since answers may overtake each other. toBe asks for the very same object,
// not an equal copy.
test('a late answer does not take back what is decided', () => {
  const paid = order('TXN_SUCCESS');
  expect(newerOf(paid, order('PENDING'))).toBe(paid);
  expect(newerOf(order('PENDING'), paid)).toBe(paid);
});
