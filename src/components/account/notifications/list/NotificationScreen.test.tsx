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

test('what home could not load shows all the same', async () => {
  await send(`${settings.localBackend}/dev/push`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      mobile,
      title: 'Medicines at your door',
      data: { actionLink: 'vudovuderovozi://Medicine' },
    }),
  });
  await open();
  expect(await screen.findByText('GO TO MEDICINE')).toBeOnTheScreen();
});
