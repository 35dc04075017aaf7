/*
 * Runs consultation checkout from booking to payment status on a rendered navigator, with the
 * payment page answered by plain HTTP requests instead of a web view. bookingFor prepares the
 * checkout parameters, and pay takes them through booking and the payment page. The navigation
 * request that pay catches carries the parameters with which the tests then open the status page,
 * so checkout and status are mounted one after the other and joined only by those parameters.
 * Navigation requests arrive over the bus in one mock that all tests here share, so its record has
 * to be emptied between steps.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { settings } from '@/config/settings';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import * as alerts from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import * as auth from '@/providers/Auth';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetOrvanaMembershipSlice, setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { doctorWho } from '../../../../jest/doctorWho';
import { opened, Opened } from '../../../../jest/opened';
import { ConsultCheckout } from './modes/ConsultCheckout';
import { ConsultPaymentnew } from './page/ConsultPaymentnew';
import { ConsultPaymentStatus } from './status/ConsultPaymentStatus';
import type { ConsultCheckoutParams, PaymentStatusParams } from './types';

/**
 * Held outside show, so the navigator's component type stays the same over renders; one created
 * inside the render function would be remounted with each render.
 */
const Stack = createNativeStackNavigator();
const plan: MembershipPlan = { subPlanId: 'orvana-12', currentSellingPrice: 499 };

/**
 * Both payment screens receive the same params, but only the one named by first is mounted at the
 * start. DoctorDetails is filled by Opened, which lets a test read from the opened mock which
 * route was reached and with what parameters.
 */
const show = (mobile: string, first: 'ConsultCheckout' | 'ConsultPaymentStatus', params: object) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
          <Stack.Screen name="ConsultCheckout" component={ConsultCheckout} initialParams={params} />
          <Stack.Screen name="ConsultPaymentnew" component={ConsultPaymentnew} />
          <Stack.Screen name="ConsultPaymentStatus" component={ConsultPaymentStatus} initialParams={params} />
          <Stack.Screen name={AppRoutes.DoctorDetails} component={Opened} />
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));

/** Each test books on a day of its own, as others run beside it. With a plan members pay the doctor less. */
async function bookingFor(
  mobile: string,
  daysAhead: number,
  planSelected?: MembershipPlan,
): Promise<ConsultCheckoutParams> {
  // With a plan, the doctor needs an online price for plan members that is not a cashback price; a
  // doctor without any pricing does not match. Without a plan, the doctor type alone decides.
  const doctor = await doctorWho(mobile, ({ doctorType, doctorPricing }) =>
    planSelected
      ? doctorPricing?.some(
          (price) =>
            price?.available_to === 'CARE_PLAN' &&
            price.appointment_type === 'ONLINE' &&
            !price.is_cashback_enabled,
        )
      : doctorType === 'PAYROLL',
  );
  const { client } = await signInForTests(mobile);
  // The en-CA locale writes a date as year-month-day. For daysAhead 15 the offset is 15 ×
  // 86,400,000 = 1,296,000,000 ms, and the day is then taken in the local time zone.
  const day = new Date(Date.now() + daysAhead * 86_400_000).toLocaleDateString('en-CA');
  // Only the first free slot of the one doctor is used. A day without slots gives an empty string
  // here and no error, so the trouble would first show at the booking.
  const slot = (await getNextAvailableSlots(client, [doctor.id], day)).data[0]?.availableSlot ?? '';
  const { askForFamily } = await import('@/components/shared/people/saving/changes');
  const [patient] = await askForFamily(client);
  // Without a plan, planPurchaseDetails is undefined. With the plan above, PlanAmount is the
  // number 499, as the selling price goes through Number.
  return {
    doctor,
    doctorName: doctor.displayName ?? '',
    selectedTab: 'Video Consult',
    price: 499,
    appointmentInput: {
      patientId: patient?.id ?? '',
      doctorId: doctor.id,
      appointmentDateTime: slot,
      appointmentType: 'ONLINE',
      planPurchaseDetails: planSelected && {
        TYPE: 'CARE_PLAN',
        PlanAmount: Number(planSelected.currentSellingPrice),
      },
    },
    planSelected,
  };
}

type Request = { name: string; params: PaymentStatusParams };
/**
 * A request carries either one route or a list of routes. pay reads the single form, and the
 * consult room test reads the list.
 */
const requested = jest.fn<void, [Request | Request[]]>();
/**
 * Subscribed once for the whole file, before any screen is rendered, so no request is missed; the
 * returned function ends the subscription after the last test.
 */
const stop = subscribe(PubSubTypes.Navigation, (request) => requested(request as Request));
afterAll(stop);

// mockClear forgets the calls but leaves the mocks in use. Without it, the check in pay that
// nothing has been requested yet would see the calls of an earlier test.
beforeEach(() => {
  requested.mockClear();
  opened.mockClear();
});

/** Pays on the page of the payment service as the user would. Resolves with the page's last address. */
async function answerPage(address: string, outcome: string) {
  // Opening the page puts the membership under the payment.
  await fetch(address);
  const query = new URL(address).searchParams;
  // These travel from the page's query into the form unchanged; one that is absent is sent as an
  // empty field.
  const kept = ['appointmentId', 'paymentTypeID', 'bankCode'].map((name) => [name, query.get(name) ?? '']);
  // The form is posted to the address without its query, since the values go in the body, where
  // utm_token is named token. The redirect is not followed, because its location header is the
  // result that is wanted.
  const answer = await fetch(address.split('?')[0]!, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams([
      ...kept,
      ['token', query.get('utm_token') ?? ''],
      ['outcome', outcome],
    ]).toString(),
    redirect: 'manual',
  });
  // A relative location is resolved against the local back end; an absolute one keeps its own
  // host.
  return new URL(answer.headers.get('location') ?? '', settings.localBackend).href;
}

/** Books, pays on the page, and resolves with the parameters of the status page. */
async function pay(mobile: string, daysAhead: number, outcome: string, plan?: MembershipPlan) {
  // The parameters are complete before the checkout is rendered, so the doctor, slot and patient
  // already exist when the bank is pressed.
  await show(mobile, 'ConsultCheckout', await bookingFor(mobile, daysAhead, plan));
  const [bank] = await screen.findAllByTestId('button-bankingOptions');
  await userEvent.press(bank!);
  const page = await screen.findByTestId('webview', {});
  const end = await answerPage(page.props.source.uri, outcome);
  // Stands in for the web view's report that it has moved to another address.
  const move = (url: string) =>
    fireEvent(page, 'navigationStateChange', { url, canGoBack: true, loading: false });
  await move(end.replace(/^http:\/\/[^/]+/, 'https://elsewhere.test'));
  expect(requested).not.toHaveBeenCalled();
  await move(end);
  // The web view can report the end more than once, and the second report must not open the status
  // page again.
  await move(`${end}&again`);
  expect(requested).toHaveBeenCalledTimes(1);
  const { name, params } = requested.mock.calls[0]![0] as Request;
  expect(name).toBe(AppRoutes.ConsultPaymentStatus);
  // Emptied once more, so that a test which goes on to the status page finds that page's own
  // request at index 0.
  requested.mockClear();
  return params;
}

test('a consultation is booked, paid on the page, confirmed, and leads to its room', async () => {
  const mobile = '9733120001';
  const params = await pay(mobile, 15, 'success');
  await show(mobile, 'ConsultPaymentStatus', params);
  await screen.findByText(' PAYMENT SUCCESSFUL');
  expect(screen.getByText(params.paymentId!)).toBeOnTheScreen();
  // The button is looked up among hidden elements too, so the press does not depend on its being
  // exposed to accessibility.
  await userEvent.press(screen.getByTestId('button-Go To Consult Room', { includeHiddenElements: true }));
  await waitFor(() => expect(requested).toHaveBeenCalled());
  // One request asks for two routes, the tab bar first and the chat room after it. toMatchObject
  // allows further properties in each, but the list must have exactly these two entries.
  expect(requested.mock.calls[0]![0]).toMatchObject([
    { name: AppRoutes.TabBar, params: { isFreeConsult: false } },
    { name: AppRoutes.ChatRoom, params: { data: { id: params.orderDetails.orderId, status: 'PENDING' } } },
  ]);
});

test('who becomes a member with the payment is congratulated, also if the membership is known before', async () => {
  const mobile = '9733120006';
  const params = await pay(mobile, 20, 'success', plan);
  // The store already knows a membership before the status page is mounted, so the page cannot
  // rely on seeing the membership appear while it is open.
  await act(() => void store.dispatch(setOrvanaSubscriptionId('new')));
  await show(mobile, 'ConsultPaymentStatus', params);
  expect(await screen.findByText('Congrats! You have successfully upgraded to Orvana.')).toBeOnTheScreen();
  // The store outlives the rendered screen, so the membership is removed here to keep the next
  // test from starting as a member.
  await act(() => void store.dispatch(resetOrvanaMembershipSlice()));
});

test('the page of the payment service opens also where the token cannot be had', async () => {
  const mobile = '9733120005';
  await show(mobile, 'ConsultCheckout', await bookingFor(mobile, 19));
  const [option] = await screen.findAllByTestId('button-paymentOptions');
  // The real hook is taken out before the spy is set. Reading auth.useAuth inside the mock would
  // find the mock itself and recurse without end.
  const { useAuth } = auth;
  const returnAuthToken = () => Promise.reject(new Error('no token'));
  const spy = jest.spyOn(auth, 'useAuth').mockImplementation(() => ({ ...useAuth(), returnAuthToken }));
  await userEvent.press(option!);
  const page = await screen.findByTestId('webview', {});
  spy.mockRestore();
  // The token stays in the address as an empty parameter, and the plus sign of the number is
  // written %2B, since a bare plus in a query is read as a space.
  expect(page.props.source.uri).toMatch(/&utm_token=&utm_mobile_number=%2B919733120005$/);
});

test('a payment that the bank refused is called failed, and leads back to the doctor', async () => {
  const mobile = '9733120002';
  // Paying with the plan gives the missing congratulation below its meaning: a membership was
  // asked for, but the payment did not go through.
  const params = await pay(mobile, 16, 'failure', plan);
  await show(mobile, 'ConsultPaymentStatus', params);
  await screen.findByText(' PAYMENT FAILED');
  expect(screen.queryByText('VIEW INVOICE')).toBeNull();
  expect(screen.queryByText(/^Congrats!/)).toBeNull();
  await userEvent.press(screen.getByTestId('button-TRY AGAIN'));
  expect(opened).toHaveBeenCalledWith(AppRoutes.DoctorDetails, { doctorId: params.orderDetails.doctorID });
  // Left in the stack, the status page would lead from the doctor back to the doctor.
  expect(screen.queryByText(' PAYMENT FAILED', { includeHiddenElements: true })).toBeNull();
});

test('a status that cannot be learned is not called failed', async () => {
  const mobile = '9733120003';
  const params = await pay(mobile, 17, 'success');
  // Disturbed only after pay has resolved, so booking and payment succeed and just the question
  // about the appointment fails.
  disturb('getAppointmentInfo', 'noConnection');
  await show(mobile, 'ConsultPaymentStatus', params);
  await screen.findByText(/^Something went wrong/);
  expect(screen.getByText('PAYMENT PENDING', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a time that is gone leaves the ways to pay open; back asks first', async () => {
  // The alert does nothing but record its call, so the question about going back is asked and
  // never answered.
  const asked = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const mobile = '9733120004';
  await show(mobile, 'ConsultCheckout', await bookingFor(mobile, 18));
  // The booking mutation is answered with the error of a taken slot, so no payment page is reached
  // and no navigation may be requested.
  disturb('mutation bookAppointment', () => ({ errors: [{ message: 'DOCTOR_SLOT_BLOCKED' }] }));
  await userEvent.press((await screen.findAllByTestId('button-paymentOptions'))[0]!);
  await screen.findByText(/^Slot you are trying to book is no longer available/);
  await userEvent.press(screen.getByText('OK, GOT IT'));
  expect(screen.getByText('PAY VIA')).toBeOnTheScreen();
  expect(requested).not.toHaveBeenCalled();
  await userEvent.press(screen.getByLabelText('Back'));
  expect(asked).toHaveBeenCalledWith('Alert', 'Do you want to go back?', expect.anything());
});
