/*
 * Drives the booking request form inside a native stack, from the choice of a patient to the
 * result dialog, and checks both what the screen says and what the mutation carries. openForm
 * looks up a doctor, mounts the form next to a small profile editor and returns the family and the
 * close callback. watchRequest spies on fetch and hands back a reader, so it has to be called
 * before the button is pressed, and the reader after the result is on screen.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { requestMode } from '@/helpers/consultations/doctorRecord';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { doctorWho } from '../../../../../jest/doctorWho';
import { BookingRequest } from './BookingRequest';

const Stack = createNativeStackNavigator();
const added = { id: 'new', firstName: 'Zoya', gender: 'FEMALE' };

type Params = { onNewProfileAdded: (record: object) => void };

/**
 * Takes the place of the profile editor: it passes a fixed profile to the callback in its route
 * params and goes back, so the form receives it while still mounted below.
 */
function AddsSomebody() {
  const { params } = useRoute<RouteProp<{ EditProfile: Params }>>();
  const navigation = useNavigation();
  const save = () => {
    params.onNewProfileAdded({ added: true, id: added.id, profileData: added });
    navigation.goBack();
  };
  return <Text onPress={save}>Save</Text>;
}

async function openForm(mobile: string) {
  // With BOTH as the doctor's mode the form starts on that mode, which is why the request is
  // expected to carry it although no mode is pressed.
  const doctor = await doctorWho(mobile, (one) => requestMode(one) === 'BOTH');
  const onClose = jest.fn();
  const family = await showTo(mobile, () => (
    <Stack.Navigator>
      <Stack.Screen name="Doctor">{() => <BookingRequest doctor={doctor} onClose={onClose} />}</Stack.Screen>
      <Stack.Screen name={AppRoutes.EditProfile} component={AddsSomebody} />
    </Stack.Navigator>
  ));
  return { doctor, onClose, family: await family() };
}

function watchRequest() {
  const sent = jest.spyOn(globalThis, 'fetch');
  return () => {
    const bodies = sent.mock.calls.map(([, init]) => String(init?.body));
    // The latest body that mentions bookAppointment counts. If there is none, the empty object
    // makes the reader return undefined and the expectation fails, instead of JSON.parse throwing.
    const body = JSON.parse(bodies.findLast((text) => text.includes('bookAppointment')) ?? '{}') as {
      variables?: { bookAppointment: object };
    };
    return body.variables?.bookAppointment;
  };
}

const submit = () => screen.getByTestId('button-SUBMIT REQUEST');

test('a request needs a patient and a date, and reaches the hospital', async () => {
  const { doctor, family, onClose } = await openForm('9722009123');
  expect(submit()).toBeDisabled();
  await userEvent.press(screen.getByText(family[1]!.firstName!));
  expect(submit()).toBeEnabled();
  await userEvent.press(screen.getByText('Other'));
  // Two characters are below the minimum of three. The next typing adds to them and makes "in
  // May".
  await userEvent.type(screen.getByPlaceholderText('Please Specify'), 'in');
  expect(submit()).toBeDisabled();
  await userEvent.type(screen.getByPlaceholderText('Please Specify'), ' May');

  const request = watchRequest();
  await userEvent.press(submit());
  await screen.findByText('Request Submitted');
  expect(request()).toMatchObject({
    patientId: family[1]!.id,
    hospitalId: doctor.doctorfacilityId,
    appointmentType: 'BOTH',
    requestDetail: { preferredDateText: 'in May' },
  });
  screen.getByText(new RegExp(`^Your appointment request with ${doctor.displayName} has been submitted`));
  await userEvent.press(screen.getByTestId('button-closeDialog'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('somebody who was just added is who the request is for', async () => {
  await openForm('9722009127');
  await userEvent.press(screen.getByText('+ADD MEMBER'));
  await userEvent.press(await screen.findByText('Save'));
  await screen.findByText('Zoya');
  const request = watchRequest();
  await userEvent.press(submit());
  // Either result will do, because this case is about the patient id that was sent.
  await screen.findByText(/^Request (Submitted|Failed)$/);
  expect(request()).toMatchObject({ patientId: added.id });
});

// A null appointment fails without a message of its own, so the general text appears. A lost
// answer has its own text, since the request may have arrived.
test.each([
  [
    'is not taken',
    () => ({ data: { appointmentBookingRequest: { appointment: null } } }),
    /^Something went wrong!/,
  ],
  ['is lost on its way', 'lostAnswer' as const, /^The connection was lost, so we cannot tell/],
])('a request that %s is told as such', async (_, fault, message) => {
  const { family } = await openForm('9722009124');
  disturb('appointmentBookingRequest', fault);
  await userEvent.press(screen.getByText(family[0]!.firstName!));
  await userEvent.press(submit());
  await screen.findByText('Request Failed');
  expect(screen.getByText(message)).toBeVisible();
});
