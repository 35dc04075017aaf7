/*
 * Checks on iOS how a call answered on the system's call screen and the same call in the room stay
 * in step. The callkeep mock emits the system's events, listenToCallScreen takes them in, and a
 * small Room draws only the call layer for the appointment. One test refuses the camera and
 * expects the system call to end; the other ends the call on the system's screen and expects the
 * room to follow.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import RNCallKeep, * as callKeep from 'react-native-callkeep';
import { forgetUser } from '@/common/session';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { showAlert } from '@/platform/alerts';
import { listenToCallScreen } from '@/platform/callScreen';
import { patientOnCall } from '../../../../../jest/patientOnCall';
import { showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import type { RoomEntry } from '../core/types';
import { useRoom } from '../core/useRoom';
import { CallLayer } from './CallLayer';
import { useCall } from './useCall';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names start with mock. The value is read at each request, so a test can set it before answering.
 */
let mockIsAllowed = true;
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({
    granted: mockIsAllowed,
    canAskAgain: false,
    status: 'denied',
  }),
}));

/**
 * The mock of the library adds emit, which its real types do not have, hence the cast.
 */
const { emit } = callKeep as unknown as { emit: (name: string, data: object) => void };
const callUUID = 'system-call';

/**
 * Uses the same hooks as the full room but leaves out the chat, so only the call can affect the
 * result.
 */
function Room() {
  const { params } = useRoute<RouteProp<{ room: RoomEntry }>>();
  const room = useRoom(params);
  return <CallLayer room={room} call={useCall(room)} />;
}

/** Answers on the system's call screen, which leads into the room. */
async function answer(mobile: string) {
  const { id } = (await patientOnCall(mobile)).appointment;
  const { data } = await getAppointmentDataDetails((await signInForTests(mobile)).client, id);
  // The listeners have to be there before the events are emitted, or the call would go unnoticed.
  listenToCallScreen({ onAnnounced: () => {}, onAnswered: () => {} });
  // Only this event carries the appointment's id. The ones after it name just the callUUID, so
  // this one has to come first to tie the two together.
  emit('didDisplayIncomingCall', { callUUID, payload: { appointmentId: id } });
  emit('answerCall', { callUUID });
  await showTo(mobile, Room, {
    data: data.data.getAppointmentData!.appointmentsHistory![0]!,
    isCall: true,
  });
}

// Clears the recorded calls, so that a count such as the one of endAllCalls covers a single test.
beforeEach(() => jest.clearAllMocks());
afterEach(forgetUser);

test('a call that cannot be taken without the camera does not stay on the call screen', async () => {
  mockIsAllowed = false;
  await answer('9800096107');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  // Exactly once: the system's call is ended, and not ended again by a second path.
  expect(RNCallKeep.endAllCalls).toHaveBeenCalledTimes(1);
});

test('a call ends in the room when the user ends it on the call screen', async () => {
  mockIsAllowed = true;
  await answer('9800090010');
  // The button shows that the room has taken the call, so there is one to end.
  await screen.findByTestId('button-endCall');
  await act(async () => emit('endCall', { callUUID }));
  expect(await screen.findByText('You Disconnected the call')).toBeTruthy();
});
