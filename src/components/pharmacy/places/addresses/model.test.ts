/*
 * Checks where nextStep leads after a change of a saved address: back, on to saving, or to the
 * map. Each row is tried twice, first as typed in the form and then as just placed on the map.
 */
import { firstValues } from '@/components/shared/addresses/form/model';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { nextStep } from './model';

const address = {
  id: '1',
  name: 'Asha',
  mobileNumber: '9800090003',
  addressLine1: 'Flat 7',
  zipcode: '500033',
  latitude: 17.4,
  longitude: 78.4,
} as SavedAddress;
/**
 * Zero for both coordinates counts as having no point.
 */
const noPoint = { latitude: 0, longitude: 0 };

test.each([
  ['nothing', {}, 'Asha', 'back'],
  ['the name', {}, 'Rohan', 'save'],
  ['the place', { zipcode: '500081' }, 'Asha', 'map'],
  ['the name, with the point lost to a failed look-up', noPoint, 'Rohan', 'map'],
])('who changes %s is led on', (_, typed, name, step) => {
  const form = { ...firstValues({ KeyName: 'Update', DataAddress: address }, {}), ...typed };
  const receiver = { name, mobileNumber: '9800090003' };
  expect(nextStep({ DataAddress: address }, form, receiver)).toBe(step);
  // Placed on the map just now, only an address that has lost its point goes there again.
  const placed = { DataAddress: address, movedFromMapAfterEditing: true };
  // A latitude of 17.4 gives 'save' here, even where nothing was changed; 0 gives 'map'.
  expect(nextStep(placed, form, receiver)).toBe(form.latitude ? 'save' : 'map');
});
