/*
 * Checks the sharing of files from another application, from the list of appointments to the
 * parameters that reach the chat room. The screen runs in a small navigator of its own, and a
 * second test checks the choice and order of appointments without a screen.
 */
import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { shareableIn } from './model';
import { PostShareAppointmentSelectorScreen } from './PostShareAppointmentSelectorScreen';

const Stack = createNativeStackNavigator();
/**
 * The second item has only a text. The test expects it to be missing from `sharedFilesList`, as
 * only files go to the room.
 */
const sharedFiles = [{ contentUri: 'file:///scan.pdf', fileName: 'scan.pdf' }, { text: 'Hello' }];

/**
 * Stands in for the chat room and prints its parameters, so that the test can read them as text.
 */
const Room = () => <Text>{JSON.stringify(useRoute().params)}</Text>;
const Screens = () => (
  <Stack.Navigator>
    <Stack.Screen
      name={AppRoutes.PostShareAppointmentSelectorScreen}
      component={PostShareAppointmentSelectorScreen}
      initialParams={{ sharedFiles }}
    />
    <Stack.Screen name={AppRoutes.ChatRoom} component={Room} />
  </Stack.Navigator>
);

test('files go to the room of an online appointment, and to no clinic', async () => {
  const mend = disturb('getPatientAllAppointments', 'noConnection');
  await showTo('9800310901', Screens);
  await screen.findByText("Couldn't load appointment details.");
  mend();
  // The screen is shown afresh after the connection is mended, so the second load starts from
  // nothing.
  await screen.unmount();
  await showTo('9800310901', Screens);

  await userEvent.press((await screen.findAllByText('Physical'))[0]!);
  await screen.findByText('You can only share files with online appointments');
  await userEvent.press(screen.getByText('OK, GOT IT'));
  await userEvent.press(screen.getAllByText('Online')[0]!);
  const room = await screen.findByText(/sharedFilesList/);
  expect(room).toHaveTextContent(
    /"sharedFilesList":\[\{"contentUri":"file:\/\/\/scan.pdf","fileName":"scan.pdf"\}\]/,
  );
});

test('offers each appointment once, the latest first, while its doctor still answers', () => {
  const at = (id: string, days: number) => ({
    id,
    appointmentDateTime: dayjs().add(days, 'day').toISOString(),
  });
  const answer = {
    activeAppointments: [at('soon', 1), at('later', 5)],
    followUpAppointments: [at('soon', 1), at('past', -3), at('closed', -9)],
  };
  // "soon" is in both lists but comes out once. "past", three days back, is still offered, while
  // "closed", nine days back, is not.
  expect(shareableIn(answer).map(({ id }) => id)).toEqual(['later', 'soon', 'past']);
  expect(() => shareableIn({ activeAppointments: [] })).toThrow('lacks');
});
