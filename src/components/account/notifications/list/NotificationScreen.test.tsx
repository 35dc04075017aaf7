import { fireEvent, screen } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { showTo } from '../../../../../jest/showScreen';
import { NotificationScreen } from './NotificationScreen';

const mobile = '9700000731';
const empty = 'No\u00a0notifications\u00a0available';
const send = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = send;
});

const open = (stored?: object) =>
  showTo(mobile, NotificationScreen, undefined, { phoneNumber: mobile, ...stored });

test('a list that cannot be loaded is not called empty, and can be asked for again', async () => {
  globalThis.fetch = async (request, init) => {
    const address = request instanceof Request ? request.url : String(request);
    if (address.includes('/notificatons')) throw new TypeError('Network request failed');
    return send(request, init);
  };
  // Nothing had been sent when the list was last loaded.
  await open({ allNotification: '[]' });
  const retry = await screen.findByRole('button', { name: 'RETRY' });
  expect(screen.queryByText(empty)).toBeNull();

  globalThis.fetch = send;
  await fireEvent.press(retry);
  await screen.findByText(empty);
  expect(screen.queryByRole('button', { name: 'RETRY' })).toBeNull();
});

const push = (title: string, data: object) =>
  send(`${settings.localBackend}/dev/push`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ mobile, title, data }),
  });

test('what home could not load shows all the same, with the news of appointments and lab tests', async () => {
  await push('Medicines at your door', { actionLink: 'vudovuderovozi://Medicine' });
  await push('Your prescription is ready', { type: 'consult_news', appointmentId: 'a1' });
  await push('Payment failed', { type: 'Diagnostic_Order_Payment_Failed', orderId: 'o1' });
  await open();
  expect(await screen.findByText('GO TO MEDICINE')).toBeOnTheScreen();
  expect(screen.getByText('GO TO CONSULT')).toBeOnTheScreen();
  expect(screen.getByText('GO TO TESTS')).toBeOnTheScreen();
});
