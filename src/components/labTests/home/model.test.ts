/*
 * Checks the pure helpers that turn locations, places and orders into what the home shows. No
 * rendering or store is involved; expected messages are read from the configuration, so rewording
 * them there does not break the tests.
 */
import { AppConfig } from '@/config/AppConfig';
import { cityIdOf, locationOf, placeLabel, placeMessage } from './model';
import { recentOrderOf } from './orders';
import type { HomePlace } from './types';

// The long city has 24 characters: the first 18 are "Sri Balaji Nagaram", then come the dots and
// the pin code. An empty city falls back to the state.
test.each([
  [{ city: 'Hyderabad', pincode: '500033' }, 'Hyderabad 500033'],
  [{ city: 'Sri Balaji Nagaram North', pincode: '500033' }, 'Sri Balaji Nagaram... 500033'],
  [{ city: '', state: 'TELANGANA' }, 'Telangana'],
  [{ pincode: '500033' }, '500033'],
  [{}, ''],
])('%j reads "%s"', (location, label) => expect(placeLabel(location)).toBe(label));

test('a location has the pin code of a saved address or of a place', () => {
  // The latitude goes in as a string and must come out as a number.
  expect(locationOf({ zipcode: '500033', latitude: '17.4' })).toMatchObject({
    pincode: '500033',
    latitude: 17.4,
  });
  expect(locationOf({ pincode: '560034' }).pincode).toBe('560034');
});

test('only a known place has prices, and says whether it is served', () => {
  const city = { cityId: '12', city: 'Bengaluru', state: '', stateId: '29' };
  const { nonServiceableMsg, serviceableMsg } = AppConfig.Configuration.DIAGNOSTICS_LOCATION_SERVICE_MESSAGE;
  const told = (place: HomePlace) => [cityIdOf(place), placeMessage(place)];
  expect(told({ kind: 'served', city })).toEqual(['12', serviceableMsg]);
  expect(told({ kind: 'notServed', city })).toEqual(['12', nonServiceableMsg]);
  // An unplaced user still gets the default city's id, but no message.
  expect(told({ kind: 'unplaced' })).toEqual(['9', '']);
  expect(told({ kind: 'failed' })).toEqual([undefined, '']);
  expect(told({ kind: 'checking' })).toEqual([undefined, '']);
});

test('the last order is the newest with tests', () => {
  const withTests = { id: 'c', diagnosticOrderLineItems: [{ itemId: 101 }] } as never;
  expect(recentOrderOf([{ id: 'a' }, withTests])).toMatchObject({ id: 'c' });
  expect(recentOrderOf([{ id: 'a' }, { id: 'b' }])).toEqual({ id: 'a' });
  // A single order without tests gives an empty object, whereas two such orders give the first.
  expect(recentOrderOf([{ id: 'a' }])).toEqual({});
  expect(recentOrderOf([])).toEqual({});
});
