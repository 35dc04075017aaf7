/*
 * Drives ScreenBoundary through its two kinds of failure: a child that throws at every drawing,
 * and a lazy screen whose code fails to load once. The network and the restart are mocked, so the
 * tests decide when a connection is reported and can count restarts.
 */
import { Suspense } from 'react';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { lazyScreen } from '@/common/screenEntry';
import { Text } from '@/components/ui/Text';
import { restartApp } from '@/platform/updates';
import { passTime } from '../../../jest/passTime';
import { ScreenBoundary } from './ScreenBoundary';

/**
 * Holds the listener that the boundary registers once it has caught an error. Until then
 * hasChanged does nothing, so a test must wait for the failure before calling it.
 */
const connection = { hasChanged: (_isConnected: boolean) => {} };
jest.mock('@/platform/network', () => ({
  isOnline: async () => true,
  onConnectionChanged(listener: (isConnected: boolean) => void) {
    connection.hasChanged = listener;
    return () => {};
  },
}));
jest.mock('@/platform/updates', () => ({ restartApp: jest.fn(async () => {}) }));

const Broken = (): never => {
  throw new Error('Cannot be drawn');
};

// React logs every error that a boundary catches.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a screen that cannot be drawn can be left, or the application started again', async () => {
  const leave = jest.fn();
  await render(
    <ScreenBoundary onLeave={leave}>
      <Text>Before</Text>
      <Broken />
    </ScreenBoundary>,
  );
  await userEvent.press(screen.getByText('GO TO HOME'));
  expect(leave).toHaveBeenCalled();

  // The first try draws the children anew and only notes that it was made online. Broken throws
  // again, and the second try finds that note and restarts.
  await userEvent.press(screen.getByText('TRY AGAIN'));
  expect(restartApp).not.toHaveBeenCalled();
  passTime();
  await userEvent.press(screen.getByText('TRY AGAIN'));
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test.each([
  ['at the next try', async () => userEvent.press(await screen.findByText('TRY AGAIN'))],
  ['with the connection', () => act(async () => connection.hasChanged(true))],
])('a screen whose code was lost on the way comes %s, with all that it was opened with', async (_, bring) => {
  // Only the first call is rejected. The next one falls through to the component, which makes two
  // calls in all.
  const fetch = jest
    .fn(async () => ({ default: ({ of }: { of: string }) => <Text>Order of {of}</Text> }))
    .mockRejectedValueOnce(new Error('No network'));
  const Order = lazyScreen(fetch);
  await render(
    <ScreenBoundary>
      <Suspense>
        <Order of="Ivo" />
      </Suspense>
    </ScreenBoundary>,
  );
  await screen.findByText('TRY AGAIN');
  await bring();
  expect(await screen.findByText('Order of Ivo')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(2);
});
