/*
 * Checks the booking overlay as a user meets it: rendered in a small navigator, with the slot
 * answers of the server replaced where a test needs exact times. Two checkout screens are stubbed
 * by Opened, whose mock records the route and params that PROCEED hands over. A test picks a
 * doctor, usually sets the free times with freeIn, then shows the overlay, presses and reads the
 * last recorded checkout. The order matters, because the overlay asks for slots as soon as it is
 * on the screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import type { CheckoutParams } from '@/components/shared/booking/types';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { cleverTap } from '@/platform/analytics';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { doctorWho } from '../../../../../jest/doctorWho';
import { opened, Opened } from '../../../../../jest/opened';
import { ConsultOverlay } from './ConsultOverlay';

const Stack = createNativeStackNavigator();

/**
 * Both checkout routes lead to the same stub, so a test can tell by the recorded route name which
 * one was opened. The overlay itself sits in a full-size view, as it fills its parent.
 */
const show = (mobile: string, doctor: DoctorRecord, consultModeSelected = 'ONLINE') =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Host">
          {() => (
            <View style={{ flex: 1 }}>
              <ConsultOverlay
                doctor={doctor}
                clinics={doctor.doctorHospital ?? []}
                patientId="P"
                consultModeSelected={consultModeSelected}
                externalConnect={null}
                setdisplayoverlay={() => {}}
              />
            </View>
          )}
        </Stack.Screen>
        <Stack.Screen name={AppRoutes.PaymentCheckout} component={Opened} />
        <Stack.Screen name={AppRoutes.PaymentCheckoutPhysical} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

/** Lets the doctor be free in some minutes for a video, and much later for a visit. */
const freeIn = (minutes: number | null, visit: number | null = 3000) => {
  // Five seconds are taken off, so 45 becomes 44 minutes and 55 seconds from now, which the first
  // test expects to read as 45. Null stays null and stands for no free time.
  const time = (from: number | null) =>
    from === null ? null : dayjs().add(from, 'minute').add(-5, 'second').toISOString();
  // The default of 3000 minutes for a visit is a little over two days, beyond the 2880 minutes of
  // the latest online time used below.
  const [availableSlot, physicalAvailableSlot] = [time(minutes), time(visit)];
  const slots = [{ availableSlot, physicalAvailableSlot }];
  disturb('GetDoctorNextAvailableSlot', () => ({
    data: { getDoctorNextAvailableSlot: { doctorAvailalbeSlots: slots } },
  }));
  // The day's list holds the very time that is given as the next one, so the calendar can
  // preselect it and a test can find it by its formatted hour.
  disturb('getDoctorAvailableSlots', () => ({
    data: {
      getDoctorAvailableSlots: { availableSlots: [availableSlot], isDelayExpected: false, slotCounts: [] },
    },
  }));
  return { availableSlot, physicalAvailableSlot };
};

/**
 * Both tabs are needed to switch between the ways to consult, and doctors who take booking
 * requests are left out.
 */
const hasBoth = ({ consultMode, allowBookingRequest }: DoctorRecord) =>
  consultMode === 'BOTH' && !allowBookingRequest;
const proceed = () => screen.getByTestId('button-PROCEED');
/**
 * Without a recorded checkout lastCall is undefined, and taking the pair apart fails the test.
 */
const lastCheckout = () => opened.mock.lastCall as [string, CheckoutParams];

// The mock is shared by all tests here; a checkout left over from an earlier one would otherwise
// pass for the current one.
beforeEach(() => opened.mockClear());

test('books the next time of a doctor who is free within the hour', async () => {
  const doctor = await doctorWho('9711227001', hasBoth);
  const { availableSlot } = freeIn(45);
  await show('9711227001', doctor);
  await screen.findByText(new RegExp(`^${doctor.displayName} is Available in 45 mins!`));
  // With 45 minutes to go, which is within the limit of 60, the calendar with its parts of the day
  // stays closed.
  expect(screen.queryByText('Morning')).toBeNull();
  await userEvent.press(proceed());
  const [route, params] = lastCheckout();
  expect(route).toBe(AppRoutes.PaymentCheckout);
  expect(params).toMatchObject({ availableInMin: 45, patientId: 'P', selectedTab: 'Consult Online' });
  expect(params.appointmentInput).toMatchObject({
    appointmentDateTime: availableSlot,
    appointmentType: 'ONLINE',
  });
  // The overlay gets null for externalConnect, and null must leave the key out of the input
  // altogether.
  expect(params.appointmentInput).not.toHaveProperty('externalConnect');
});

test('shows the calendar for a doctor who is free later, on the day and with the time of the next slot', async () => {
  const doctor = await doctorWho('9711227002', hasBoth);
  // Two days are 2880 minutes, far over the limit of 60, so the calendar opens without a press on
  // Schedule For Later.
  const { availableSlot } = freeIn(2 * 24 * 60);
  await show('9711227002', doctor);
  const time = await screen.findByRole('radio', {
    checked: true,
    name: dayjs(availableSlot).format('h:mm A'),
  });
  expect(time).toBeOnTheScreen();
  await userEvent.press(proceed());
  const [, params] = lastCheckout();
  // The time is booked from the calendar, so no waiting minutes are passed on, though it is also
  // the next free time.
  expect(params).toMatchObject({ availableInMin: 0, selectedTimeSlot: availableSlot });
});

test('keeps the calendar open when the next time comes near meanwhile', async () => {
  const doctor = await doctorWho('9711227005', hasBoth);
  // Starts just over the limit of 60 minutes, so the calendar is open at first.
  const { availableSlot } = freeIn(65);
  await show('9711227005', doctor);
  const chosen = { checked: true, name: dayjs(availableSlot).format('h:mm A') };
  const time = await screen.findByRole('radio', chosen);
  // Keeps the real function, as the mock below calls it; calling Date.now there would call the
  // mock again without end.
  const now = Date.now;
  // Ten minutes later some 55 of the 65 remain, which would count as soon if the overlay judged
  // afresh on a render.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 10 * 60_000);
  await userEvent.press(time);
  expect(screen.getByRole('radio', chosen)).toBeOnTheScreen();
  clock.mockRestore();
});

test('moves on to visits where only they are to be had, and to no time of the other way to consult', async () => {
  const doctor = await doctorWho('9711227003', hasBoth);
  // No online time but a visit in 3000 minutes: the one case in which the overlay changes the tab
  // by itself.
  freeIn(null);
  await show('9711227003', doctor);
  await screen.findByText('Note: Pay at Reception is available.');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  await userEvent.press(screen.getByLabelText('Consult Online'));
  // Back on the online tab, the time chosen for a visit must not carry over, so there is nothing
  // to book.
  expect(proceed()).toBeDisabled();
});

test('tells that a part of the day has no free time', async () => {
  const reported = jest.spyOn(cleverTap, 'event');
  const doctor = await doctorWho('9711227004', hasBoth);
  await show('9711227004', doctor, 'PHYSICAL');
  // The visit tab selects a time on its own, so PROCEED becomes enabled before any time is
  // pressed.
  await waitFor(() => expect(proceed()).toBeEnabled());
  // Rules out an earlier report, so that the one expected below is due to the press on Night.
  expect(reported).not.toHaveBeenCalledWith('Consult no slots found', expect.anything());
  await userEvent.press(screen.getByLabelText('Night'));
  await screen.findByText(`${doctor.displayName} is not available in the night slot :(`);
  expect(reported).toHaveBeenCalledWith(
    'Consult no slots found',
    expect.objectContaining({ 'Consult Mode': 'Physical', 'Doctor Name': doctor.displayName }),
  );
});
