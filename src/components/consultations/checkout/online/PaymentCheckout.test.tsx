/*
 * Drives the checkout as a user would, with the real coupon list beside it in a navigation stack,
 * and compares the amount on the PAY button with the order that the backend holds. The payment and
 * profile pages are replaced by Opened, whose mock records the route and the params it was reached
 * with. Most cases call show, choose a patient, press PAY and read the result through
 * paymentOpened. The store and the two module mocks outlive a single test, so they are reset
 * before each one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PatientDeleted } from '@/app/startup/PatientDeleted';
import { AppRoutes } from '@/common/routes';
import { deleteProfile } from '@/components/shared/people/saving/changes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { rupees } from '@/helpers/money';
import { disturb, showTo } from '../../../../../jest/showScreen';
import type { PaymentParams } from '@/components/shared/payment/types';
import { getAppointmentDataDetails, getNextAvailableSlots } from '@/graphql/calls/consultations';
import { ADD_NEW_PROFILE } from '@/graphql/documents/account/profiles';
import { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import * as alerts from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import {
  isOrvanaSubscribed,
  resetOrvanaMembershipSlice,
  setIsMembershipUnknown,
  setConsultationPlan,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { signInForTests } from '../../../../../jest/signIn';
import type { BookingInput, CheckoutParams } from '@/components/shared/booking/types';
import { doctorWho } from '../../../../../jest/doctorWho';
import { planBuyer } from '../../../../../jest/planBuyer';
import { opened, Opened } from '../../../../../jest/opened';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import * as couponEvents from '../coupons/events';
import { ViewCoupons } from '../coupons/ViewCoupons';
import { PaymentCheckout } from './PaymentCheckout';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator();
const others = [AppRoutes.PaymentMethods, AppRoutes.EditProfile];
const user = userEvent;

/**
 * Finds a payroll doctor who has, or has not, a CARE_PLAN price. A doctor without any
 * doctorPricing fits neither case, because undefined equals neither true nor false.
 */
const isAlways = (doctor: DoctorRecord, hasMemberPrice: boolean) =>
  doctor.doctorType === 'PAYROLL' &&
  doctor.doctorPricing?.some((price) => price?.available_to === 'CARE_PLAN') === hasMemberPrice;

/** Opens the checkout for the next free time of a doctor. */
async function show(mobile: string, hasMemberPrice: boolean, daysAhead: number, asShown: object = {}) {
  // The doctor is looked up by these traits instead of by a fixed id; asShown can then override
  // fields of the record that the page receives.
  const found = await doctorWho(mobile, (one) => isAlways(one, hasMemberPrice));
  const doctor = { ...found, ...asShown };
  const { client } = await signInForTests(mobile);
  // The en-CA locale writes a date as YYYY-MM-DD, in local time. The tests pass different values
  // of daysAhead, so each starts its search for a free time on another day.
  const day = new Date(Date.now() + daysAhead * 86_400_000).toLocaleDateString('en-CA');
  const slot = (await getNextAvailableSlots(client, [doctor.id], day)).data[0]?.availableSlot ?? '';
  // The patient is left blank, as on arrival from the screen before; completeInput fills it in
  // when the sale is settled.
  const appointmentInput: BookingInput = {
    patientId: '',
    doctorId: doctor.id,
    appointmentDateTime: slot,
    appointmentType: 'ONLINE',
    hospitalId: '',
  };
  const params: CheckoutParams = {
    doctor,
    tabs: [{ title: 'Consult Online' }],
    selectedTab: 'Video Consult',
    price: doctor.onlineConsultationFees as unknown as number,
    appointmentInput,
    selectedTimeSlot: slot,
  };
  // The return value of showTo is a function that fetches the family, so a test can look up the id
  // of a patient by first name.
  const family = await showTo(mobile, () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <PatientDeleted />
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={AppRoutes.PaymentCheckout} component={PaymentCheckout} initialParams={params} />
          <Stack.Screen name={AppRoutes.ViewCoupons} component={ViewCoupons} />
          {others.map((name) => (
            <Stack.Screen key={name} name={name} component={Opened} />
          ))}
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));
  // This coupon gets applied without a tap. Waiting for it means that the prices read afterwards
  // already contain its discount.
  await screen.findByText('HEALTHY50', {});
  return { client, family, fee: Number(doctor.onlineConsultationFees) };
}

/**
 * Looked up anew at each call, so that an assertion sees the button as it is now and not as it was
 * before a render.
 */
const pay = () => screen.getByTestId('button-PAY');
/** While the page checks a price it takes no taps. */
const isReady = () =>
  waitFor(() => {
    // Both conditions count: PAY is also disabled while no patient is chosen, so this wait can
    // only succeed once somebody is.
    expect(screen.queryByLabelText('Loading')).toBeNull();
    expect(pay()).toBeEnabled();
  });
const choose = async (name: string) => {
  const chip = () => screen.getByTestId(`button-patient-${name}`);
  // A tap made while the page is loading is lost, so the press is repeated until the chip reports
  // itself as pressed.
  await waitFor(async () => {
    await user.press(chip());
    expect(chip()).toHaveProp('aria-pressed', true);
  });
  // A new patient can set off another coupon check, which disables PAY again until it ends.
  await isReady();
};
const paymentOpened = async () => {
  await screen.findByText('Opened', {});
  // Proves that the payment page was opened and not the profile page, which shows the same text.
  expect(opened).toHaveBeenCalledWith(AppRoutes.PaymentMethods, expect.anything());
  return opened.mock.lastCall?.[1] as PaymentParams;
};

/**
 * Replaced by an empty function, so an alert opens nothing and its title and text can be asserted.
 */
const warned = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});

beforeEach(async () => {
  // Clearing forgets the recorded calls but keeps the implementation of the mock.
  opened.mockClear();
  warned.mockClear();
  // A plan or an unknown membership left by the test before would change the price in the next
  // one.
  await act(() => void store.dispatch(resetOrvanaMembershipSlice()));
});

test('books once, for the chosen patient, what the button says', async () => {
  const { client, family, fee } = await show('9733100001', true, 3);
  // Nobody is chosen on arrival in a family of several, so there is nothing to pay for yet.
  expect(pay()).toBeDisabled();
  await choose('Rohan');
  // A tenth off, up to ₹50, and the usual membership.
  const expected = fee - Math.min(fee / 10, 50) + 499;
  // A fee of 600 gives 600 - 50 + 499 = 1049, as a tenth would be 60 and is capped; a fee of 400
  // gives 400 - 40 + 499 = 859.
  expect(pay()).toHaveTextContent(`PAY ${rupees(expected)}`);
  // Found once and kept, so all five taps go to the same element even if the page changes after
  // the first.
  const button = pay();
  for (let taps = 0; taps < 5; taps += 1) await fireEvent.press(button);

  const { paymentId, amount, orderDetails } = await paymentOpened();
  expect(opened).toHaveBeenCalledTimes(1);
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: paymentId } });
  // The order on the server must match the amount handed to the payment page exactly; the
  // calculated figure below may differ by a rounding error.
  expect(data.getOrderInternal?.total_amount).toBe(amount);
  expect(amount).toBeCloseTo(expected);
  const booked = await getAppointmentDataDetails(client, String(orderDetails.orderId));
  const rohan = (await family()).find(({ firstName }) => firstName === 'Rohan');
  // The id is read back from the stored appointment, since a right price alone would not show who
  // was booked.
  expect(booked.data.data.getAppointmentData?.appointmentsHistory?.[0]?.patientId).toBe(rohan?.id);
});

test('nobody is sold a membership who may be a member already', async () => {
  const plan = { subPlanId: 'orvana-12', currentSellingPrice: 499 };
  // Both are set before the page mounts, because the page decides only on its first render whether
  // it picks a plan. The plan in the store must then have no effect on the price.
  await act(() => {
    store.dispatch(setConsultationPlan(plan));
    store.dispatch(setIsMembershipUnknown(true));
  });
  const { fee } = await show('9733100007', true, 9);
  await choose('Asha');
  // For a fee of 600 the button says 550; the 499 of the stored plan is left out.
  expect(pay()).toHaveTextContent(`PAY ${rupees(fee - Math.min(fee / 10, 50))}`);
});

test('who turns out to be no member while they check out is offered a membership, and given none', async () => {
  await act(() => void store.dispatch(setIsMembershipUnknown(true)));
  await show('9733100016', true, 11);
  // The membership becomes known only after the first render. The plans may then be offered, but
  // picksPlan keeps its first value, so the price does not rise unasked.
  await act(() => void store.dispatch(setIsMembershipUnknown(false)));
  await screen.findByTestId('button-plan-orvana-12');
  expect(store.getState().orvanaMembership.consultationPlan).toBeNull();
});

test('the plan that the checkout chose goes with it, and lies in no other cart', async () => {
  await show('9733100008', true, 10);
  await choose('Asha');
  const plan = () => store.getState().orvanaMembership.consultationPlan?.subPlanId;
  // No plan was tapped: the page picked this one itself.
  expect(plan()).toBe('orvana-12');
  expect(store.getState().pharmacyCart.cartSubscriptionDetails).toBeNull();
  // Unmounting stands for leaving the checkout, which must take the plan out of the store.
  await screen.unmount();
  expect(plan()).toBeUndefined();
  // A plan that was merely picked must not count as a subscription.
  expect(isOrvanaSubscribed(store.getState())).toBe(false);
});

test('a member who is added here is the one who is booked', async () => {
  await show('9733100002', false, 4);
  await user.press(screen.getByTestId('button-+ADD MEMBER'));
  await screen.findByText('Opened');
  // The checkout hands this callback to the profile page in its route params. The test calls it as
  // that page would after saving.
  const { onNewProfileAdded } = opened.mock.lastCall![1] as {
    onNewProfileAdded: (record: { added: true; id: string; profileData: object }) => void;
  };
  const profileData = { id: 'new', firstName: 'Mira', uhid: 'VEL.1' };
  await act(() => onNewProfileAdded({ added: true, id: 'new', profileData }));
  // The checkout now lies below the profile page in the stack and counts as hidden, so the query
  // has to include hidden elements.
  expect(screen.getByTestId('button-patient-Mira', { includeHiddenElements: true })).toHaveProp(
    'aria-pressed',
    true,
  );
});

test('whoever was deleted on another phone is not booked for, but somebody else can be', async () => {
  const { client, family } = await show('9733100022', false, 15);
  await choose('Rohan');
  const rohan = (await family()).find(({ firstName }) => firstName === 'Rohan')!;
  // Deleted through the client directly, so the page still shows Rohan as chosen when PAY is
  // pressed.
  await act(() => deleteProfile(client, rohan.id));
  await user.press(pay());
  await screen.findByText(/^This patient is not in your family any more/);
  // The refusal must also refresh the list, or the same patient could be chosen again.
  await waitFor(() => expect(screen.queryByTestId('button-patient-Rohan')).toBeNull());
  await user.press(screen.getByText('OK, GOT IT'));
  // The choice went with the patient, so PAY waits for another one.
  expect(pay()).toBeDisabled();
  passTime();
  await choose('Asha');
  await user.press(pay());
  await paymentOpened();
});

test('who is alone in the family is booked without a question', async () => {
  const mobile = '6333100020';
  const { client } = await signInForTests(mobile);
  const PatientProfileInput = { firstName: 'Mira', lastName: 'Sen', dateOfBirth: '1990-05-04' };
  await client.mutate({ mutation: ADD_NEW_PROFILE, variables: { PatientProfileInput } });
  await show(mobile, false, 13);
  // No chip was pressed, yet PAY becomes enabled, which shows that the only patient was chosen
  // automatically.
  await isReady();
  expect(screen.queryByTestId('selectPatient')).toBeNull();
});

test('whom the hospital does not know yet fills in who is ill', async () => {
  await show('6333100006', false, 8);
  await screen.findByText('Add Patient details');
  // An account without patients has nobody to book for, so the form comes first.
  expect(pay()).toBeDisabled();
});

test.each([
  ['stops the booking', '9733100003', false, 5, 'button-PAY'],
  ['goes once another plan is picked', '9733100017', true, 2, 'button-plan-orvana-6'],
])('a coupon that ended meanwhile %s', async (_, mobile, hasMemberPrice, daysAhead, button) => {
  await show(mobile, hasMemberPrice, daysAhead);
  await choose('Asha');
  // The real function is kept for all other requests and for putting it back at the end.
  const send = globalThis.fetch;
  const verdict = { errorCode: 0, response: { valid: false, reason: 'This coupon has expired.' } };
  // Swapped in only after the coupon was applied, so the first check succeeds and the next one
  // reports the end of the coupon.
  globalThis.fetch = async (request, init) =>
    String(request).includes('/coupons/validate') ? Response.json(verdict) : send(request, init);
  // PAY renews the coupon before it books; another plan changes the planId that the coupon was
  // judged with. Either way a new check runs.
  await user.press(screen.getByTestId(button));
  await waitFor(() => expect(warned).toHaveBeenCalledWith('Uh oh.. :(', 'This coupon has expired.'));
  // The row offers a coupon again, so the ended one is gone from the bill as well.
  await screen.findByText('Apply Coupon');
  globalThis.fetch = send;
  expect(opened).not.toHaveBeenCalled();
});

test.each([
  ['buys no second membership with a consultation', '9733100011', 12, true],
  ['does not pay the full price for one', '9733100021', 14, false],
])('who has become a member on another phone %s', async (_, mobile, daysAhead, buysPlan) => {
  const { client, fee } = await show(mobile, true, daysAhead);
  await choose('Asha');
  // The second row starts without a plan in the bill, so becoming a member changes only the price
  // of the consultation.
  if (!buysPlan) await user.press(screen.getByText('REMOVE'));
  await isReady();
  // The purchase happens once the page is ready, so the page still believes that the user is no
  // member.
  const buyer = await planBuyer(mobile);
  await act(async () => buyer.begin(await buyer.buy(), 199));
  await user.press(pay());
  // The first press books nothing; it tells what changed, and the user has to press again to
  // accept the new bill.
  await screen.findByText(/^This has changed since you saw it: Orvana membership: active/);
  await isReady();
  await user.press(screen.getByText('OK, GOT IT'));
  passTime();
  await user.press(pay());
  const { paymentId, amount } = await paymentOpened();
  // A membership still in the bill would add 499 and take off 50 at most, which is above the fee.
  // Staying within the fee rules that out.
  expect(amount).toBeLessThanOrEqual(fee);
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: paymentId } });
  expect(data.getOrderInternal?.total_amount).toBe(amount);
});

test('after a lost answer the same time is booked again, and only the last booking can be paid', async () => {
  const { client } = await show('9733100004', false, 6);
  await choose('Asha');
  // The request is disturbed so that its answer gets lost, which leaves the app unable to tell
  // whether the booking was made.
  const restore = disturb('mutation bookAppointment', 'lostAnswer');
  await user.press(pay());
  await screen.findByText(/your appointment is not booked/, {});
  // Lifted before the second press, so that the retry gets its answer.
  restore();
  await user.press(screen.getByText('OK, GOT IT'));
  passTime();
  await user.press(pay());
  const { paymentId, amount } = await paymentOpened();
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: paymentId } });
  // The payment has to belong to the booking of the second press, with the amount shown for it.
  expect(data.getOrderInternal?.total_amount).toBe(amount);
});

test('a coupon for everything books at once, also when the answer is lost', async () => {
  const shown = jest.fn();
  // A free booking leaves the checkout through a message on the bus and not through the payment
  // page, so the test listens there.
  const stop = subscribe(PubSubTypes.Navigation, shown);
  const { client } = await show('9733100005', false, 7);
  await choose('Asha');
  // Spied on from here, so only the change of coupon made below is counted.
  const told = jest.spyOn(couponEvents, 'couponApplied');
  await user.press(screen.getByTestId('button- applied'));
  await user.press(await screen.findByTestId('button-coupon-FREECONSULT'));
  await waitFor(() => expect(pay()).toHaveTextContent('PAY ₹0'));
  await waitFor(() =>
    expect(told.mock.calls.map(([, ...choice]) => choice)).toEqual([
      ['FREECONSULT', ''],
      ['FREECONSULT', 'List option'],
    ]),
  );
  // Set after the coupon is in place, so that the loss hits the order and not the coupon check.
  disturb('createOrderV2', 'lostAnswer');
  await isReady();
  await user.press(pay());
  await waitFor(() => expect(shown).toHaveBeenCalled());
  stop();
  // The message wraps its params twice: the outer ones name the tab page, the inner ones belong to
  // the consultation home inside it.
  const { params } = shown.mock.calls[0][0].params;
  expect(shown.mock.calls[0][0]).toMatchObject({
    name: AppRoutes.TabBar,
    params: { name: AppRoutes.ConsultHomeScreen },
  });
  expect(params).toMatchObject({ isFreeConsult: true, appointmentData: { status: 'PENDING' } });
  // The server is asked as well, since the app had to go on without the answer to its order.
  const booked = await getAppointmentDataDetails(client, params.appointmentData.id);
  expect(booked.data.data.getAppointmentData?.appointmentsHistory?.[0]?.status).toBe('PENDING');
  expect(opened).not.toHaveBeenCalled();
});
