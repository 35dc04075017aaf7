/*
 * Checks which saved address is chosen for a lab-test location, and the form in which an address
 * goes into requests. The fixtures derive from one another, so each differs from the last only in
 * what its case needs.
 */
import { createAddressObject, nearestAddressSelection } from './addresses';

const place = { pincode: '500030', city: 'Hyderabad', latitude: 17.3, longitude: 78.4 };
const near = { id: 'near', zipcode: '500030', city: 'Hyderabad', latitude: 17.31, longitude: 78.4 };
/**
 * The latitude is text on purpose, as saved addresses may hold either form. It lies 0.2 degrees
 * from the place, against 0.01 for `near`.
 */
const far = { ...near, id: 'far', latitude: '17.5' };
const inCity = { ...far, id: 'city', zipcode: '500001', city: 'HYDERABAD' };
const unplaced = { ...near, id: 'unplaced', latitude: null };

test.each([
  ['the one with the pincode', place, [inCity, far], 'far'],
  ['the nearest with the pincode', place, [far, near], 'near'],
  ['the first of two as near', place, [near, { ...near, id: 'same' }], 'near'],
  ['one of the city', place, [inCity], 'city'],
  ['one that is on the map', place, [unplaced, far], 'far'],
  ['none where nothing can be compared', place, [unplaced, unplaced], undefined],
  ['none elsewhere', place, [{ ...inCity, city: 'Warangal' }], undefined],
  ['none without a pincode', { ...place, pincode: '' }, [near], undefined],
])('chooses %s', (_, location, addresses, id) => {
  const choose = jest.fn();
  expect(nearestAddressSelection(location, addresses, choose)).toBe(id !== undefined);
  // The callback must stay untouched whenever the result is false.
  expect(choose.mock.calls).toEqual(id ? [[id]] : []);
});

test('requests carry numbers, also for what an address lacks', () => {
  expect(createAddressObject({ addressLine1: '1 Main Road' })).toMatchObject({
    zipcode: '0',
    latitude: 0,
    longitude: 0,
  });
});
