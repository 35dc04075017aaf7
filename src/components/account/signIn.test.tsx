/*
 * Drives sign-in through the whole app against a local back end, from typing the number to the
 * screen that is asked for at the end. Codes are read from the back end's outbox, since no message
 * reaches a phone. Each test starts signed out with empty storage, uses a number of its own, and
 * judges the result by navigation requests, stored values and what the back end recorded.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppRoot } from '@/app/AppRoot';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { settings } from '@/config/settings';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_HC_REFREE_RECORD } from '@/graphql/documents/account/referral';
import { publish, subscribe } from '@/platform/bus';
import { signOut } from '@/platform/signIn';
import { storage } from '@/platform/storage';
import { disturb } from '../../../jest/showScreen';
import { signInForTests } from '../../../jest/signIn';

// Only the Android id is replaced, so the device has the same id in each run; the rest of the
// module stays real.
jest.mock('expo-application', () => ({
  ...jest.requireActual<object>('expo-application'),
  getAndroidId: () => 'phone-1',
}));

const asked: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => asked.push(request));

const numberField = () => screen.findByTestId('textInput-Enter Mobile Number');
const fromBackend = async <Entry,>(list: string, mobile: string) =>
  (await (await fetch(`${settings.localBackend}/dev/${list}?mobile=${mobile}`)).json()) as Entry[];
/**
 * The word boundaries leave out longer numbers: 'Code 123456 for 9700000101' gives '123456'. A
 * text without a code adds nothing.
 */
const codesOf = async (mobile: string) =>
  (await fromBackend<{ text: string }>('outbox', mobile)).flatMap(({ text }) => /\b\d{6}\b/.exec(text) ?? []);
/**
 * Always differs from the real code: '111111' gives '222222', and any other code gives '111111'.
 */
const wrong = (code: string) => (code === '111111' ? '222222' : '111111');
const enter = (code: string) => fireEvent.changeText(screen.getByTestId('textInput-otp1'), code);

async function askForCode(mobile: string) {
  await render(<AppRoot />);
  await fireEvent.changeText(await numberField(), mobile);
  await fireEvent.press(screen.getByTestId('button-CONTINUE'));
  await screen.findByText('Enter OTP');
  // The last entry is taken because the outbox may still hold codes from earlier runs for this
  // number.
  return (await codesOf(mobile)).at(-1)!;
}

async function begin() {
  await signOut();
  await storage.removeMany(await storage.allKeys());
  // Emptied last, so a navigation asked for while signing out does not count for the test.
  asked.length = 0;
}
beforeEach(begin);
afterEach(() => jest.restoreAllMocks());

test('a wrong code is told, the right one opens home', async () => {
  const mobile = '9700000101';
  const code = await askForCode(mobile);
  await enter(wrong(code));
  await screen.findByText('Incorrect OTP. You have 2 more tries.');
  // The same wrong code again still uses up a try: the count goes from 2 to 1.
  await enter(wrong(code));
  await screen.findByText('Incorrect OTP. You have 1 more try.');
  // An attribution link that nobody can read must not hold up the sign-in.
  await storage.set('deferred_deep_link_value', '{"routeName');
  await enter(code);
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({ name: 'TabBar', params: { previousRoute: 'Login' } }),
  );
  // The null shows that the unreadable link was also removed, not merely passed over.
  expect(await storage.getMany(['userLoggedIn', 'timeOutData', 'deferred_deep_link_value'])).toEqual([
    'true',
    '[]',
    null,
  ]);
  // The event may reach the back end later than the navigation, so it is polled for.
  await waitFor(async () =>
    expect((await fromBackend<{ name: string }>('events', mobile)).map(({ name }) => name)).toContain(
      'Login Done',
    ),
  );
});

test('a right code whose answer was lost is not called wrong: a new one is sent', async () => {
  const mobile = '9700000106';
  const code = await askForCode(mobile);
  // The back end gets the code and uses it up, but the app never hears the answer.
  const reconnect = disturb('verifyLoginOtp', 'lostAnswer');
  await enter(code);
  await screen.findByText('Sorry, we could not check your code. Please try again.');
  reconnect();
  await enter(code);
  await screen.findByText(/^Your last code could be used only once/);
  expect(screen.queryByText(/^Incorrect/)).toBeNull();
  const codes = await codesOf(mobile);
  // The first code and the one sent by itself after the second try; nobody pressed a button to
  // resend.
  expect(codes).toHaveLength(2);
  await enter(codes.at(-1)!);
  await waitFor(() => expect(asked.at(-1)).toMatchObject({ name: 'TabBar' }));
});

test('somebody new is registered, and counts for the friend whose link they followed', async () => {
  // The friend signs in first, because their patient id is needed for the referral.
  const { client } = await signInForTests('9700000107');
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: '+919700000107' },
  });
  const friend = family.data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  // Clears the friend's session, so that the new person starts from nothing.
  await begin();
  // New in each run.
  const code = await askForCode(`9000${String(Date.now()).slice(-6)}`);
  // Stored before the code is entered, so that it is there when the registration takes place.
  await storage.set('app_referral_data', JSON.stringify({ af_referrer_customer_id: friend }));
  await enter(code);
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({ name: 'TabBar', params: { previousRoute: 'Registration' } }),
  );
  expect(await storage.getMany(['isNewUser', 'userLoggedIn'])).toEqual(['New', 'true']);
  // The reward is recorded apart from the navigation, so the friend's record is asked for until it
  // shows.
  await waitFor(async () => {
    const { data } = await client.query({ query: GET_HC_REFREE_RECORD, variables: { id: friend } });
    expect(data.getReferralRewardDetails?.pending?.[0]).toMatchObject({ name: 'Your friend' });
  });
});

test('a patient of the hospital is asked who they are before they count as signed in', async () => {
  await enter(await askForCode('9600000103'));
  await waitFor(() => expect(asked.at(-1)).toEqual({ name: 'MultiSignup', isReset: true }));
  // `userLoggedIn` stays unset until a profile is chosen, although the code was right.
  expect(await storage.getMany(['multiSignUp', 'userLoggedIn'])).toEqual(['true', null]);
});

test('a code can be asked for again and again after half a minute', async () => {
  const mobile = '9700000104';
  // `advanceTimers` keeps the fake clock moving with real time, so polling and requests still go
  // on.
  jest.useFakeTimers({ advanceTimers: true });
  try {
    await askForCode(mobile);
    for (const [button, status] of [
      ['button-sendOnSms', 'OTP resent on SMS'],
      ['button-otpCall', 'OTP resent on call'],
    ] as const) {
      // In the second round this shows that a resend starts the wait afresh.
      expect(screen.queryByTestId(button)).toBeNull();
      await act(() => jest.advanceTimersByTime(30_000));
      await fireEvent.press(await screen.findByTestId(button));
      await screen.findByText(status);
    }
    const codes = await codesOf(mobile);
    // One code from the first request and one from each of the two resends.
    expect(codes).toHaveLength(3);
    await enter(codes.at(-1)!);
    await waitFor(() => expect(asked.at(-1)).toMatchObject({ name: 'TabBar' }));
  } finally {
    // In `finally`, so a failed check does not leave later tests on the fake clock.
    jest.useRealTimers();
  }
});

test('who gets no code is told so, and finds the number as typed', async () => {
  await render(<AppRoot />);
  const field = await numberField();
  await fireEvent.changeText(field, '9700000105');
  // Taken before the spy is set; calling `globalThis.fetch` inside the mock would call the mock
  // again without end.
  const { fetch } = globalThis;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, init) =>
      String(address).endsWith('/graphql')
        ? Response.json({ data: { login: { status: false, message: 'Too many requests', loginId: null } } })
        : fetch(address, init),
    );
  await fireEvent.press(screen.getByTestId('button-CONTINUE'));
  await screen.findByText('Sorry, we could not send you a code. Please try again in a moment.');
  // The field still shows the number, so the user can try again without retyping it.
  expect(field).toHaveDisplayValue('9700000105');
});

// The route is opened directly and without params, so no request for a code stands behind it.
test('without a code under way the code screen leads to login', async () => {
  await render(<AppRoot />);
  await numberField();
  await act(() => publish(PubSubTypes.Navigation, { name: 'OTPVerification' }));
  await waitFor(() => expect(asked.at(-1)).toEqual({ name: 'Login', isReset: true }));
  await numberField();
});
