/*
 * Pins the exact output of the address formatters, the conversion to a place, the coordinate check
 * and the distance formula. The formatters run through one table of function, input and expected
 * text, so a new case is just another row.
 */
import * as address from './address';

const home = { addressLine1: '12 Park St', city: 'New Delhi', state: 'Delhi', zipcode: '110001' };
const near = { ...home, landmark: 'Near Temple' };
/**
 * City equals state, a comma sits inside the second line and there is no pin code.
 * `formatOrderAddress` thus reduces three times "Delhi" to one, while `formatSelectedAddress`
 * keeps all three.
 */
const capital = { addressLine1: '1 A', addressLine2: 'Ring Rd, Delhi', city: 'Delhi', state: 'Delhi' };

// An empty landmark and an absent one differ on purpose in these rows: `''` drops the landmark
// line, while `undefined` leaves "Landmark: " with nothing after it.
test.each([
  [address.formatAddress, home, '12 Park St\nNew Delhi, Delhi - 110001'],
  [address.formatAddress, capital, '1 A, Ring Rd, Delhi\nDelhi'],
  [address.formatAddress, undefined, '\n'],
  [address.formatAddressWithLandmark, near, '12 Park St,\nLandmark: Near Temple\nNew Delhi, Delhi - 110001'],
  [address.formatAddressWithLandmark, { ...near, landmark: '' }, '12 Park St\nNew Delhi, Delhi - 110001'],
  [address.formatAddressWithLandmark, home, '12 Park St,\nLandmark: \nNew Delhi, Delhi - 110001'],
  [address.formatAddressBookAddress, near, '12 Park St, New Delhi,\nNear Temple\nDelhi - 110001'],
  [address.formatAddressBookAddress, { ...near, landmark: '' }, '12 Park St, New Delhi,\nDelhi - 110001'],
  [address.formatAddressForApi, near, '12 Park St, Near Temple, New Delhi, Delhi, 110001'],
  [address.formatAddressForApi, { city: 'Delhi', zipcode: '110001' }, 'Delhi, , 110001'],
  [address.formatSelectedAddress, capital, '1 A, Ring Rd, Delhi, Delhi, Delhi'],
  [address.formatOrderAddress, capital, '1 A, Ring Rd, Delhi'],
  [address.formatOrderAddress, home, '12 Park St, New Delhi, Delhi - 110001'],
  [address.formatSelectedAddress, home, '12 Park St, New Delhi, Delhi, 110001'],
  [address.formatSelectedAddress, null, ''],
  [address.getNameFromAddress, { name: 'Asha' }, 'Asha'],
])('%p of %j', (format, given, expected) => {
  expect(format(given)).toBe(expected);
});

test('an address becomes a place with coordinates in numbers', () => {
  // `toMatchObject` ignores fields not listed, which is needed because `lastUpdated` comes from
  // the clock.
  expect(address.formatAddressToLocation({ ...home, latitude: '28.6', longitude: 77.2 })).toMatchObject({
    displayName: 'New Delhi',
    latitude: 28.6,
    longitude: 77.2,
    pincode: '110001',
    area: '',
  });
});

test('coordinates that are missing or zero are unusable', () => {
  // Covers absent values as well as `'0'` and `''`, which `Number` both turns into 0; one bad
  // coordinate is enough.
  const unusable = [undefined, {}, { latitude: '0', longitude: 78 }, { latitude: 17, longitude: '' }];
  expect(unusable.map(address.isAddressLatLngInValid)).toEqual([true, true, true, true]);
  expect(address.isAddressLatLngInValid({ latitude: 17.38, longitude: 78.48 })).toBe(false);
});

test('distances', () => {
  expect(address.distanceBwTwoLatLng(17, 78, 17, 78)).toBe(0);
  // One degree of latitude is 6371 × π / 180 ≈ 111.195 km. Two digits allow a deviation below
  // 0.005, so even a slightly different radius fails here.
  expect(address.distanceBwTwoLatLng(17, 78, 18, 78)).toBeCloseTo(111.19, 2);
  // Opposite points on the equator give `a` = 1, the limit of the formula, and so half the
  // circumference.
  expect(address.distanceBwTwoLatLng(0, 0, 0, 180)).toBeCloseTo(Math.PI * 6371, 3);
});
