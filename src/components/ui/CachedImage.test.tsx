/*
 * Follows a picture through a failed load: its address is dropped, then set again once the network
 * reports a connection.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CachedImage } from './CachedImage';

/**
 * Jest moves mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockListeners = new Set<(isConnected: boolean) => void>();
jest.mock('@/platform/network', () => ({
  onConnectionChanged: (listener: (isConnected: boolean) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

test('a picture that could not be loaded is asked for again when the connection is back', async () => {
  await render(<CachedImage source={{ uri: 'https://pictures.example.com/a.png' }} />);
  const asked = () => JSON.stringify(screen.getByTestId('button-image').props.source);
  const tell = (isConnected: boolean) =>
    act(() => mockListeners.forEach((listener) => listener(isConnected)));
  expect(asked()).toContain('a.png');
  await fireEvent(screen.getByTestId('button-image'), 'error', { nativeEvent: { error: 'offline' } });
  // News of being offline must not trigger a new request.
  await tell(false);
  expect(asked()).not.toContain('a.png');
  await tell(true);
  expect(asked()).toContain('a.png');
  // Once the picture is asked for again, the listener must be gone.
  expect(mockListeners.size).toBe(0);
});
