/*
 * Checks the rules of the address form without drawing it: what a field accepts, which values the
 * form starts with, and when it counts as complete, faulty or unchanged. The cases share one saved
 * address and the form made from it by `firstValues`, so a mistake there shows up in many tests at
 * once. Each case spreads its own change over a copy, which keeps the shared objects as they are
 * and the tests independent of their order.
 */
import type { SavedAddress } from '../savedAddresses';
import { fields, type FieldName } from './fields';
import {
  editableAtFirst,
  firstValues,
  isComplete,
  isUnchanged,
  problemOf,
  shownName,
  type AddressForm,
  type Receiver,
} from './model';

const saved = { pharmacyLocation: undefined, diagnosticLocation: undefined, locationDetails: undefined };
const address: SavedAddress = {
  id: '1',
  addressLine1: '12, Lake View',
  addressLine2: 'Cedar Bank',
  landmark: null,
  city: 'Bengaluru',
  state: 'Karnataka',
  stateCode: 'KA',
  zipcode: '560038',
  latitude: 12.97,
  longitude: 77.64,
  addressType: 'HOME',
  otherAddressType: null,
  mobileNumber: '9800090001',
  name: 'Asha',
  defaultAddress: false,
  createdDate: null,
  updatedDate: null,
};
const update = { KeyName: 'Update', DataAddress: address };
const form = firstValues(update, saved);
const receiver: Receiver = { name: 'Asha', mobileNumber: '9800090001' };

// Typing is judged here, not completeness: an empty pin code is accepted so that the field can be
// cleared, though `isComplete` refuses it.
test.each<[FieldName, string, boolean]>([
  ['addressLine1', 'Flat 4/2, A-Wing.', true],
  ['addressLine1', ' 4', false],
  ['addressLine1', '4 & 5', false],
  ['zipcode', '0', false],
  ['zipcode', '56 ', false],
  ['zipcode', '', true],
  ['city', ',Pune', false],
  ['state', 'Jammu & Kashmir', false],
  ['landmark', 'near "Café" #3', true],
  ['mobileNumber', '+919800090001', false],
])('%s takes "%s": %s', (name, text, isTaken) => {
  expect(fields[name].accepts(text)).toBe(isTaken);
});

// The house number belonged to the old point and is emptied, and the state code is empty because
// this place brings none. The type still comes from the saved address.
test('a moved pin brings a new place and keeps what the address is called', () => {
  const place = { area: 'Drum Market', city: 'Chennai', state: 'Tamil Nadu', zipcode: '600020' };
  expect(firstValues({ ...update, locationResponse: place }, saved)).toMatchObject({
    addressLine1: '',
    addressLine2: 'Drum Market',
    zipcode: '600020',
    stateCode: '',
    addressType: 'HOME',
  });
});

test('without a place the one is taken that was saved for the purchase', () => {
  const places = {
    pharmacyLocation: { pincode: '1' },
    diagnosticLocation: { pincode: '2' },
    locationDetails: { pincode: '3' },
  };
  // "Medicine" has no place of its own and gets the general one.
  const pincodes = ['Cart', 'Diagnostics Cart', 'Medicine'].map(
    (source) => firstValues({ source }, places).zipcode,
  );
  expect(pincodes).toEqual(['1', '2', '3']);
  // A missing place for the cart falls back to the general one too.
  expect(firstValues({ source: 'Cart' }, { ...places, pharmacyLocation: null }).zipcode).toBe('3');
});

test('what a place does not bring is typed, the pin code first', () => {
  // The values come in the order pin code, city, state. Without a pin code the other two stay
  // locked although they are empty.
  const editable = (part: Partial<AddressForm>) => Object.values(editableAtFirst({ ...form, ...part }));
  expect(editable({})).toEqual([false, false, false]);
  expect(editable({ city: '' })).toEqual([false, true, false]);
  expect(editable({ zipcode: '', city: '', state: '' })).toEqual([true, false, false]);
});

// The long texts count as too long as long as the configured limits are below 61 and 51. A missing
// type is excused for the lab tests' cart alone.
test.each<[Partial<AddressForm & Receiver>, string | undefined, boolean]>([
  [{}, undefined, true],
  [{ name: '' }, undefined, false],
  [{ addressLine2: 'a'.repeat(61) }, undefined, false],
  [{ landmark: 'a'.repeat(51) }, undefined, false],
  [{ zipcode: '56003' }, undefined, false],
  [{ state: 'K' }, undefined, false],
  [{ addressType: 'OTHER' }, undefined, false],
  [{ addressType: 'OTHER', otherAddressType: 'Gym' }, undefined, true],
  [{ addressType: undefined }, 'MyAccount', false],
  [{ addressType: undefined }, 'Diagnostics Cart', true],
])('%j for %s is complete: %s', (part, source, isAll) => {
  // One `part` can change the form or the receiver, as the two have no property names in common.
  expect(isComplete({ ...form, ...part }, { ...receiver, ...part }, source)).toBe(isAll);
});

// A number with "+91" needs 13 characters, any other 10, so 11 digits fail even when marked valid.
// The last number has 10 digits and fails through the flag alone.
test.each<[Partial<Receiver>, boolean, string | undefined]>([
  [{}, true, undefined],
  [{ name: '2 Ashas' }, true, 'Enter Valid Name'],
  [{ mobileNumber: '+919800090001' }, true, undefined],
  [{ mobileNumber: '98000000012' }, true, 'Enter Valid Mobile Number'],
  [{ mobileNumber: '5800000001' }, false, 'Enter Valid Mobile Number'],
])('%j (valid: %s): %s', (part, isValid, problem) => {
  expect(problemOf({ ...receiver, ...part }, isValid)).toBe(problem);
});

test('another point is no change, the first one is', () => {
  // The latitude goes from 12.97 to 13, and the points are not among the compared properties.
  const moved = { ...form, latitude: 13 };
  expect(isUnchanged(moved, receiver, address)).toBe(true);
  // A latitude of 0 stands for an address without a point, so gaining one is a change worth
  // saving.
  expect(isUnchanged(moved, receiver, { ...address, latitude: 0 })).toBe(false);
  expect(isUnchanged(form, { ...receiver, name: 'Asha Rao' }, address)).toBe(false);
});

test('a long name is whole only while it is typed', () => {
  // 33 is the first length to be cut; the same name less one letter has 32 and stays whole.
  const name = 'A'.repeat(33);
  expect([shownName(name, true), shownName(name.slice(1), false)]).toEqual([name, name.slice(1)]);
  // 25 letters remain on a small device and 30 on others. Names are cut on Android alone, so this
  // expects the tests to run as that platform.
  expect(shownName(name, false)).toMatch(/^A{25,30}\.{3}$/);
});
