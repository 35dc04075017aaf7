/*
 * Checks that a follow-up is booked exactly once when the answer gets lost, and not at all when
 * there is no connection. The show helper signs in, finds a finished consultation to follow up,
 * draws the picker over it and returns the pay button with a counter. Each test counts follow-ups
 * before and after the press, so the verdict rests on the appointments that the query returns as
 * well as on what the screen does.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { spacedRupees } from '@/helpers/money';
import * as alerts from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { FollowUpSlots } from './FollowUpSlots';

/**
 * Listens for navigation messages on the bus, which is how the tests notice that the booking led
 * to another page.
 */
const moved = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
// The mock is shared by both tests. Without the clearing, the navigation of the first test would
// still be recorded when the second one expects none.
afterEach(() => {
  forget();
  moved.mockClear();
});

/**
 * Needs an account that has a completed dermatology consultation among its appointments; the
 * non-null assertion below relies on it.
 */
async function show(mobile: string) {
  const { client } = await signInForTests(mobile);
  const [patient] = await (await familyOf(mobile))();
  // Reads the first 50 appointments. A follow-up beyond those would be missing from the count.
  const ask = async () => {
    const { data } = await client.query({
      query: GET_PATIENT_ALL_APPOINTMENTS,
      variables: { patientId: patient!.id, patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
    });
    return data.getPatientAllAppointments?.appointments ?? [];
  };
  // Others book general physicians at the same time, and the next free one at that.
  const over = (await ask()).find(
    (one) => one?.status === 'COMPLETED' && one.doctorInfo?.specialty?.name === 'Dermatology',
  )!;
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <View style={{ flex: 1 }}>
        <FollowUpSlots
          doctor={over.doctorInfo!}
          patientId={over.patientId!}
          appointmentId={over.id}
          isCharged
          onClose={() => {}}
        />
      </View>
    </ConsultDataProvider>
  ));
  // The title holds the doctor's online fee because isCharged is set. The wait is needed since a
  // press on a disabled button does nothing.
  const button = screen.getByTestId(`button-PAY ${spacedRupees(over.doctorInfo?.onlineConsultationFees)}`);
  await waitFor(() => expect(button).toBeEnabled());
  return { button, count: async () => (await ask()).filter((one) => one?.isFollowUp === 'true').length };
}

test('books a follow-up once, though the answer is lost', async () => {
  const { button, count } = await show('9811228001');
  const before = await count();
  // The booking should go through while its answer is lost. With 2 follow-ups before, 3 must be
  // there afterwards: 2 would mean a lost booking and 4 one that was sent twice.
  disturb('BookFollowUpAppointment', 'lostAnswer');
  await userEvent.press(button);
  await waitFor(() => expect(moved).toHaveBeenCalled());
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.Consult }));
  expect(await count()).toBe(before + 1);
});

test('says that a follow-up was not booked', async () => {
  // Replaces the alert with an empty function, so that its title can be checked without showing
  // anything.
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const { button, count } = await show('9811228002');
  const before = await count();
  disturb('BookFollowUpAppointment', 'noConnection');
  await userEvent.press(button);
  await waitFor(() => expect(told).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String)));
  // Checked after the alert has come, when the attempt is known to have failed.
  expect(moved).not.toHaveBeenCalled();
  expect(await count()).toBe(before);
});
