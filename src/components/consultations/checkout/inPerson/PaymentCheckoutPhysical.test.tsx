/*
 * Drives the checkout for a hospital visit from the rendered page to a booked appointment. `show`
 * finds a doctor and a free time, mounts the page and picks the patient; the test then presses the
 * button, and `confirmedAppointment` takes the appointment's id from the navigation request on the
 * bus. The `confirmed` mock and the Redux store are shared by the tests, so both are reset before
 * each one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { getAppointmentDataDetails, getNextAvailableSlots } from '@/graphql/calls/consultations';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { rupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetOrvanaMembershipSlice, setConsultationPlan } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { doctorWho } from '../../../../../jest/doctorWho';
import { clinicAddress } from './model';
import { PaymentCheckoutPhysical } from './PaymentCheckoutPhysical';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator();

/**
 * `some` gives undefined for a doctor without `doctorPricing`, which equals neither true nor
 * false. Such a doctor is therefore never picked, not even when `hasMemberPrice` is false.
 */
const isVisited = (doctor: DoctorRecord, hasMemberPrice: boolean) =>
  ['BOTH', 'PHYSICAL'].includes(doctor.consultMode ?? '') &&
  !doctor.allowBookingRequest &&
  hasMemberPrice ===
    doctor.doctorPricing?.some(
      (price) => price?.available_to === 'CARE_PLAN' && price.appointment_type === 'PHYSICAL',
    );

/** Opens the checkout for the next free time of a doctor, and chooses the patient. */
async function show(mobile: string, hasMemberPrice: boolean, daysAhead: number) {
  const doctor = await doctorWho(mobile, (one) => isVisited(one, hasMemberPrice));
  const { client } = await signInForTests(mobile);
  // The 'en-CA' locale writes the local day as year-month-day. With `daysAhead` 3 the clock is
  // moved on by 3 × 86,400,000 = 259,200,000 ms before the day is read.
  const day = new Date(Date.now() + daysAhead * 86_400_000).toLocaleDateString('en-CA');
  const slot = (await getNextAvailableSlots(client, [doctor.id], day)).data[0]?.physicalAvailableSlot ?? '';
  // The patient is left empty here because it is chosen on the page: `completeInput` writes the
  // chosen id over it.
  const params: CheckoutParams = {
    doctor,
    tabs: [{ title: 'Consult Online' }, { title: 'Meet In Person' }],
    selectedTab: 'Hospital Visit',
    price: doctor.physicalConsultationFees as unknown as number,
    appointmentInput: {
      patientId: '',
      doctorId: doctor.id,
      appointmentDateTime: slot,
      appointmentType: 'PHYSICAL',
      hospitalId: '',
    },
    selectedTimeSlot: slot,
  };
  const family = await showTo(mobile, () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name={AppRoutes.PaymentCheckoutPhysical}
            component={PaymentCheckoutPhysical}
            initialParams={params}
          />
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));
  // Nobody is chosen yet, so `canPay` is false. The same button must become enabled once Rohan is
  // pressed, which shows that the choice alone unlocks it.
  expect(book()).toBeDisabled();
  await userEvent.press(screen.getByTestId('button-patient-Rohan'));
  await waitFor(() => expect(book()).toBeEnabled());
  const rohan = (await family()).find(({ firstName }) => firstName === 'Rohan');
  return { client, doctor, rohan };
}

/**
 * Looked up anew on each call, so that an assertion sees the button as it is rendered at that
 * moment.
 */
const book = () => screen.getByTestId('button-PAY AT HOSPITAL');

type Confirmation = { params: { name: string; params: { appointmentData?: { id: string } } } };
/**
 * Subscribed once for the whole run, with every navigation request on the bus recorded. Calls pile
 * up until `mockClear`, which is why a test that books twice clears the mock in between.
 */
const confirmed = jest.fn<void, [Confirmation]>();
const stop = subscribe(PubSubTypes.Navigation, (request) => confirmed(request as Confirmation));
afterAll(stop);

/** The appointment that the consultation home is told to confirm. */
async function confirmedAppointment() {
  // The count must be exactly one: if a second request is already there, the wait runs out and the
  // test fails.
  await waitFor(() => expect(confirmed).toHaveBeenCalledTimes(1));
  const { params } = confirmed.mock.calls[0]![0];
  expect(params).toMatchObject({
    name: AppRoutes.ConsultHomeScreen,
    params: { isFreeConsult: true, isPhysicalConsultBooked: true, toPay: expect.any(Number) },
  });
  return params.params.appointmentData?.id ?? '';
}

beforeEach(async () => {
  confirmed.mockClear();
  // The store outlives a test. A plan left in it would add its price to the next test's bill.
  await act(() => void store.dispatch(resetOrvanaMembershipSlice()));
});

// Each row has its own account and its own number of days ahead, so the two bookings fall on
// different days.
test.each([
  ['several taps', '9733110001', 3, () => {}],
  ['a lost answer', '9733110002', 4, () => void disturb('createOrderV2', 'lostAnswer')],
])(
  'after %s the chosen patient has one visit, to be paid at the hospital',
  async (_, mobile, days, upset) => {
    const { client, rohan } = await show(mobile, false, days);
    upset();
    // The button is looked up once and pressed four times without waiting for the confirmation. A
    // press that started a second booking could show up as a second request, which
    // `confirmedAppointment` does not accept.
    const button = book();
    for (let taps = 0; taps < 4; taps += 1) await fireEvent.press(button);

    const id = await confirmedAppointment();
    const { data } = await getAppointmentDataDetails(client, id);
    const [appointment] = data.data.getAppointmentData?.appointmentsHistory ?? [];
    expect(appointment).toMatchObject({
      patientId: rohan?.id,
      appointmentType: 'PHYSICAL',
      status: 'PENDING',
    });

    // After a lost answer the user books the same time again, and sees the first booking confirmed.
    confirmed.mockClear();
    passTime();
    // The page still holds the same slot and patient, so this asks for the very same visit. An
    // equal id shows that no second appointment came of it.
    await userEvent.press(book());
    expect(await confirmedAppointment()).toBe(id);
  },
);

test('asks for the membership that was picked with the doctor', async () => {
  const { doctor } = await show('9733110003', true, 5);
  const price = doctor.doctorPricing?.find(
    (one) => one?.available_to === 'CARE_PLAN' && one.appointment_type === 'PHYSICAL',
  );
  // The price of the plan is added to the member's fee: with a `slashed_price` of 400 the page has
  // to show 400 + 499 = 899. The test waits for that total before pressing, so that the booking is
  // made with the plan in the bill.
  const plan = { subPlanId: 'orvana-12', currentSellingPrice: 499 };
  await act(() => void store.dispatch(setConsultationPlan(plan)));
  await screen.findByText(rupees(Number(price?.slashed_price) + 499));
  await userEvent.press(book());
  // The back end refuses any other amount than its own.
  expect(await confirmedAppointment()).not.toBe('');
});

// Missing parts are dropped before joining, so neither a stray comma nor the word 'undefined'
// appears. Without a hospital the result is ''.
test('names the place as far as it is known', () => {
  const facility = { streetLine1: 'Road 7', city: 'Pune' };
  expect(clinicAddress({ id: 'D', doctorHospital: [{ facility }] })).toBe('Road 7, Pune');
  expect(clinicAddress({ id: 'D' })).toBe('');
});
