/*
 * Runs the location helpers against a mocked position, permission, settings and alert layer, while
 * the places, pharmacy and storage modules are not mocked here. The defaults set before each test
 * describe a user who grants access at a known point, and a test changes just the answer it is
 * about. Failures are compared by message, because callers of the helpers tell a refusal from
 * other failures by that text.
 */
import { waitFor } from '@testing-library/react-native';
import * as places from '@/api/places';
import { showAlert } from '@/platform/alerts';
import * as device from '@/platform/location';
import * as platform from '@/platform/permissions';
import { storage } from '@/platform/storage';
import * as location from './location';

jest.mock('@/platform/location', () => ({ currentPosition: jest.fn(), switchOnLocationServices: jest.fn() }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  openSettings: jest.fn(),
  requestPermission: jest.fn(),
}));
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const position = jest.mocked(device.currentPosition);
const services = jest.mocked(device.switchOnLocationServices);
const ask = jest.mocked(platform.requestPermission);
const check = jest.mocked(platform.checkPermission);

const sunbirdHill = { latitude: 17.4326, longitude: 78.4071 };
const atSea = { latitude: 0, longitude: 0 };
const UNABLE = 'Unable to get location.';
const DENIED = 'Unable to get location, permission denied';

beforeEach(() => {
  // Clearing forgets the recorded calls but keeps the answers a test has set, so the four defaults
  // are set again below; otherwise a refusal from one test would carry over into the next.
  jest.clearAllMocks();
  position.mockResolvedValue(sunbirdHill);
  services.mockResolvedValue();
  ask.mockResolvedValue('authorized');
  check.mockResolvedValue('undetermined');
});

/**
 * The short name is the first two letters, so a test can tell which name was read: "Telangana"
 * gives "Te" as its state code.
 */
const part = (long_name: string, ...types: string[]) => ({
  long_name,
  short_name: long_name.slice(0, 2),
  types,
});
const street = part('Road No 36', 'route');
const area = part('Sunbird Hill', 'sublocality_level_1', 'political');
const city = part('Hyderabad', 'locality');
const district = part('Ranga Reddy', 'administrative_area_level_2');
const state = part('Telangana', 'administrative_area_level_1');
const code = part('500033', 'postal_code');

// For the street, the parts found are "Road No 36" and "Sunbird Hill"; the last becomes the name
// and the rest the area. On city level the locality joins the area and also gives the name, and a
// pin code passed in wins over the one among the parts. A district stands in for a missing city,
// which then gives the name and leaves the area empty.
test.each<[string, ReturnType<typeof part>[], string | undefined, boolean, object]>([
  [
    'a street',
    [street, area, city, state, code],
    '',
    false,
    {
      displayName: 'Sunbird Hill',
      area: 'Road No 36',
      city: 'Hyderabad',
      stateCode: 'Te',
      pincode: '500033',
    },
  ],
  [
    'its city',
    [street, area, city, code],
    '500034',
    true,
    { displayName: 'Hyderabad', area: 'Sunbird Hill, Hyderabad', pincode: '500034' },
  ],
  ['a district', [district, state], undefined, false, { displayName: 'Ranga Reddy', area: '', pincode: '' }],
])('%s becomes a location', (_name, components, pincode, isCityLevel, expected) => {
  expect(location.getFormattedLocation(components, { lat: 1, lng: 2 }, pincode, isCityLevel)).toMatchObject({
    latitude: 1,
    longitude: 2,
    ...expected,
  });
});

/**
 * A partial match, since a full location also carries the time at which it was made.
 */
const here = expect.objectContaining({
  displayName: 'Sunbird Hill',
  city: 'Hyderabad',
  pincode: '500033',
}) as unknown;
const modified = location.doRequestAndAccessLocationModified;

// A refusal ends in three ways: doRequestAndAccessLocation resolves with nothing and shows the
// offer, the modified one rejects with the bare status, or with the longer message once it has
// offered the settings. Rows with getUserCurrentLocation skip the permission question.
test.each<[string, () => void, () => Promise<unknown>, outcome: unknown, alerts: number]>([
  ['granted', () => {}, location.doRequestAndAccessLocation, here, 0],
  [
    'refused for good',
    () => ask.mockResolvedValue('restricted'),
    location.doRequestAndAccessLocation,
    undefined,
    1,
  ],
  [
    'not answered',
    () => ask.mockResolvedValue('undetermined'),
    location.doRequestAndAccessLocation,
    UNABLE,
    0,
  ],
  [
    'services off',
    () => services.mockRejectedValue(new Error('off')),
    location.doRequestAndAccessLocation,
    UNABLE,
    0,
  ],
  [
    'no position',
    () => position.mockRejectedValue(new Error('none')),
    location.getUserCurrentLocation,
    UNABLE,
    0,
  ],
  ['at sea', () => position.mockResolvedValue(atSea), location.getUserCurrentLocation, UNABLE, 0],
  ['refused, quietly', () => ask.mockResolvedValue('denied'), modified, 'denied', 0],
  [
    'refused, with an offer',
    () => ask.mockResolvedValue('denied'),
    () => modified({ offersSettings: true }),
    DENIED,
    1,
  ],
  ['coordinates alone', () => {}, () => modified({ coordinatesOnly: true }), sunbirdHill, 0],
])('the location, %s', async (_name, given, locate, outcome, alerts) => {
  given();
  // Turns a rejection into its message, so one outcome column serves both results and failures.
  const result = await locate().catch((error: Error) => error.message);
  expect(result).toEqual(outcome);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test('who has refused before is not asked again', async () => {
  check.mockResolvedValue('denied');
  await expect(location.fetchUserCurrentLocation()).rejects.toThrow(DENIED);
  expect(ask).not.toHaveBeenCalled();
});

test('a question that nobody answers ends like any other failure', async () => {
  // Fake timers have to be in place before the call, so that the limit of 60,000 milliseconds
  // starts on them.
  jest.useFakeTimers();
  ask.mockReturnValue(new Promise(() => {}));
  // The handler is attached before time moves on, so the rejection never goes unhandled.
  const failure = modified().catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await failure).toBe(UNABLE);
});

test.each([
  ['Ok', 'true', 1],
  ['Cancel', 'false', 0],
])('%s on the offer of the settings is remembered', async (text, remembered, opened) => {
  ask.mockResolvedValue('denied');
  await location.doRequestAndAccessLocation();
  // The buttons are the third argument of the alert; pressing one by hand stands in for the user.
  jest.mocked(showAlert).mock.calls[0]![2]!.find((button) => button.text === text)!.onPress!();
  expect(await storage.get('settingsCalled')).toBe(remembered);
  expect(platform.openSettings).toHaveBeenCalledTimes(opened);
});

test('a point of the map needs no postal code', async () => {
  const geocode = jest.spyOn(places, 'getPlaceInfoByLatLng');
  const found = (results: object[]) =>
    ({ data: { results } }) as Awaited<ReturnType<typeof places.getPlaceInfoByLatLng>>;
  // The first answer has a city but no postal code, which is enough here, though locating the user
  // would fail on it. The second has no places and must reject.
  geocode.mockResolvedValueOnce(found([{ address_components: [city] }])).mockResolvedValueOnce(found([]));
  expect(await location.getlocationDataFromLatLang(1, 2)).toMatchObject({ city: 'Hyderabad', pincode: '' });
  await expect(location.getlocationDataFromLatLang(1, 2)).rejects.toThrow(UNABLE);
  geocode.mockRestore();
});

test('places are found by their name', async () => {
  const names = (await location.locationSearch('Sunb')).map(
    (place) => place.structured_formatting?.main_text,
  );
  expect(names).toEqual(['Sunbird Hill']);
});

test.each([
  ['500033', true],
  ['000000', false],
])('whether %s is served', async (pincode, isServed) => {
  const [setCode, setKind, setServed] = [jest.fn(), jest.fn(), jest.fn()];
  await location.callServiceabilityAndUpdateAxdc(pincode, setCode, setKind, setServed);
  expect(setServed.mock.calls).toEqual([[isServed]]);
  expect(setCode).toHaveBeenCalledTimes(1);
  expect(setKind).toHaveBeenCalledTimes(1);
  // An empty pin code returns before anything is handed over, so the count stays at one.
  await location.callServiceabilityAndUpdateAxdc('', setCode);
  expect(setCode).toHaveBeenCalledTimes(1);
});

test('the region of a pin code is passed on when it is new', async () => {
  const receive = jest.fn();
  await location.setLocationCodeFromApi('500033', receive, 'other');
  // The region is taken from the first call, then given back as the present one, which must not be
  // passed on again.
  const [[region]] = receive.mock.calls as [[string]];
  await location.setLocationCodeFromApi('500033', receive, region);
  expect(receive).toHaveBeenCalledTimes(1);
});

test('the chosen places are kept', async () => {
  const address = { id: '1', zipcode: '500033', city: 'Hyderabad', state: 'Telangana', latitude: '17.4' };
  location.setAsyncPharmaLocation(address);
  location.setAsyncDiagnosticLocation(address);
  // No place leaves the kept one as it was.
  location.setAsyncDiagnosticLocation(undefined);
  const shared = { pincode: '500033', id: '1', city: 'Hyderabad', state: 'Telangana' };
  // The setters do not wait for their writes, so the check repeats until both records are there.
  // The text "17.4" is kept as a number, and the missing longitude becomes NaN, which JSON writes
  // as null.
  await waitFor(async () => {
    const kept = await storage.getMany(['PharmacyLocationPincode', 'DiagnosticLocation']);
    expect(kept.map((text) => JSON.parse(text ?? 'null') as unknown)).toEqual([
      shared,
      { ...shared, latitude: 17.4, longitude: null },
    ]);
  });
});
