/*
 * Sends pushes through the local back end and checks what a listener of onMessage hears, so the
 * back end has to be running. The first test signs in and follows messages from sending to
 * delivery; the others check the Android channel and that the stream refuses an unknown sign-in.
 */
import { waitFor } from '@testing-library/react-native';
import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { settings } from '@/config/settings';
import { onMessage, type PushMessage } from '@/platform/push';
import { signInForTests } from '../../../jest/signIn';

const push = (mobile: string, text: string, data?: Record<string, string>) =>
  fetch(`${settings.localBackend}/dev/push`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ mobile, text, data }),
  });

/**
 * Filled by each test's listener and not emptied in between, so the checks look for a text or at
 * the last entry, not at a count.
 */
const heard: PushMessage[] = [];
const heardTexts = () => heard.map(({ notification }) => notification?.body);
let stop: () => void;
beforeEach(() => {
  stop = onMessage((message) => heard.push(message));
});
// A stream that stays open would keep the run from ending.
afterEach(() => stop());

test('a push reaches the number that is signed in, and nobody else', async () => {
  await signInForTests('9111100001');
  // The stream opens after sign-in; nothing tells from here when.
  await waitFor(async () => {
    // Sent again at each try, because a push from before the stream is open may go unheard. The
    // text can therefore arrive more than once, which toContain accepts.
    await push('9111100001', 'are you there?');
    expect(heardTexts()).toContain('are you there?');
  });

  // Sent before the one that is waited for: once the later message is there, this one has had its
  // time to arrive.
  await push('9111100002', 'not for you');
  await push('9111100001', 'Your report is ready', { type: 'Reports' });
  await waitFor(() => expect(heardTexts()).toContain('Your report is ready'));
  expect(heardTexts()).not.toContain('not for you');
  expect(heard.at(-1)).toEqual({
    messageId: expect.any(String),
    data: { type: 'Reports' },
    notification: { body: 'Your report is ready' },
  });
});

test('Android shows the messages of the push service with a banner, from the first one on', () => {
  expect(setNotificationChannelAsync).toHaveBeenCalledWith(
    'default',
    expect.objectContaining({ importance: AndroidImportance.HIGH }),
  );
});

test('without a sign-in there is nothing to hear', async () => {
  const answer = await fetch(`${settings.localBackend}/services/push/stream`, {
    headers: { Authorization: 'made-up' },
  });
  expect(answer.status).toBe(401);
});
