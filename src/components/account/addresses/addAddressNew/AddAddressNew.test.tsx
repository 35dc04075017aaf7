/*
 * Plays through the placing of an address: each test starts the application, opens the screen with
 * certain parameters, and then moves the map or presses buttons. Lookups that must fail or come
 * late are replaced through `answerTo`, and the function it returns is called once the replacement
 * has served. What counts is what the screen shows and, for a saved address, what `app.saved`
 * gives back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { answerTo, noConnection } from '../../../../../jest/answerTo';
import type { Region } from '@/platform/map/region';
import { startWith } from '../testFrame';

// Jest lifts these mocks above the imports, so the screen gets them although `startWith` is
// imported earlier.
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => 'authorized',
  requestPermission: async () => 'authorized',
}));
// A fixed position, so that the outcome does not depend on where a device would be.
jest.mock('@/platform/location', () => ({
  currentPosition: async () => ({ latitude: 12.9719, longitude: 77.6412 }),
  switchOnLocationServices: async () => {},
}));

const confirm = () => screen.getByTestId('button-CONFIRM LOCATION AND PROCEED');
const field = (name: string) => screen.getByTestId(`textInput-${name}`);

/**
 * Sends what a drag by hand causes, in its order: first the drag itself, then the region in which
 * the map comes to rest.
 */
async function moveMapTo(latitude: number, longitude: number) {
  const map = screen.getByTestId('map');
  await fireEvent(map, 'panDrag');
  await fireEvent(map, 'regionChangeComplete', {
    latitude,
    longitude,
    latitudeDelta: 0.002,
    longitudeDelta: 0.002,
  });
}

test('the address is that of the place under the pin, whichever answer comes last', async () => {
  const app = await startWith('9733000011');
  await app.open('AddAddressNew', { addOnly: true, source: 'MyAccount' });
  await screen.findByText('Cedar Bank, Bengaluru, Bengaluru, Karnataka, 560038, India');

  // The promise runs its function at once, so `answerLate` is set before anything can call it; the
  // compiler cannot see that, hence the `!`.
  let answerLate!: (answer: Response) => void;
  const late = new Promise<Response>((resolve) => (answerLate = resolve));
  const restore = answerTo('latlng=13.0012', () => late);
  // The lookup for this first point hangs on `late`, so the one for the second point is answered
  // before it.
  await moveMapTo(13.0012, 80.2565);
  await moveMapTo(17.4326, 78.4071);
  await screen.findByText(/^Sunbird Hill, Hyderabad/);
  await act(async () => {
    // Empty results stand for a place that was not found. Were they taken for the current pin, the
    // message checked below would appear.
    answerLate(Response.json({ results: [] }));
    // An answer that is asked for now comes later still.
    await app.saved();
  });
  restore();
  expect(screen.queryByText('Location not found')).toBeNull();

  const reconnect = answerTo('latlng=', noConnection);
  await moveMapTo(13.0012, 80.2565);
  await screen.findByText('Location not found');
  // The disabled state may stand in either of two props, depending on how the button is rendered.
  expect(confirm().props['aria-disabled'] ?? confirm().props.accessibilityState?.disabled).toBe(true);
  reconnect();
});

test('an address without a point gets one, and keeps everything else', async () => {
  const app = await startWith('9833000012');
  // Relies on one saved address of this user having null as its latitude.
  const unplaced = (await app.saved()).find(({ latitude }) => latitude === null)!;
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: unplaced, source: 'MyAccount' });
  // The point is looked up after opening, so the test waits until the map has left latitude 0.
  await waitFor(() => expect(screen.getByTestId('map').props.region.latitude).toBeGreaterThan(0));
  // Read before confirming, since the saved address must hold the very point that the map showed.
  const { latitude, longitude } = screen.getByTestId('map').props.region as Region;
  await fireEvent.press(confirm());
  await fireEvent.press(screen.getByTestId('button-SAVE ADDRESS'));
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  const { id, addressLine1 } = unplaced;
  // The same `id` and first line show that the address was changed in place and not added anew.
  expect(await app.saved()).toContainEqual(
    expect.objectContaining({ id, addressLine1, latitude, longitude }),
  );
});

test('an address whose place cannot be looked up shows no map, and can be confirmed as it is', async () => {
  const app = await startWith('9733000014');
  const [address] = await app.saved();
  // A latitude of 0 with a longitude of null, as given below, is no usable point; the place would
  // have to come from the address text, and that lookup fails.
  const reconnect = answerTo('address=', noConnection);
  await app.open('AddAddressNew', {
    KeyName: 'Update',
    addressDetails: { ...address, latitude: 0, longitude: null },
    source: 'MyAccount',
  });
  await waitFor(() => expect(screen.queryByTestId('map')).toBeNull());
  await fireEvent.press(confirm());
  // The form opens even without a point, filled with the line that was saved.
  expect(field('Enter House & Society Details').props.value).toBe(address!.addressLine1);
  reconnect();
});

test('without the key of its map the place is still found', async () => {
  const { extra } = Constants.expoConfig!;
  // The tests of this file share this object, so the flag is set before the application starts and
  // put back at the end.
  extra!.hasAndroidMap = false;
  const app = await startWith('9733000013');
  await app.open('AddAddressNew', { addOnly: true, source: 'MyAccount' });
  await screen.findByText('Cedar Bank, Bengaluru, Bengaluru, Karnataka, 560038, India');
  expect(screen.queryByTestId('map')).toBeNull();
  await fireEvent.press(confirm());
  expect(field('Enter House & Society Details')).toBeTruthy();
  extra!.hasAndroidMap = true;
});
